/*
 * Keeps the text in the field apart from the text that was asked for: the first follows each
 * change, the second changes once the pause has passed. In between, the results are passed off as
 * loading, so an older reply isn't shown under newer text.
 */
import { useEffect, useRef, useState } from 'react';

import { EVENT_TYPES, SECTIONS } from '../../../foundation/event_names';
import { SCREENS } from '../../../foundation/screens';
import { documentSearch } from '../../../session/requests/document_browser';
import { useRequest } from '../../../session/use_request';
import { EventService } from '../../../telemetry/event_service';

/** Milliseconds without another letter. */
const PAUSE = 500;
/**
 * Also decides when the results replace the classes.
 */
const MIN_LENGTH = 2;

/** Searches whenever the user stops typing. */
export const useDocumentSearch = () => {
  const [text, setText] = useState('');
  const [asked, setAsked] = useState('');
  const [isPending, setPending] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const results = useRequest(documentSearch(asked), {
    screen: SCREENS.DOCUMENTS_LIST,
    isLazy: true,
    alertsOffline: true,
  });

  // Without this a search could still start after the screen is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  const search = (typed: string) => {
    setPending(false);
    setAsked(typed);
    EventService.getInstance().triggerAmplitude(EVENT_TYPES.DOCUMENTS_SEARCH_TAP, SECTIONS.DOCUMENTS);
    results.load();
  };
  const type = (typed: string) => {
    setText(typed);
    if (typed.length < MIN_LENGTH) return;
    setPending(true);
    // With 'fe' at 0 ms and 'fer' at 400 ms, one search runs, for 'fer' at 900 ms.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => search(typed), PAUSE);
  };

  return {
    text,
    type,
    isSearching: text.length >= MIN_LENGTH,
    results: isPending ? { ...results, status: 'loading' as const } : results,
  };
};
