import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isPlayStoreTestUserCredentials } from '../../api/demo_account';
import { CustomHeader } from '../../components/CustomHeader/CustomHeader';
import { EmptyStateComponent } from '../../components/EmptyStateComponent/EmptyStateComponent';
import { useHelpCenter, type Help } from '../../components/HelpCenterBottomSheet/use_help_center';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { MESSAGE_CONSTANTS_KEYS } from '../../foundation/config_flags';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { INBOX_FILTERS } from '../../foundation/routes';
import type { InboxFilterPage } from './InboxFilters/apply_inbox';
import { useInboxFilter } from './use_inbox_filter';

interface InboxPageProps {
  title: string;
  help: Help;
  /** By this name the filter knows which page to refresh. */
  invocationRoute: InboxFilterPage;
  backHandler?: () => void;
  children: ReactNode;
}

/** A page of the inbox, which the filter narrows. */
export const InboxPage = ({ title, help, invocationRoute, backHandler, children }: InboxPageProps) => {
  const navigation = useNavigation();
  const { label } = useInboxFilter();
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

const { NO_DATA_TO_DISPLAY, TRY_CHECKING_YOUR_FILTER_SELECTION } = MESSAGE_CONSTANTS_KEYS;

/** In place of a page's content when the filter leaves nothing to show. */
export const NoInboxItems = ({ invocationRoute }: Pick<InboxPageProps, 'invocationRoute'>) => {
  const navigation = useNavigation();
  // The account for the store's review has no practice, and so no flags with texts.
  const isDemo = isPlayStoreTestUserCredentials();
  return (
    <EmptyStateComponent
      image={<AppImages.NoInboxItem width={moderateScale(220)} height={moderateScale(202)} />}
      title={isDemo ? LabelConstants.NO_DATA_TO_DISPLAY : getMessageFromLD(NO_DATA_TO_DISPLAY)}
      helpText={
        isDemo ? LabelConstants.SET_INBOX_FILTERS : getMessageFromLD(TRY_CHECKING_YOUR_FILTER_SELECTION)
      }
      isButtonAvailable
      buttonText={LabelConstants.UPDATE_FILTERS}
      onRefresh={() => navigation.navigate(INBOX_FILTERS, { invocationRoute })}
    />
  );
};

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.corviaMist04 } });
