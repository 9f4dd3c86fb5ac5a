import type { Id, Texts } from './common';

/** The practice's account is the first entry's parent. */
export type SupportAccountReply = { parentId?: string }[];

/** Asks for the user's support contact, which is created at the first request. */
export interface SupportUserBody extends Texts<'userFullName' | 'username' | 'email'> {
  salesforceAccountId?: string | null;
  userId?: Id;
}

export interface SupportUserReply {
  contactId?: string;
}

export interface SupportCase extends Texts<
  'caseNumber' | 'subject' | 'lastModifiedDate' | 'caseDescription' | 'createdById'
> {
  id: string;
  /** "In Progress", "Submitted", "Need client input", "Resolved", "Known Issue", "Closed" or another text. */
  status?: string;
}

export interface SupportCaseBody {
  contactId?: string | null;
  caseDescription: string;
  subject: string;
  priority: string;
  origin: string;
  accountId?: string | null;
}

/** The answer to a new case or comment. */
export interface SupportPostReply {
  success?: boolean;
}

export type SupportCaseComment = Texts<'commentBody' | 'lastModifiedDate' | 'createdById'>;

export interface SupportCaseCommentBody {
  createdById?: string | null;
  isPublished: true;
  parentId: string;
  commentBody: string;
}

export interface SupportCaseStatusBody {
  status: 'Closed' | 'In Progress';
}
