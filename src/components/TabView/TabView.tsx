/*
 * Shows a row of two to four tabs above the content of the selected one, with a bar under the
 * selected title. The variant fixes how many tabs there are and how wide each is; titles and
 * contents are matched to them by position. A press stores the tab's index, and that index decides
 * the label's colour, the place of the bar and the content. Each label also reports its width when
 * laid out, which gives the bar the width of its title.
 */
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CustomLabel } from '../CustomLabel/CustomLabel';
import { pressOnSpace } from '../press_on_space';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { LabelTypes } from '../theme/typography';
import { Touchable } from '../Touchable/Touchable';

export const TabViewVariants = {
  TWO_TABS: 'twoTabs',
  THREE_TABS: 'threeTabs',
  FOUR_TABS: 'fourTabs',
} as const;
export type TabViewVariant = (typeof TabViewVariants)[keyof typeof TabViewVariants];

export interface TabViewProps {
  tabTitles: readonly string[];
  tabViewVariant?: TabViewVariant;
  tab1Content?: ReactNode;
  tab2Content?: ReactNode;
  tab3Content?: ReactNode;
  tab4Content?: ReactNode;
}

/** Starts on the first tab and keeps the selection to itself; only the chosen tab's content exists. */
export const TabView = ({ tabTitles, tabViewVariant, ...contents }: TabViewProps) => {
  const [selected, setSelected] = useState(0);
  // Keyed by tab index. A tab without an entry gets a bar of width 0 until its label is laid out.
  // A layout that reports the width already held returns the same object, so React has nothing to
  // draw again.
  const [labelWidths, setLabelWidths] = useState<Readonly<Record<number, number>>>({});
  // Without a variant, or with one that has no entry, four tabs are drawn.
  const { count, slot } = (tabViewVariant && layouts[tabViewVariant]) ?? layouts.fourTabs;
  const filler = <View style={styles.fill} />;
  // The filler replaces only undefined; a null passed for the third or fourth content stays null
  // and draws nothing.
  const { tab1Content, tab2Content, tab3Content = filler, tab4Content = filler } = contents;
  // The variant decides the count, not the titles: three tabs with the titles A and B give A, B
  // and an empty title, and a fourth title would be dropped.
  const tabs = Array.from({ length: count }, (_, index) => tabTitles[index] ?? '');

  // The header is two rows with the same slots and the same even spacing, which is what puts the
  // bar right below its title. A change to the slots or the spacing of one row must be made in the
  // other too. The lower row takes no touches.
  return (
    <View style={styles.fill}>
      <View style={styles.header}>
        <View style={styles.tabs} accessibilityRole="tablist">
          {tabs.map((title, index) => (
            <Touchable
              key={index}
              accessibilityRole="tab"
              aria-selected={index === selected}
              {...pressOnSpace}
              onPress={() => setSelected(index)}
              style={slot}
            >
              <CustomLabel
                type={LabelTypes.BODY_SMALL_SEMIBOLD}
                text={title}
                testId={title}
                numberOfLines={1}
                onLayout={({ nativeEvent: { layout } }) =>
                  setLabelWidths((widths) =>
                    widths[index] === layout.width ? widths : { ...widths, [index]: layout.width },
                  )
                }
                style={[styles.label, index !== selected && styles.labelMuted]}
              />
            </Touchable>
          ))}
        </View>
        <View pointerEvents="none" style={styles.underline}>
          {tabs.map((_, index) => (
            <View key={index} style={[slot, styles.slot]}>
              {index === selected && <View style={[styles.bar, { width: labelWidths[index] ?? 0 }]} />}
            </View>
          ))}
        </View>
      </View>
      <View style={styles.fill}>{[tab1Content, tab2Content, tab3Content, tab4Content][selected]}</View>
    </View>
  );
};

/**
 * Each set of slots adds up to 90% of the width, and even spacing shares out the other 10%: two
 * tabs leave three gaps of about 3.3%, four tabs five gaps of 2%. `as const` keeps the percentages
 * as literal types, which a style's `width` requires.
 */
const layouts = {
  twoTabs: { count: 2, slot: { width: '45%' } },
  threeTabs: { count: 3, slot: { width: '30%' } },
  fourTabs: { count: 4, slot: { width: '22.5%' } },
} as const;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Raised, since the tabs' touch areas reach into the content.
  header: { zIndex: 1, width: '100%', alignItems: 'center', backgroundColor: Colors.corviaMist04 },
  tabs: { width: '100%', flexDirection: 'row', justifyContent: 'space-evenly' },
  label: {
    height: moderateScale(33),
    paddingVertical: moderateScale(5),
    textAlign: 'center',
    alignSelf: 'center',
  },
  labelMuted: { color: Colors.corviaCarbon02 },
  underline: {
    width: '100%',
    height: moderateScale(3),
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    backgroundColor: Colors.corviaMist02,
  },
  slot: { height: moderateScale(3), alignItems: 'center' },
  bar: { height: moderateScale(3), borderRadius: moderateScale(8), backgroundColor: Colors.corviaCarbon01 },
});
