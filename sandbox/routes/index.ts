import { controls } from './controls';
import { events } from './events';
import { patients } from './patients';
import { schedule } from './schedule';
import { signIn } from './sign_in';
import { support } from './support';

/** Every topic's routes; a new topic adds its file here. */
export const routes = [signIn, schedule, patients, events, support, controls];
