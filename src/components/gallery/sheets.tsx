/*
 * Offers a button for each sheet and opens the chosen one over a screen of fixed height. The name
 * of the open sheet is kept in a single state, so there is at most one sheet at a time, and
 * closing it unmounts it with its content.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomBottomSheet } from '../CustomBottomSheet/CustomBottomSheet';
import { CustomButton } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { HelpCenterBottomSheet } from '../HelpCenterBottomSheet/HelpCenterBottomSheet';
import { LabelTypes } from '../theme/typography';
import { InScreen } from './InScreen';

/**
 * Shared by the screen, the view in it and the sheets' parentViewHeight, so that the sheets are
 * told the height they really have.
 */
const HEIGHT = 800;
/**
 * A data URL, so the page needs no network.
 */
const PAGE = 'data:text/html,<h1>How to read the schedule</h1><p>Each row is one visit.</p>';

/**
 * Each press makes the content higher while the sheet is open. The count goes with the sheet:
 * opened again, it starts at three lines.
 */
const GrowingContent = () => {
  const [lines, setLines] = useState(3);
  return (
    <View style={styles.content}>
      {Array.from({ length: lines }, (_, index) => (
        <CustomLabel key={index} type={LabelTypes.BODY_DEFAULT} text={`Line ${index + 1}`} />
      ))}
      <CustomButton title="One more line" onSubmit={() => setLines(lines + 1)} />
    </View>
  );
};

const Choice = () => {
  // The test for 'elp page' leaves out the first letter, which is a capital in one name and small
  // in the other, so both names open the help sheet.
  const [open, setOpen] = useState('');
  const close = () => setOpen('');
  return (
    <View style={styles.screen}>
      {['Sheet', 'Help page', 'No help page'].map((name) => (
        <CustomButton key={name} title={name} onSubmit={() => setOpen(name)} />
      ))}
      {open === 'Sheet' && (
        <CustomBottomSheet parentViewHeight={HEIGHT} dismiss={close} content={<GrowingContent />} />
      )}
      {open.endsWith('elp page') && (
        <HelpCenterBottomSheet
          parentViewHeight={HEIGHT}
          source={open === 'Help page' ? PAGE : ''}
          onCancel={close}
        />
      )}
    </View>
  );
};

const Sheets = () => (
  <InScreen height={HEIGHT}>
    <Choice />
  </InScreen>
);

export const sheets = [{ title: 'Sheets', Demo: Sheets }];

const styles = StyleSheet.create({
  screen: { height: HEIGHT, gap: 12 },
  content: { padding: 16, gap: 8 },
});
