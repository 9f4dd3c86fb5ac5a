/*
 * Writes one vital reading as a run of labels. The reading is first cut into pieces of value,
 * slash and unit, empty pieces are dropped, and each one left gets its own type and colour. So one
 * half of a blood pressure can be marked without the other.
 */
import { StyleSheet } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import type { LabelType } from '../../../components/theme/typography';
import { BLOOD_PRESSURE, getDisplayValues, type Reading } from './readings';

/**
 * `abnormalType` and `unitType` fall back to `type`; an abnormal value then differs by its colour
 * alone.
 */
interface ReadingValueProps {
  reading: Reading;
  type: LabelType;
  abnormalType?: LabelType;
  unitType?: LabelType;
  areUnitsMuted?: boolean;
  /** Of a blood pressure; without it, the halves alone. */
  showsPressureUnit?: boolean;
  /** In place of a value that is missing. */
  missing?: string;
}

interface Piece {
  text?: string | number;
  isAbnormal?: boolean;
  isUnit?: boolean;
}

/**
 * `firstValue` is a string, so a measured 0 comes as "0" and passes the check. For a blood
 * pressure it only tells whether there is anything to show, as the text comes from the halves:
 * "120", "/", "80", or "/80" without an upper one.
 */
const getPieces = (reading: Reading, showsPressureUnit?: boolean): Piece[] => {
  const { firstValue, firstUnit, secondValue, secondUnit } = getDisplayValues(reading);
  if (!firstValue) return [];
  if (reading.display === BLOOD_PRESSURE) {
    const { systolicValue, diastolicValue, isSystolicAbnormal, isDiastolicAbnormal } = reading;
    return [
      { text: systolicValue, isAbnormal: isSystolicAbnormal },
      { text: diastolicValue && '/' },
      { text: diastolicValue, isAbnormal: isDiastolicAbnormal },
      { text: showsPressureUnit && firstUnit ? ` ${firstUnit}` : '', isUnit: true },
    ];
  }
  // Spaces belong to the pieces, as in "5", " ft", " 10", " in". The second unit needs a second
  // value.
  const { isAbnormal } = reading;
  return [
    { text: firstValue, isAbnormal },
    { text: firstUnit && ` ${firstUnit}`, isUnit: true },
    { text: secondValue && ` ${secondValue}`, isAbnormal },
    { text: secondValue && secondUnit && ` ${secondUnit}`, isUnit: true },
  ];
};

/** The value of a reading as all screens write it, each abnormal part marked. Stands within a line of text. */
export const ReadingValue = ({
  reading,
  type,
  abnormalType = type,
  unitType = type,
  areUnitsMuted,
  showsPressureUnit,
  missing = '',
}: ReadingValueProps) => {
  // Must come before the length check, since a reading may yield pieces without text.
  const pieces = getPieces(reading, showsPressureUnit).filter(({ text }) => text);
  if (!pieces.length) return <CustomLabel type={type} text={missing} />;
  return pieces.map(({ text, isAbnormal, isUnit }, index) => (
    <CustomLabel
      key={index}
      type={isUnit ? unitType : isAbnormal ? abnormalType : type}
      style={[isAbnormal && styles.abnormal, isUnit && areUnitsMuted && styles.muted]}
      text={String(text)}
    />
  ));
};

const styles = StyleSheet.create({
  abnormal: { color: Colors.corviaOrchid100 },
  muted: { color: Colors.corviaCarbon02 },
});
