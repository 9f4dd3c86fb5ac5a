import { useState } from 'react';

/** Open or closed: flips on each press and follows every change of the caller's `isExpanded`. */
export const useOpenState = (isExpanded = false, onHeaderPress: (isOpen: boolean) => void) => {
  const [isOpen, setIsOpen] = useState(isExpanded);
  const [imposed, setImposed] = useState(isExpanded);
  if (imposed !== isExpanded) {
    setImposed(isExpanded);
    setIsOpen(isExpanded);
  }
  const toggle = () => {
    setIsOpen(!isOpen);
    onHeaderPress(!isOpen);
  };
  return [isOpen, toggle] as const;
};
