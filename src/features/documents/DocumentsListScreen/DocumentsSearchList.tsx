/*
 * Turns the flat reply of a search into a list with sections. Headings and documents arrive in one
 * array, and `sectionsOf` pairs them by code before `SectionList` draws them. A press on a row
 * goes to `useOpenDocument`, whose dialog has to be drawn beside the list. Pulling the list down
 * asks for nothing: it calls `onLeave`, and `refreshing` stays false.
 */
import { SectionList, StyleSheet, View } from 'react-native';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { CountBadge, CountBadgeVariants } from '../../../components/CountBadge/CountBadge';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { underField } from '../../../components/under_field';
import { LabelConstants } from '../../../foundation/labels';
import { isCode } from '../../../foundation/service_codes';
import { DocumentRow } from './DocumentRow';
import { useOpenDocument } from './use_open_document';

interface DocumentsSearchListProps {
  /**
   * For example, `{ id: 'LAB', parentNum: 'none' }` becomes a heading and `{ documentClass: 'LAB'
   * }` a row below it. The order of the reply is kept in both. A document whose class has no
   * heading isn't drawn, while a heading without documents still is.
   */
  results: readonly DocumentSuggestion[];
  /**
   * Goes to each row, to be made to stand out there.
   */
  searchText: string;
  /** The pull on the list. */
  onLeave: () => void;
}

/** The headings come among the documents, and each names the class of its own. */
const sectionsOf = (results: readonly DocumentSuggestion[]) =>
  results
    .filter(({ parentNum }) => isCode(parentNum, 'none'))
    .map(({ id, suggestion = '', count = 0 }) => ({
      title: suggestion,
      count,
      data: results.filter(({ documentClass }) => isCode(documentClass, String(id))),
    }));

/**
 * Kept outside the component so that its identity is stable; one created during rendering would be
 * a new component type each time, and React would mount every separator again.
 */
const InsetSeparator = () => <Separator isInset />;

/** What a search has found, by class. */
export const DocumentsSearchList = ({ results, searchText, onLeave }: DocumentsSearchListProps) => {
  // The argument tells the noted event that the document was opened from a search.
  const [openDocument, dialog] = useOpenDocument(LabelConstants.DOCUMENTS_LIST.SEARCH_NAVIGATION_TYPE);
  return (
    <>
      <SectionList
        sections={sectionsOf(results)}
        keyExtractor={({ id }, index) => rowKey(index, id)}
        renderItem={({ item }) => (
          <DocumentRow document={item} searchText={searchText} onPress={() => openDocument(item)} />
        )}
        renderSectionHeader={({ section: { title, count } }) => (
          <View style={styles.heading}>
            <CustomLabel
              accessibilityRole="header"
              type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
              style={styles.title}
              text={title}
              testId={title}
            />
            {count > 0 && <CountBadge variant={CountBadgeVariants.CORVIA_MIST} count={count} />}
          </View>
        )}
        renderSectionFooter={() => <Separator height={8} />}
        ItemSeparatorComponent={InsetSeparator}
        refreshing={false}
        onRefresh={onLeave}
        {...underField}
      />
      {dialog}
    </>
  );
};

/**
 * The heading needs a fill of its own: on iOS section headings stick to the top by default, and
 * rows would show through as they pass beneath.
 */
const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: moderateScale(8),
    paddingHorizontal: moderateScale(16),
    backgroundColor: Colors.corviaMist04,
  },
  title: { flex: 1 },
});
