import type { StyleProp, ViewStyle } from 'react-native';

import type { Picture } from '../images/picture';

export const ToastMessageVariants = {
  LOADER: 'loader',
  SUCCESS: 'success',
  ALERT: 'alert',
  INFO: 'info',
} as const;

export const ToastMessageDuration = { SHORT: 'short', MEDIUM: 'medium', LONG: 'long' } as const;

export const ToastMessagePosition = { TOP: 'top', CENTER: 'center', BOTTOM: 'bottom' } as const;

type Value<Table> = Table[keyof Table];

export interface ToastOptions {
  message?: string;
  variant?: Value<typeof ToastMessageVariants>;
  duration?: Value<typeof ToastMessageDuration>;
  position?: Value<typeof ToastMessagePosition>;
  /** Milliseconds at full strength, in place of `duration`. */
  visibilityTime?: number;
  /** Distance from the placement's edge, beyond the usual one. */
  topOffset?: number;
  bottomOffset?: number;
  ToastIcon?: Picture;
  containerStyle?: StyleProp<ViewStyle>;
}
