import { useState, type ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import type { Picture } from '../../../components/images/picture';
import { SectionNote } from '../../../components/SectionNote/SectionNote';
import { Separator } from '../../../components/Separator/Separator';
import { moderateScale } from '../../../components/theme/scaling';
import { useShieldOnMove } from '../../../components/TouchShield/TouchShield';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { countRows, inLines, linesOf, type RecordGroup } from './lines';

interface NotedReply {
  sectionNote?: string | null;
  sectionNoteLastModifiedBy?: string | null;
  sectionNoteLastModifiedDateTime?: string | null;
  timeZone?: string | null;
}

/** The note that the practice keeps on a section. */
export const NoteOfSection = ({ reply }: { reply: NotedReply }) =>
  reply.sectionNote ? (
    <>
      <Separator height={8} />
      <View style={styles.note}>
        <SectionNote
          note={reply.sectionNote}
          createdOrModifiedBy={reply.sectionNoteLastModifiedBy ?? undefined}
          modifiedDate={getDateWithFormat(reply.sectionNoteLastModifiedDateTime, reply.timeZone)}
        />
      </View>
    </>
  ) : null;

interface EmptySectionProps {
  Illustration: Picture;
  text?: string;
  helpText?: string;
  onRefresh: () => void;
}

/** The word that a section holds no record. */
export const EmptySection = ({
  Illustration,
  text = LabelConstants.NONE_RECORDED,
  helpText,
  onRefresh,
}: EmptySectionProps) => (
  <EmptyStateComponent
    image={<Illustration width={moderateScale(120)} height={moderateScale(121)} />}
    title={text}
    helpText={helpText}
    isButtonAvailable
    buttonText={LabelConstants.REFRESH}
    onRefresh={onRefresh}
  />
);

interface ChartListProps<Item> {
  groups: readonly RecordGroup<Item>[];
  /** What is shown of the section, and in which order: another view begins at its top. */
  view?: string;
  keyOf: (item: Item) => string | number | null | undefined;
  renderItem: (item: Item, sectionTitle?: string) => ReactElement;
  request: Pick<RequestView, 'isRefreshing' | 'refresh' | 'load'>;
  /** Whether the section holds no record; unless told, the groups' rows are all there is. */
  isEmpty?: boolean;
  /** Stands for an empty section, with a line on what that means. */
  Illustration: Picture;
  /** "None recorded" unless told otherwise. */
  emptyText?: string;
  helpText?: string;
  /** A fact about the whole section, above the rows. With it, a section without records is no "None recorded". */
  fact?: ReactElement | false | null;
  /** Stands first, whether there are records or not. */
  preface?: ReactElement | false | null;
  /** The reply of the section, with the practice's note on it. */
  reply?: NotedReply;
}

/** The records of a section with its note, or the word that there are none. */
export function ChartList<Item>({
  groups,
  view,
  keyOf,
  renderItem,
  request,
  isEmpty = !groups.some(countRows),
  Illustration,
  emptyText,
  helpText,
  fact,
  preface,
  reply = {},
}: ChartListProps<Item>) {
  /** Groups that the user has opened or closed. */
  const [turned, setTurned] = useState<readonly string[]>([]);
  const records = groups.flatMap(({ sections }) => sections.flatMap(({ items }) => items));
  useShieldOnMove(
    records.map((record) => keyOf(record) ?? record),
    view,
  );

  const isTurned = ({ title = '' }: RecordGroup<Item>) => turned.includes(title);
  const toggle = (group: RecordGroup<Item>) => {
    const { title = '' } = group;
    setTurned(isTurned(group) ? turned.filter((one) => one !== title) : [...turned, title]);
  };

  if (isEmpty && !reply.sectionNote && !fact) {
    return (
      <>
        <Separator />
        {preface}
        <EmptySection
          Illustration={Illustration}
          text={emptyText}
          helpText={helpText}
          onRefresh={request.load}
        />
      </>
    );
  }

  return (
    <FlatList
      key={view}
      data={linesOf(fact && isEmpty ? [] : groups, {
        keyOf,
        renderItem,
        toggle,
        isOpen: (group) => isTurned(group) === Boolean(group.startsClosed),
      })}
      {...inLines}
      refreshing={request.isRefreshing}
      onRefresh={request.refresh}
      showsVerticalScrollIndicator={false}
      // Titles are lower than rows: a tall phone shows this many lines.
      initialNumToRender={16}
      ListHeaderComponent={
        <>
          <Separator />
          {fact}
          {fact && <Separator />}
          {preface}
        </>
      }
      ListFooterComponent={<NoteOfSection reply={reply} />}
    />
  );
}

const styles = StyleSheet.create({
  note: { padding: moderateScale(16) },
});
