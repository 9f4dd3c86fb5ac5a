import { StatusBar } from 'expo-status-bar';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { useHelpCenter, type HelpTopic } from '../../../components/HelpCenter/use_help_center';
import { HelpIcon } from '../../../components/HelpIcon/HelpIcon';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { ExpandedPatientBanner } from '../ExpandedPatientBanner/ExpandedPatientBanner';

interface PatientPageProps {
  /** Given the page's height, for sheets that cover it. */
  children: (height: number) => ReactNode;
}

/** A page of the open patient: the banner, which leads back, and below it whatever the page shows. */
export const PatientPage = ({ children }: PatientPageProps) => {
  const [height, setHeight] = useState(0);
  return (
    <View style={styles.page} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <StatusBar style="dark" />
      <ExpandedPatientBanner parentViewHeight={height} />
      {children(height)}
    </View>
  );
};

interface ChartPageProps extends PatientPageProps {
  title: string;
  help: HelpTopic;
  /** At the right of the title, as the choice between active and historical records. */
  control?: ReactNode;
}

const TitledContent = ({ title, help, control, height, children }: ChartPageProps & { height: number }) => {
  const { openHelp, helpSheet } = useHelpCenter(help, height);
  return (
    <>
      <View style={styles.titleRow}>
        <CustomLabel type={LabelTypes.HEADER2_SEMIBOLD} text={title} testId={title} style={styles.title} />
        <HelpIcon onPress={openHelp} />
        <View style={styles.control}>{control}</View>
      </View>
      {children(height)}
      {helpSheet}
    </>
  );
};

/** A section of the chart: title, help and a list. */
export const ChartPage = (props: ChartPageProps) => (
  <PatientPage>{(height) => <TitledContent {...props} height={height} />}</PatientPage>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.corviaMist04 },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: moderateScale(48),
    paddingHorizontal: moderateScale(16),
  },
  title: { marginRight: moderateScale(8) },
  control: { flex: 1, alignItems: 'flex-end' },
});
