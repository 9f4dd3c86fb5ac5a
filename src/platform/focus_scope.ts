import type { HostInstance } from 'react-native';

/** Everything but the element itself, what is in it and what it is in. */
const around = (element: HostInstance): HostInstance[] => {
  const others: HostInstance[] = [];
  for (let inner = element; inner.parentElement; inner = inner.parentElement as HostInstance) {
    for (const sibling of inner.parentElement.children)
      if (sibling !== inner) others.push(sibling as HostInstance);
  }
  return others;
};

/** Phones find the way back by themselves. */
export const rememberFocus = (): (() => void) => () => undefined;

/** Keeps screen readers on a sheet that is part of its page, until the returned function is called. */
export const keepFocusIn = (sheet: HostInstance): (() => void) => {
  const behind = around(sheet);
  const setReachable = (isReachable: boolean) =>
    behind.forEach((element) =>
      element.setNativeProps({ importantForAccessibility: isReachable ? 'auto' : 'no-hide-descendants' }),
    );
  setReachable(false);
  return () => setReachable(true);
};
