/*
 * Checks how a section's own open state and the isExpanded from outside live together, through
 * Accordian and, for the banner, Collapsible itself. Presses go to the header by its test id,
 * except in the last test, which presses the icon.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import Svg from 'react-native-svg';

import { LabelConstants } from '../theme/kit_labels';
import { Accordian } from './Accordian';
import { Collapsible } from './Collapsible';

const content = <Text>aspirin</Text>;
const press = () => fireEvent.press(screen.getByTestId('CollapsibleHeader'));

test('a section with a fixed state opens and closes by itself, and follows a change from outside', () => {
  const onHeaderPress = jest.fn();
  const section = (isExpanded: boolean) => (
    <Accordian
      accordianTitle="Medications"
      content={content}
      isExpanded={isExpanded}
      onHeaderPress={onHeaderPress}
    />
  );
  const { rerender } = render(section(false));
  press();
  expect(screen.getByText('aspirin')).toBeVisible();
  expect(screen.getByTestId('Caret Up, Medications')).toBeVisible();
  // The same false again isn't a change, so the section that the press opened stays open.
  rerender(section(false));
  expect(screen.getByText('aspirin')).toBeVisible();
  press();
  expect(screen.queryByText('aspirin')).toBeNull();
  expect(onHeaderPress.mock.calls).toEqual([[true], [false]]);
  // From false to true is a change, and opens the section that the second press closed.
  rerender(section(true));
  expect(screen.getByText('aspirin')).toBeVisible();
});

test('a caller that holds the state agrees with the section after each press', () => {
  // Host hands each reported state straight back as isExpanded; were that to count as another
  // toggle, host and section would part.
  const Host = () => {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <>
        <Text>{isOpen ? 'host: open' : 'host: closed'}</Text>
        <Accordian content={content} isExpanded={isOpen} onHeaderPress={setIsOpen} />
      </>
    );
  };
  render(<Host />);
  for (const state of ['open', 'closed', 'open']) {
    press();
    expect(screen.getByText(`host: ${state}`)).toBeVisible();
    expect(screen.queryAllByText('aspirin')).toHaveLength(state === 'open' ? 1 : 0);
  }
});

// A count of 0 is still a count and gets its badge; null and undefined go without.
test.each([
  [undefined, 0],
  [null, 0],
  [0, 1],
  [128, 1],
])('a count of %s draws %i badges', (count, badges) => {
  render(<Accordian count={count} content={content} onHeaderPress={jest.fn()} />);
  expect(screen.queryAllByTestId('count badge')).toHaveLength(badges);
});

test('the icon of a banner flips the section once', () => {
  const onHeaderPress = jest.fn();
  render(<Collapsible variant={LabelConstants.BANNER} content={content} onHeaderPress={onHeaderPress} />);
  // The press climbs from the icon to the nearest handler above it, which must report exactly one
  // change.
  fireEvent.press(screen.UNSAFE_getByType(Svg));
  expect(onHeaderPress.mock.calls).toEqual([[true]]);
});
