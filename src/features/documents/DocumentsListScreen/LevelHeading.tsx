/*
 * Draws the heading of one class or sub-class as an `Accordian`, with colours picked from `looks`
 * by level and state. It keeps no state and passes no content: the caller says whether it is open
 * and draws what lies below.
 */
import { StyleSheet } from 'react-native';

import type { DocumentSuggestion } from '../../../api/types/documents';
import { Accordian } from '../../../components/Collapsible/Accordian';
import {
  AccordianAnchorDirection,
  AccordianBackGroundColorVariant as FILLS,
} from '../../../components/Collapsible/AccordianTitleBar';
import { CountBadgeVariants } from '../../../components/CountBadge/CountBadge';
import { moderateScale } from '../../../components/theme/scaling';

const { REGULAR, CORVIA_MIST } = CountBadgeVariants;

/** How an entry looks while it is open, and the badge of a closed one. */
const looks = {
  class: { fill: FILLS.CORVIA_PURPLE_10, badge: REGULAR },
  subClass: { fill: FILLS.CORVIA_MIST_3, badge: CORVIA_MIST },
};

interface LevelHeadingProps {
  /**
   * Taken from the keys of `looks`, so a new level needs its look there first.
   */
  level: keyof typeof looks;
  entry: DocumentSuggestion;
  isOpen: boolean;
  /**
   * Called for opening and closing alike; the caller works out which.
   */
  onPress: () => void;
}

/** A class or sub-class of documents, which opens and closes. */
export const LevelHeading = ({ level, entry, isOpen, onPress }: LevelHeadingProps) => {
  // A closed sub-class gets the CORVIA_MIST badge and an open one REGULAR, while a class has
  // REGULAR either way.
  const { fill, badge } = looks[level];
  return (
    <Accordian
      accordianTitle={entry.suggestion}
      count={entry.count}
      countBadgeVariant={isOpen ? REGULAR : badge}
      accordianAnchorDirection={AccordianAnchorDirection.RIGHT}
      accordionHeaderBackGroundColor={isOpen ? fill : FILLS.CORVIA_MIST_4}
      isExpanded={isOpen}
      onHeaderPress={onPress}
      containerStyle={level === 'subClass' && styles.indented}
    />
  );
};

const styles = StyleSheet.create({ indented: { paddingHorizontal: moderateScale(8) } });
