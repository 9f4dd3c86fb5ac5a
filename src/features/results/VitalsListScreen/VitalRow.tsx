/*
 * Shows one vital as a row that can be pressed, with its readings of the latest time below the
 * name. Each reading gives a line with value and annotation, and another with who took it and
 * when.
 */
import { View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { dotted } from '../../../foundation/formatting';
import { UnicodeConstants } from '../../../foundation/labels';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';
import { getAnnotation } from '../vitals/annotation';
import { getDisplayValues, type Reading } from '../vitals/readings';
import { ReadingValue } from '../vitals/ReadingValue';

const LatestReading = ({ name, reading }: { name: string; reading: Reading }) => {
  const { administeredBy, eventEndDateTime, timeZone, additionalAttributes } = reading;
  // The first line is left out if there is neither value nor annotation, and the bullet stands
  // between them only if both are there.
  const hasValue = Boolean(getDisplayValues(reading).firstValue);
  const annotation = getAnnotation(name, additionalAttributes);
  return (
    <View>
      {(hasValue || annotation) && (
        <CustomLabel type={LabelTypes.BODY_SMALL}>
          <ReadingValue reading={reading} type={LabelTypes.BODY_SMALL} />
          {hasValue && annotation && ` ${UnicodeConstants.BULLET_POINT} `}
          {annotation}
        </CustomLabel>
      )}
      <RowLine text={dotted(administeredBy, getDateWithFormat(eventEndDateTime, timeZone))} />
    </View>
  );
};

interface VitalRowProps {
  name: string;
  /** Those of the latest time. */
  readings: readonly Reading[];
  onPress: () => void;
}

/**
 * Several readings may share the latest time, so each gets its own lines. The index will do as key
 * because the lines hold no state.
 */
export const VitalRow = ({ name, readings, onPress }: VitalRowProps) => (
  <ChartRow title={name} testId={`clickable_${name}`} onPress={onPress}>
    {readings.map((reading, index) => (
      <LatestReading key={index} name={name} reading={reading} />
    ))}
  </ChartRow>
);
