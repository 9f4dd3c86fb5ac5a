/*
 * Shows the pinned entry of a document's action history in a box: its text, then who wrote it and
 * when. `getPinnedEntry` picks the entry, and without one the component takes no room.
 */
import { StyleSheet, View } from 'react-native';

import type { DocumentActionHistoryEntry } from '../../../api/types/documents';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateAndTime } from '../../../foundation/dates';
import { dotted } from '../../../foundation/formatting';
import { LabelConstants } from '../../../foundation/labels';
import { getPinnedEntry } from '../history/action_history';

interface DocumentPinnedNoteProps {
  /** All actions on the document, in any order. */
  history?: readonly DocumentActionHistoryEntry[];
  /** The document's own zone, where its page shows all times in it. */
  timeZone?: string;
}

/** The newest note that somebody has pinned to the top. */
export const DocumentPinnedNote = ({ history, timeZone }: DocumentPinnedNoteProps) => {
  // The history may still be undefined while its request is under way; the box then appears with a
  // later render.
  const pinned = getPinnedEntry(history);
  if (!pinned) return null;
  // The document's zone goes before the entry's own. With `||` an empty zone falls back as well,
  // which `??` would not do.
  const time = getDateAndTime(pinned.actionDateTime, timeZone || pinned.timeZone);
  return (
    <View style={styles.box}>
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        text={LabelConstants.PINNED_NOTE}
        testId={LabelConstants.PINNED_NOTE}
      />
      <CustomLabel type={LabelTypes.BODY_SMALL} text={pinned.actionNote} />
      <CustomLabel type={LabelTypes.CAPTION} style={styles.muted} text={dotted(pinned.actionBy, time)} />
    </View>
  );
};

/**
 * `marginTop` overrides `margin` on its side, so the box keeps 4 above it and 16 on the other
 * sides, before scaling.
 */
const styles = StyleSheet.create({
  box: {
    margin: moderateScale(16),
    marginTop: moderateScale(4),
    padding: moderateScale(12),
    gap: moderateScale(4),
    borderRadius: moderateScale(6),
    backgroundColor: Colors.corviaMist02,
  },
  muted: { color: Colors.corviaCarbon02 },
});
