/*
 * Turns the replies on problems and on pregnancy problems into the groups of one list. Ordinary
 * problems are filtered by tab, then categorize and categorizePregnancy sort both kinds into
 * categories, and each category becomes a group with its count, empty text and footer. The two
 * requests can fail separately, so an absent reply must show as a failure and never as a statement
 * that the patient has no problems. A tap on a row is noted and opens the details with the current
 * tab and code setting.
 */
import { useNavigation } from '@react-navigation/native';

import type { ProblemsReply } from '../../../api/types/chart';
import { ErrorComponent } from '../../../components/ErrorComponent/ErrorComponent';
import { AppImages } from '../../../components/images/AppImages';
import { MESSAGE_CONSTANTS_KEYS } from '../../../foundation/config_flags';
import { LabelConstants } from '../../../foundation/labels';
import { getMessageFromLD } from '../../../foundation/messages';
import { PROBLEM_DETAILS } from '../../../foundation/routes';
import type { RequestView } from '../../../session/use_request';
import { ChartList, NoteOfSection } from '../../patient/ChartList/ChartList';
import type { RecordGroup } from '../../patient/ChartList/lines';
import { noteItemOpened } from '../../patient/list_events';
import { KnownNone } from '../KnownNone/KnownNone';
import { isOnTab, lifeCycleOf } from '../life_cycle';
import {
  categorize,
  categorizePregnancy,
  type ListedProblem,
  type ProblemCategory,
  type ProblemSort,
} from './problem_categories';
import { ProblemRow } from './ProblemRow';

interface ProblemListProps {
  /** Absent after a failure. */
  reply?: ProblemsReply;
  /** Absent after a failure and for patients of whom none are asked for. */
  pregnancyReply?: ProblemsReply;
  /**
   * Told apart from an absent pregnancyReply, which is also the normal case for patients who are
   * not asked about pregnancy.
   */
  hasPregnancyFailed: boolean;
  retryPregnancy: () => void;
  /** 0 for the active ones, 1 for the historical. */
  tab: number;
  sort: ProblemSort;
  showCodes: boolean;
  request: Pick<RequestView, 'isRefreshing' | 'refresh' | 'load'>;
}

export const ProblemList = ({
  reply,
  pregnancyReply,
  hasPregnancyFailed,
  retryPregnancy,
  tab,
  sort,
  showCodes,
  request,
}: ProblemListProps) => {
  const navigation = useNavigation();
  // Only these follow the tab; pregnancy problems are listed on both tabs.
  const problems = (reply?.objects ?? []).filter(({ lifeCycleStatus }) => isOnTab(lifeCycleStatus, tab));
  const pregnancyProblems = pregnancyReply?.objects ?? [];

  /** No category may deny what could not be loaded. */
  const emptyOf = ({ noneRecordedTitle }: ProblemCategory) => {
    // A failure on pregnancy goes first: each empty category then offers a retry of that request
    // instead of its usual text.
    if (hasPregnancyFailed) {
      const message = getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PREGNANCY_PROBLEMS_API_FAILURE_MESSAGE);
      return <ErrorComponent variant="section" errorDetails={{ message }} onSubmit={retryPregnancy} />;
    }
    return reply ? noneRecordedTitle : getMessageFromLD(MESSAGE_CONSTANTS_KEYS.PROBLEMS_API_FAILURE_MESSAGE);
  };

  // Titles tell the categories apart, so each is matched with the reply that feeds it.
  const isLoaded = ({ title }: ProblemCategory) =>
    Boolean(title === LabelConstants.PREGNANCY_PROBLEMS ? pregnancyReply : reply);

  const categories = (): ProblemCategory[] => {
    const pregnancy = categorizePregnancy(pregnancyProblems, sort);
    const others = categorize(problems, sort);
    // The length includes hidden records, so a reply with nothing but hidden ones still brings up
    // the pregnancy category, with its empty text. If the other problems failed to load, pregnancy
    // stands alone.
    if (pregnancyProblems.length) return reply ? [...others, pregnancy] : [pregnancy];
    // An open, empty category already shows the pregnancy failure through emptyOf. With one
    // chronic problem and no acute one, the acute category tells it. With both filled, no open
    // category would, so the empty pregnancy category is added to carry the message. A category
    // that starts closed does not count, as its message would be out of sight.
    const isFailureShown = others.some((category) => !category.startsClosed && !category.problems.length);
    return hasPregnancyFailed && !isFailureShown ? [...others, pregnancy] : others;
  };

  // A count of null marks a category whose reply did not come, as opposed to one that loaded with
  // no problems. The pregnancy note prefers the time zone of the main reply and falls back on its
  // own.
  const groups = categories().map((category): RecordGroup<ListedProblem> => ({
    title: category.title,
    sections: [{ items: category.problems }],
    startsClosed: category.startsClosed,
    count: isLoaded(category) ? undefined : null,
    empty: emptyOf(category),
    footer: category.title === LabelConstants.PREGNANCY_PROBLEMS && pregnancyReply && (
      <NoteOfSection reply={{ ...pregnancyReply, timeZone: reply?.timeZone ?? pregnancyReply.timeZone }} />
    ),
  }));

  const openDetails = (item: ListedProblem) => {
    noteItemOpened(LabelConstants.PROBLEMS, item.annotatedDisplay, { view: lifeCycleOf(tab) });
    navigation.navigate(PROBLEM_DETAILS, { item, selectedValue: tab, showCodes });
  };

  // The list counts as empty only if problems loaded, pregnancy did not fail and neither gave a
  // record. Hidden pregnancy records prevent it too. The view string changes with the tab and with
  // the sort.
  return (
    <ChartList
      view={`${tab} ${sort}`}
      groups={groups}
      isEmpty={Boolean(reply) && !hasPregnancyFailed && !problems.length && !pregnancyProblems.length}
      keyOf={({ problemId, sourceIdentifier }) => problemId ?? sourceIdentifier}
      renderItem={(item) => (
        <ProblemRow problem={item} showCodes={showCodes} onPress={() => openDetails(item)} />
      )}
      request={request}
      Illustration={AppImages.NoneProblems}
      helpText={
        tab === 0 ? getMessageFromLD(MESSAGE_CONSTANTS_KEYS.NONE_RECORDED_PROBLEM_HELP_TEXT) : undefined
      }
      fact={reply?.noKnownProblems && tab === 0 && <KnownNone text={LabelConstants.NO_KNOWN_PROBLEMS} />}
      reply={reply}
    />
  );
};
