/*
 * Shows the checkboxes, switches, mode toggle and text fields as controlled inputs. The demo owns
 * all their values: a control reports a change, the state takes it, and the next render hands it
 * back. The text fields can also be emptied through `resetValue`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Checkbox, CheckBoxVariants } from '../Checkbox/Checkbox';
import { CustomSwitch, CustomSwitchSizes } from '../CustomSwitch/CustomSwitch';
import { CustomTextInput } from '../CustomTextInput/CustomTextInput';
import { CustomToggle } from '../CustomToggle/CustomToggle';
import { SearchBar } from '../SearchBar/SearchBar';
import { moderateScale } from '../theme/scaling';

/**
 * The demo starts with mode 0, the id of 'Recent'.
 */
const MODES = [
  { id: 0, value: 'Recent' },
  { id: 1, value: 'Flowsheet' },
];

const FormControls = () => {
  // Shared by all the checkboxes and switches. They come in pairs, one with the value and one with
  // its opposite, so both states are in view at any time and a press on one control turns all
  // eight over.
  const [isOn, setIsOn] = useState(true);
  const [mode, setMode] = useState(0);
  const [name, setName] = useState('');
  // Starts with a long text, so that the wrapping of the multiline field shows without typing; the
  // other two fields start empty and show their placeholders.
  const [reply, setReply] = useState(
    'A reply that goes on for so long that it takes more than one line of the field',
  );
  const [query, setQuery] = useState('');
  // Takes no argument: whatever a control passes, the shared value is turned over. That is what
  // lets the controls with the opposite value use the same handler.
  const flip = () => setIsOn(!isOn);
  return (
    <View style={styles.column}>
      <View style={styles.row}>
        <Checkbox value={isOn} onValueChange={flip} testId="Remember" />
        <Checkbox value={!isOn} onValueChange={flip} testId="Forget" />
        <Checkbox value={isOn} onValueChange={flip} variant={CheckBoxVariants.RADIO} testId="All" />
        <Checkbox value={!isOn} onValueChange={flip} variant={CheckBoxVariants.RADIO} testId="Mine" />
        <CustomSwitch value={isOn} onValueChange={flip} size={CustomSwitchSizes.LARGE} />
        <CustomSwitch value={!isOn} onValueChange={flip} size={CustomSwitchSizes.LARGE} />
        <CustomSwitch value={isOn} onValueChange={flip} />
        <CustomSwitch value={!isOn} onValueChange={flip} />
      </View>
      <CustomToggle data={MODES} selectedMode={mode} onToggle={setMode} style={styles.toggle} />
      <CustomTextInput
        value={name}
        placeholderValue="Username"
        changeText={setName}
        resetValue={() => setName('')}
        testId="Username"
      />
      <CustomTextInput
        multiline
        value={reply}
        changeText={setReply}
        resetValue={() => setReply('')}
        testId="Reply"
        style={styles.lines}
        textInputStyle={styles.lines}
      />
      <SearchBar
        value={query}
        placeholderValue="Search patients"
        changeText={setQuery}
        resetValue={() => setQuery('')}
        testId="Search"
      />
    </View>
  );
};

/**
 * `lines` goes to both the multiline field and the input within it, which gives the two the same
 * height.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  toggle: { alignSelf: 'flex-start' },
  lines: { height: moderateScale(96) },
});

export const forms = [{ title: 'Form controls', Demo: FormControls }];
