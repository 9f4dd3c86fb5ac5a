/*
 * Lets a client steer the sandbox while it runs and serves a few pages of its own. The controls
 * read and change the state held in world: faults, sessions, the finger and the recorded events.
 * That state is shared, so a change made here also holds for later requests to the other routes.
 * The document, help and about routes only build content from their input and fixed text.
 */
import { agreements } from '../data/agreements';
import { practiceIds } from '../data/practices';
import { pdf } from '../data/pdf';
import { bare, Content, Refusal } from '../service/router';
import type { Routes } from '../service/router';
import { fingers } from '../world';
import type { Session } from '../service/sessions';

/**
 * Both strings go into the markup as they are, so callers must pass plain text without characters
 * such as < or &.
 */
const page = (title: string, text: string) =>
  new Content(
    'text/html; charset=utf-8',
    `<!doctype html><meta name="viewport" content="width=device-width"><title>${title}</title>
<body style="font: 16px/1.5 sans-serif; margin: 24px"><h1>${title}</h1>
<p>${text}</p>`,
  );

/** What tests and curious people change or look up; no part of the service. */
export const controls: Routes = {
  'GET sandbox/faults': ({ world }) => world.faults.list(),
  'POST sandbox/faults': ({ world, body }) => {
    // The first test is needed because typeof null is also 'object'.
    if (!body || typeof body !== 'object') throw new Refusal(400, 'Send a fault as JSON.');
    world.faults.add(body);
    return world.faults.list();
  },
  'DELETE sandbox/faults': ({ world }) => {
    world.faults.clear();
    return [];
  },

  'POST sandbox/tokens': ({ world, body }) => {
    const { lifetime, expire } = (body ?? {}) as { lifetime?: number; expire?: boolean };
    // A lifetime of 0 counts as not given. A request with neither field changes nothing and still
    // gets true.
    if (lifetime) world.sessions.setLifetime(lifetime);
    if (expire) world.sessions.expire();
    return true;
  },

  /** Signs a user in without the sign-in page; answers like the token request. */
  'POST sandbox/session': ({ world, body }) => {
    // The defaults fill in only fields that are left out; a field sent as null stays null.
    const { userName = 'drivera', practiceId = practiceIds.main } = (body ?? {}) as Partial<Session>;
    return world.sessions.open(userName, practiceId);
  },

  'GET sandbox/finger': ({ world }) => bare({ finger: world.finger }),
  'POST sandbox/finger': ({ world, body }) => {
    const wanted = (body as { finger?: unknown } | undefined)?.finger;
    // Searching the list, rather than just testing the value, turns unknown input into one of the
    // known fingers; other spellings or types find nothing.
    const finger = fingers.find((one) => one === wanted);
    if (!finger) throw new Refusal(400, `Send {"finger": …} with one of ${fingers.join(', ')}.`);
    world.finger = finger;
    return bare({ finger });
  },

  'GET sandbox/events': ({ world }) => world.events,

  'GET sandbox/documents/:name': ({ params }) => {
    const found = agreements[params.name ?? ''];
    if (!found) throw new Refusal(404, 'No such document.');
    const [title, ...paragraphs] = found;
    return new Content('application/pdf', pdf(title, paragraphs));
  },

  'GET sandbox/help/:page': ({ params }) => {
    // Lowercasing comes first, since the pattern would otherwise blank out capitals. 'Sign-In'
    // becomes 'sign in'.
    const title = (params.page ?? '').toLowerCase().replace(/[^a-z]+/g, ' ');
    return page(`Help: ${title}`, 'Here the help center explains this page of the app.');
  },

  'GET sandbox/about': () =>
    page(
      'About this app',
      'Lumora Mobile shows the records of your practice on your phone. The libraries it is built with, and their licences, are listed here.',
    ),
};
