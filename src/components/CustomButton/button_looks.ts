/*
 * Holds the colour tables and base styles from which a button's look is put together. Schemes and
 * variants have the same form, one paint for each state, so a button can look both up by the same
 * state and lay the variant over the scheme.
 */
import { StyleSheet, type ColorValue, type TextStyle, type ViewStyle } from 'react-native';

import { Colors } from '../theme/palette';
import { defaultText } from '../theme/typography';

export type ButtonScheme = 'primary' | 'secondary';
export type ButtonVariant = 'emphasis' | 'outlined';
export type ButtonSize = 'small' | 'large';

interface Paint {
  box: ViewStyle;
  title?: TextStyle;
}

/** How a layer paints the button, enabled and disabled. A later layer wins where both set a colour. */
type Layer = Record<'enabled' | 'disabled', Paint>;

/**
 * Without `color` the result has no `title` at all, so the colour of the layer beneath stays. An
 * enabled `outlined` relies on this: its title is corviaPurple100 over `primary` and
 * corviaCarbon01 over `secondary`.
 */
const paint = (backgroundColor: ColorValue, borderColor: ColorValue, color?: ColorValue): Paint => ({
  box: { backgroundColor, borderColor },
  ...(color === undefined ? {} : { title: { color } }),
});

const { corviaCarbon01, corviaCarbon03, corviaCarbon04, corviaPurple100, corviaPurpleBrand } = Colors;
const { corviaMist01, corviaMist02, corviaMist04 } = Colors;

const greyedOut = paint(corviaCarbon04, corviaCarbon04, corviaMist04);

export const schemes: Record<ButtonScheme, Layer> = {
  primary: { enabled: paint(corviaMist02, corviaMist02, corviaPurple100), disabled: greyedOut },
  secondary: {
    enabled: paint(corviaMist04, corviaMist01, corviaCarbon01),
    disabled: paint(corviaMist04, corviaMist01, corviaCarbon03),
  },
};

/**
 * Both disabled paints name a title colour, so a disabled variant looks the same over either
 * scheme.
 */
export const variants: Record<ButtonVariant, Layer> = {
  emphasis: { enabled: paint(corviaPurpleBrand, corviaPurpleBrand, corviaMist04), disabled: greyedOut },
  outlined: {
    enabled: paint(corviaMist04, corviaMist01),
    disabled: paint(corviaMist04, corviaMist01, corviaCarbon03),
  },
};

export const buttonStyles = StyleSheet.create({
  box: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  row: { flexDirection: 'row' },
  title: { ...defaultText, textAlign: 'center', flexShrink: 1 },
});
