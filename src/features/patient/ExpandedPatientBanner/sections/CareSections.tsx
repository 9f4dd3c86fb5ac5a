/*
 * Draws the banner's sections for labs, imaging, care team, pharmacies and insurance from one
 * generic component. Each section supplies a request definition and a function that turns the
 * reply into entries; the component loads, counts and lays them out with separators between. New
 * kinds of record need only such a function, as long as it copes with missing parts of a reply.
 */
import type { ReactNode } from 'react';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';

import type {
  BannerCenterRecord,
  CareTeamReply,
  InsuranceRecord,
  PharmacyRecord,
} from '../../../../api/types/patient';
import { CustomLabel } from '../../../../components/CustomLabel/CustomLabel';
import { Separator } from '../../../../components/Separator/Separator';
import { Colors } from '../../../../components/theme/palette';
import { moderateScale } from '../../../../components/theme/scaling';
import { LabelTypes } from '../../../../components/theme/typography';
import { SECTIONS } from '../../../../foundation/event_names';
import { LabelConstants } from '../../../../foundation/labels';
import { getFormatedContactNo } from '../../../../foundation/phone';
import { compareStrings } from '../../../../foundation/sorting';
import type { RequestDefinition } from '../../../../session/ask';
import {
  careTeam,
  insurances,
  labLocations,
  patientImaging,
  pharmacies,
} from '../../../../session/requests/banner';
import { getAddress } from '../../contact_details';
import { LabelledValue, NoneRecorded } from '../../LabelledValue/LabelledValue';
import { BannerData, BannerSection, useBannerData } from './BannerSection';

const LABELS = LabelConstants;
const EVENTS = SECTIONS.PATIENT_BANNER_SECTIONS;

interface Entry {
  /**
   * Without one "None recorded" stands in its place, and the tag and details are still drawn.
   */
  heading?: string;
  /** The line under the heading. */
  tag?: string;
  details: ReactNode;
}

interface CareSectionProps<Reply> {
  definition: RequestDefinition<Reply>;
  title: string;
  eventName: string;
  /**
   * Left out by the sections that show one center at most.
   */
  hasCount?: boolean;
  /**
   * Runs separately for the count, the check for emptiness and the drawing, so it must have no
   * side effects and must not change the reply.
   */
  entriesOf: (reply: Reply) => readonly Entry[];
  /** Stands under the entries. */
  noteOf?: (reply: Reply) => ReactNode;
}

/** Where the patient's care happens and who pays for it: loaded records, one under the other. */
function CareSection<Reply>({
  definition,
  title,
  eventName,
  hasCount,
  entriesOf,
  noteOf,
}: CareSectionProps<Reply>) {
  const request = useBannerData(definition);
  const { reply: held } = request;
  // This runs while the section itself renders, outside the frame that shows failures. If
  // entriesOf threw here uncaught, the whole section would fail to render; caught, it merely loses
  // its count.
  const countEntries = () => {
    try {
      return held === undefined ? undefined : entriesOf(held).length;
    } catch {
      // The frame below tells of a reply that can't be read.
      return undefined;
    }
  };
  // Entries have no id of their own, so their position is the key. The separator goes before each
  // entry but the first: three entries get two.
  return (
    <BannerSection title={title} eventName={eventName} count={hasCount ? countEntries() : undefined}>
      <BannerData request={request} isEmpty={(reply) => entriesOf(reply).length === 0}>
        {(reply) => (
          <>
            {entriesOf(reply).map(({ heading, tag, details }, index) => (
              <Fragment key={index}>
                {index > 0 && <Separator style={styles.separator} />}
                {heading ? (
                  <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={heading} testId={heading} />
                ) : (
                  <NoneRecorded />
                )}
                {Boolean(tag) && <CustomLabel type={LabelTypes.BODY_DEFAULT} style={styles.tag} text={tag} />}
                <View style={styles.details}>{details}</View>
              </Fragment>
            ))}
            {noteOf?.(reply)}
          </>
        )}
      </BannerData>
    </BannerSection>
  );
}

/**
 * Phone, fax and whatever getAddress needs, so that centers, care team members and pharmacies can
 * share the same details.
 */
type Place = Pick<BannerCenterRecord, 'phoneNumber' | 'faxNumber'> & Parameters<typeof getAddress>[0];

/**
 * One label width for the three rows keeps their values in line.
 */
const ContactAndAddressDetails = ({ place }: { place: Place }) => (
  <>
    <LabelledValue label={LABELS.PHONE} labelWidth={55} value={getFormatedContactNo(place.phoneNumber)} />
    <LabelledValue label={LABELS.FAX} labelWidth={55} value={getFormatedContactNo(place.faxNumber)} />
    <LabelledValue label={LABELS.ADDRESS} labelWidth={55} value={getAddress(place)} />
  </>
);

/**
 * A center without a name counts as none at all, even if it has a phone number or an address; the
 * section is then empty.
 */
const centerEntries = (center?: BannerCenterRecord): Entry[] =>
  center?.name
    ? [{ heading: center.name, tag: LABELS.PRIMARY2, details: <ContactAndAddressDetails place={center} /> }]
    : [];

/**
 * The reply is itself the one center, so it goes to centerEntries as it is.
 */
export const PatientLab = () => (
  <CareSection
    definition={labLocations}
    title={LABELS.LABS}
    eventName={EVENTS.LABS}
    entriesOf={centerEntries}
  />
);

/**
 * The reply is a list of which the first center alone is shown. For an empty list center is
 * undefined, which centerEntries turns into no entries.
 */
export const PatientImagingCenter = () => (
  <CareSection
    definition={patientImaging}
    title={LABELS.IMAGING}
    eventName={EVENTS.IMAGING}
    entriesOf={([center]) => centerEntries(center)}
  />
);

/**
 * A reply without members gives an empty list. Members keep the order of the reply, and the tag is
 * the type of recipient, if there is one. Under them the note has a title of its own, with "None
 * recorded" when it is blank.
 */
export const PatientCareTeam = () => (
  <CareSection
    definition={careTeam}
    title={LABELS.CARE_TEAM}
    eventName={EVENTS.CARE_TEAM}
    hasCount
    entriesOf={({ careTeamMembers }) =>
      (careTeamMembers ?? []).map((member) => ({
        heading: member.fullName,
        tag: member.recipientType?.value,
        details: <ContactAndAddressDetails place={member} />,
      }))
    }
    noteOf={({ sectionNote }: CareTeamReply) => (
      <>
        <Separator style={styles.separator} />
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.noteTitle} text={LABELS.NOTE} />
        {sectionNote ? <CustomLabel type={LabelTypes.BODY_SMALL} text={sectionNote} /> : <NoneRecorded />}
      </>
    )}
  />
);

/** The patient's own pharmacy comes first; the others keep their order. */
const pharmacyEntries = (list: readonly PharmacyRecord[]): Entry[] =>
  [
    ...list.filter(({ isDefaultPharmacy }) => isDefaultPharmacy),
    ...list.filter(({ isDefaultPharmacy }) => !isDefaultPharmacy),
  ].map((pharmacy) => ({
    heading: pharmacy.pharmacyName,
    tag: pharmacy.isDefaultPharmacy ? LABELS.PRIMARY2 : undefined,
    details: <ContactAndAddressDetails place={pharmacy} />,
  }));

/**
 * With B, A (default) and C in the reply, the section shows A, B, C, a count of 3 and the tag on A
 * alone.
 */
export const PatientPharmacies = () => (
  <CareSection
    definition={pharmacies}
    title={LABELS.PHARMACY}
    eventName={EVENTS.PHARMACY}
    hasCount
    entriesOf={pharmacyEntries}
  />
);

/**
 * Looked up by sequence number: "2" gives the secondary label, while "4" or a missing number finds
 * nothing, and the entry then has no tag line.
 */
const insuranceTags: Record<string, string> = {
  1: LABELS.MED_PRIMARY2,
  2: LABELS.MED_SECONDARY2,
  3: LABELS.TERTIARY,
};

/**
 * "2" becomes 2; a missing or empty number becomes Infinity, above every real one, so a plan
 * without a place is not mistaken for the first.
 */
const rank = ({ sequenceNumber }: InsuranceRecord) => (sequenceNumber ? Number(sequenceNumber) : Infinity);

/** The valid ones in the order in which they pay. */
const insuranceEntries = (list: readonly InsuranceRecord[]): Entry[] =>
  list
    .filter(({ cancelledDate }) => !cancelledDate)
    .sort((a, b) => compareStrings(rank(a), rank(b)))
    .map(({ insurancePlanName, sequenceNumber = '', policyNumber, insuranceIdNumber }) => ({
      heading: insurancePlanName,
      tag: insuranceTags[sequenceNumber],
      details: (
        <>
          <LabelledValue label={`${LABELS.GROUP} #`} labelWidth={78} value={policyNumber} />
          <LabelledValue label={`${LABELS.INS} #`} labelWidth={78} value={insuranceIdNumber} />
        </>
      ),
    }));

/**
 * Cancelled plans are filtered out before counting: of three plans with one cancelled, the count
 * is 2. That filter also makes a new array, so the sort after it leaves the held reply as it was.
 * A reply without objects is an empty list.
 */
export const PatientBannerInsurance = () => (
  <CareSection
    definition={insurances}
    title={LABELS.INSURANCE}
    eventName={EVENTS.INSURANCE}
    hasCount
    entriesOf={({ objects }) => insuranceEntries(objects ?? [])}
  />
);

const styles = StyleSheet.create({
  separator: { marginVertical: moderateScale(12) },
  tag: { color: Colors.corviaCarbon02 },
  details: { gap: moderateScale(8), marginVertical: moderateScale(8) },
  noteTitle: { marginBottom: moderateScale(4) },
});
