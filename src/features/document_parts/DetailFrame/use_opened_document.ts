import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
  type PatientCommonDetailsRecord,
} from '../../../foundation/session_store';

/**
 * The document that a page was opened with. The session keeps only the newest one, from which requests and events are
 * built: a page that comes back from under another puts its own there again. Call it before the page's requests, which
 * may then ask.
 */
export const useOpenedDocument = (): PatientCommonDetailsRecord => {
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
  return own.details ?? {};
};
