import { useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { HostRegistry, useHost } from '../host_registry';
import { ToastUI } from './ToastUI';
import type { ToastOptions } from './toast_options';

interface ToastHandle {
  show(options: ToastOptions): void;
  hide(): void;
}

const hosts = new HostRegistry<ToastHandle>();

/** The app's one toast. The root mounts it; everything else reaches it through `show` and `hide`. */
export const ToastMessage = ({ parentViewHeight }: { parentViewHeight?: number }) => {
  const { height } = useWindowDimensions();
  const [toast, setToast] = useState<{ body: number; options: ToastOptions }>();
  const bodies = useRef(0);

  useHost(hosts, {
    // A toast that is up takes the new options and keeps its timeline; after `hide` a new body starts another.
    show: (options) => {
      const next = (bodies.current += 1);
      setToast((shown) => ({ body: shown?.body ?? next, options }));
    },
    hide: () => setToast(undefined),
  });

  if (!toast) return null;
  const { body, options } = toast;
  return (
    <ToastUI
      key={body}
      {...options}
      parentViewHeight={parentViewHeight || height}
      onHide={() => setToast((shown) => (shown?.body === body ? undefined : shown))}
    />
  );
};

ToastMessage.show = (options: ToastOptions): void => hosts.getRef()?.show(options);
ToastMessage.hide = (): void => hosts.getRef()?.hide();
