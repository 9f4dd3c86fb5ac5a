/*
 * Draws the flowsheet view of a laboratory result, or an empty state where there is nothing to
 * tabulate. LabTable passes its request through DataFrame, takes the first table of the reply and
 * has getFlowsheetTable turn it into props for TableView. The details screen calls hasAnalytes on
 * the same reply to pick its first view, so the two tests for a missing analyte list must stay in
 * step.
 */
import { StyleSheet, View } from 'react-native';

import type { FlowsheetTable } from '../../../api/types/results';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import { AppImages } from '../../../components/images/AppImages';
import { TableView } from '../../../components/TableView/TableView';
import { moderateScale } from '../../../components/theme/scaling';
import { MESSAGE_CONSTANTS_KEYS as MESSAGES } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import type { RequestView } from '../../../session/use_request';
import { getFlowsheetTable } from './flowsheet_table';

const NoTable = () => (
  <EmptyStateComponent
    image={<AppImages.NoTableData width={moderateScale(138)} height={moderateScale(151)} />}
    title={getMessageFromLD(MESSAGES.NO_TABLE_VIEW)}
    helpText={getMessageFromLD(MESSAGES.NO_TABLE_VIEW_HELP_TEXT_FOR_LAB_RESULT)}
  />
);

/** An unreadable reply must show as such, not as an empty table. */
export const hasAnalytes = (reply: readonly FlowsheetTable[] = []): boolean =>
  !Array.isArray(reply) || Boolean(reply[0]?.analyteList);

interface LabTableProps {
  request: RequestView<FlowsheetTable[]>;
  /** Only a result with an order type has one. */
  hasTable: boolean;
}

/** The results of the same order type over time. */
export const LabTable = ({ request, hasTable }: LabTableProps) => {
  // Must come before the frame: the details screen leaves the flowsheet request lazy for such a
  // result, so there would be no reply to wait for.
  if (!hasTable) return <NoTable />;
  // For an empty reply the destructured table is undefined and NoTable is drawn. An analyteList of
  // [] is truthy and still draws a table.
  return (
    <DataFrame request={request} loadingText={LabelConstants.LOADING_LAB_TABLE_RESULTS}>
      {([table]) =>
        table?.analyteList ? (
          <View style={styles.table}>
            <TableView {...getFlowsheetTable(table)} />
          </View>
        ) : (
          <NoTable />
        )
      }
    </DataFrame>
  );
};

const styles = StyleSheet.create({ table: { flex: 1, margin: moderateScale(16), marginTop: 0 } });
