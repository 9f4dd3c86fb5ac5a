/*
 * Plays a refresh that arrives between the start of a touch and its press, then checks which rows
 * were opened.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text, TouchableOpacity, View } from 'react-native';

import { pressWatch, unlessMoved, useShieldOnMove } from './TouchShield';

const opened: string[] = [];
const List = ({ names }: { names: string[] }) => {
  // Each render makes new row objects, so rows with the same names count as unmoved by their JSON,
  // not by identity.
  useShieldOnMove(names.map((name) => ({ name })));
  return (
    <View {...pressWatch}>
      {names.map((name, index) => (
        <TouchableOpacity key={index} onPress={unlessMoved(() => opened.push(name))}>
          <Text>{name}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
};

const touch = { nativeEvent: { changedTouches: [{}] } };

test.each([
  ['another order', ['Ruiz', 'Lane'], []],
  ['the same rows', ['Lane', 'Ruiz'], ['Lane']],
  ['another order, for a screen reader', ['Ruiz', 'Lane'], ['Ruiz'], { nativeEvent: {} }],
])('a press during a refresh that brings %s', (_, names, expected, event = touch) => {
  opened.length = 0;
  render(<List names={['Lane', 'Ruiz']} />);
  fireEvent(screen.getByText('Lane'), 'touchStart', touch);
  screen.rerender(<List names={names} />);
  fireEvent.press(screen.getByText(names[0]!), event);
  expect(opened).toEqual(expected);

  // A touch that begins after the refresh takes note of the raises so far, so its press opens the
  // row.
  fireEvent(screen.getByText('Ruiz'), 'touchStart', touch);
  fireEvent.press(screen.getByText('Ruiz'), touch);
  expect(opened.at(-1)).toBe('Ruiz');
});
