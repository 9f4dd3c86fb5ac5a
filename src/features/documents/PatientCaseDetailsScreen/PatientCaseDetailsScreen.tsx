/*
 * Shows one patient case with its action history and, unless it was opened from the chart or from
 * a case details screen, a list of other cases. The requests run side by side and each section
 * gets its own request object, so one part can be read while another is still loading or has
 * failed. The frame is told which requests block the page: the case itself at first, none once it
 * has failed, and every shown one when they have all failed. The permission wrapper supplies the
 * access props that the item steps and the list of other cases work with.
 */
import { HELP_CENTER_URL_KEYS } from '../../../foundation/config_flags';
import { SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { PATIENT_CASE_DETAILS, PATIENT_CASES_LIST } from '../../../foundation/routes';
import { SCREENS } from '../../../foundation/screens';
import { actionHistory, otherPatientCases, patientCase } from '../../../session/requests/documents';
import { together, useLoadTrace, useRequest } from '../../../session/use_request';
import { TraceNames } from '../../../telemetry/trace_names';
import { DetailFrame } from '../../document_parts/DetailFrame/DetailFrame';
import { useOpenedDocument } from '../../document_parts/DetailFrame/use_opened_document';
import { DocumentActionHistoryComponent } from '../../document_parts/history/DocumentActionHistoryComponent';
import { useItemSteps } from '../../document_parts/inbox_items/use_item_steps';
import { withUserPermissions, type UserPermissionProps } from '../../patient/access/with_user_permissions';
import type { InboxDetailsProps } from '../../patient/routes';
import { OtherPatientCasesList } from './OtherPatientCasesList';
import { PatientCaseDetails } from './PatientCaseDetails';

const manners = { screen: SCREENS.PATIENT_CASE_DETAILS };

/** A patient's case, of the inbox or the chart. */
const Screen = ({ route, ...access }: InboxDetailsProps & UserPermissionProps) => {
  const { isInvokedFromPatientChart, navigationSource } = route.params;
  const { documentId } = useOpenedDocument();
  const steps = useItemSteps(PATIENT_CASES_LIST, access);
  // The list goes one level deep: a case whose navigation source is the case details route shows
  // no further list.
  const leadsToOthers = !isInvokedFromPatientChart && navigationSource !== PATIENT_CASE_DETAILS;
  const details = useRequest(patientCase, { ...manners, alertsOffline: true });
  const history = useRequest(actionHistory('inbox', documentId), manners);
  // Hooks must run on each render, so the call stays unconditional and isLazy keeps the request
  // from being sent when no list is shown.
  const otherCases = useRequest(otherPatientCases, { ...manners, isLazy: !leadsToOthers });
  useLoadTrace(TraceNames.INBOX_WORKFLOW.PATIENT_CASE_DETAILS_LOAD, together(details, history, otherCases));

  // What has come can be read without the case itself.
  const shown = leadsToOthers ? [details, history, otherCases] : [details, history];
  // An unsent lazy request cannot fail, so counting it here would keep this false; hence shown
  // leaves it out.
  const hasFailed = shown.every(({ status }) => status === 'failed');
  // With the case failed and the history ready, this is [] and the frame has nothing to block on,
  // so the history stays readable.
  const needed = details.status === 'failed' ? [] : [details];
  // A null reply and an empty array both count as empty, but one request that is still loading or
  // has failed keeps the sections mounted.
  const isEmpty = shown.every(({ status, reply }) => status === 'ready' && !reply?.length);
  return (
    <DetailFrame
      requests={hasFailed ? shown : needed}
      loadingText={LabelConstants.LOADING_PATIENT_CASES}
      inbox={
        isInvokedFromPatientChart
          ? undefined
          : {
              title: LabelConstants.INBOX_COUNT.PATIENT_CASE,
              help: [SECTIONS.HELP_CENTER.INBOX_PATIENT_CASES, HELP_CENTER_URL_KEYS.INBOX_PATIENT_CASES],
              steps,
              isLeaving: access.isLoadingUserPerm,
            }
      }
    >
      {!isEmpty && (
        <>
          <PatientCaseDetails request={details} history={history.reply} />
          <DocumentActionHistoryComponent request={history} />
          {leadsToOthers && (
            <OtherPatientCasesList
              request={otherCases}
              shownId={details.reply?.[0]?.patientCaseId ?? documentId}
              openPatientOf={access.checkUserPermissionsForListItem}
            />
          )}
        </>
      )}
    </DetailFrame>
  );
};

export const PatientCaseDetailsScreen = withUserPermissions<InboxDetailsProps>(Screen);
