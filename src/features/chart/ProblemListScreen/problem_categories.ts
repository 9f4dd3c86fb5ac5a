/*
 * Sorts problem records and divides them into the titled categories of the problem list. Both
 * exported functions go through sorted, which copies the records and marks each as pregnancy
 * problem or not; rows and details later choose their fields by that mark. An empty category is
 * still returned, so the caller can say that nothing was recorded in it.
 */
import type { ProblemRecord } from '../../../api/types/chart';
import { LabelConstants } from '../../../foundation/labels';
import {
  sortListOfObjectsAlphabetically,
  sortListOfObjectsByDateTimeDescending,
} from '../../../foundation/sorting';
import { getProblemType } from '../problem_texts';

const { CHRONIC_NAME, ACUTE_NAME, NOT_CATEGORIZED_NAME, PREGNANCY_PROBLEMS, PROBLEM_CATEGORIES } =
  LabelConstants;

export const problemSorts = [LabelConstants.ALPHABETICAL, LabelConstants.LAST_MODIFIED] as const;
/**
 * Derived from problemSorts, so the options in the sheet and the accepted values cannot drift
 * apart.
 */
export type ProblemSort = (typeof problemSorts)[number];

/** A pregnancy problem has fields of its own. */
export type ListedProblem = ProblemRecord & { isPregnancyProblem: boolean };

export interface ProblemCategory {
  title: string;
  problems: ListedProblem[];
  /**
   * Holds true only once the records have loaded; after a failure the list shows another text in
   * its place.
   */
  noneRecordedTitle: string;
  startsClosed?: boolean;
}

const sorted = (
  problems: readonly ProblemRecord[],
  isPregnancyProblem: boolean,
  sort: ProblemSort,
): ListedProblem[] => {
  // The sorting helpers reorder the array they are given, so they get a new one; the caller's
  // array and records stay untouched.
  const copies = problems.map((problem) => ({ ...problem, isPregnancyProblem }));
  if (sort === LabelConstants.LAST_MODIFIED)
    sortListOfObjectsByDateTimeDescending(copies, 'lastModifiedDateTime');
  else sortListOfObjectsAlphabetically(copies, 'annotatedDisplay');
  return copies;
};

export function categorize(problems: readonly ProblemRecord[], sort: ProblemSort): ProblemCategory[] {
  // One sort serves all three categories, because filter keeps the order.
  const all = sorted(problems, false, sort);
  // A problem belongs where getProblemType returns exactly the category's title, so the titles act
  // as keys and not just as headings.
  const category = (title: string, noneRecordedTitle: string): ProblemCategory => ({
    title,
    problems: all.filter((problem) => getProblemType(problem) === title),
    noneRecordedTitle,
    startsClosed: title === NOT_CATEGORIZED_NAME,
  });
  return [
    category(CHRONIC_NAME, PROBLEM_CATEGORIES.NO_CHRONIC_PROBLEMS),
    category(ACUTE_NAME, PROBLEM_CATEGORIES.NO_ACUTE_PROBLEMS),
    category(NOT_CATEGORIZED_NAME, PROBLEM_CATEGORIES.NONE_RECORDED),
  ];
}

/** The practice hides some, which are sent all the same. */
export const categorizePregnancy = (
  problems: readonly ProblemRecord[],
  sort: ProblemSort,
): ProblemCategory => ({
  title: PREGNANCY_PROBLEMS,
  problems: sorted(
    problems.filter(({ isHidden }) => isHidden === false),
    true,
    sort,
  ),
  noneRecordedTitle: PROBLEM_CATEGORIES.NO_PREGNANCY_PROBLEMS,
});
