import { useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';

import { CustomActivityIndicator } from '../../components/CustomActivityIndicator/CustomActivityIndicator';
import { whenIdle } from '../../platform/idle';

export interface LazyScreen<Props extends object = object> {
  (props: Props): ReactNode;
  /** Fetches the script, so that the screen opens at once. */
  preload: () => Promise<unknown>;
}

/**
 * A screen whose script is fetched when it is first opened. Without Suspense, which would leave the page blank for
 * 300 ms even when the script is there at once.
 */
export const lazyScreen = <Props extends object>(
  load: () => Promise<ComponentType<Props>>,
): LazyScreen<Props> => {
  let loaded: ComponentType<Props> | undefined;
  let loading: Promise<ComponentType<Props>> | undefined;

  const start = async () => {
    try {
      return (loaded = await load());
    } finally {
      // A script that could not be fetched may be asked for again.
      loading = undefined;
    }
  };
  const preload = async () => loaded ?? (loading ??= start());

  const Screen = (props: Props) => {
    const [Loaded, setLoaded] = useState(() => loaded);
    useLayoutEffect(() => {
      if (Loaded) return;
      preload().then(
        (screen) => setLoaded(() => screen),
        // Thrown while React draws, so that the crash screen shows it.
        (failure: unknown) =>
          setLoaded(() => {
            throw failure;
          }),
      );
    }, [Loaded]);
    return Loaded ? <Loaded {...props} /> : <CustomActivityIndicator />;
  };
  return Object.assign(Screen, { preload });
};

/**
 * Readies screens that are likely to come, one by one, whenever the thread is idle. Offline, each asks for its script
 * again when it is opened. Answers the function that stops it.
 */
export const preloadAll = (getters: readonly (() => object)[]): (() => void) => {
  let isStopped = false;
  const goOn = (next: number) => {
    const getScreen = getters[next];
    if (!getScreen) return;
    whenIdle(() => {
      if (isStopped) return;
      // Only a lazy screen has a script of its own; to ask for another one runs its module.
      const { preload } = getScreen() as Partial<LazyScreen>;
      const done = () => goOn(next + 1);
      if (preload) preload().then(done, done);
      else done();
    });
  };
  goOn(0);
  return () => void (isStopped = true);
};
