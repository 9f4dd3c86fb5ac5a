import { useLayoutEffect, useState, type ComponentType, type ReactNode } from 'react';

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
    return Loaded && <Loaded {...props} />;
  };
  return Object.assign(Screen, { preload });
};

/** Fetches screens that are likely to come, one after the other. Offline, each asks again when it is opened. */
export const preloadAll = async (screens: readonly Pick<LazyScreen, 'preload'>[]): Promise<void> => {
  for (const { preload } of screens) await preload().catch(() => undefined);
};
