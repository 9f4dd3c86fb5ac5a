/*
 * Lets the user send feedback as a support case with a fixed subject and a description of their
 * own. The contact is looked up when the screen opens, and the form stays behind a notice until
 * one is found. Text and submission live in `useForm`, which calls `sendCase` and, once the case
 * is taken, reports the event and returns to the home screen.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { CustomTextInput } from '../../../components/CustomTextInput/CustomTextInput';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { APIMETHODS } from '../../../foundation/api_methods';
import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { LabelConstants } from '../../../foundation/labels';
import { HOME, type GIVE_FEEDBACK } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { EventService } from '../../../telemetry/event_service';
import { AccountProblem } from '../AccountProblem';
import { useContact } from '../contact';
import { FormScreen } from '../FormScreen';
import { sendCase } from '../send_case';
import { TextField } from '../TextField';
import { useForm } from '../use_form';

const {
  ALPHA_BETA_FEEDBACK,
  DESCRIPTION,
  FEEDBACK_SUBMITTED,
  GIVE_FEEDBACK: TITLE,
  SUBJECT,
  SUBMIT,
} = LabelConstants.SUPPORT_CENTER;

export const GiveFeedbackScreen = ({ navigation }: ScreenProps<typeof GIVE_FEEDBACK>) => {
  // A successful lookup leaves the contact ID in the session store, where `sendCase` finds it
  // later without asking again.
  const contact = useContact(SCREENS.GIVE_FEEDBACK_SCREEN);
  const { fields, change, isSending, submit } = useForm({
    name: 'feedback',
    title: TITLE,
    empty: { caseDescription: '' },
    screen: SCREENS.GIVE_FEEDBACK_SCREEN,
    method: APIMETHODS.CASE,
    // `text` holds just `caseDescription`, so the spread can't replace the fixed subject.
    send: (text) => sendCase({ subject: ALPHA_BETA_FEEDBACK, ...text }, SCREENS.GIVE_FEEDBACK_SCREEN),
    sentMessage: FEEDBACK_SUBMITTED,
    onSent: () => {
      EventService.getInstance().triggerAmplitude(
        EVENT_TYPES.SALESFORCE_CREATE_CASE_SUBMIT,
        SECTIONS.SUPPORT,
      );
      navigation.popTo(HOME);
    },
  });

  // The notice is dropped for a ready lookup with a contact, say a reply of 'c'. A ready reply of
  // null means that the desk doesn't know the user and calls for `AccountProblem`. While the
  // lookup is loading or has failed, `DataFrame` is handed the request to present instead.
  return (
    <FormScreen
      title={TITLE}
      onClose={navigation.goBack}
      submitTitle={SUBMIT}
      canSubmit={fields.caseDescription !== ''}
      onSubmit={submit}
      isSending={isSending}
      sendingText={LabelConstants.LOADING_TEXT}
      notice={
        contact.status === 'ready' && contact.reply ? undefined : (
          <DataFrame request={contact} loadingText={LabelConstants.LOADING_TEXT}>
            {() => <AccountProblem />}
          </DataFrame>
        )
      }
    >
      <View style={styles.subject}>
        <CustomLabel type={LabelTypes.BODY_SMALL_SEMIBOLD} text={SUBJECT} testId={SUBJECT} />
        <CustomTextInput
          editable={false}
          hideCrossIcon
          value={ALPHA_BETA_FEEDBACK}
          accessibilityLabel={SUBJECT}
          testId={ALPHA_BETA_FEEDBACK}
        />
      </View>
      <TextField
        label={DESCRIPTION}
        value={fields.caseDescription}
        onChange={(caseDescription) => change({ caseDescription })}
      />
    </FormScreen>
  );
};

const styles = StyleSheet.create({ subject: { gap: moderateScale(8) } });
