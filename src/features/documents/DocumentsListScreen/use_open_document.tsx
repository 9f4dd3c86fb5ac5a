/*
 * Gives a list the function that opens a document and the dialog for one that can't be opened. A
 * press is checked for the connection, then for the type; after that it is noted and leads to the
 * order page or the document page. A refusal is nothing but state in this hook, so the user sees
 * it only if the list draws the returned node.
 */
import { useNavigation } from '@react-navigation/native';
import { useState, type ReactNode } from 'react';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { CustomModal, CustomModalVariants } from '../../../components/CustomModal/CustomModal';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { useNetworkStatus } from '../../../foundation/device';
import { isSupportedDocumentType } from '../../../foundation/documents';
import { SECTIONS } from '../../../foundation/event_names';
import { DocumentClass, LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { CHART_ORDER_DETAILS, DOCUMENTS_DETAILS, INBOX_ORDERS_LIST_SCREEN } from '../../../foundation/routes';
import { isCode } from '../../../foundation/service_codes';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
  setValuesInCommonDataStore,
} from '../../../foundation/session_store';
import { triggerOfflineAlert } from '../../../session/alerts';
import { noteItemOpened } from '../../patient/list_events';

/** The page of an order takes its document from here. */
const storeOrder = ({ id, documentClass }: DocumentSuggestion) =>
  setValuesInCommonDataStore(KEYS.PATIENT_COMMON_DETAILS, {
    documentTypeId: id,
    personId: getValuesFromCommonDataStore(KEYS.PATIENT_ID_KEY),
    personLocationId: getValuesFromCommonDataStore(KEYS.MLOVID),
    documentCount: 0,
    documentClass,
    clinicalOrderTypeGroupName: '',
    chartId: '',
    status: '',
    assignedTo: '',
  });

/** Opens a document of the browser, or tells why not in a dialog, which the list draws. `view` names the list. */
export const useOpenDocument = (view: string): [(entry: DocumentSuggestion) => void, ReactNode] => {
  const navigation = useNavigation();
  const isConnected = useNetworkStatus();
  const [isRefused, setRefused] = useState(false);

  const open = (entry: DocumentSuggestion) => {
    const { id = '', documentClass = '', suggestion = '' } = entry;
    // Compared with `false`, so a connection whose state isn't known yet doesn't block the press.
    if (isConnected === false) return triggerOfflineAlert();
    // A document of the class SECRET, with LAB alone supported, ends here: the dialog opens and no
    // page does.
    if (!isSupportedDocumentType(documentClass)) return setRefused(true);
    // Stands after both checks, so a press that opens nothing isn't noted as an opened document.
    noteItemOpened('', suggestion, { view, document: entry, parentSection: SECTIONS.DOCUMENTS });
    // The order has to be stored before the navigation: the parameters below don't say which order
    // it is.
    if (isCode(documentClass, DocumentClass.ORDER)) {
      storeOrder(entry);
      return navigation.navigate(CHART_ORDER_DETAILS, {
        navigationSource: INBOX_ORDERS_LIST_SCREEN,
        itemIndex: 0,
        inboxListItems: [],
        isInvokedFromPatientChart: true,
      });
    }
    // Here the parameters carry the document themselves. Ferritin of the class LAB goes as
    // `documentType` 'LAB' with its id and name, and the session isn't written.
    navigation.navigate(DOCUMENTS_DETAILS, {
      title: '',
      documentType: documentClass,
      documentTypeId: id,
      documentName: suggestion,
    });
  };

  // Serves the button and the dialog's own request to close, so either way the next refusal can
  // show it again.
  const close = () => setRefused(false);
  // While nothing is refused this is `false`, which React draws as nothing.
  const dialog = isRefused && (
    <CustomModal
      modalVisible
      variant={CustomModalVariants.ACCEPT}
      contentDetails={{
        title: LabelConstants.UNSUPPORTED_DOCUMENTS_HEADER,
        message: getMessageFromLD(MESSAGE_CONSTANTS_KEYS.INVALID_PATIENT),
      }}
      submitButtonText={LabelConstants.OK}
      onSubmit={close}
      onRequestClose={close}
    />
  );
  // Both are made anew on each render, so the function judges by the connection as of the latest
  // one.
  return [open, dialog];
};
