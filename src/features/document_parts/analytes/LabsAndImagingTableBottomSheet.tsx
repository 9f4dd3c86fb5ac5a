import { StyleSheet, TouchableOpacity, View } from 'react-native';

import type { AnalyteObservation } from '../../../api/types/results';
import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { Separator } from '../../../components/Separator/Separator';
import { TableView } from '../../../components/TableView/TableView';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { SheetFrame } from '../DetailFrame/page_sheet';
import { allColumns, getAnalyteTable } from './analyte_columns';

interface LabsAndImagingTableBottomSheetProps extends SheetFrame {
  observations?: readonly AnalyteObservation[];
  resultName?: string | null;
}

/** Low pages give a sheet the smaller share, so that the page stays in sight above it. */
const heightOf = (pageHeight: number) => pageHeight * (pageHeight > 700 ? 0.75 : 0.63);

export const LabsAndImagingTableBottomSheet = ({
  observations,
  resultName,
  parentViewHeight,
  dismiss,
}: LabsAndImagingTableBottomSheetProps) => (
  <CustomBottomSheet
    parentViewHeight={parentViewHeight}
    dismiss={dismiss}
    header={
      <>
        <View style={styles.header}>
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={LocatorIDConstants.CROSS}
            {...TestID(LocatorIDConstants.CROSS)}
            onPress={dismiss}
            style={styles.close}
          >
            <AppImages.CrossIcon width={moderateScale(24)} height={moderateScale(24)} />
          </TouchableOpacity>
          <CustomLabel
            type={LabelTypes.HEADER1_SEMIBOLD}
            numberOfLines={2}
            style={styles.title}
            text={resultName ?? ''}
          />
        </View>
        <Separator />
      </>
    }
    content={
      <View style={[styles.content, { height: heightOf(parentViewHeight) }]}>
        <TableView {...getAnalyteTable(allColumns, observations)} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  header: { minHeight: moderateScale(60), flexDirection: 'row', alignItems: 'center' },
  close: { padding: moderateScale(12) },
  title: { flex: 1, marginRight: moderateScale(16) },
  content: { padding: moderateScale(16) },
});
