import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomBottomSheet } from '../CustomBottomSheet/CustomBottomSheet';
import { CustomButton } from '../CustomButton/CustomButton';
import { CustomLabel } from '../CustomLabel/CustomLabel';
import { LabelTypes } from '../theme/typography';
import { InScreen } from './InScreen';

const HEIGHT = 400;

const Body = () => {
  const [isShown, setIsShown] = useState(false);
  const [lines, setLines] = useState(3);
  const content = (
    <View style={styles.content}>
      {Array.from({ length: lines }, (_, index) => (
        <CustomLabel key={index} type={LabelTypes.BODY_DEFAULT} text={`Line ${index + 1}`} />
      ))}
      <CustomButton title="One more line" onSubmit={() => setLines(lines + 1)} />
    </View>
  );
  return (
    <View style={{ height: HEIGHT }}>
      <CustomButton title="Open the sheet" onSubmit={() => setIsShown(true)} />
      {isShown && (
        <CustomBottomSheet parentViewHeight={HEIGHT} dismiss={() => setIsShown(false)} content={content} />
      )}
    </View>
  );
};

const Sheet = () => (
  <InScreen height={HEIGHT}>
    <Body />
  </InScreen>
);

const styles = StyleSheet.create({ content: { padding: 16, gap: 8 } });

export const sheets = [{ title: 'Bottom sheet', Demo: Sheet }];
