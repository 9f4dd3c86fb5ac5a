import { use, type ComponentType } from 'react';

/** After this a screen whose script could not be fetched may be asked for again. */
const RETRY_AFTER = 1000;

export interface LazyScreen<Props extends object = object> {
  (props: Props): React.ReactNode;
  /** Fetches the script, so that the screen opens at once. */
  preload: () => Promise<unknown>;
}

/** A screen whose script is fetched when it is first opened. Once there, it draws without a blank frame. */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> => {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;

  const start = async () => {
    try {
      return (loaded = await load());
    } catch (failure) {
      // Kept until React has read the failure: a new promise right away would be waited for without end.
      setTimeout(() => (loading = undefined), RETRY_AFTER);
      throw failure;
    }
  };
  const preload = () => (loading ??= start());

  const Screen = (props: Props) => {
    const Loaded = loaded ?? use(preload());
    return <Loaded {...props} />;
  };
  return Object.assign(Screen, { preload });
};

/** Fetches screens one after the other while nothing else is to be done. */
export const preloadWhenIdle = (screens: readonly LazyScreen<never>[]): (() => void) => {
  let isWanted = true;
  const idle = requestIdleCallback(async () => {
    for (const { preload } of screens) {
      if (!isWanted) return;
      // Offline: the screen asks again when it is opened.
      await preload().catch(() => undefined);
    }
  });
  return () => {
    isWanted = false;
    cancelIdleCallback(idle);
  };
};
