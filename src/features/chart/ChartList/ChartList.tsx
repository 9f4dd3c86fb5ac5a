/*
 * Shows the records of a section in one scrolling list, with a fact above them and the practice's
 * note below. If there are no records, no fact and no note, a full empty state with a refresh
 * button takes the place of the list. Items arrive already filtered, and the caller decides how a
 * row looks and what its key is.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { EmptyStateComponent } from '../../../components/EmptyStateComponent/EmptyStateComponent';
import type { Picture } from '../../../components/images/picture';
import { SectionNote } from '../../../components/SectionNote/SectionNote';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateWithFormat } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';

const { NONE_RECORDED, REFRESH } = LabelConstants;

interface ChartListProps<Item> {
  items: readonly Item[];
  /**
   * May give nothing, in which case the row's index serves as its key.
   */
  keyOf: (item: Item) => string | number | null | undefined;
  renderItem: (item: Item) => ReactElement;
  /**
   * The empty state's button calls `load`, while pulling the list down calls `refresh` and shows
   * `isRefreshing`.
   */
  request: Pick<RequestView, 'isRefreshing' | 'refresh' | 'load'>;
  /** Stands for an empty section. */
  Illustration: Picture;
  /** A fact about the whole section, above the rows. With it, an empty list is no "None recorded". */
  fact?: ReactElement | null;
  /** The reply of the section, with the practice's note on it. */
  reply: {
    sectionNote?: string | null;
    sectionNoteLastModifiedBy?: string | null;
    sectionNoteLastModifiedDateTime?: string | null;
    timeZone?: string | null;
  };
}

/** The records of a section with its note, or the word that there are none. */
export function ChartList<Item>({
  items,
  keyOf,
  renderItem,
  request,
  Illustration,
  fact,
  reply,
}: ChartListProps<Item>) {
  const { sectionNote, sectionNoteLastModifiedBy: author, sectionNoteLastModifiedDateTime: date } = reply;

  // A note or a fact is enough to keep the list, since the empty state would hide it.
  if (!items.length && !sectionNote && !fact) {
    return (
      <>
        <Separator />
        <EmptyStateComponent
          image={<Illustration width={moderateScale(120)} height={moderateScale(121)} />}
          title={NONE_RECORDED}
          isButtonAvailable
          buttonText={REFRESH}
          onRefresh={request.load}
        />
      </>
    );
  }

  // "None recorded" appears here when there is a note but neither rows nor a fact. With a fact,
  // the fact alone speaks for the empty list.
  const header = (
    <>
      <Separator />
      {fact}
      {fact && <Separator />}
      {!items.length && !fact && (
        <>
          <CustomLabel
            type={LabelTypes.BODY_SMALL_SEMIBOLD}
            style={styles.none}
            text={NONE_RECORDED}
            testId={NONE_RECORDED}
          />
          <Separator height={8} />
        </>
      )}
    </>
  );
  // The extra gap parts the note from the last row, so it is left out when there are no rows.
  // Author and date are shown only along with a note.
  const footer = sectionNote ? (
    <>
      {items.length > 0 && <Separator height={8} />}
      <View style={styles.note}>
        <SectionNote
          note={sectionNote}
          createdOrModifiedBy={author ?? undefined}
          modifiedDate={date ? getDateWithFormat(date, reply.timeZone) : undefined}
        />
      </View>
    </>
  ) : null;

  return (
    <FlatList
      data={items}
      keyExtractor={(item, index) => String(keyOf(item) ?? index)}
      renderItem={({ item }) => renderItem(item)}
      refreshing={request.isRefreshing}
      onRefresh={request.refresh}
      showsVerticalScrollIndicator={false}
      ItemSeparatorComponent={IndentedSeparator}
      ListHeaderComponent={header}
      ListFooterComponent={footer}
    />
  );
}

/**
 * Stands between rows only, not before the first or after the last. Defined outside the component
 * so that its identity stays the same from one render to the next; a new function each time would
 * remount the separators.
 */
const IndentedSeparator = () => <Separator style={styles.indented} />;

const styles = StyleSheet.create({
  none: { color: Colors.corviaCarbon02, padding: moderateScale(16) },
  note: { padding: moderateScale(16) },
  indented: { marginLeft: moderateScale(16) },
});
