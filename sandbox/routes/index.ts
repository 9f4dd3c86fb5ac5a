import { chart } from './chart';
import { controls } from './controls';
import { documents } from './documents';
import { encounters } from './encounters';
import { events } from './events';
import { inbox } from './inbox';
import { patients } from './patients';
import { results } from './results';
import { schedule } from './schedule';
import { signIn } from './sign_in';
import { support } from './support';

/** Every topic's routes; a new topic adds its file here. */
export const routes = [
  signIn,
  schedule,
  patients,
  chart,
  results,
  documents,
  encounters,
  inbox,
  events,
  support,
  controls,
];
