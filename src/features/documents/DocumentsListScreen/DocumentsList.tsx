/*
 * Shows the documents of a chart as a tree of classes, sub-classes and documents, flattened into
 * the lines of a single `FlatList`. Each of the two levels has a `useLevel` that loads and holds
 * the entries below the pressed heading. On each render `linesOfClass` emits a heading and, if it
 * is open, the lines of `linesOfEntry`, which does the same for a sub-class. Pressing a heading
 * records the selection and turns its level; pressing a document opens it.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { useShieldOnMove } from '../../../components/TouchShield/TouchShield';
import { underField } from '../../../components/under_field';
import { useNetworkStatus } from '../../../foundation/device';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { triggerOfflineAlert } from '../../../session/alerts';
import { belowClass, belowSubClass } from '../../../session/requests/document_browser';
import type { RequestView } from '../../../session/use_request';
import { inLines, type Line } from '../../patient/ChartList/lines';
import { DocumentRow } from './DocumentRow';
import { LevelHeading } from './LevelHeading';
import { getSortedDocuments, selectClass, selectSubClass } from './selection';
import { useLevel, type Level } from './use_level';
import { useOpenDocument } from './use_open_document';

/**
 * The index is part of what makes the key, for entries that lack an id or a value.
 */
const keyOf = ({ id, suggestionValue }: DocumentSuggestion, index: number) =>
  rowKey(index, id, suggestionValue);

/** The entries below a heading, or their loader or failure. `parentNum` tells those of the level from any others. */
const linesBelow = (
  heading: string,
  { below }: Level,
  parentNum: string,
  linesOf: (entry: DocumentSuggestion, index: number) => Line[],
): Line[] => {
  // Stands in for the entries until the request is ready, and shows its failure if it fails.
  const state = () => (
    <View style={styles.state}>
      <DataFrame variant="section" request={below} />
    </View>
  );
  // A ready reply without entries gives no lines, so the heading is then open with nothing below
  // it.
  const lines =
    below.status === 'ready'
      ? (below.reply ?? []).filter((entry) => isCode(entry.parentNum, parentNum)).flatMap(linesOf)
      : [{ key: 'state', draw: state }];
  // Prefixing keeps keys unique across the flat list. A document C in sub-class B of class A gets
  // B/C from the inner call and A/B/C from the outer one.
  return lines.map(({ key, draw }) => ({ key: `${heading}/${key}`, draw }));
};

interface DocumentsListProps {
  classes: readonly DocumentSuggestion[];
  request: RequestView;
}

/** The documents of the chart by class and sub-class. */
export const DocumentsList = ({ classes, request }: DocumentsListProps) => {
  // A new set of classes can shift the lines under a finger; the rows check for this with
  // `unlessMoved`.
  useShieldOnMove(classes);
  const isConnected = useNetworkStatus();
  const [openDocument, dialog] = useOpenDocument(LabelConstants.DOCUMENTS_LIST.CATEGORY_NAVIGATION_TYPE);
  const classLevel = useLevel(belowClass);
  const subClassLevel = useLevel(belowSubClass);
  // Counts the refused presses and serves as the `key` of the headings: a new number makes React
  // mount them afresh, in the state that `isOpen` gives.
  const [refusals, setRefusals] = useState(0);

  /** A heading turns by itself when it is pressed: one that may not is drawn anew. */
  const ifConnected = (press: () => void) => () => {
    // Only a definite `false` refuses the press; a state not yet known counts as connected.
    if (isConnected !== false) return press();
    setRefusals(refusals + 1);
    triggerOfflineAlert();
  };
  // The sub-class level is shared by all classes, so it is closed whenever a class is pressed;
  // otherwise it would still hold a sub-class of the class before.
  const pressClass = (entry: DocumentSuggestion) => {
    selectClass(entry);
    classLevel.press(entry);
    subClassLevel.close();
  };
  const pressSubClass = (entry: DocumentSuggestion) => {
    // The class pressed last goes along as the parent of the sub-class.
    selectSubClass(entry, classLevel.pressed);
    subClassLevel.press(entry);
  };
  // Both levels close before the classes are asked for again, so nothing loaded earlier stays
  // unfolded below the new ones.
  const refresh = () => {
    classLevel.close();
    subClassLevel.close();
    request.refresh();
  };

  const row = (entry: DocumentSuggestion, index: number, isIndented: boolean): Line => ({
    key: keyOf(entry, index),
    // The first row below a heading gets no separator. The index counts after the filter by
    // parent, so the first one shown is 0.
    draw: () => (
      <>
        {index > 0 && <Separator isInset />}
        <DocumentRow document={entry} isIndented={isIndented} onPress={() => openDocument(entry)} />
      </>
    ),
  });
  const linesOfEntry = (entry: DocumentSuggestion, index: number): Line[] => {
    // An entry with a count of, say, 3 is a sub-class; one with a missing, zero or negative count
    // is a document itself and gets a plain row.
    if (!entry.count || entry.count < 0) return [row(entry, index, false)];
    const key = keyOf(entry, index);
    const isOpen = subClassLevel.isOpen(entry);
    const heading = () => (
      <>
        {index > 0 && <Separator isInset />}
        <LevelHeading
          key={refusals}
          level="subClass"
          entry={entry}
          isOpen={isOpen}
          onPress={ifConnected(() => pressSubClass(entry))}
        />
      </>
    );
    // Documents of an open sub-class follow its heading at once, indented, and carry the parent
    // number 'two'.
    return [
      { key, draw: heading },
      ...(isOpen ? linesBelow(key, subClassLevel, 'two', (one, nth) => [row(one, nth, true)]) : []),
    ];
  };
  // Unlike a sub-class, a class is a heading whatever its count.
  const linesOfClass = (entry: DocumentSuggestion, index: number): Line[] => {
    const key = keyOf(entry, index);
    const isOpen = classLevel.isOpen(entry);
    const heading = () => (
      <LevelHeading
        key={refusals}
        level="class"
        entry={entry}
        isOpen={isOpen}
        onPress={ifConnected(() => pressClass(entry))}
      />
    );
    return [
      { key, draw: heading },
      ...(isOpen ? linesBelow(key, classLevel, 'one', linesOfEntry) : []),
      {
        key: `${key}/end`,
        // An open class ends in a thick separator that sets its entries apart from the next class;
        // a closed one ends in a thin inset line.
        draw: () => (isOpen ? <Separator height={8} /> : <Separator isInset />),
      },
    ];
  };

  return (
    <>
      <FlatList
        data={getSortedDocuments(classes).flatMap(linesOfClass)}
        {...inLines}
        refreshing={request.isRefreshing}
        onRefresh={refresh}
        initialNumToRender={30}
        {...underField}
      />
      {dialog}
    </>
  );
};

const styles = StyleSheet.create({ state: { padding: moderateScale(16) } });
