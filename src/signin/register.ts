import { onLogout } from '../session/logout';
import { closeExistingLDInstance } from './flags';
import { prepareEndSession } from './okta';

// What a logout ends besides the session itself. The app imports this module once, at its start.
onLogout.closeFlagClient = closeExistingLDInstance;
onLogout.prepareEndSession = prepareEndSession;
