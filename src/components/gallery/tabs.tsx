/*
 * Draws the tab view once for each value of TabViewVariants, so a new variant shows up by itself.
 * All of them share the same titles and contents.
 */
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { TabView, TabViewVariants } from '../TabView/TabView';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';

const TITLES = ['Providers', 'Departments', 'Status', 'A rather long title'];
/**
 * Takes the first three of the four labels; the fourth title is there for its length and is passed
 * without content.
 */
const [first, second, third] = TITLES.map((title) => (
  <CustomLabel key={title} type={LabelTypes.BODY_SMALL} text={`Content of ${title}`} />
));

const Tabs = () => (
  <View>
    {Object.values(TabViewVariants).map((variant) => (
      <View key={variant} style={styles.frame}>
        <TabView
          tabTitles={TITLES}
          tabViewVariant={variant}
          tab1Content={first}
          tab2Content={second}
          tab3Content={third}
        />
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ frame: { height: moderateScale(80) } });

export const tabs = [{ title: 'Tabs', Demo: Tabs }];
