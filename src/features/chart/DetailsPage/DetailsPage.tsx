import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { moderateScale } from '../../../components/theme/scaling';
import { PatientPage } from '../../patient/ChartPage/ChartPage';
import { PageTitle } from '../../patient/ChartPage/PageTitle';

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
    <PageTitle text={title} control={control} />
    <ScrollView contentContainerStyle={styles.fields}>{children}</ScrollView>
  </PatientPage>
);

const styles = StyleSheet.create({
  fields: { gap: moderateScale(16), padding: moderateScale(16), paddingBottom: moderateScale(24) },
});
