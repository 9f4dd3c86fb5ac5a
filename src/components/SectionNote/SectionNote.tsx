/*
 * Draws a trimmed note with its heading and, below it, a signature line of author, dot and date.
 * Each heading is passed as a child to the CustomLabel it belongs to, so the two are laid out by
 * that label. The component keeps no state and is memoised, so it redraws only when a prop
 * changes.
 */
import { memo } from 'react';
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native';

import { LabelConstants } from '../../foundation/labels';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { FontSize } from '../theme/fonts';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { defaultText, LabelTypes } from '../theme/typography';

interface SectionNoteProps {
  note: string;
  /**
   * The signature needs both this and modifiedDate; if either is missing or empty, the whole line
   * is left out.
   */
  createdOrModifiedBy?: string;
  createdOrModifiedLabel?: string;
  /** Already formatted. */
  modifiedDate?: string;
  /**
   * Cuts off the note only, with an ellipsis at its end; the signature is not limited.
   */
  numberOfLines?: number;
  style?: StyleProp<ViewStyle>;
}

const Heading = ({ text }: { text: string }) => (
  <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.muted} text={text} />
);

export const SectionNote = memo(
  ({
    note,
    createdOrModifiedBy,
    createdOrModifiedLabel,
    modifiedDate,
    numberOfLines,
    style,
  }: SectionNoteProps) => {
    // The trimmed text also ends the test id, so " Call back " is found under "Call back". A blank
    // note leaves just the heading.
    const text = note.trim();
    // An empty label also becomes "Modified by". The label "Created by" with the author "Front
    // desk" gives the test id "Created by Front desk".
    const label = createdOrModifiedLabel || 'Modified by';
    return (
      <>
        <View style={[styles.row, style]}>
          <CustomLabel
            type={LabelTypes.BODY_SMALL}
            style={styles.text}
            numberOfLines={numberOfLines}
            ellipsizeMode="tail"
            testId={LocatorIDConstants.NOTE + text}
            text={text}
          >
            <Heading text={LabelConstants.NOTE} />
          </CustomLabel>
        </View>
        {createdOrModifiedBy && modifiedDate ? (
          <View style={styles.signature}>
            <CustomLabel
              type={LabelTypes.BODY_SMALL}
              style={styles.author}
              testId={`${label} ${createdOrModifiedBy}`}
              text={createdOrModifiedBy}
            >
              <Heading text={`${label} `} />
            </CustomLabel>
            <Text allowFontScaling={false} style={styles.dot}>
              .
            </Text>
            <CustomLabel
              type={LabelTypes.BODY_SMALL}
              style={styles.text}
              testId={modifiedDate}
              text={modifiedDate}
            />
          </View>
        ) : null}
      </>
    );
  },
);
SectionNote.displayName = 'SectionNote';

/**
 * Kept outside the sheet because entries of one object literal can't refer to each other, and
 * several of them spread it.
 */
const muted = { color: Colors.corviaCarbon02 };

/**
 * Only the author may shrink, so a long name gives up width before the dot and the date do.
 */
const styles = StyleSheet.create({
  muted,
  row: { flexDirection: 'row', width: '100%' },
  text: { ...muted, marginRight: moderateScale(5) },
  signature: { flexDirection: 'row', marginTop: moderateScale(2) },
  author: { ...muted, flexShrink: 1 },
  // A full stop, lifted from the base line to the middle of the line.
  dot: {
    ...defaultText,
    ...muted,
    fontSize: FontSize.SIZE_25,
    lineHeight: moderateScale(33),
    marginHorizontal: moderateScale(2),
    marginTop: moderateScale(-15),
  },
});
