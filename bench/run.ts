import { longestFrameOfInbox, memoryOfInbox } from './inbox_scroll';
import { scriptBeforeFirstScreen, startAgainstEmptyApp } from './start_up';
import { actionThroughStore, fullLogout } from './store';
import { tapOnAppointment } from './tap';

/** One line of the speed table: a ratio measured in this run, and the most that it should be. */
export interface Row {
  what: string;
  figure: number;
  goal: number;
  /** The absolute figures, which vary from machine to machine. */
  detail: string;
}

const { APP_FOLDER = 'dist/web', EMPTY_APP_FOLDER = 'dist/empty_app' } = process.env;

const measures: (() => Promise<Row>)[] = [
  actionThroughStore,
  fullLogout,
  () => startAgainstEmptyApp(APP_FOLDER, EMPTY_APP_FOLDER),
  () => scriptBeforeFirstScreen(APP_FOLDER),
  () => tapOnAppointment(APP_FOLDER),
  () => longestFrameOfInbox(APP_FOLDER),
  () => memoryOfInbox(APP_FOLDER),
];

const run = async () => {
  for (const measure of measures) {
    const { what, figure, goal, detail } = await measure();
    console.log(`${figure <= goal ? '✓' : '✗'} ${figure.toFixed(2)} (at most ${goal})  ${what}: ${detail}`);
  }
};

void run();
