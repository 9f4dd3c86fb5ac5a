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

/** Fetches screens that are likely to come, one after the other. Offline, each asks again when it is opened. */
export const preloadAll = async (screens: readonly Pick<LazyScreen, 'preload'>[]): Promise<void> => {
  for (const { preload } of screens) await preload().catch(() => undefined);
};
