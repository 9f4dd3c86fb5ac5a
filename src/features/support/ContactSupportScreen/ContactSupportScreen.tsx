/*
 * Lists the user's support cases in an open and a closed tab, and leads on to a single case or to
 * the form for a new one. One request feeds both tabs: it looks up the user's contact first and
 * asks for cases only if there is one. The request belongs to the screen and each tab filters the
 * same reply. A null reply, meaning no contact, shows AccountProblem in place of the lists and
 * blocks creating a case.
 */
import { StyleSheet, View } from 'react-native';

import type { SupportCase } from '../../../api/types/support';
import { CustomActivityIndicator } from '../../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { useHelpCenter } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { TabView, TabViewVariants } from '../../../components/TabView/TabView';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { APIMETHODS } from '../../../foundation/api_methods';
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { ContactSupportTabTitles, LabelConstants } from '../../../foundation/labels';
import {
  CONTACT_SUPPORT_DETAILS_SCREEN,
  REPORT_ISSUE,
  type CONTACT_SUPPORT,
} from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { triggerOfflineAlert } from '../../../session/alerts';
import { askTimed, type Answer } from '../../../session/ask';
import { supportCases } from '../../../session/requests/support';
import { useAsking } from '../../../session/use_asking';
import { isAwaited } from '../../../session/use_request';
import { SET_SALESFORCE_CASE, SET_SALESFORCE_CASE_STATUS } from '../../../store/core/action_types';
import { EventService } from '../../../telemetry/event_service';
import { AccountProblem } from '../AccountProblem';
import { findContact } from '../contact';
import { buttonTitle } from '../button_title';
import { useReloadAfter } from '../use_reload_after';
import { IssuesTab } from './IssuesTab';

const { SUPPORT_CENTER } = LabelConstants;
/**
 * Either action can change what the tabs show. Comments aren't among them, so a reply to a case
 * doesn't reload the list through this hook.
 */
const changes = [SET_SALESFORCE_CASE, SET_SALESFORCE_CASE_STATUS];

/** Null for a user whom the support desk doesn't know. */
type Cases = SupportCase[] | null;

/**
 * Joins two questions into one answer, so that the screen has a single status to follow. The order
 * is fixed: the contact decides whether the cases are asked for at all.
 */
const askForCases = async (): Promise<Answer<Cases>> => {
  const contact = await findContact(SCREENS.CONTACT_SUPPORT);
  // Passed on unchanged, so a failed lookup shows as a failure and isn't mistaken for an unknown
  // user.
  if (contact.kind !== 'reply') return contact;
  // Null and [] mean different things: [] gives two empty tabs with CREATE_CASE enabled, while
  // null gives AccountProblem with the button disabled.
  return contact.reply ? askTimed(supportCases) : { kind: 'reply', reply: null, body: {} };
};

/** The user's cases at the support desk. */
export const ContactSupportScreen = ({ navigation }: ScreenProps<typeof CONTACT_SUPPORT>) => {
  const request = useAsking<Cases>({
    screen: SCREENS.CONTACT_SUPPORT,
    method: APIMETHODS.CASE,
    alertsOffline: true,
    ask: askForCases,
  });
  const { onLayout, openHelp, helpSheet } = useHelpCenter(
    SECTIONS.HELP_CENTER.CONTACT_SUPPORT,
    HELP_CENTER_URL_KEYS.REPORT_ISSUE_CONTACT_US,
  );
  // While this holds, the indicator replaces the TabView, so the tabs are unmounted and start
  // afresh once the answer is in.
  const isLoading = isAwaited(request);

  useReloadAfter(changes, request.load);

  // Passed down to the rows of both tabs, so the offline check is made here once and not in each
  // row.
  const openCase = (issueId: string) =>
    request.isOffline
      ? triggerOfflineAlert()
      : navigation.navigate(CONTACT_SUPPORT_DETAILS_SCREEN, { issueId });
  // The event follows the navigation and is skipped offline, so only taps that lead to the form
  // are counted.
  const createCase = () => {
    if (request.isOffline) return triggerOfflineAlert();
    navigation.navigate(REPORT_ISSUE);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.SALESFORCE_CREATE_CASE_TAP, SECTIONS.SUPPORT);
  };

  // Called as a plain function and not rendered as a component. A component defined in here would
  // be a new type at each render, and React would remount the list and lose its scroll position.
  // tab(false) fills the first tab and tab(true) the second, so ContactSupportTabTitles must name
  // the open cases first.
  const tab = (isClosed: boolean) => (
    <DataFrame key={String(isClosed)} request={request}>
      {(cases) =>
        cases ? (
          <IssuesTab
            cases={cases}
            isClosed={isClosed}
            isRefreshing={request.isRefreshing}
            onRefresh={request.refresh}
            onOpen={openCase}
          />
        ) : (
          <AccountProblem />
        )
      }
    </DataFrame>
  );

  return (
    <View style={styles.screen} onLayout={onLayout}>
      <CustomHeader
        title={SUPPORT_CENTER.REPORT_ISSUE}
        backHandler={navigation.goBack}
        isHelpCenterEnabled
        onPressHelpCenter={openHelp}
        hideBottomSeparator
        rightHeader={
          <CustomButton
            variant="emphasis"
            title={SUPPORT_CENTER.CREATE_CASE}
            testId={LocatorIDConstants.CREATE_CASE}
            isDisabled={isLoading || (request.status === 'ready' && !request.reply)}
            style={styles.create}
            fontStyle={buttonTitle}
            onSubmit={createCase}
          />
        }
      />
      {isLoading ? (
        <CustomActivityIndicator text={SUPPORT_CENTER.LOADING_ISSUES} />
      ) : (
        <View style={styles.tabs}>
          <TabView
            tabViewVariant={TabViewVariants.TWO_TABS}
            tabTitles={Object.values(ContactSupportTabTitles)}
            tab1Content={tab(false)}
            tab2Content={tab(true)}
          />
        </View>
      )}
      {helpSheet}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  create: { width: moderateScale(102) },
  tabs: { flex: 1, marginTop: moderateScale(10) },
});
