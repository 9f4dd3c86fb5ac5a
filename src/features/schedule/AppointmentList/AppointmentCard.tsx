/*
 * Draws one appointment as a card: the times at the left, the patient's facts beside them, and
 * notes below that unfold on a tap. The texts and the status color are derived by helpers that
 * read the record, while the card decides which of them appear. A record without a patient id gets
 * a reduced card that can't be pressed. A press hands the whole record back to the owner, and the
 * only state kept here is whether the notes are open.
 */
import { memo, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { AppointmentRecord } from '../../../api/types/schedule';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import {
  StatusBadge,
  StatusBadgeSizes,
  StatusBadgeVariants,
} from '../../../components/StatusBadge/StatusBadge';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { unlessMoved } from '../../../components/TouchShield/TouchShield';
import { getDuration } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { colorOfStatus, demographicsOf, nameOf, notesOf, startTimeOf } from './appointment_texts';
import type { Grouping } from './sections';

const { SCHEDULE_PREFERENCES, ENCOUNTER_STATUS_TYPE } = LabelConstants;

interface AppointmentCardProps {
  cardData: AppointmentRecord;
  /**
   * Tells which of provider and location the card still has to name, as the other already stands
   * above it.
   */
  filterPreference: Grouping;
  /**
   * Gets the record itself, so one function can serve all cards. A new function on each render
   * would undo the memo on the card.
   */
  onAppointmentCardClick: (appointment: AppointmentRecord) => void;
}

/**
 * Puts a dot before each text but the first: "45 yo" and "M" become two inner rows, the second of
 * which starts with the dot. Since a dot shares its row with the text after it, the two move
 * together when the outer row wraps. The index is enough as a key, because these labels hold no
 * state of their own.
 */
const Dotted = ({ texts }: { texts: readonly string[] }) => (
  <View style={styles.line}>
    {texts.map((text, index) => (
      <View key={index} style={styles.line}>
        {index > 0 && <AppImages.dotSeperator style={styles.dot} />}
        <CustomLabel type={LabelTypes.BODY_SMALL} text={text} />
      </View>
    ))}
  </View>
);

/**
 * Stacks the start time, the duration and the badges, and leaves out each one whose data is
 * missing. The duration needs both ends of the appointment.
 */
const TimeColumn = ({ appointment }: { appointment: AppointmentRecord }) => {
  const { beginDateTime, endDateTime, isEncounterPrepAvailable, encounterStatus, isUrgent } = appointment;
  // Without a begin time there is no pair; the empty array then leaves both parts undefined, and
  // the label isn't drawn.
  const [time, half] = startTimeOf(appointment) ?? [];
  // Preparation no longer counts once the patient is checked out. The flag also spaces the urgent
  // badge, which gets a larger gap when it stands below this one.
  const isPrepped = isEncounterPrepAvailable && !isCode(encounterStatus, ENCOUNTER_STATUS_TYPE.CHECKED_OUT);
  return (
    <View style={styles.times}>
      {time && (
        <CustomLabel type={LabelTypes.CAPTION_SMALL} text={half}>
          <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={time} />
        </CustomLabel>
      )}
      {beginDateTime && endDateTime && (
        <CustomLabel
          type={LabelTypes.CAPTION}
          style={styles.muted}
          text={getDuration(beginDateTime, endDateTime)}
        />
      )}
      {isPrepped && (
        <StatusBadge
          text="Prepped"
          variant={StatusBadgeVariants.PREPPED}
          size={StatusBadgeSizes.SMALL}
          badgeIcon={<AppImages.checkWithoutBorder width={moderateScale(8)} height={moderateScale(8)} />}
          style={styles.badge}
        />
      )}
      {isUrgent && (
        <StatusBadge
          text="Urgent"
          variant={StatusBadgeVariants.ALERT}
          size={StatusBadgeSizes.SMALL}
          style={[styles.badge, isPrepped && styles.secondBadge]}
        />
      )}
    </View>
  );
};

/** One line until it is tapped. */
const Notes = ({ text }: { text: string }) => {
  // The flag lives as long as the mounted row. When the list drops a row that has scrolled far
  // away, its notes are closed again on return.
  const [isOpen, setOpen] = useState(false);
  // Held under a capitalized name, because JSX takes a lowercase tag for a built-in element and
  // not for a variable.
  const Caret = isOpen ? AppImages.upperCaret : AppImages.lowerCaret;
  // An undefined numberOfLines lifts the limit, so one label serves both the open and the closed
  // state.
  return (
    <View {...TestID('APPOINTMENT_NOTE_CONTAINER')}>
      <Separator />
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={styles.notes}
      >
        <CustomLabel
          type={LabelTypes.BODY_SMALL}
          numberOfLines={isOpen ? undefined : 1}
          style={styles.rest}
          text={text}
        >
          <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text="Notes: " />
        </CustomLabel>
        <Caret />
      </TouchableOpacity>
    </View>
  );
};

/**
 * Drawn again only when the record, the grouping or the callback is a different one by shallow
 * comparison. A record that is changed in place would therefore keep its old card; pass a new
 * object instead.
 */
export const AppointmentCard = memo(
  ({ cardData, filterPreference, onAppointmentCardClick }: AppointmentCardProps) => {
    // The patient id switches between the two forms of the card. Without it there is no colored
    // edge, no press, no demographics and no place, and the schedule state code stands where the
    // appointment type would.
    const { patientId, encounterStatus, patientLocation, isTelehealth } = cardData;
    // The other of the two heads the section.
    const place =
      filterPreference === SCHEDULE_PREFERENCES.PROVIDER ? cardData.locationDisplay : cardData.userName;
    // Used for both the left edge and the status text, so the two can't disagree.
    const color = colorOfStatus(cardData);
    // Empty text means that no note is meant for the schedule, and the separator then goes too.
    // The notes are drawn outside the pressable columns, so unfolding them doesn't also open the
    // appointment.
    const notes = notesOf(cardData);

    return (
      <View
        style={[
          styles.card,
          patientId ? { borderLeftColor: color, borderLeftWidth: moderateScale(4) } : null,
        ]}
      >
        <TouchableOpacity
          accessibilityRole="button"
          disabled={!patientId}
          onPress={unlessMoved(() => onAppointmentCardClick(cardData))}
          style={styles.columns}
        >
          <TimeColumn appointment={cardData} />
          <View style={styles.texts}>
            <View style={styles.nameLine}>
              {isTelehealth && (
                <AppImages.TelehealthIcon width={moderateScale(16)} height={moderateScale(16)} />
              )}
              <CustomLabel
                type={LabelTypes.HEADER3_SEMIBOLD}
                style={styles.rest}
                text={nameOf(cardData) ?? ''}
              />
            </View>
            {patientId && <Dotted texts={demographicsOf(cardData)} />}
            <CustomLabel
              type={LabelTypes.BODY_SMALL}
              text={(patientId ? cardData.apptTypeDescription : cardData.scheduleStateCode) ?? ''}
            />
            {patientId && place ? <CustomLabel type={LabelTypes.CAPTION_SEMIBOLD} text={place} /> : null}
            <View style={styles.line}>
              {encounterStatus && (
                <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={{ color }} text={encounterStatus} />
              )}
              {patientLocation?.value && (
                <>
                  <AppImages.dotSeperator style={styles.dot} />
                  <CustomLabel
                    type={LabelTypes.BODY_SMALL}
                    style={[styles.muted, styles.name]}
                    text={patientLocation.value}
                  />
                </>
              )}
            </View>
          </View>
        </TouchableOpacity>
        {notes !== '' && <Notes text={notes} />}
      </View>
    );
  },
);
// The function given to memo has no name of its own, so developer tools would have none to show.
AppointmentCard.displayName = 'AppointmentCard';

/**
 * Stands below the components that use it, which works because they read it only while rendering,
 * after the module has run. The columns share the width as 1 to 4.2, so the times get about 19
 * percent of what the margin and padding leave.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: moderateScale(16),
    marginBottom: moderateScale(16),
    borderWidth: moderateScale(1.5),
    borderColor: Colors.corviaMist01,
    borderRadius: moderateScale(8),
    backgroundColor: Colors.corviaMist04,
  },
  columns: { flexDirection: 'row', padding: moderateScale(10) },
  times: { flex: 1, alignItems: 'flex-end' },
  texts: { flex: 4.2, marginLeft: moderateScale(10), gap: moderateScale(2) },
  line: { flexDirection: 'row', alignItems: 'center', flexWrap: 'wrap' },
  name: { flexShrink: 1 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: moderateScale(6) },
  dot: { marginHorizontal: moderateScale(4) },
  muted: { color: Colors.corviaCarbon02 },
  badge: { alignSelf: 'flex-end', marginTop: moderateScale(3) },
  secondBadge: { marginTop: 6 },
  notes: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    minHeight: moderateScale(44),
    paddingHorizontal: moderateScale(10),
  },
  rest: { flex: 1 },
});
