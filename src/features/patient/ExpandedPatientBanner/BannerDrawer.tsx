/*
 * Draws the opened part of the patient banner as a scrolling column of sections, each shown only
 * if its toggle is in the banner. The patient comes from the store, while closing and contacting
 * are left to the caller through callbacks. The device's back button is tied to the same closing
 * callback.
 */
import type { ReactElement } from 'react';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useBackButton } from '../../../components/hooks/use_back_button';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { featureTogglesInUse as TOGGLES } from '../../../foundation/feature_toggles';
import { isFemalePatient } from '../../../foundation/patient_context';
import { useAppSelector } from '../../../session/dispatch';
import type { ContactObject } from '../contact_details';
import { isInBanner } from '../identity';
import {
  PatientBannerInsurance,
  PatientCareTeam,
  PatientImagingCenter,
  PatientLab,
  PatientPharmacies,
} from './sections/CareSections';
import { Gpal } from './sections/Gpal';
import { PatientContacts } from './sections/PatientContacts';
import { PatientDemographics } from './sections/PatientDemographics';
import { UsualProvider } from './sections/UsualProvider';

interface BannerDrawerProps {
  /**
   * Fixes the outer view, so that longer content scrolls inside it.
   */
  height: number;
  onBack: () => void;
  onContact: (contact: ContactObject) => void;
}

/** All that the banner knows of the patient, section by section. */
export const BannerDrawer = ({ height, onBack, onContact }: BannerDrawerProps) => {
  const details = useAppSelector((state) => state.patientDetails.data);
  // The reply is a list of which the first record counts. Without a reply this is undefined, which
  // the sections have to accept.
  const patient = details.reply?.[0];
  useBackButton(onBack);

  // The order here is the order on the screen. The toggle also serves as React key, so it may
  // stand in the table only once. Elements of sections that are switched off are created but never
  // mounted.
  const sections: readonly [toggle: string, section: ReactElement][] = [
    [TOGGLES.PATIENT_BANNER_PATIENT_INFO, <PatientDemographics patient={patient} />],
    [
      TOGGLES.PATIENT_BANNER_CONTACT,
      <PatientContacts patient={patient} contactNumberTapAction={onContact} />,
    ],
    [TOGGLES.PATIENT_BANNER_USUAL_PROVIDER, <UsualProvider patient={patient} />],
    [TOGGLES.PATIENT_BANNER_CARE_TEAM, <PatientCareTeam />],
    [TOGGLES.PATIENT_BANNER_LABS, <PatientLab />],
    [TOGGLES.PATIENT_BANNER_IMAGING, <PatientImagingCenter />],
    [TOGGLES.PATIENT_BANNER_PHARMACY, <PatientPharmacies />],
    [TOGGLES.PATIENT_BANNER_INSURANCE, <PatientBannerInsurance />],
  ];

  // Filtering comes before the separators are placed, so length counts shown sections: of three,
  // the first two are followed by a separator and the last is not. Gpal stands outside the table
  // because it needs a second condition besides its toggle.
  return (
    <View style={{ height }}>
      <Separator />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {isInBanner(TOGGLES.PATIENT_BANNER_GPAL) && isFemalePatient(details) && <Gpal />}
        {sections
          .filter(([toggle]) => isInBanner(toggle))
          .map(([toggle, section], index, { length }) => (
            <Fragment key={toggle}>
              {section}
              {index < length - 1 && <Separator />}
            </Fragment>
          ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(50) },
});
