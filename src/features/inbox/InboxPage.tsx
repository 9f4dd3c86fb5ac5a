/*
 * Gives the inbox pages their common frame, with a header for title, filter and help above the
 * page's content, and offers the view for an empty result. Both parts open the filter screen with
 * an invocationRoute, so a page and its empty view need the same one.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomHeader } from '../../components/CustomHeader/CustomHeader';
import { useHelpCenter, type Help } from '../../components/HelpCenterBottomSheet/use_help_center';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { INBOX_FILTERS } from '../../foundation/routes';
import { NoMatches } from '../filters/NoMatches';
import type { InboxFilterPage } from './InboxFilters/apply_inbox';
import { useInboxFilter } from './use_inbox_filter';

interface InboxPageProps {
  title: string;
  help: Help;
  /** By this name the filter knows which page to refresh. */
  invocationRoute: InboxFilterPage;
  /**
   * The category lists pass one to go back; the first inbox screen leaves it out.
   */
  backHandler?: () => void;
  children: ReactNode;
}

/** A page of the inbox, which the filter narrows. */
export const InboxPage = ({ title, help, invocationRoute, backHandler, children }: InboxPageProps) => {
  const navigation = useNavigation();
  // Comes from the same hook whose params shape the requests, so the header names the filter that
  // the content follows.
  const { label } = useInboxFilter();
  // The pair is spread into two arguments, so its order matters: the help section first, then the
  // URL key. The sheet is rendered after the content because later siblings are drawn on top.
  const { onLayout, openHelp, helpSheet } = useHelpCenter(...help);
  return (
    <View style={styles.page} onLayout={onLayout}>
      <CustomHeader
        title={title}
        backHandler={backHandler}
        filterText={label}
        filterNavigationHelper={() => navigation.navigate(INBOX_FILTERS, { invocationRoute })}
        isHelpCenterEnabled
        onPressHelpCenter={openHelp}
      />
      {children}
      {helpSheet}
    </View>
  );
};

/** In place of a page's content when the filter leaves nothing to show. */
export const NoInboxItems = ({ invocationRoute }: Pick<InboxPageProps, 'invocationRoute'>) => {
  const navigation = useNavigation();
  return (
    <NoMatches
      image={<AppImages.NoInboxItem width={moderateScale(220)} height={moderateScale(202)} />}
      openFilters={() => navigation.navigate(INBOX_FILTERS, { invocationRoute })}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.corviaMist04 } });
