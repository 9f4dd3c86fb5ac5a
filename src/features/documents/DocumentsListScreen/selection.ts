/*
 * Sorts the classes for the browser and records in the session what the user has picked. Picking a
 * class stores its code and query and empties the sub-class; picking a sub-class then adds its own
 * code and query, built for the class around it. Both end with the same event, sent after the
 * values are stored.
 */
import type { DocumentSuggestion } from '../../../api/types/documents';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { byCode, isCode } from '../../../foundation/service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  setValuesInCommonDataStore,
  type QueryPair,
} from '../../../foundation/session_store';
import { EventService } from '../../../telemetry/event_service';

/** By name; the class that gathers the rest stands last. */
export const getSortedDocuments = (classes: readonly DocumentSuggestion[]): DocumentSuggestion[] => {
  // Ignores case, so 'orders' sorts between 'Labs' and 'Other'. An entry without a name counts as
  // '' and comes first.
  const nameOf = ({ suggestion }: DocumentSuggestion) => (suggestion ?? '').toLowerCase();
  const isOther = ({ suggestionValue }: DocumentSuggestion) =>
    isCode(suggestionValue, LabelConstants.DOCUMENTS_LIST.OTHER_DOCUMENTS);
  // `filter` makes a new array, so the sort below leaves the caller's reply as it was.
  const named = classes.filter((entry) => !isOther(entry));
  // 'labs' against 'orders' gives 0 - 1 = -1, so Labs comes first. Equal names give 0 and keep the
  // order they came in.
  named.sort((one, other) => Number(nameOf(one) > nameOf(other)) - Number(nameOf(one) < nameOf(other)));
  return [...named, ...classes.filter(isOther)];
};

/** How the service wants to be asked for what lies below an entry of a class. */
export const getDocumentSubClassL3Details = (
  { suggestionType, suggestionValue = '', documentClass = '', documentSubClass = '' }: DocumentSuggestion,
  selectedClass: string,
): QueryPair[] => {
  // The pairs keep this order in the query: H&P below LAB becomes
  // `documentclass=LAB&documentClassGroup=&documentsubclass=H%26P`. A class found below another is
  // asked for by its own code, with the selected class as its group.
  const queries: Partial<Record<string, [string, string][]>> = {
    documentsubclass: [
      ['documentclass', selectedClass],
      ['documentClassGroup', ''],
      ['documentsubclass', suggestionValue],
    ],
    documentclass: [
      ['documentclass', suggestionValue],
      ['documentClassGroup', selectedClass],
    ],
    document: [
      ['documentclass', documentClass],
      ['documentClassGroup', selectedClass],
      ['documentsubclass', documentSubClass],
    ],
  };
  // A type without a row above gives an empty query, not an error.
  return (byCode(queries, suggestionType) ?? []).map(([key, value]) => ({ key, value }));
};

// The requests and the event read the selection from the session.

const report = () =>
  EventService.getInstance().triggerAmplitude(EVENT_TYPES.DOCUMENTS_CATEGORY_VIEW_TAP, SECTIONS.DOCUMENTS);

export const selectClass = ({ suggestionType = '', suggestionValue = '' }: DocumentSuggestion): void => {
  setValuesInCommonDataStore(KEYS.SELECTED_DOCUMENT_CLASS, suggestionValue);
  // Otherwise the sub-class picked in the previous class would stay selected beneath this one.
  setValuesInCommonDataStore(KEYS.SELECTED_DOCUMENT_SUB_CLASS, '');
  setValuesInCommonDataStore(KEYS.SELECTED_DOCUMENT_CLASS_DETAILS, [
    { key: suggestionType, value: suggestionValue },
  ]);
  report();
};

/**
 * `selectedClass` is the code of the class the entry stands in. The stored class isn't touched, so
 * `selectClass` has to come first.
 */
export const selectSubClass = (entry: DocumentSuggestion, selectedClass: string): void => {
  setValuesInCommonDataStore(KEYS.SELECTED_DOCUMENT_SUB_CLASS, entry.suggestionValue);
  setValuesInCommonDataStore(
    KEYS.SELECTED_DOCUMENT_SUB_CLASS_DETAILS,
    getDocumentSubClassL3Details(entry, selectedClass),
  );
  report();
};
