/*
 * Checks when the text field and the search bar offer their clear control, and that the field
 * treats a limit of 0 as no limit. The two differ: the field goes by focus, the search bar by its
 * text.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { SearchBar } from '../SearchBar/SearchBar';
import { CustomTextInput } from './CustomTextInput';

test('a text field offers to clear itself exactly while it has the focus', () => {
  const resetValue = jest.fn();
  const field = (hideCrossIcon = false) => (
    <CustomTextInput testId="Name" value="" resetValue={resetValue} hideCrossIcon={hideCrossIcon} />
  );
  const { rerender } = render(field());
  expect(screen.queryByLabelText('Clear')).toBeNull();
  fireEvent(screen.getByTestId('Name'), 'focus');
  fireEvent.press(screen.getByLabelText('Clear'));
  // No arguments: the press event must not reach resetValue.
  expect(resetValue).toHaveBeenCalledWith();
  // The field still has the focus here, so only hideCrossIcon can account for the missing control.
  rerender(field(true));
  expect(screen.queryByLabelText('Clear')).toBeNull();
  rerender(field());
  fireEvent(screen.getByTestId('Name'), 'blur');
  expect(screen.queryByLabelText('Clear')).toBeNull();
});

test('a limit of 0 is none', () => {
  render(<CustomTextInput testId="Name" maxlength={0} numberOfLines={0} />);
  // Read from the native input's props, where undefined means unlimited while 0 would be passed on
  // as a real limit.
  const { maxLength, numberOfLines } = screen.getByTestId('Name').props;
  expect([maxLength, numberOfLines]).toEqual([undefined, undefined]);
});

test('a search bar offers to clear itself while it holds text', () => {
  // The bar shows the value it is given, so the test needs an owner that holds the text.
  const Search = () => {
    const [query, setQuery] = useState('');
    return <SearchBar testId="Search" value={query} changeText={setQuery} resetValue={() => setQuery('')} />;
  };
  render(<Search />);
  expect(screen.queryByTestId('clear')).toBeNull();
  fireEvent.changeText(screen.getByTestId('Search'), 'Lee');
  fireEvent.press(screen.getByTestId('clear'));
  expect(screen.getByTestId('Search').props.value).toBe('');
  expect(screen.queryByTestId('clear')).toBeNull();
});
