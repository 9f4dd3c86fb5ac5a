import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { PatientPage } from '../../patient/ChartPage/ChartPage';

interface DetailsPageProps extends Pick<ComponentProps<typeof PatientPage>, 'sheet'> {
  title?: string;
  /** At the right of the title. */
  control?: ReactNode;
  /** The fields of the record. */
  children: ReactNode;
}

/** One record of a chart list, whole. */
export const DetailsPage = ({ title, control, sheet, children }: DetailsPageProps) => (
  <PatientPage sheet={sheet}>
    <View style={styles.heading}>
      <CustomLabel type={LabelTypes.HEADER2_SEMIBOLD} style={styles.title} text={title} testId={title} />
      {control}
    </View>
    <ScrollView contentContainerStyle={styles.fields}>{children}</ScrollView>
  </PatientPage>
);

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(8),
    marginTop: moderateScale(24),
    marginHorizontal: moderateScale(16),
  },
  title: { flex: 1 },
  fields: { paddingHorizontal: moderateScale(16), paddingBottom: moderateScale(24) },
});
