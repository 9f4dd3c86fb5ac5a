/*
 * Lists the vitals in a scrolling list, each as a row with its latest readings, and reports a
 * press by the name of the vital. The list keeps no state of its own: pulling it down calls the
 * refresh of the request passed in, and the same request tells whether the spinner shows.
 */
import { FlatList, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Separator } from '../../../components/Separator/Separator';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { dotted } from '../../../foundation/formatting';
import { UnicodeConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';
import { getAnnotation } from '../vitals/annotation';
import { getDisplayValues, type FormattedVitals, type Reading } from '../vitals/readings';
import { ReadingValue } from '../vitals/ReadingValue';

const LatestReading = ({ name, reading }: { name: string; reading: Reading }) => {
  const { administeredBy, eventEndDateTime, timeZone, additionalAttributes } = reading;
  // Decides with the annotation what the first line holds: value, bullet and annotation, one of
  // the two without the bullet, or no line at all.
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

interface VitalsListProps {
  /**
   * Pairs of a name and its readings. They are spread into an array because FlatList reads its
   * data by index. The name is the key of the row, so it must not occur twice.
   */
  vitals: FormattedVitals['listData'];
  onPress: (name: string) => void;
  request: Pick<RequestView, 'isRefreshing' | 'refresh'>;
}

/** Each vital with its latest reading. */
export const VitalsList = ({ vitals, onPress, request }: VitalsListProps) => (
  <FlatList
    data={[...vitals]}
    keyExtractor={([name]) => name}
    renderItem={({ item: [name, readings] }) => (
      <ChartRow title={name} testId={`clickable_${name}`} onPress={() => onPress(name)}>
        {readings.map((reading, index) => (
          <LatestReading key={index} name={name} reading={reading} />
        ))}
      </ChartRow>
    )}
    refreshing={request.isRefreshing}
    onRefresh={request.refresh}
    showsVerticalScrollIndicator={false}
    ItemSeparatorComponent={InsetSeparator}
    ListHeaderComponent={Separator}
    ListFooterComponent={InsetSeparator}
  />
);

/**
 * FlatList takes a component here and not an element, so the inset needs this wrapper. Defined
 * outside VitalsList, it stays the same component from one render to the next and is not mounted
 * anew.
 */
const InsetSeparator = () => <Separator isInset />;
