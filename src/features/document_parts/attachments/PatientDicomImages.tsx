/*
 * Turns one string of addresses into a list of links, each opened outside this component when
 * pressed. Offline, a press raises the offline alert instead; an address that is refused or fails
 * to open ends in a toast.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { ToastMessage } from '../../../components/ToastMessage/ToastMessage';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { useNetworkStatus } from '../../../foundation/device';
import { LabelConstants } from '../../../foundation/labels';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { openUrl } from '../../../platform/open_url';
import { triggerOfflineAlert } from '../../../session/alerts';
import { Section } from '../Section';

const { DICOM_IMAGES, FEATURE_NOT_AVAILABLE } = LabelConstants;

const WEB_ADDRESS = /^https?:\/\//i;

/** The address comes from outside: only a web page may be opened, no call placed and no other app started. */
const open = async (link: string) => {
  try {
    // Thrown only to reach the `catch` below, so a refused address and a failed opening give the
    // same message. The `await` on the next line is needed for a rejected promise to end up there
    // too.
    if (!WEB_ADDRESS.test(link)) throw new Error('No web address');
    await openUrl(link);
  } catch {
    ToastMessage.show({ variant: 'alert', message: FEATURE_NOT_AVAILABLE });
  }
};

/** The ways to a study's pictures in the imaging viewer. */
export const PatientDicomImages = ({ dicomViewerLink }: { dicomViewerLink?: string }) => {
  const isConnected = useNetworkStatus();
  // The separator is a space followed by a comma. "A ,B , " splits into "A", "B" and a blank;
  // `flatMap` drops the blank because an empty array adds nothing, leaving two links. A comma
  // without a space before it does not split, so an address may contain one.
  const links = dicomViewerLink?.split(' ,').flatMap((link) => link.trim() || []) ?? [];
  // Leaves out the heading as well, unlike the sections that show a placeholder when empty.
  if (!links.length) return null;
  return (
    <Section title={DICOM_IMAGES.IMAGING_LINK}>
      {links.map((link, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="link"
          {...TestID(LocatorIDConstants.DICOM_THUMBNAIL)}
          onPress={() => (isConnected ? void open(link) : triggerOfflineAlert())}
          style={styles.link}
        >
          <CustomLabel
            type={LabelTypes.BODY_SMALL_SEMIBOLD}
            style={styles.text}
            text={DICOM_IMAGES.PACS_URL}
          />
          <AppImages.DicomImage width={moderateScale(14)} height={moderateScale(14)} />
        </TouchableOpacity>
      ))}
    </Section>
  );
};

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', gap: moderateScale(6) },
  text: { color: Colors.corviaPurple100 },
});
