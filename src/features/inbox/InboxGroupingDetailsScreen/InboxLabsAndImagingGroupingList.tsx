/*
 * Lists the documents of a group, newest first, as rows that can be pressed. Sorting goes by
 * observation time with creation time as fallback, while the row shows the creation date in the
 * document's own time zone, so the dates seen need not run in descending order.
 */
import { FlatList } from 'react-native';

import type { DocumentGroup, GroupedDocument } from '../../../api/types/inbox';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { getDateWithFormat } from '../../../foundation/dates';
import { sortListOfObjectsByDateTimeDescendingUsingKeys } from '../../../foundation/sorting';
import { ChartRow, RowLine } from '../../patient/ChartRow/ChartRow';

interface InboxLabsAndImagingGroupingListProps {
  /**
   * While undefined, the list is simply empty, with no rows.
   */
  labsGroupingData?: DocumentGroup;
  onResultClick: (document: GroupedDocument) => void;
}

/** The newest first, by the time of observation where it is known. */
const sortLabResultsByCreatedDateDescending = (documents: readonly GroupedDocument[] = []) => {
  // The helper sorts in place, so it works on a copy; the reply that the caller holds keeps its
  // order.
  const sorted = [...documents];
  // The order of the keys matters: a document observed at 09:00 and created at 11:00 stands below
  // one that has only a creation time of 09:30.
  sortListOfObjectsByDateTimeDescendingUsingKeys(sorted, 'observationDateTime', 'createdDateTime');
  return sorted;
};

/** The documents of one item, be they results or orders. */
export const InboxLabsAndImagingGroupingList = ({
  labsGroupingData,
  onResultClick,
}: InboxLabsAndImagingGroupingListProps) => (
  <FlatList
    data={sortLabResultsByCreatedDateDescending(labsGroupingData?.documents)}
    keyExtractor={({ documentId }, index) => rowKey(index, documentId)}
    ItemSeparatorComponent={Separator}
    ListFooterComponent={Separator}
    renderItem={({ item }) => (
      <ChartRow title={item.documentDescription} onPress={() => onResultClick(item)}>
        <RowLine text={getDateWithFormat(item.createdDateTime, item.timeZone)} />
      </ChartRow>
    )}
  />
);
