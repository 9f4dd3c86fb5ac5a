/*
 * Draws either the open or the closed cases as a list that can be pulled to refresh. It receives
 * all the cases, picks and sorts its own share, and turns each into a row that hands its case id
 * to onOpen when pressed. If none is left after filtering, a picture and a title take the place of
 * the rows. Loading and failure are dealt with by the caller, which renders this only once it has
 * a list.
 */
import { useMemo } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

import type { SupportCase } from '../../../api/types/support';
import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { AppImages } from '../../../components/images/AppImages';
import { rowKey } from '../../../components/row_key';
import { Separator } from '../../../components/Separator/Separator';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { TestID } from '../../../components/theme/test_id';
import { LabelTypes } from '../../../components/theme/typography';
import { useShieldOnMove } from '../../../components/TouchShield/TouchShield';
import { getDateAndTime } from '../../../foundation/dates';
import { LabelConstants } from '../../../foundation/labels';
import { sortListOfObjectsByDateTimeDescending } from '../../../foundation/sorting';
import { LocatorIDConstants } from '../../../foundation/test_ids';
import { ChartRow } from '../../patient/ChartRow/ChartRow';
import { IssueBadge } from '../IssueBadge';

const { CLOSED, ISSUE_NUMBER, DATE, NO_OPEN_ISSUES, NO_CLOSED_ISSUES } = LabelConstants.SUPPORT_CENTER;

interface IssuesTabProps {
  /**
   * Cases of both kinds; the other tab reads the same array, so it mustn't be changed here.
   */
  cases: readonly SupportCase[];
  isClosed: boolean;
  isRefreshing: boolean;
  onRefresh: () => void;
  onOpen: (caseId: string) => void;
}

/** The open cases or the closed ones, the last changed first. */
export const IssuesTab = ({ cases, isClosed, isRefreshing, onRefresh, onOpen }: IssuesTabProps) => {
  useShieldOnMove(cases);
  // Depends on the list and the tab alone, so a change of isRefreshing doesn't filter and sort
  // again.
  const shown = useMemo(() => {
    // Keeps a case when its being closed agrees with the tab. A CLOSED case gives true === true in
    // the closed tab and true === false in the open one. Any other status counts as open, so each
    // case appears in exactly one tab.
    const chosen = cases.filter(({ status }) => (status === CLOSED) === isClosed);
    // Sorts in place, which is fine on the new array that filter returns; `cases` keeps its order.
    sortListOfObjectsByDateTimeDescending(chosen, 'lastModifiedDate');
    return chosen;
  }, [cases, isClosed]);

  return (
    <FlatList
      data={shown}
      keyExtractor={({ id }, index) => rowKey(index, id)}
      renderItem={({ item }) => <IssueRow issue={item} onOpen={onOpen} />}
      ListEmptyComponent={<NoIssues title={isClosed ? NO_CLOSED_ISSUES : NO_OPEN_ISSUES} />}
      contentContainerStyle={styles.content}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
    />
  );
};

/**
 * The picture gets its test id from the View around it, while the title is found by its own text.
 */
const NoIssues = ({ title }: { title: string }) => (
  <View style={styles.empty}>
    <View {...TestID(LocatorIDConstants.NO_ISSUES)}>
      <AppImages.EmptyChatList width={moderateScale(120)} height={moderateScale(120)} />
    </View>
    <CustomLabel type={LabelTypes.HEADER1_SEMIBOLD} text={title} testId={title} />
  </View>
);

const IssueRow = ({ issue, onOpen }: { issue: SupportCase } & Pick<IssuesTabProps, 'onOpen'>) => {
  // The line is cut into pieces because names and values differ in style. A case numbered 42 gives
  // four: the ISSUE_NUMBER name, '42, ', the DATE name and the time. Without a number the first
  // two drop out together with their comma, and the line starts at the date. The pieces keep their
  // order, so their index will do as key.
  const facts = [
    ...(issue.caseNumber
      ? [{ text: `${ISSUE_NUMBER}: `, isName: true }, { text: `${issue.caseNumber}, ` }]
      : []),
    { text: `${DATE}: `, isName: true },
    { text: getDateAndTime(issue.lastModifiedDate) },
  ];
  return (
    <>
      <ChartRow onPress={() => onOpen(issue.id)}>
        <CustomLabel
          type={LabelTypes.BODY_DEFEAULT_SEMIBOLD}
          text={issue.subject}
          testId={issue.subject}
          numberOfLines={2}
        />
        <IssueBadge status={issue.status} />
        <View style={styles.facts}>
          {facts.map(({ text, isName }, index) => (
            <CustomLabel
              key={index}
              type={isName ? LabelTypes.BODY_SMALL_SEMIBOLD : LabelTypes.BODY_SMALL}
              text={text}
              testId={text}
              style={isName && styles.name}
            />
          ))}
        </View>
      </ChartRow>
      <Separator isInset />
    </>
  );
};

/**
 * flexGrow stretches the content to at least the height of the list; without it `empty` would have
 * no spare height to centre in, and the picture and title would sit at the top. flexWrap lets the
 * later facts of a long line move to the next one.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: moderateScale(24) },
  facts: { flexDirection: 'row', flexWrap: 'wrap' },
  name: { color: Colors.corviaCarbon02 },
});
