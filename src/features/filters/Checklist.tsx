/*
 * Draws a searchable checklist with collapsible groups as one flat, virtualized list. The parent
 * owns the selection and gets the whole new array through onChange, while the component itself
 * keeps the search text and the groups the user has turned. getEntries lays all of this out as a
 * sequence of entries, and renderEntry picks a view by the kind of each. A tap travels the other
 * way: the row calls toggle, which works out the next selection, and the parent's new props then
 * lead to new entries.
 */
import { memo, useCallback, useLayoutEffect, useMemo, useRef, useState, type ReactElement } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';

import type { FilterListItem } from '../../api/types/schedule';
import { CheckRow } from '../../components/Checkbox/CheckRow';
import { Accordian } from '../../components/Collapsible/Accordian';
import { CountBadgeVariants } from '../../components/CountBadge/CountBadge';
import { CustomLabel } from '../../components/CustomLabel/CustomLabel';
import { CustomSwitch, CustomSwitchSizes } from '../../components/CustomSwitch/CustomSwitch';
import { NoSearchResult } from '../../components/EmptyStateComponent/NoSearchResult';
import { SearchBar } from '../../components/SearchBar/SearchBar';
import { Separator } from '../../components/Separator/Separator';
import { SementicPalette } from '../../components/theme/palette';
import { moderateScale } from '../../components/theme/scaling';
import { LabelTypes } from '../../components/theme/typography';
import { underField } from '../../components/under_field';
import { LabelConstants } from '../../foundation/labels';
import { getMessageFromLD } from '../../foundation/messages';
import { LocatorIDConstants } from '../../foundation/test_ids';
import { getEntries, SELECTED, type ChecklistState, type Entry } from './checklist_entries';

interface ChecklistProps extends Pick<ChecklistState, 'groups' | 'idKey'> {
  selected?: ChecklistState['selected'];
  onChange: (selected: FilterListItem[]) => void;
  /** The key of the text above the list. */
  annotation: string;
  hasSelectAll?: boolean;
  /** Stands in for the list until the user searches. */
  placeholder?: ReactElement;
}

interface RowProps {
  item: FilterListItem;
  isSelected: boolean;
  onToggle: (item: FilterListItem) => void;
}

/**
 * memo compares props by identity, so a row is skipped only as long as it receives the same item
 * object and the same onToggle.
 */
const Row = memo(({ item, isSelected, onToggle }: RowProps) => (
  <>
    <CheckRow label={item.value} value={isSelected} onPress={() => onToggle(item)} />
    <Separator />
  </>
));
// An arrow function passed straight to memo gets no name of its own, so one is set for warnings
// and developer tools.
Row.displayName = 'ChecklistRow';

/**
 * Marks a copy, which leaves the objects in groups untouched.
 */
const select = (item: FilterListItem): FilterListItem => ({ ...item, isSelected: true });
const keyOf = ({ key }: Entry) => key;

/**
 * One shared array for a missing selection. A literal [] as the default would be new on each
 * render and make the memoized entries below be computed again each time.
 */
const NOTHING: readonly FilterListItem[] = [];

/** What a filter offers, in groups that open and close, under what is selected so far. */
export const Checklist = ({
  groups,
  selected = NOTHING,
  idKey,
  onChange,
  annotation,
  hasSelectAll = false,
  placeholder,
}: ChecklistProps) => {
  const [search, setSearch] = useState('');
  /** The groups that stand otherwise than at first. */
  const [turned, setTurned] = useState<readonly string[]>([]);

  const entries = useMemo(
    () => getEntries({ groups, selected, idKey, hasSelectAll, turned, search }),
    [groups, selected, idKey, hasSelectAll, turned, search],
  );

  // Always the same function, so that a tap draws one row anew, and not all.
  const latest = useRef({ selected, onChange });
  // Without a dependency list this runs after each commit, so toggle finds the newest selection
  // and callback although its own identity depends on idKey alone. If it kept the values of an
  // earlier render, a second tap would start from an old selection and lose the first. The void
  // makes the effect return nothing, as React would take a returned value for a cleanup function.
  useLayoutEffect(() => void (latest.current = { selected, onChange }));
  const toggle = useCallback(
    (item: FilterListItem) => {
      const before = latest.current.selected;
      // Items are matched by id, because the selection holds copies. With ids [3, 8] selected, a
      // tap on 8 finds index 1 and leaves [3]; a tap on 5 finds -1 and gives [3, 8, 5]. Removal
      // goes by index and so takes out one entry, even if an id were present twice.
      const at = before.findIndex((one) => one[idKey] === item[idKey]);
      latest.current.onChange(at < 0 ? [...before, select(item)] : before.filter((_, index) => index !== at));
    },
    [idKey],
  );
  // Switching on takes the items of all groups, whatever the search shows, and replaces the former
  // selection instead of adding to it. An item that stands in two groups comes in twice.
  const turnAll = (isOn: boolean) => onChange(isOn ? groups.flatMap(({ items }) => items.map(select)) : []);
  // A first press adds the key and a second removes it. Whether that opens or closes the group
  // depends on how it stood at first, which is not decided here.
  const turn = (key: string) =>
    setTurned(turned.includes(key) ? turned.filter((one) => one !== key) : [...turned, key]);

  const renderEntry = ({ item: entry }: { item: Entry }) => {
    switch (entry.kind) {
      case 'band':
        return <Separator height={8} />;
      // The purple badge goes by the title's text, so a group offered under the same title as
      // SELECTED would get it too.
      case 'title':
        return (
          <Accordian
            accordianTitle={entry.title}
            count={entry.count}
            countBadgeVariant={entry.title === SELECTED ? CountBadgeVariants.PURPLE : undefined}
            isExpanded={entry.isOpen}
            onHeaderPress={() => turn(entry.key)}
            containerStyle={styles.title}
          />
        );
      // The row and the switch both call turnAll with the opposite of entry.isOn, so a tap on
      // either has the same result. As the row is not accessible itself, assistive technology
      // reaches the switch as a control of its own.
      case 'selectAll':
        return (
          <>
            <Pressable
              accessible={false}
              focusable={false}
              onPress={() => turnAll(!entry.isOn)}
              style={styles.selectAll}
            >
              <CustomSwitch
                size={CustomSwitchSizes.LARGE}
                value={entry.isOn}
                accessibilityLabel={LocatorIDConstants.SELECT_ALL}
                onValueChange={() => turnAll(!entry.isOn)}
              />
              <CustomLabel
                type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
                text={LabelConstants.SCHEDULE_FILTERS.SELECT_ALL}
                testId={LocatorIDConstants.SELECT_ALL}
              />
            </Pressable>
            <Separator />
          </>
        );
      case 'item':
        return <Row item={entry.item} isSelected={entry.isSelected} onToggle={toggle} />;
    }
  };

  // With a placeholder and no search text, neither annotation nor list is drawn; any search text
  // brings up the list in its place. The list's key changes when a search starts or ends, which
  // mounts it anew and drops the scroll position. Typing on from "a" to "ab" keeps the key, and so
  // the mounted list.
  return (
    <View style={styles.fill}>
      <SearchBar
        value={search}
        placeholderValue={LabelConstants.SEARCH_TEXT}
        changeText={setSearch}
        resetValue={() => setSearch('')}
        testId={LocatorIDConstants.SEARCH}
        style={styles.search}
      />
      {!search && !placeholder && (
        <CustomLabel
          type={LabelTypes.CAPTION_SEMIBOLD}
          text={getMessageFromLD(annotation)}
          style={styles.annotation}
        />
      )}
      {!search && placeholder ? (
        placeholder
      ) : (
        <FlatList
          // A search begins at the top.
          key={search ? 'found' : 'all'}
          data={entries}
          keyExtractor={keyOf}
          renderItem={renderEntry}
          ListEmptyComponent={search ? NoSearchResult : undefined}
          windowSize={5}
          {...underField}
          style={styles.fill}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  search: { margin: moderateScale(16) },
  annotation: {
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    backgroundColor: SementicPalette.colorAlert.attentionLight,
  },
  title: { paddingHorizontal: moderateScale(16) },
  selectAll: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingVertical: moderateScale(14),
    paddingHorizontal: moderateScale(16),
  },
});
