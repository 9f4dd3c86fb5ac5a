/*
 * Lets a signed-in user open support cases, read them, comment on them and change their status;
 * the cases live in world.support. The contact id derived from the session's username ties users
 * to cases: it selects the list, marks new cases and is compared in ownCase before a single case
 * is read or changed.
 */
import type {
  SupportAccountReply,
  SupportCase,
  SupportCaseBody,
  SupportCaseCommentBody,
  SupportCaseStatusBody,
  SupportPostReply,
  SupportUserReply,
} from '../../src/api/types/support';
import { practices } from '../data/practices';
import { contactIdOf, isRegistered } from '../data/support_desk';
import type { DeskCase } from '../data/support_desk';
import { Refusal } from '../service/router';
import type { Call, Routes } from '../service/router';

/**
 * Takes the comments and the contact id out of a case before it is sent; comments have a route of
 * their own.
 */
const shown = ({ comments: _comments, contactId: _contactId, ...rest }: DeskCase): SupportCase => rest;

/** Users see and change their own cases only. */
const ownCase = ({ world, session }: Call, id: string | null | undefined) => {
  const found = world.support.caseNamed(id ?? '');
  // Another user's case gets a 404 and not a 403, so the reply does not say that it exists.
  if (found.contactId !== contactIdOf(session.userName)) throw new Refusal(404, 'No such case.');
  return found;
};

const posted: SupportPostReply = { success: true };
const refused: SupportPostReply = { success: false };

const text = (value: unknown) => {
  // Blank text is refused, but accepted text is returned as it came, with its outer spaces.
  if (typeof value !== 'string' || !value.trim()) throw new Refusal(400, 'The text is missing.');
  return value;
};

/** The gateway to the support desk. */
export const support: Routes = {
  'GET support/v1/Account': ({ query }) => {
    const practice = practices.find(({ practiceId }) => practiceId === query.get('contextId'));
    return (practice ? [{ parentId: `account-${practice.practiceId}` }] : []) satisfies SupportAccountReply;
  },
  'POST platform/users': ({ session }): SupportUserReply =>
    isRegistered(session.userName) ? { contactId: contactIdOf(session.userName) } : {},

  'GET support/v1/Case': ({ world, session }) =>
    world.support.casesOf(contactIdOf(session.userName)).map(shown),
  'POST support/v1/Case': ({ world, session, body }) => {
    const { subject, caseDescription } = (body ?? {}) as Partial<SupportCaseBody>;
    world.support.open(contactIdOf(session.userName), text(subject), text(caseDescription));
    return posted;
  },

  'GET support/Case/:id': (call) => shown(ownCase(call, call.params.id)),
  'PUT support/Case/:id': (call) => {
    const { status } = (call.body ?? {}) as Partial<SupportCaseStatusBody>;
    // Arguments are evaluated from left to right, so ownership is checked before the status text.
    return shown(call.world.support.setStatus(ownCase(call, call.params.id).id, text(status)));
  },

  'GET support/v1/CaseComment': (call) => ownCase(call, call.query.get('caseId')).comments,
  'POST support/v1/CaseComment': (call) => {
    const { parentId, commentBody } = (call.body ?? {}) as Partial<SupportCaseCommentBody>;
    // The order decides the reply: a blank comment on a closed case gets success: false, not the
    // 400 of text().
    const { id, contactId, status } = ownCase(call, parentId);
    // The desk may have closed the case while the user was writing.
    if (status === 'Closed') return refused;
    call.world.support.comment(id, contactId, text(commentBody));
    return posted;
  },
};
