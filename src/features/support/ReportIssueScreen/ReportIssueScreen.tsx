/*
 * Lets the user raise a support case with a subject and a description of their own. `useForm`
 * holds both texts and passes them to `sendCase`; a taken case is reported as an event and leads
 * back to the support screen. The contact isn't looked up on opening but within `sendCase`, so a
 * user whom the desk doesn't know learns of it on submitting.
 */
import { APIMETHODS } from '../../../foundation/api_methods';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { CONTACT_SUPPORT, type REPORT_ISSUE } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { EventService } from '../../../telemetry/event_service';
import { FormScreen } from '../FormScreen';
import { sendCase } from '../send_case';
import { TextField } from '../TextField';
import { useForm } from '../use_form';

const {
  DESCRIPTION,
  ISSUE_SUBMITTED,
  REPORT_ISSUE: TITLE,
  SUBJECT,
  SUBMIT,
  SUBMITTING_ISSUE,
} = LabelConstants.SUPPORT_CENTER;

/** The field takes one character more than may be sent, so that a cut text can't pass for a whole one. */
const SUBJECT_LIMIT = 256;

export const ReportIssueScreen = ({ navigation }: ScreenProps<typeof REPORT_ISSUE>) => {
  const { fields, change, isSending, submit } = useForm({
    name: 'issue',
    title: TITLE,
    empty: { subject: '', caseDescription: '' },
    screen: SCREENS.REPORT_ISSUES,
    method: APIMETHODS.CASE,
    send: (text) => sendCase(text, SCREENS.REPORT_ISSUES),
    sentMessage: ISSUE_SUBMITTED,
    onSent: () => {
      EventService.getInstance().triggerAmplitude(
        EVENT_TYPES.SALESFORCE_CREATE_CASE_SUBMIT,
        SECTIONS.SUPPORT,
      );
      navigation.popTo(CONTACT_SUPPORT);
    },
  });
  const { subject, caseDescription } = fields;
  // A subject of 255 characters can be sent. At 256 the field is full, the warning appears and the
  // submit button is disabled until a character is removed. `length` counts UTF-16 units, so an
  // emoji usually takes two or more.
  const isTooLong = subject.length >= SUBJECT_LIMIT;

  return (
    <FormScreen
      title={TITLE}
      onClose={navigation.goBack}
      submitTitle={SUBMIT}
      canSubmit={subject !== '' && caseDescription !== '' && !isTooLong}
      onSubmit={submit}
      isSending={isSending}
      sendingText={SUBMITTING_ISSUE}
      warnsOfPatientData
    >
      <TextField
        label={SUBJECT}
        value={subject}
        onChange={(text) => change({ subject: text })}
        maxLength={SUBJECT_LIMIT}
        warning={isTooLong ? getMessageFromLD(MESSAGE_CONSTANTS_KEYS.CHARACTER_LIMIT_EXCEEDED) : undefined}
      />
      <TextField
        label={DESCRIPTION}
        value={caseDescription}
        onChange={(text) => change({ caseDescription: text })}
      />
    </FormScreen>
  );
};
