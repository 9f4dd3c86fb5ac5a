/*
 * Renders the two button components and checks the colours that win once all their style layers
 * are merged. One table covers disabled buttons and presses each of them; the other test passes a
 * variant that does not exist. Expected colours come from the palette, so a new shade there needs
 * no change here.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { IconButton } from '../IconButton/IconButton';
import { Colors } from '../theme/palette';
import { CustomButton, type CustomButtonProps } from './CustomButton';

const { corviaMist01, corviaMist02, corviaMist04, corviaCarbon03, corviaCarbon04, corviaPurpleBrand } =
  Colors;

// The last three values of a row are fill, border and title colour. The second row proves the
// layering: `outlined` must replace all three colours that a disabled `primary` has in the first.
test.each([
  ['primary', undefined, CustomButton, corviaCarbon04, corviaCarbon04, corviaMist04],
  ['primary', 'outlined', CustomButton, corviaMist04, corviaMist01, corviaCarbon03],
  ['secondary', undefined, CustomButton, corviaMist04, corviaMist01, corviaCarbon03],
  ['secondary', 'emphasis', CustomButton, corviaCarbon04, corviaCarbon04, corviaMist04],
  ['secondary', undefined, IconButton, corviaMist02, corviaMist02, corviaCarbon03],
  ['primary', 'emphasis', IconButton, corviaPurpleBrand, corviaPurpleBrand, corviaMist04],
] as const)('a disabled %s %s button has its colours and ignores presses', (...row) => {
  const [colorScheme, variant, Button, fill, border, title] = row;
  const press = jest.fn();
  render(<Button colorScheme={colorScheme} variant={variant} title="Go" isDisabled onSubmit={press} />);
  const button = screen.getByRole('button');
  fireEvent.press(button);
  expect(press).not.toHaveBeenCalled();
  const box = StyleSheet.flatten<ViewStyle>(button.props.style);
  const text = StyleSheet.flatten<TextStyle>(screen.getByText(/Go/).props.style);
  expect([box.backgroundColor, box.borderColor, text.color]).toEqual([fill, border, title]);
});

// The cast gets a value past the compiler that is a size and no variant. The fill must stay that
// of an enabled `primary` button.
test.each([CustomButton, IconButton])('an unknown variant changes nothing', (Button) => {
  render(<Button title="Go" variant={'large' as CustomButtonProps['variant']} />);
  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: corviaMist02 });
});
