/*
 * Shows the paged list of one inbox category and serves every route named in InboxConfig. The
 * route name selects the config entry, which supplies the texts, help, trace and filter route, and
 * the current filter shapes the request. The items loaded so far feed both the list and the opener
 * that handles taps. The content stays covered while the user's permission is being loaded, and an
 * empty reply shows the view for no items instead.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import type { InboxBucketItem } from '../../../api/types/inbox';
import { Covered } from '../../../components/Covered/Covered';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useStable } from '../../../components/hooks/use_stable';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { dotted } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { inboxList, type InboxListCategory } from '../../../session/requests/inbox';
import { usePages } from '../../../session/use_pages';
import { useLoadTrace } from '../../../session/use_request';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import { InboxConfig } from '../inbox_config';
import { InboxList } from '../InboxList/InboxList';
import { InboxPage, NoInboxItems } from '../InboxPage';
import { useInboxFilter } from '../use_inbox_filter';
import { useOpenItem } from './use_open_item';

/**
 * Taken from the config, so the accepted route names follow it and need no second list.
 */
type InboxListRoute = (typeof InboxConfig)[InboxListCategory]['navigationSource'];

interface InboxListScreenProps {
  route: { name: InboxListRoute };
}

/**
 * Object.keys is typed as string[], hence the cast. It holds because the config is checked against
 * exactly the InboxListCategory keys.
 */
const categories = Object.keys(InboxConfig) as InboxListCategory[];
/**
 * One shared array, so the opener does not get a new one on each render while there is no reply.
 */
const NONE: InboxBucketItem[] = [];

/** The items of one category, which the route names. */
const Screen = ({
  route,
  isLoadingUserPerm,
  checkUserPermissionsForListItem,
}: InboxListScreenProps & UserPermissionProps) => {
  const navigation = useNavigation();
  // The assertion relies on the screen being registered only under routes from the config. With
  // another name category would be undefined, and the destructuring below would throw.
  const category = categories.find((key) => InboxConfig[key].navigationSource === route.name)!;
  const { headerTitle, loaderText, screenName, screenTrace, help, invocationRoute } = InboxConfig[category];
  const { params } = useInboxFilter();
  const list = usePages(inboxList(category, params), {
    screen: screenName,
    subject: params.userNames,
  });
  useLoadTrace(screenTrace, list);

  // Gets the same items as the list below, so the index of a tapped row points to the right entry.
  const open = useOpenItem(category, list.reply ?? NONE, checkUserPermissionsForListItem);
  // InboxList is memoized and its renderItem depends on onSubmit, so a function made anew on each
  // render would redraw the list and its rows. The void drops the promise of the async opener, as
  // the list expects no result.
  const openItem = useStable((item: InboxBucketItem, itemIndex: number) => void open(item, itemIndex));
  const refresh = useStable(list.refresh);
  const retry = useStable(list.retry);
  const loadMore = useStable(list.loadMore);

  // Only encounters have a subject that must be taken apart; the other five categories use the
  // 'result' variant, which shows the subject as it came.
  return (
    <InboxPage
      title={headerTitle}
      help={help}
      invocationRoute={invocationRoute}
      backHandler={navigation.goBack}
    >
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        style={styles.date}
        text={dotted(LabelConstants.TODAY, getDateWithFormat(Date.now()))}
      />
      <Covered isCovered={isLoadingUserPerm} loadingText={loaderText}>
        <DataFrame
          request={list}
          loadingText={loaderText}
          isEmpty={(items) => !items.length}
          empty={<NoInboxItems invocationRoute={invocationRoute} />}
        >
          {(items) => (
            <InboxList
              listData={items}
              variant={category === 'encounter' ? 'encounter' : 'result'}
              refreshing={list.isRefreshing}
              onRefresh={refresh}
              loadingMore={list.isLoadingMore}
              error={list.error}
              onRetry={retry}
              onLoadMoreHandler={loadMore}
              onSubmit={openItem}
            />
          )}
        </DataFrame>
      </Covered>
    </InboxPage>
  );
};

/**
 * The type argument names the props of the screen itself; the permission props come from the
 * wrapper.
 */
export const InboxListScreen = withUserPermissions<InboxListScreenProps>(Screen);

const styles = StyleSheet.create({
  date: { paddingHorizontal: moderateScale(16), paddingVertical: moderateScale(8) },
});
