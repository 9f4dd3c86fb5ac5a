/*
 * Draws the patient's row with a drawer under it that opens down to the end of the parent view,
 * and starts phone calls from the numbers in that drawer. The patient and photo come from the
 * store; whether the drawer is open, which number was tapped and whether the caller's number is
 * hidden are held here. A tapped number travels up from the drawer into state, which brings up the
 * call sheet, and the sheet hands the chosen number back to be dialled. Heights are measured on
 * layout, because the drawer's size depends on where the banner sits.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CollapsibleDrawer } from '../../../components/Collapsible/CollapsibleDrawer';
import { CustomHeader } from '../../../components/CustomHeader/CustomHeader';
import { useHeight } from '../../../components/hooks/use_height';
import { useStable } from '../../../components/hooks/use_stable';
import { AppImages } from '../../../components/images/AppImages';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { APIMETHODS } from '../../../foundation/api_methods';
import { logCrashlytics } from '../../../foundation/crash_log';
import { useNetworkStatus } from '../../../foundation/device';
import { SECTIONS } from '../../../foundation/event_names';
import { featureTogglesInUse, isParentFeatureEnabled } from '../../../foundation/feature_toggles';
import { ExpandedPatientBannerVariants, LabelConstants } from '../../../foundation/labels';
import { initiatePhoneCall } from '../../../foundation/phone';
import { SCREENS } from '../../../foundation/screens';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { triggerOfflineAlert } from '../../../session/alerts';
import { useAppSelector } from '../../../session/dispatch';
import { triggerCallPatientAmplitudeEvent } from '../calls/call_event';
import { CallSheet } from '../calls/CallSheet';
import type { ContactObject } from '../contact_details';
import { PatientBanner, type PatientBannerType } from '../PatientBanner/PatientBanner';
import { triggerPatientBannerTapEvent } from './banner_events';
import { BannerDrawer } from './BannerDrawer';

const { NOTES } = ExpandedPatientBannerVariants;
/**
 * What the drawer takes up while closed. The open drawer's margin and the height of its content
 * subtract the same value, so the three must change together.
 */
const TAB_HEIGHT = moderateScale(24);

export interface ExpandedPatientBannerProps {
  /** The height of the view that holds the banner: its drawer and its call sheet reach down to the end of that. */
  parentViewHeight: number;
  /** "chart" adds the Chart button; all but "notes" go without the back button. */
  type?: PatientBannerType;
  chartButtonHandler?: () => void;
  /**
   * Gives the back button to types other than "notes"; false does not take it away from "notes".
   */
  showBackButton?: boolean;
}

/** The head of every page of a patient. */
export const ExpandedPatientBanner = ({
  parentViewHeight,
  type = NOTES,
  chartButtonHandler,
  showBackButton,
}: ExpandedPatientBannerProps) => {
  const navigation = useNavigation();
  // Compared with false, so a status that is not yet known counts as online.
  const isOffline = useNetworkStatus() === false;
  // Undefined until a reply with at least one record is there; the row then stands without the
  // patient's details.
  const patient = useAppSelector((state) => state.patientDetails.data.reply?.[0]);
  const photo = useAppSelector((state) => state.photo.photoDetails);

  const [isOpen, setOpen] = useState(false);
  // Kept here and not in the sheet, so the choice outlives the sheet's closing for as long as the
  // banner stays mounted.
  const [isNumberHidden, setNumberHidden] = useState(true);
  // The patient's id is stored at the moment of the tap, so the contact can be dropped once the
  // store holds someone else.
  const [called, setCalled] = useState<{ contact: ContactObject; patientId: unknown }>();
  // The banner's offset within its parent, 0 until the first layout. The call sheet is moved up by
  // it, to start from the parent's top and not the banner's.
  const [top, setTop] = useState(0);
  const { height: rowHeight, onLayout: measureRow } = useHeight();

  // Another patient may have come since the number was tapped.
  const contact = called && called.patientId === patient?.patientId ? called.contact : undefined;

  // One more than measured: the three are rounded, and no line of the page below may look out.
  const drawerHeight = parentViewHeight - top - rowHeight + 1;

  // Takes the state to go to, not a toggle, and reports that same state in the event.
  const turn = (opens: boolean) => {
    setOpen(opens);
    triggerPatientBannerTapEvent(opens);
  };
  // Offline, a press closes the drawer and alerts. It sets the state directly instead of going
  // through turn, so no tap event is sent for it.
  const pressBanner = useStable(() => {
    if (!isOffline) return turn(!isOpen);
    setOpen(false);
    triggerOfflineAlert();
  });
  const openChart = useStable(() => chartButtonHandler?.());
  // An open drawer is closed first; it takes a second press to leave the page. The drawer's own
  // back action uses this too.
  const goBack = () => (isOpen ? turn(false) : navigation.goBack());
  const call = async (number: string) => {
    // Awaited before the event and the log entry, so neither is written if starting the call
    // throws. Call and event get the same isNumberHidden, even if the switch is changed in
    // between.
    await initiatePhoneCall(number, isNumberHidden);
    triggerCallPatientAmplitudeEvent(SECTIONS.PATIENT_BANNER, isNumberHidden);
    logCrashlytics(SCREENS.PATIENT_BANNER, APIMETHODS.INITIATE_PHONE_CALL);
  };

  // Stands after all the hooks, since React needs them to run in the same order on each render.
  // Without the feature there is no drawer to close, so back leaves the page at once.
  if (!isParentFeatureEnabled(featureTogglesInUse.PATIENT_BANNER)) {
    return (
      <CustomHeader
        title={LabelConstants.PATIENT_CHART_TITLE}
        backHandler={() => navigation.goBack()}
        hideBottomSeparator
      />
    );
  }
  // Worked through with a parent of 700, a top of 50, a row of 80 and a tab of 24: drawerHeight is
  // 700 - 50 - 80 + 1 = 571. Open, the box is 571 high with a margin of 24 - 571 = -547, so it
  // still takes up 24 in the page, as when closed. The drawer's content gets 571 - 24 = 547.
  return (
    <View
      style={[
        styles.banner,
        (isOpen || contact) && styles.raised,
        // The open drawer has room in the banner itself, since Android scrolls only what lies within its parents;
        // the margin leaves the page below where it was.
        isOpen && { marginBottom: TAB_HEIGHT - drawerHeight },
      ]}
      onLayout={({ nativeEvent }) => setTop(nativeEvent.layout.y)}
    >
      <View style={styles.row} onLayout={measureRow}>
        {type === NOTES || showBackButton ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={LocatorIDConstants.BACK_BUTTON}
            {...TestID(LocatorIDConstants.BACK_BUTTON)}
            onPress={goBack}
            style={styles.back}
          >
            <AppImages.BackButton width={moderateScale(24)} height={moderateScale(24)} />
          </TouchableOpacity>
        ) : (
          <View style={styles.indent} />
        )}
        {patient && (
          <PatientBanner
            bannerDetails={patient}
            photoDetails={photo}
            type={type}
            isExpanded={isOpen}
            onPress={pressBanner}
            chartButtonHandler={openChart}
          />
        )}
      </View>
      <View style={{ height: isOpen ? drawerHeight : TAB_HEIGHT }}>
        <CollapsibleDrawer
          isExpanded={isOpen}
          onHeaderPress={turn}
          content={
            <BannerDrawer
              height={drawerHeight - TAB_HEIGHT}
              onBack={goBack}
              onContact={(tapped) => setCalled({ contact: tapped, patientId: patient?.patientId })}
            />
          }
        />
      </View>
      {contact && (
        <CallSheet
          contacts={[contact]}
          parentViewHeight={parentViewHeight}
          screenName={SCREENS.PATIENT_BANNER}
          isNumberHidden={isNumberHidden}
          onHiddenChange={setNumberHidden}
          call={call}
          dismiss={() => setCalled(undefined)}
          style={{ top: -top }}
        />
      )}
    </View>
  );
};

/**
 * The row's minHeight is only a floor: longer content makes it grow, which is why its height is
 * measured and not taken from here.
 */
const styles = StyleSheet.create({
  banner: { width: '100%', backgroundColor: Colors.corviaMist04 },
  // Over the rest of the page, open accordions (999) included, but only while open: a sheet of the page covers the banner.
  raised: { zIndex: 1000 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(70),
    paddingTop: moderateScale(6),
  },
  back: { padding: moderateScale(10) },
  indent: { width: moderateScale(12) },
});
