import { useEffect, useEffectEvent, useState } from 'react';

import { ToastMessage } from '../../components/ToastMessage/ToastMessage';
import { logCrashlytics, logError } from '../../foundation/crash_log';
import { useNetworkStatus } from '../../foundation/device';
import { LabelConstants } from '../../foundation/labels';
import { tellFailure, triggerOfflineAlert } from '../../session/alerts';
import type { Answer } from '../../session/ask';
import { drafts } from '../../session/drafts';

/** What the user has typed and not yet sent, and the submission that is under way. */
interface Draft<Fields> {
  fields: Fields;
  /** Answers whether the text was taken. */
  sending?: Promise<boolean>;
  /** A logout cut off the answer to the last submission, and its user, who wrote a text, hasn't been told. */
  isInDoubt?: boolean;
}

interface FormSpec<Fields> {
  /** Tells apart the drafts. */
  name: string;
  empty: Fields;
  /** Names the form in alerts. */
  title: string;
  /** Names it in reports. */
  screen: string;
  method: string;
  send: (fields: Fields) => Promise<Answer<unknown>>;
  sentMessage: string;
  /** The form then goes away; until it has, it stays busy. */
  onSent: (fields: Fields) => void;
}

/** Drafts outlive their forms, so that neither the back key, a failure nor a lock costs a text. */
const openDraft = <Fields extends object>({ name, empty }: FormSpec<Fields>): Draft<Fields> => {
  const draft = (drafts.get(name) as Draft<Fields> | undefined) ?? { fields: empty };
  drafts.set(name, draft);
  return draft;
};

const hasText = (fields: object) => Object.values(fields).some((value) => typeof value === 'string' && value);

/** A failure is told even when the form is gone: its user takes the text for sent. */
const submitDraft = async <Fields extends object>(
  draft: Draft<Fields>,
  form: FormSpec<Fields>,
): Promise<boolean> => {
  const answer = await form.send(draft.fields).catch((error: unknown): Answer<unknown> => {
    logError(error, form.screen, form.method);
    return { kind: 'failure', failure: {} };
  });
  draft.sending = undefined;
  draft.isInDoubt = answer.kind === 'dropped' && hasText(draft.fields);
  if (answer.kind === 'reply') {
    logCrashlytics(form.screen, form.method);
    draft.fields = form.empty;
  }
  if (answer.kind === 'failure')
    tellFailure(answer.failure, form.screen, answer.method ?? form.method, form.title);
  return answer.kind === 'reply';
};

/** A form whose texts are sent once, and forgotten only when they have arrived. */
export function useForm<Fields extends object>(form: FormSpec<Fields>) {
  const isConnected = useNetworkStatus();
  const [draft] = useState(() => openDraft(form));
  const [fields, setFields] = useState(draft.fields);
  const [isSending, setSending] = useState(draft.sending !== undefined);

  useEffect(() => {
    if (isSending || !draft.isInDoubt) return;
    draft.isInDoubt = false;
    ToastMessage.show({
      message: LabelConstants.SUPPORT_CENTER.MAY_HAVE_ARRIVED,
      variant: 'info',
      duration: 'long',
      position: 'bottom',
    });
  }, [isSending, draft]);

  const settle = useEffectEvent((isSent: boolean) => {
    if (!isSent) return setSending(false);
    ToastMessage.show({
      message: form.sentMessage,
      variant: 'success',
      duration: 'short',
      position: 'bottom',
    });
    form.onSent(fields);
  });
  useEffect(() => {
    if (!isSending) return;
    let isOpen = true;
    void draft.sending?.then((isSent) => isOpen && settle(isSent));
    return () => void (isOpen = false);
  }, [isSending, draft]);

  const change = (changed: Partial<Fields>) => {
    draft.fields = { ...draft.fields, ...changed };
    setFields(draft.fields);
  };
  const submit = () => {
    if (draft.sending) return;
    if (!isConnected) return triggerOfflineAlert();
    draft.sending = submitDraft(draft, form);
    setSending(true);
  };
  return { fields, change, isSending, submit };
}
