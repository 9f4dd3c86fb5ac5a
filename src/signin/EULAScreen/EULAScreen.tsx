/*
 * Takes the user through two documents on one screen, each of which must be loaded and agreed to
 * before the way forward opens. The page state picks the document, while agreed and loaded hold a
 * flag for each, so turning back loses nothing. DocumentView reports loads and failures,
 * AgreementFooter reports ticks and presses, and the sign-in step does the saving and moves on.
 * Submitting saves the acceptance first, then notes it locally, pauses, and goes on only if the
 * screen still has focus.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { ErrorComponent } from '../../components/ErrorComponent/ErrorComponent';
import { useBackButton } from '../../components/hooks/use_back_button';
import { AppImages } from '../../components/images/AppImages';
import { Colors } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { TestID } from '../../components/theme/test_id';
import { LabelTypes } from '../../components/theme/typography';
import { Touchable } from '../../components/Touchable/Touchable';
import { APIMETHODS } from '../../foundation/api_methods';
import { LD_CONFIGS, readConfigValue } from '../../foundation/config_flags';
import { logCrashlytics } from '../../foundation/crash_log';
import { LabelConstants } from '../../foundation/labels';
import { EULA } from '../../foundation/routes';
import { SCREENS } from '../../foundation/screens';
import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { triggerAlert } from '../../session/alerts';
import { TraceNames } from '../../telemetry/trace_names';
import { startTrace, stopTrace } from '../../telemetry/traces';
import { triggerPreLoginAmplitudeEvent } from '../session_facts';
import { useSignInStep } from '../use_sign_in_step';
import { AgreementFooter } from './AgreementFooter';
import { DocumentView } from './DocumentView';

const { EULA_URLS, PRIVACY_POLICY_URL } = LD_CONFIGS.GLOBAL_CONFIGS;
const { EULA_SCREEN_TIME, EULA_PAGE_LOAD } = TraceNames.ONBOARDING_WORKFLOW;

/**
 * The address is a config key and not a url: readConfigValue looks the url up when the body is
 * drawn.
 */
const documents = {
  licence: { title: LabelConstants.EULA, address: EULA_URLS },
  privacy: { title: LabelConstants.PRIVACY_POLICY, address: PRIVACY_POLICY_URL },
} as const;
type Page = keyof typeof documents;

/**
 * Start value of both agreed and loaded. Updates spread it into a new object, so this shared one
 * is never changed.
 */
const neither: Record<Page, boolean> = { licence: false, privacy: false };
/** Milliseconds between the service's consent and the next step. */
const PAUSE = 500;

/** The licence agreement and the privacy policy, one after the other, each to be agreed to. */
export const EULAScreen = () => {
  const navigation = useNavigation();
  const step = useSignInStep({ route: EULA, screen: SCREENS.EULA_SCREEN, trace: EULA_SCREEN_TIME });
  const [page, setPage] = useState<Page>('licence');
  const [agreed, setAgreed] = useState(neither);
  const [loaded, setLoaded] = useState(neither);
  const { title, address } = documents[page];

  useBackButton(() => step.leave());
  // Runs once, at mount. The trace begun here is stopped by onLoaded when the licence has loaded.
  useEffect(() => {
    startTrace(EULA_PAGE_LOAD);
    logCrashlytics(SCREENS.EULA_SCREEN, APIMETHODS.USER_CONFIG);
  }, []);

  const onLoaded = () => {
    // A document can report its load again, as after Previous. The flag keeps the event from being
    // sent twice and the trace from being stopped twice.
    if (loaded[page]) return;
    setLoaded({ ...loaded, [page]: true });
    // The event and the trace concern the licence alone. For the privacy policy only the flag
    // matters, because Submit waits for it.
    if (page === 'privacy') return;
    triggerPreLoginAmplitudeEvent(LabelConstants.EULA_PAGE_LOADED);
    stopTrace(EULA_PAGE_LOAD);
  };
  const onPdfError = (text: string) => {
    // The text serves only as a switch: without it nothing happens, and with it the alert carries
    // the fixed 'PDF Error' whatever the text says. The error then takes the place of the document
    // and the footer.
    if (text) step.setError(triggerAlert({ data: { errorDetails: 'PDF Error' } }, SCREENS.EULA_SCREEN, ''));
  };
  const onNext = () => {
    // When the check fails, the page does not turn and no event is sent.
    if (!step.checkConnection()) return;
    setPage('privacy');
    triggerPreLoginAmplitudeEvent(LabelConstants.EULA_PAGE_PROGRESSED);
  };
  const onSubmit = async () => {
    // The service's consent comes first. If the save is not accepted, nothing is noted as
    // submitted and the sign-in does not go on.
    if (!(await step.save({ EulaStatus: { isAccepted: true, isShow: false } }))) return;
    setValuesInCommonDataStore(AllowedCommonDataStoreKeys.EULA_SUBMITTED, 'submitted');
    await new Promise((resolve) => setTimeout(resolve, PAUSE));
    // The user may have left during the pause. Without this check the sign-in would move on from a
    // screen that is no longer in front.
    if (!navigation.isFocused()) return;
    triggerPreLoginAmplitudeEvent(LabelConstants.EULA_SUBMITTED);
    await step.proceed();
  };

  const renderBody = () => {
    if (step.isLoading) return <CustomActivityIndicator text={LabelConstants.LOADING_EULA} />;
    // The button of this error does not try again but leaves the step, and it passes false where
    // the cross and the back button pass nothing.
    if (step.error) {
      return <ErrorComponent variant="screen" errorDetails={step.error} onSubmit={() => step.leave(false)} />;
    }
    // Next needs the two licence flags, Submit all four. With both documents agreed to but loaded
    // still { licence: true, privacy: false }, every() fails on loaded and Submit stays disabled.
    return (
      <>
        <DocumentView url={readConfigValue(address, true)} onLoaded={onLoaded} onError={onPdfError} />
        <AgreementFooter
          isAgreed={agreed[page]}
          onToggle={() => setAgreed({ ...agreed, [page]: !agreed[page] })}
          {...(page === 'licence'
            ? { isReady: agreed.licence && loaded.licence, onNext }
            : {
                isReady: [agreed, loaded].every(({ licence, privacy }) => licence && privacy),
                // The licence flags are still set, so Next is open at once after turning back.
                onPrevious: () => setPage('licence'),
                onSubmit: () => void onSubmit(),
              })}
        />
      </>
    );
  };

  return (
    <View style={styles.screen}>
      <View style={styles.header}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={LocatorIDConstants.CROSS}
          {...TestID(LocatorIDConstants.CROSS)}
          onPress={() => step.leave()}
        >
          <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
        </Touchable>
        <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} style={styles.title} />
      </View>
      {renderBody()}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.corviaMist04 },
  header: { flexDirection: 'row', alignItems: 'center', padding: moderateScale(12) },
  title: { flexShrink: 1, lineHeight: moderateScale(24), marginLeft: moderateScale(12) },
});
