import { memo, type ReactElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Accordian } from '../../../components/Collapsible/Accordian';
import { AccordianAnchorDirection } from '../../../components/Collapsible/AccordianTitleBar';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { LabelConstants } from '../../../foundation/labels';

export interface RecordSection<Item> {
  title?: string;
  items: readonly Item[];
}

/** Records that belong together. Those of a titled group open and close below its title. */
export interface RecordGroup<Item> {
  title?: string;
  sections: readonly RecordSection<Item>[];
  startsClosed?: boolean;
  /** Without it the badge counts the rows; null takes it away. */
  count?: number | null;
  /** In place of rows; "None recorded" unless told otherwise. */
  empty?: string | ReactElement;
  /** Below the last row, or below the word that there is none. */
  footer?: ReactNode;
}

/** One cell of the list, drawn only when it comes into view. */
export interface Line {
  key: string;
  draw: () => ReactElement;
}

const Drawn = memo(({ line }: { line: Line }) => line.draw());
Drawn.displayName = 'Line';

/** For a `FlatList` of lines. In a browser it asks for all of them again whenever it moves: only new ones are drawn. */
export const inLines = {
  keyExtractor: ({ key }: Line) => key,
  renderItem: ({ item }: { item: Line }) => <Drawn line={item} />,
};

interface Drawing<Item> {
  keyOf: (item: Item) => string | number | null | undefined;
  renderItem: (item: Item, sectionTitle?: string) => ReactElement;
  isOpen: (group: RecordGroup<Item>) => boolean;
  toggle: (group: RecordGroup<Item>) => void;
}

const Empty = ({ text }: { text: string }) => (
  <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} style={styles.empty} text={text} testId={text} />
);

const SectionTitle = ({ text }: { text: string }) => (
  <View style={styles.band}>
    <CustomLabel accessibilityRole="header" type={LabelTypes.HEADER3_SEMIBOLD} text={text} testId={text} />
  </View>
);

export const countRows = <Item,>({ sections }: RecordGroup<Item>): number =>
  sections.reduce((sum, { items }) => sum + items.length, 0);

function linesOfContent<Item>(group: RecordGroup<Item>, { keyOf, renderItem }: Drawing<Item>): Line[] {
  const { title = '', sections, empty = LabelConstants.NONE_RECORDED, footer } = group;
  const rows = sections.flatMap(({ title: sectionTitle, items }, nth): Line[] => [
    ...(sectionTitle === undefined
      ? []
      : [{ key: `${title}/${nth}`, draw: () => <SectionTitle text={sectionTitle} /> }]),
    ...items.map((item, index) => ({
      key: rowKey(index, title, nth, keyOf(item)),
      draw: () => (
        <>
          {index > 0 && <Separator isInset />}
          {renderItem(item, sectionTitle)}
        </>
      ),
    })),
  ]);
  return [
    ...(countRows(group)
      ? rows
      : [
          {
            key: `${title}/empty`,
            draw: () =>
              typeof empty === 'string' ? <Empty text={empty} /> : <View style={styles.inset}>{empty}</View>,
          },
        ]),
    ...(footer ? [{ key: `${title}/footer`, draw: () => <>{footer}</> }] : []),
  ];
}

/** The list of all groups in one, so that long ones stay light, too. */
export const linesOf = <Item,>(groups: readonly RecordGroup<Item>[], drawing: Drawing<Item>): Line[] =>
  groups.flatMap((group, index) => {
    if (group.title === undefined) return linesOfContent(group, drawing);
    const isOpen = drawing.isOpen(group);
    const { title, count } = group;
    const head = () => (
      <>
        {index > 0 && <Separator height={8} />}
        <Accordian
          accordianTitle={title}
          accordianAnchorDirection={AccordianAnchorDirection.LEFT}
          count={count === null ? undefined : (count ?? countRows(group))}
          isExpanded={isOpen}
          onHeaderPress={() => drawing.toggle(group)}
          containerStyle={styles.head}
        />
      </>
    );
    return [{ key: `${title}/head`, draw: head }, ...(isOpen ? linesOfContent(group, drawing) : [])];
  });

const styles = StyleSheet.create({
  empty: { color: Colors.corviaCarbon02, padding: moderateScale(16) },
  band: {
    paddingVertical: moderateScale(6),
    paddingHorizontal: moderateScale(16),
    backgroundColor: Colors.corviaMist02,
  },
  inset: { paddingHorizontal: moderateScale(16) },
  head: { paddingHorizontal: moderateScale(16) },
});
