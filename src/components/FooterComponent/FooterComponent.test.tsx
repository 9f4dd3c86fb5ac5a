/*
 * Writes feature flags to the shared data store, renders the footer or the info bar, and checks
 * which address a press opens or which texts appear. The link case alters its flag between two
 * presses of one rendered footer, so an address fixed at render time would fail it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import { AllowedCommonDataStoreKeys, setValuesInCommonDataStore } from '../../foundation/session_store';
import { CustomInfoBar } from '../CustomInfoBar/CustomInfoBar';
import { FooterComponent } from './FooterComponent';

const setFlags = (flags: Record<string, unknown>) =>
  setValuesInCommonDataStore(AllowedCommonDataStoreKeys.LD_CONFIGS_GLOBAL, flags);

afterEach(() => {
  // The setting lives on the global object, so a value left here would carry over into the next
  // test.
  globalThis.__BUILD_SETTINGS__ = undefined;
});

test('the support link follows the flag at each press, else the build, and bears a refusal', () => {
  globalThis.__BUILD_SETTINGS__ = { CONTACT_SUPPORT_URL: 'https://built.example' };
  const open = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No browser'));
  // '{}' yields no usable address, so the first press has to open the build's own.
  setFlags({ CONTACT_SUPPORT_URL: '{}' });
  render(<FooterComponent />);
  fireEvent.press(screen.getByText('Contact Support'));
  setFlags({ CONTACT_SUPPORT_URL: 'https://flag.example' });
  fireEvent.press(screen.getByText('Contact Support'));
  expect(open.mock.calls).toEqual([['https://built.example'], ['https://flag.example']]);
});

test.each<[unknown, string | undefined, string[]]>([
  [true, '{"infoText":"Downtime","tagText":"New"}', ['Downtime', 'New']],
  [true, '{"tagText":"New"}', ['New']],
  [false, '{"infoText":"Downtime"}', []],
  [true, '{}', []],
  [true, 'null', []],
  [true, undefined, []],
])('the info bar with the toggle %p and %p shows %p', (isOn, config, shown) => {
  setFlags({ ENABLE_CUSTOM_INFO_BAR: isOn, CUSTOM_INFO_BAR_CONFIG: config });
  render(<CustomInfoBar />);
  expect(
    screen
      .queryAllByText(/./)
      .map((text) => text.props.children)
      .flat(),
  ).toEqual(expect.arrayContaining(shown));
  // An empty arrayContaining matches whatever is drawn, so the cases that expect nothing rest on
  // this check alone.
  if (shown.length === 0) expect(screen.toJSON()).toBeNull();
});
