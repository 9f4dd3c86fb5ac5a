/*
 * Lays out one support case: its facts scroll together with the comments, and a bar at the bottom
 * offers to close or reopen it. The facts go to MessageBox as children, which puts them at the
 * head of its list. Nothing here asks for data or keeps state; the caller passes in the case, the
 * comments' request and the callback for a status change.
 */
import { StyleSheet, View } from 'react-native';

import type { SupportCase, SupportCaseComment } from '../../../api/types/support';
import { CustomButton } from '../../../components/CustomButton/CustomButton';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateAndTime } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import type { RequestView } from '../../../session/use_request';
import { buttonTitle } from '../button_title';
import { IssueBadge } from '../IssueBadge';
import { MessageBox } from './MessageBox';

const { CLOSED, DATE, DESCRIPTION, IF_ISSUE_NOT_RESOLVED, IF_ISSUE_RESOLVED, MARK_AS_CLOSED, MARK_AS_OPEN } =
  LabelConstants.SUPPORT_CENTER;

interface ContactSupportDetailsProps {
  issue: SupportCase;
  /**
   * The whole request and not just its reply, so that MessageBox can show loading or failure below
   * facts that are already on screen.
   */
  comments: RequestView<SupportCaseComment[]>;
  /**
   * False removes the bar altogether; it doesn't merely disable the button.
   */
  canChangeStatus: boolean;
  onChangeStatus: () => void;
}

/** The case, the conversation below it, and the bar that closes or reopens it. */
export const ContactSupportDetails = ({
  issue,
  comments,
  canChangeStatus,
  onChangeStatus,
}: ContactSupportDetailsProps) => (
  <View style={styles.page}>
    <MessageBox comments={comments} ownerId={issue.createdById}>
      <IssueFacts {...issue} />
    </MessageBox>
    {canChangeStatus && <StatusBar isClosed={issue.status === CLOSED} onChange={onChangeStatus} />}
  </View>
);

const IssueFacts = ({ subject, status, lastModifiedDate, caseDescription }: SupportCase) => {
  const time = getDateAndTime(lastModifiedDate);
  return (
    <View style={styles.facts}>
      <CustomLabel type={LabelTypes.BODY_DEFEAULT_SEMIBOLD} text={subject} testId={subject} />
      <IssueBadge status={status} />
      <View style={styles.line}>
        <CustomLabel
          type={LabelTypes.BODY_SMALL_SEMIBOLD}
          text={`${DATE}:`}
          testId={`${DATE}:`}
          style={styles.name}
        />
        <CustomLabel type={LabelTypes.BODY_SMALL} text={time} testId={time} />
      </View>
      <CustomLabel
        type={LabelTypes.BODY_SMALL_SEMIBOLD}
        text={`${DESCRIPTION}:`}
        testId={`${DESCRIPTION}:`}
        style={styles.name}
      />
      <CustomLabel type={LabelTypes.BODY_SMALL} text={caseDescription} testId={caseDescription} />
    </View>
  );
};

/**
 * Any status but CLOSED counts as open. A case in progress therefore gets IF_ISSUE_RESOLVED with
 * MARK_AS_CLOSED, and a closed one IF_ISSUE_NOT_RESOLVED with MARK_AS_OPEN. The press passes no
 * target status: the screen derives it with the same comparison, so the two must stay in step or
 * the button would do something other than it says.
 */
const StatusBar = ({ isClosed, onChange }: { isClosed: boolean; onChange: () => void }) => {
  const question = isClosed ? IF_ISSUE_NOT_RESOLVED : IF_ISSUE_RESOLVED;
  const action = isClosed ? MARK_AS_OPEN : MARK_AS_CLOSED;
  return (
    <View style={styles.bar}>
      <CustomLabel type={LabelTypes.BODY_SMALL} text={question} testId={question} style={styles.question} />
      <CustomButton
        variant="outlined"
        title={action}
        testId={action}
        style={styles.action}
        fontStyle={buttonTitle}
        onSubmit={onChange}
      />
    </View>
  );
};

/**
 * The bar is positioned absolutely, so it takes no room in the layout and covers the bottom of the
 * list. At a height of 68 it fits within the 78 that MessageBox leaves below its last row, with 10
 * to spare before scaling; change the two together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  facts: { padding: moderateScale(16), gap: moderateScale(8) },
  line: { flexDirection: 'row' },
  name: { width: moderateScale(104), color: Colors.corviaCarbon02 },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: moderateScale(68),
    flexDirection: 'row',
    alignItems: 'center',
    gap: moderateScale(12),
    paddingHorizontal: moderateScale(16),
    borderTopLeftRadius: moderateScale(12),
    borderTopRightRadius: moderateScale(12),
    backgroundColor: Colors.corviaMist04,
    boxShadow: `0 ${moderateScale(-2)}px ${moderateScale(8)}px ${Colors.corviaCarbon04}`,
  },
  question: { flex: 1 },
  action: { width: moderateScale(122) },
});
