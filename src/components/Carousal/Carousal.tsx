/*
 * Shows pages side by side in a paged horizontal list, with arrows, dots and an optional timer
 * that turns them. Arrows, timer and the parent's ref go through moveTo, which sets the index at
 * once while the list still slides. Scroll events then confirm or correct that index, put off the
 * next automatic turn and feed scrollX, from which the dots take their colours. A page chosen
 * through moveTo outranks the pages sliding by until the list reaches it or a finger touches the
 * list.
 */
import { memo, useEffect, useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  Animated,
  FlatList,
  StyleSheet,
  useWindowDimensions,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import { useBackButton } from '../hooks/use_back_button';
import { KitIcons } from '../images/KitIcons';
import { LocatorIDConstants } from '../theme/kit_labels';
import { Colors } from '../theme/palette';
import { moderateScale } from '../theme/scaling';
import { TestID } from '../theme/test_id';
import { Touchable } from '../Touchable/Touchable';
import { startAutoAdvance, stopAutoAdvance } from './auto_advance';
import { PAGE_WIDTH, type CarousalItemData } from './carousal_item_data';
import { CarousalItem } from './CarousalItem';
import { CarousalPagination } from './CarousalPagination';

export interface CarousalHandle {
  navigateBack(): void;
}

export interface CarousalProps {
  data: readonly CarousalItemData[];
  /**
   * Stops at the last page instead of starting over.
   */
  autoScrollOn?: boolean;
  /** Milliseconds. */
  autoScrollOnTimer?: number;
  /** Told the current page on every scroll event, often the same one many times. */
  onPageChange?: (index: number) => void;
  /** Told the current page before the next arrow moves anything. */
  onNextButtonClick?: (index: number) => void;
  /**
   * Runs at each press on the last page, after onNextButtonClick.
   */
  onFinalNextButtonClick?: () => void;
  style?: StyleProp<ViewStyle>;
  carousalItemStyle?: StyleProp<ViewStyle>;
  /** The picture of each page, in page order. */
  SvgArray?: readonly ReactElement[];
  ref?: Ref<CarousalHandle>;
}

/**
 * With pages 400 wide, index 2 gives offset 800. Knowing this, the list can scroll to a page it
 * hasn't laid out yet.
 */
const placeOf = (_: unknown, index: number) => ({ length: PAGE_WIDTH, offset: PAGE_WIDTH * index, index });

export const Carousal = memo(
  ({
    data,
    autoScrollOn = false,
    autoScrollOnTimer,
    onPageChange,
    onNextButtonClick,
    onFinalNextButtonClick,
    style,
    carousalItemStyle,
    SvgArray,
    ref,
  }: CarousalProps) => {
    const list = useRef<FlatList<CarousalItemData>>(null);
    // Made once and kept, since the dots' interpolations are bound to this very value.
    const [scrollX] = useState(() => new Animated.Value(0));
    // Twice: buttons and timer read the page that the last press has chosen, before the redraw.
    const [shownIndex, setShownIndex] = useState(0);
    const current = useRef(0);
    /** The page that an arrow has chosen, until the list shows it. */
    const destination = useRef<number>(undefined);
    const windowWidth = useWindowDimensions().width;

    const setIndex = (index: number) => {
      current.current = index;
      setShownIndex(index);
    };
    // Refuses, with false and no change, an index outside the data or a call while the list isn't
    // mounted. The destination is set before the scroll starts, so that the first scroll events
    // already find it.
    const moveTo = (index: number) => {
      if (!list.current || index < 0 || index >= data.length) return false;
      destination.current = index;
      list.current.scrollToIndex({ index, animated: true });
      setIndex(index);
      return true;
    };
    // Shared by the next arrow and the timer. When a tick comes on the last page, the move is
    // refused, the timer stops and the parent hears the same index once more.
    const advance = () => {
      if (!moveTo(current.current + 1)) stopAutoAdvance();
      onPageChange?.(current.current);
    };
    // The interval outlives many renders. Through this ref a tick runs the newest advance, with
    // the present data and onPageChange, not those of the render that started it.
    const latestAdvance = useRef(advance);
    useEffect(() => {
      latestAdvance.current = advance;
    });
    // Run on every scroll event, so that a period counts from the last movement. A period of 0 or
    // none means 5000 ms.
    const restartTimer = () => {
      if (autoScrollOn) startAutoAdvance(() => latestAdvance.current(), autoScrollOnTimer || 5000);
      else stopAutoAdvance();
    };

    useBackButton(() => undefined);
    useImperativeHandle(ref, () => ({ navigateBack: () => void moveTo(current.current - 1) }));
    // Data is compared by identity: an array built anew at each parent render would keep putting
    // the turn off. The cleanup also stops the timer on unmount.
    useEffect(() => {
      if (autoScrollOn) startAutoAdvance(() => latestAdvance.current(), autoScrollOnTimer || 5000);
      return stopAutoAdvance;
    }, [data, autoScrollOn, autoScrollOnTimer]);

    const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { x } = nativeEvent.contentOffset;
      // The nearest page: at width 400, x = 320 gives 0.8 and so page 1.
      const page = Math.round(x / PAGE_WIDTH);
      restartTimer();
      scrollX.setValue(x);
      // Pages that slide by on the way must not take back what the arrow has chosen.
      if (page === destination.current) destination.current = undefined;
      // After two quick presses from page 0 the destination is 2. Page 1 sliding by is ignored;
      // from 1.5 on, page 2 is reached and scrolling sets the index again.
      if (destination.current === undefined) setIndex(page);
      onPageChange?.(current.current);
    };
    // Without this, a swipe away from an unfinished slide would be ignored until the chosen page
    // came by.
    const onTouchStart = () => {
      destination.current = undefined;
    };

    const onPressPrevious = () => {
      restartTimer();
      moveTo(current.current - 1);
    };
    // The parent hears the page being left before any move. With one page or none, the first press
    // is already final.
    const onPressNext = () => {
      onNextButtonClick?.(current.current);
      if (current.current < data.length - 1) return advance();
      onFinalNextButtonClick?.();
      stopAutoAdvance();
    };

    const isFirst = shownIndex === 0;
    return (
      <View style={style}>
        <FlatList
          ref={list}
          data={data}
          horizontal
          pagingEnabled
          snapToAlignment="center"
          showsHorizontalScrollIndicator={false}
          keyExtractor={({ id }) => String(id)}
          getItemLayout={placeOf}
          renderItem={({ item, index }) => (
            <CarousalItem item={item} style={carousalItemStyle} Svg={SvgArray?.[index]} />
          )}
          scrollEventThrottle={16}
          onScroll={onScroll}
          onTouchStart={onTouchStart}
          style={styles.list}
        />
        <View style={[styles.footer, isFirst && styles.footerOfFirst]}>
          {!isFirst && (
            <Touchable
              accessibilityRole="button"
              accessibilityLabel="Previous page"
              {...TestID(LocatorIDConstants.CAROUSAL_PREVIOUS_BUTTON)}
              onPress={onPressPrevious}
              style={styles.arrow}
            >
              <KitIcons.LeftArrow />
            </Touchable>
          )}
          {data.length > 1 && <CarousalPagination data={data} scrollX={scrollX} />}
          <Touchable
            accessibilityRole="button"
            accessibilityLabel="Next page"
            {...TestID(LocatorIDConstants.CAROUSAL_NEXT_BUTTON)}
            onPress={onPressNext}
            style={[styles.arrow, isFirst && { marginLeft: (windowWidth - FOOTER_CONTENT) / 2 }]}
          >
            <KitIcons.RightArrow />
          </Touchable>
        </View>
      </View>
    );
  },
);
Carousal.displayName = 'Carousal';

/** Two arrows, five dots, their gaps and the footer's insets: with these the first page's dots stand in the middle. */
const FOOTER_CONTENT =
  2 * moderateScale(40) + 5 * moderateScale(9) + 4 * moderateScale(10) + 2 * moderateScale(28);

/**
 * The percentages share out the height that the caller's style gives the outer view.
 */
const styles = StyleSheet.create({
  list: { width: '100%', height: '90%', flexGrow: 0 },
  footer: {
    height: '10%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: moderateScale(28),
  },
  footerOfFirst: { justifyContent: 'flex-end' },
  arrow: {
    width: moderateScale(40),
    height: moderateScale(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: moderateScale(24),
    backgroundColor: Colors.corviaPurple15,
  },
});
