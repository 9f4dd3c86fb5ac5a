/*
 * Draws one card of a timeline, for an action on a document or an event of a medication. Each kind
 * of record is first turned into the same plain shape of title, sub-title and labelled rows, so
 * the drawing below does not depend on where the data came from. The caller says which card is
 * last, because that one ends the connecting line.
 */
import { StyleSheet, View } from 'react-native';

import type { DocumentActionHistoryEntry } from '../../../api/types/documents';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { dateFormatter, getDateAndTime, getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants, TimelineCardVariant } from '../../../foundation/labels';
import type { Scalar } from '../../../foundation/session_store';
import { LabelledValue } from '../../patient/LabelledValue/LabelledValue';

const { DOCUMENT_HISTORY: ACTION, MEDICATION_HISTORY: EVENT } = LabelConstants;

/** One event of a medication's history, with what its own record adds. */
export interface MedicationTimelineEvent {
  /** As the user reads it. */
  type?: string;
  /**
   * Used twice, in the title of the card and in the row for the received date.
   */
  date?: string;
  medicationName?: string;
  sig?: string;
  quantityValue?: Scalar;
  quantityUnit?: string;
  /**
   * Zero is a real answer here and is shown, unlike a zero quantity or duration, whose row is left
   * out.
   */
  numberOfRefills?: Scalar;
  durationValue?: Scalar;
  durationUnit?: string;
  eventBy?: string;
  /** As 01/05/2024. */
  earliestFillDate?: string;
  stopReason?: string;
}

/**
 * The variant decides the type of the data, so a card cannot be given a medication event under the
 * inbox variant.
 */
type TimeLineCardProps = { isLastCardItem: boolean } & (
  | { variant: typeof TimelineCardVariant.INBOX; data: DocumentActionHistoryEntry }
  | { variant: typeof TimelineCardVariant.CHART; data: MedicationTimelineEvent }
);

/**
 * What both kinds of record are reduced to before drawing. Labels must differ within a card, as
 * they serve as React keys.
 */
interface Card {
  title?: string;
  subTitle?: string;
  /** Those without a value are left out. */
  rows: readonly (readonly [label: string, value?: Scalar])[];
  /**
   * Set for document actions only; otherwise the choice is left to LabelledValue.
   */
  labelWidth?: number;
}

const cardOfAction = (entry: DocumentActionHistoryEntry): Card => {
  // Formatted in the zone of the entry itself. It also stands in as the title when the entry names
  // neither an action nor a group.
  const time = getDateAndTime(entry.actionDateTime, entry.timeZone);
  return {
    title: entry.action || entry.actionGroup || time,
    subTitle: time,
    labelWidth: 81,
    rows: [
      [ACTION.ACTION_BY, entry.actionBy],
      [ACTION.STATUS, entry.status],
      [ACTION.PRIORITY, entry.priority],
      [ACTION.ASSIGNED_TO, entry.assignedTo],
      [ACTION.ACTION_NOTE, entry.actionNote],
    ],
  };
};

const cardOfMedication = (event: MedicationTimelineEvent): Card => {
  const { quantityValue, quantityUnit, durationValue, durationUnit } = event;
  const date = getDateWithFormat(event.date);
  // Joining after the filter drops the bar when one part is missing: both give "Mar 06, 2024 |
  // Fill", the type alone just "Fill". The quantity is put together the same way, 30 without a
  // unit reading "30". A duration of 10 with the unit "Day" becomes "10 Day(s)". Refills go
  // through String because the card skips falsy values: the number 0 would vanish, the text "0"
  // stays.
  return {
    title: [date, event.type].filter(Boolean).join(' | '),
    subTitle: event.medicationName,
    rows: [
      [EVENT.SIG, event.sig],
      [EVENT.QUANTITY, quantityValue && [quantityValue, quantityUnit].filter(Boolean).join(' ')],
      [EVENT.REFILLS, String(event.numberOfRefills ?? '')],
      [
        EVENT.LENGTH_OF_COURSE,
        durationValue && (durationUnit ? `${durationValue} ${durationUnit}(s)` : durationValue),
      ],
      [EVENT.SOURCE, event.eventBy],
      [EVENT.RECEIVED_DATE, date],
      [EVENT.EARLIEST_FILL_DATE, dateFormatter(event.earliestFillDate)],
      [EVENT.REASON, event.stopReason],
    ],
  };
};

/** One step in the life of a document or a medication; the cards of a list make one line. */
export const TimeLineCard = ({ isLastCardItem, ...content }: TimeLineCardProps) => {
  // Variant and data are kept together in content, so the check on the variant also narrows the
  // type of the data for each function.
  const { title, subTitle, rows, labelWidth } =
    content.variant === TimelineCardVariant.INBOX
      ? cardOfAction(content.data)
      : cardOfMedication(content.data);
  // The rail is as tall as the content beside it, and the connector fills what the dot leaves of
  // it. The last card has no connector and no separator, but a margin below.
  return (
    <View style={styles.card}>
      <View style={styles.rail}>
        <AppImages.DotIcon width={moderateScale(11)} height={moderateScale(11)} />
        {!isLastCardItem && <View style={styles.connector} />}
      </View>
      <View style={[styles.content, isLastCardItem && styles.last]}>
        <CustomLabel type={LabelTypes.HEADER3_SEMIBOLD} style={styles.title} text={title} />
        {Boolean(subTitle) && (
          <CustomLabel type={LabelTypes.BODY_SMALL} style={styles.muted} text={subTitle} />
        )}
        {rows.map(
          ([label, value]) =>
            Boolean(value) && (
              <LabelledValue
                type={LabelTypes.BODY_SMALL}
                key={label}
                label={label}
                value={value}
                labelWidth={labelWidth}
              />
            ),
        )}
        {!isLastCardItem && <Separator style={styles.separator} />}
      </View>
    </View>
  );
};

/**
 * The negative margin of the connector cancels the top padding of the next card's rail. The two
 * numbers belong together: changing one alone leaves a gap in the line or runs it past the dot.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: moderateScale(12) },
  rail: { alignItems: 'center', paddingTop: moderateScale(5) },
  connector: {
    flex: 1,
    width: 1,
    // Reaches to the next card's dot.
    marginBottom: moderateScale(-5),
    backgroundColor: Colors.corviaCarbon04,
  },
  content: { flex: 1, gap: moderateScale(4) },
  last: { marginBottom: moderateScale(16) },
  title: { lineHeight: moderateScale(20) },
  muted: { color: Colors.corviaCarbon02 },
  separator: { marginVertical: moderateScale(12) },
});
