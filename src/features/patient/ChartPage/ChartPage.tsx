import type { ReactNode } from 'react';
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native';

import { useHelpCenter, type Help } from '../../../components/HelpCenterBottomSheet/use_help_center';
import { useHeight } from '../../../components/hooks/use_height';
import { HelpIcon } from '../../../components/HelpIcon/HelpIcon';
import { Colors } from '../../../components/theme/palette';
import {
  ExpandedPatientBanner,
  type ExpandedPatientBannerProps,
} from '../ExpandedPatientBanner/ExpandedPatientBanner';
import { PageTitle } from './PageTitle';

interface PatientPageProps {
  /** For pages that are opened from elsewhere, too. */
  banner?: Omit<ExpandedPatientBannerProps, 'parentViewHeight'>;
  onLayout?: (event: LayoutChangeEvent) => void;
  /** A sheet over the whole page, whose height it is given. */
  sheet?: (pageHeight: number) => ReactNode;
  children: ReactNode;
}

/** A page of the open patient: the banner, which leads back, and below it whatever the page shows. */
export const PatientPage = ({ banner, onLayout, sheet, children }: PatientPageProps) => {
  const { height, onLayout: measure } = useHeight();
  return (
    <View
      style={styles.page}
      onLayout={(event) => {
        measure(event);
        onLayout?.(event);
      }}
    >
      <ExpandedPatientBanner {...banner} parentViewHeight={height} />
      {children}
      {sheet?.(height)}
    </View>
  );
};

interface ChartPageProps extends Pick<PatientPageProps, 'sheet' | 'children'> {
  title: string;
  help: Help;
  /** At the right of the title, as the choice between active and historical records. */
  control?: ReactNode;
}

/** A section of the chart: title, help and a list. */
export const ChartPage = ({ title, help, control, sheet, children }: ChartPageProps) => {
  const { onLayout, openHelp, helpSheet } = useHelpCenter(...help);
  return (
    <PatientPage onLayout={onLayout} sheet={sheet}>
      <PageTitle text={title} control={control}>
        <HelpIcon onPress={openHelp} />
      </PageTitle>
      {children}
      {helpSheet}
    </PatientPage>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
});
