/*
 * Draws a case and its comments as one scrolling list: the children form the header, each comment
 * becomes a card, and the state of the request fills the place of the rows when there are none.
 * Whether a comment's creator is the case's owner decides the look and the author of its card. The
 * user's own name is read from the session store, and every other author appears as SUPPORT.
 */
import { useMemo, type ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { SupportCaseComment } from '../../../api/types/support';
import { Avatar } from '../../../components/Avatar/Avatar';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { DataFrame } from '../../../components/DataFrame/DataFrame';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getDateAndTime } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import {
  AllowedCommonDataStoreKeys as KEYS,
  getValuesFromCommonDataStore,
} from '../../../foundation/session_store';
import { sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import type { RequestView } from '../../../session/use_request';

const { LOADING_ISSUE_COMMENTS, NO_REPLIES_YET, SUPPORT } = LabelConstants.SUPPORT_CENTER;

interface MessageBoxProps {
  /**
   * Used twice: its reply supplies the rows, and the request as a whole goes to the DataFrame that
   * stands in for them.
   */
  comments: RequestView<SupportCaseComment[]>;
  /** Who raised the case: the user. */
  ownerId?: string;
  /** The case itself, which scrolls with its comments. */
  children: ReactNode;
}

/** The conversation about a case, the newest comment first. */
export const MessageBox = ({ comments, ownerId, children }: MessageBoxProps) => {
  const { status, reply } = comments;
  // Empty for any status but 'ready', so a loading or failed request leaves no rows and brings up
  // ListEmptyComponent, whose DataFrame gets the request. A ready reply of [] goes the same way
  // and ends at NO_REPLIES_YET.
  const shown = useMemo(() => {
    // Copied because the sort below works in place; sorting `reply` itself would reorder the list
    // that the request holds.
    const sorted = status === 'ready' && reply ? [...reply] : [];
    sortListOfObjectsByDateTimeDescending(sorted, 'lastModifiedDate');
    return sorted;
  }, [status, reply]);

  return (
    <FlatList
      data={shown}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item }) => <Message comment={item} isOwn={item.createdById === ownerId} />}
      ListHeaderComponent={
        <>
          {children}
          <Separator height={4} />
        </>
      }
      ListEmptyComponent={
        <DataFrame request={comments} loadingText={LOADING_ISSUE_COMMENTS}>
          {() => (
            <View style={styles.none}>
              <CustomLabel type={LabelTypes.BODY_SMALL} text={NO_REPLIES_YET} testId={NO_REPLIES_YET} />
            </View>
          )}
        </DataFrame>
      }
      contentContainerStyle={styles.content}
    />
  );
};

/**
 * The user's card starts with avatar and name and ends with the time. For support both rows are
 * reversed: the outer one moves the author to the opposite side, and the inner one keeps the
 * avatar at the card's edge.
 */
const Message = ({ comment, isOwn }: { comment: SupportCaseComment; isOwn: boolean }) => {
  // The keys are mapped in order, first name then last, to match the destructuring. A name missing
  // from the store becomes '', so the avatar and the author text never get undefined.
  const [firstName, lastName] = isOwn
    ? [KEYS.FIRST_NAME, KEYS.LAST_NAME].map((key) => getValuesFromCommonDataStore(key) ?? '')
    : [SUPPORT, ''];
  // trim drops the space left by an empty half: support's '' as last name would otherwise leave a
  // blank at the end of the text and of the test id.
  const author = `${firstName} ${lastName}`.trim();
  const time = getDateAndTime(comment.lastModifiedDate);
  return (
    <View style={[styles.card, !isOwn && styles.fromSupport]}>
      <View style={[styles.head, !isOwn && styles.reversed]}>
        <View style={[styles.author, !isOwn && styles.reversed]}>
          <Avatar size={34} userDetails={{ firstName, lastName }} testId={LocatorIDConstants.AVATAR} />
          <CustomLabel
            type={LabelTypes.BODY_SMALL_SEMIBOLD}
            text={author}
            testId={author}
            style={styles.name}
          />
        </View>
        <CustomLabel type={LabelTypes.CAPTION} text={time} testId={time} style={styles.time} />
      </View>
      <CustomLabel type={LabelTypes.BODY_SMALL} text={comment.commentBody} testId={comment.commentBody} />
    </View>
  );
};

/**
 * React Native views don't shrink by default, so both `author` and `name` need flexShrink for a
 * long name to give way to the time beside it. flexGrow lets a short conversation fill the height
 * of the list.
 */
const styles = StyleSheet.create({
  // The end of the list stays clear of the status bar.
  content: { flexGrow: 1, paddingBottom: moderateScale(78) },
  none: {
    height: moderateScale(45),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.corviaMist02,
  },
  card: {
    width: '90%',
    minHeight: moderateScale(82),
    alignSelf: 'center',
    marginTop: moderateScale(10),
    padding: moderateScale(10),
    gap: moderateScale(8),
    borderWidth: 1,
    borderRadius: moderateScale(8),
    borderColor: Colors.corviaMist01,
    backgroundColor: Colors.corviaMist04,
  },
  fromSupport: { backgroundColor: Colors.corviaMist03 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  author: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: moderateScale(8) },
  reversed: { flexDirection: 'row-reverse' },
  name: { flexShrink: 1 },
  time: { color: Colors.corviaCarbon02 },
});
