/*
 * Shows a short table of analytes with a button that opens all columns in a sheet. Both tables are
 * built by `getAnalyteTable` from the same observations and differ only in their column list.
 * Without observations there is a placeholder and no button.
 */
import { StyleSheet } from 'react-native';

import type { AnalyteObservation } from '../../../api/types/results';
import { IconButton } from '../../../components/IconButton/IconButton';
import { TableView } from '../../../components/TableView/TableView';
import { moderateScale } from '../../../components/theme/scaling';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { EventService } from '../../../telemetry/event_service';
import { NoneRecorded } from '../../patient/LabelledValue/LabelledValue';
import { usePageSheet } from '../DetailFrame/page_sheet';
import { Section } from '../Section';
import { getAnalyteTable, shortColumns } from './analyte_columns';
import { LabsAndImagingTableBottomSheet } from './LabsAndImagingTableBottomSheet';

const { LABS_AND_IMAGING_DETAILS: LABELS, NEXT } = LabelConstants;

interface LabsAndImagingTableProps {
  /**
   * Missing and empty are treated alike.
   */
  observations?: readonly AnalyteObservation[];
  /** Heads the full table. */
  resultName?: string | null;
}

/** The analytes of one result, and the way to their full table. */
export const LabsAndImagingTable = ({ observations, resultName }: LabsAndImagingTableProps) => {
  const showSheet = usePageSheet();

  // Reports the tap, then asks the page for a sheet. The page supplies `frame`, which carries the
  // sheet's parent height and its `dismiss`; the observations and the name are those of the render
  // in which the button was pressed.
  const showAll = () => {
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.ANALYTE_TABLE_TAP_EVENT, SECTIONS.INBOX2);
    showSheet((frame) => (
      <LabsAndImagingTableBottomSheet {...frame} observations={observations} resultName={resultName} />
    ));
  };

  // Also narrows the type: below this point `observations` is a list with at least one entry, as
  // `getAnalyteTable` and the full table's button expect.
  if (!observations?.length) {
    return (
      <Section title={LABELS.ANALYTES}>
        <NoneRecorded />
      </Section>
    );
  }
  return (
    <Section title={LABELS.ANALYTES}>
      {/* The table keeps the rows of its first drawing; an amended result needs a new one. */}
      <TableView key={JSON.stringify(observations)} {...getAnalyteTable(shortColumns, observations)} />
      <IconButton
        colorScheme="secondary"
        title={LABELS.VIEW_FULL_TABLE}
        iconName={NEXT}
        style={styles.button}
        testId={LABELS.VIEW_FULL_TABLE}
        onSubmit={showAll}
      />
    </Section>
  );
};

const styles = StyleSheet.create({ button: { width: moderateScale(130) } });
