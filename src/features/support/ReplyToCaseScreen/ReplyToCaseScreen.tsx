/*
 * Lets the user write a comment on an existing support case. The case's ID comes with the route
 * and runs through the whole screen: it names the form, marks the comment's parent and leads back
 * to the details of the same case.
 */
import { StyleSheet } from 'react-native';

import { APIMETHODS } from '../../../foundation/api_methods';
import { LabelConstants } from '../../../foundation/labels';
import { CONTACT_SUPPORT_DETAILS_SCREEN, type REPLY_TO_CASE } from '../../../foundation/routes';
import type { ScreenProps } from '../../../foundation/screen_props';
import { SCREENS } from '../../../foundation/screens';
import { askFor } from '../../../session/ask';
import { newSupportComment } from '../../../session/requests/support';
import { getContactId } from '../contact';
import { FormScreen } from '../FormScreen';
import { TextField } from '../TextField';
import { useForm } from '../use_form';

const { REPLY, DONE, COMMENT_SUBMITTED } = LabelConstants.SUPPORT_CENTER;

export const ReplyToCaseScreen = ({ navigation, route }: ScreenProps<typeof REPLY_TO_CASE>) => {
  const { issueId } = route.params;
  // The ID in the name keeps drafts apart: text begun for case 7 is kept under "reply to 7" and
  // doesn't turn up in a reply to case 8.
  const { fields, change, isSending, submit } = useForm({
    name: `reply to ${issueId}`,
    title: REPLY,
    empty: { text: '' },
    screen: SCREENS.REPLY_TO_CASE_SCREEN,
    method: APIMETHODS.CASE_COMMENT,
    // Unlike `sendCase`, this doesn't look the contact up; it takes the ID that the session store
    // holds at the time of sending.
    send: ({ text }) =>
      askFor(
        newSupportComment({
          createdById: getContactId(),
          isPublished: true,
          parentId: issueId,
          commentBody: text,
        }),
      ),
    sentMessage: COMMENT_SUBMITTED,
    onSent: () => navigation.popTo(CONTACT_SUPPORT_DETAILS_SCREEN, { issueId }),
  });

  return (
    <FormScreen
      title={REPLY}
      onClose={navigation.goBack}
      submitTitle={DONE}
      canSubmit={fields.text !== ''}
      onSubmit={submit}
      isSending={isSending}
      sendingText={LabelConstants.LOADING_TEXT}
      warnsOfPatientData
    >
      <TextField
        isBare
        label={REPLY}
        value={fields.text}
        onChange={(text) => change({ text })}
        style={styles.text}
      />
    </FormScreen>
  );
};

const styles = StyleSheet.create({ text: { borderColor: 'transparent' } });
