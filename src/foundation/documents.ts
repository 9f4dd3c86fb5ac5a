import { LD_CONFIGS, readConfigValue } from './config_flags';
import { DocumentClass, LabelConstants } from './labels';

/** Whether the practice's flags name this type among those that the app can show. */
export const isSupportedDocumentType = (type: string): boolean =>
  Object.values(
    readConfigValue<Record<string, unknown>>(LD_CONFIGS.OTHERS.SUPPORTED_DOCUMENT_TYPES) || {},
  ).includes(type);

const checkedClasses: readonly unknown[] = [DocumentClass.LABRESULT, DocumentClass.CLINICALDOCUMENT];
const closedStatuses: readonly string[] = [
  LabelConstants.UNPROCESSED,
  LabelConstants.HOLD,
  LabelConstants.MEDICAL_RECORD,
];

/** Lab results and clinical documents open only once they have been processed. */
export const ifDocumentStatusIsSupported = (
  status: string | null | undefined,
  eventClass: { code?: string | null } | null | undefined,
): boolean =>
  !checkedClasses.includes(eventClass?.code) || (!!status && !closedStatuses.includes(status.toLowerCase()));
