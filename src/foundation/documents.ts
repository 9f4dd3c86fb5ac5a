import { LD_CONFIGS, readConfigValue } from './config_flags';
import { DocumentClass, LabelConstants } from './labels';
import { isCode } from './service_codes';

/** Whether the practice's flags name this type among those that the app can show. */
export const isSupportedDocumentType = (type: string): boolean =>
  isCode(
    type,
    ...Object.values(
      readConfigValue<Record<string, string>>(LD_CONFIGS.OTHERS.SUPPORTED_DOCUMENT_TYPES) || {},
    ),
  );

const checkedClasses = [DocumentClass.LABRESULT, DocumentClass.CLINICALDOCUMENT];
const closedStatuses = [LabelConstants.UNPROCESSED, LabelConstants.HOLD, LabelConstants.MEDICAL_RECORD];

/** Lab results and clinical documents open only once they have been processed. */
export const ifDocumentStatusIsSupported = (
  status: string | null | undefined,
  eventClass: { code?: string | null } | null | undefined,
): boolean => !isCode(eventClass?.code, ...checkedClasses) || !isCode(status, '', ...closedStatuses);
