/*
 * Lays out every analyte column in a bottom sheet headed by the result's name. The page that opens
 * the sheet supplies its height and `dismiss`, which serves both the sheet itself and the close
 * button in its header.
 */
import { StyleSheet, View } from 'react-native';

import type { AnalyteObservation } from '../../../api/types/results';
import { CustomBottomSheet } from '../../../components/CustomBottomSheet/CustomBottomSheet';
import { sheetHeightOf } from '../../../components/CustomBottomSheet/sheet_height';
import { SheetHeader } from '../../../components/CustomBottomSheet/SheetHeader';
import { TableView } from '../../../components/TableView/TableView';
import { moderateScale } from '../../../components/theme/scaling';
import type { SheetFrame } from '../DetailFrame/page_sheet';
import { allColumns, getAnalyteTable } from './analyte_columns';

interface LabsAndImagingTableBottomSheetProps extends SheetFrame {
  observations?: readonly AnalyteObservation[];
  resultName?: string | null;
}

/**
 * A missing name leaves the heading empty, and missing observations give a table with headings but
 * no rows. The content's height is derived from the same `parentViewHeight` that the sheet
 * receives, so the two must be passed on together.
 */
export const LabsAndImagingTableBottomSheet = ({
  observations,
  resultName,
  parentViewHeight,
  dismiss,
}: LabsAndImagingTableBottomSheetProps) => (
  <CustomBottomSheet
    parentViewHeight={parentViewHeight}
    dismiss={dismiss}
    header={<SheetHeader title={resultName ?? ''} onClose={dismiss} />}
    content={
      <View style={[styles.content, { height: sheetHeightOf(parentViewHeight) }]}>
        <TableView {...getAnalyteTable(allColumns, observations)} />
      </View>
    }
  />
);

const styles = StyleSheet.create({
  content: { padding: moderateScale(16) },
});
