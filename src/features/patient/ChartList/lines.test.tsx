/*
 * Checks that rendering the same item object again reuses the drawn line, because memo compares
 * its props by identity.
 */
import { render } from '@testing-library/react-native';
import { View } from 'react-native';

import { inLines } from './lines';

test('a line is drawn once, however often the list asks for it', () => {
  const item = { key: '1', draw: jest.fn(() => <View />) };
  const { rerender } = render(inLines.renderItem({ item }));
  rerender(inLines.renderItem({ item }));
  expect(item.draw).toHaveBeenCalledTimes(1);
});
