import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
  type Scalar,
} from '../../../foundation/session_store';

export interface OpenedDocument {
  documentId: Scalar;
  /** Its code, or the empty text. */
  documentClass: string;
  personId?: Scalar;
  /** How many documents the item of the list stands for that led here. */
  documentCount: number;
}

/**
 * The document that a page was opened with. The session keeps only the newest one, from which requests and events are
 * built: a page that comes back from under another puts its own there again. Call it before the page's requests, which
 * may then ask.
 */
export const useOpenedDocument = (): OpenedDocument => {
  const [own] = useState(() => ({
    details: getValuesFromCommonDataStore(KEYS.PATIENT_COMMON_DETAILS),
    inboxItem: getValuesFromCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT),
    chartItem: getValuesFromCommonDataStore(KEYS.CHART_SELECTED_DOCUMENT),
  }));
  useFocusEffect(
    useCallback(() => {
      setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, own.details);
      setValuesInCommonDataStore(KEYS.INBOX_SELECTED_DOCUMENT, own.inboxItem);
      setValuesInCommonDataStore(KEYS.CHART_SELECTED_DOCUMENT, own.chartItem);
    }, [own]),
  );
  const { documentTypeId, documentClass, personId, documentCount } = own.details ?? {};
  return {
    documentId: documentTypeId ?? '',
    documentClass: String(documentClass ?? ''),
    personId: personId ?? undefined,
    documentCount: Number(documentCount) || 0,
  };
};
