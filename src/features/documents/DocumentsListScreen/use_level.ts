import { useState } from 'react';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { SCREENS } from '../../../foundation/screens';
import type { RequestDefinition } from '../../../session/ask';
import { useRequest, type RequestView } from '../../../session/use_request';

/** One level of the browser, of which one entry at most is open. */
export interface Level {
  /** The code of the entry pressed last, open or closed again. */
  pressed: string;
  isOpen: (entry: DocumentSuggestion) => boolean;
  /** Opens an entry, or closes the open one, and asks for what lies below it. */
  press: (entry: DocumentSuggestion) => void;
  close: () => void;
  /** What lies below the entry pressed last. */
  below: RequestView<DocumentSuggestion[]>;
}

const NONE = { pressed: '', isOpen: false };
const manners = { screen: SCREENS.DOCUMENTS_LIST, isLazy: true };

export const useLevel = (contentOf: (code: string) => RequestDefinition<DocumentSuggestion[]>): Level => {
  const [{ pressed, isOpen }, setPressed] = useState(NONE);
  const below = useRequest(contentOf(pressed), manners);
  return {
    pressed,
    isOpen: ({ suggestionValue }) => isOpen && suggestionValue === pressed,
    press: ({ suggestionValue = '' }) => {
      setPressed({ pressed: suggestionValue, isOpen: suggestionValue !== pressed || !isOpen });
      below.load();
    },
    close: () => setPressed(NONE),
    below,
  };
};
