/*
 * Draws the readings of one vital as a chart that scrolls sideways beside a fixed axis. The values
 * give the ticks, the ticks give the vertical scale, and the measured width together with the
 * pinch gives each reading an equally wide column. Points, lines, texts and tap areas are all
 * placed through the same yOf and step, so they stay aligned. A change of content width comes back
 * through keepPlace, which corrects the scroll offset. At least one position is needed, because
 * the width is divided by their number.
 */
import { useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle, Polyline } from 'react-native-svg';

import { CustomLabel } from '../../../components/CustomLabel/CustomLabel';
import { Colors } from '../../../components/theme/palette';
import { moderateScale } from '../../../components/theme/scaling';
import { LabelTypes } from '../../../components/theme/typography';
import { getTicks, writeTick } from '../vitals/axis';
import type { GraphData } from '../vitals/graph_data';
import { usePinch } from './use_pinch';

interface GraphProps {
  graphData: GraphData;
  /** The tapped reading's place in the list of readings. */
  selectedIndex: number;
  /**
   * Takes the same numbering as selectedIndex, which is the index stored in a position and not its
   * place along the graph.
   */
  onSelect: (index: number) => void;
}

/**
 * The plot lies between TOP and HEIGHT - BOTTOM. The margins hold the texts above the highest
 * points and the dates below, and yOf, the axis line and the baseline all rely on them.
 */
const HEIGHT = moderateScale(200);
const TOP = moderateScale(24);
const BOTTOM = moderateScale(24);
const LINE = moderateScale(16);
/** Room for a date, and for a weight in pounds and ounces. */
const STEP = moderateScale(76);

/** One line for each series, over the dates of the readings. A tap on a point selects its reading. */
export const Graph = ({ graphData, selectedIndex, onSelect }: GraphProps) => {
  const { positions, unit, minorUnit } = graphData;
  // Stays 0 until the scroll view is laid out. Until then step and contentWidth are 0 too.
  const [width, setWidth] = useState(0);
  const scroller = useRef<ScrollView>(null);
  // Kept in a ref so that scrolling does not render the graph anew. A contentWidth of 0 means that
  // no size has been reported yet.
  const place = useRef({ offset: 0, contentWidth: 0 });
  const { stretch, panHandlers } = usePinch();

  // Both series share one scale. Missing points are dropped here, while a value of 0 is kept.
  const values = positions.flatMap(({ points }) => points.flatMap((point) => point?.value ?? []));
  const ticks = getTicks(Math.min(...values), Math.max(...values), minorUnit);
  // Without ticks the range falls back to 0 to 1, so that yOf does not divide by an undefined
  // difference.
  const [lowest = 0, highest = 1] = [ticks[0], ticks.at(-1)];
  // Larger values lie higher, at a smaller y. Before scaling, with ticks from 60 to 100, the value
  // 100 gives 24, 80 gives 24 + 0.5 * 152 = 100, and 60 gives 176, which is the baseline.
  const yOf = (value: number) => TOP + ((highest - value) / (highest - lowest)) * (HEIGHT - TOP - BOTTOM);

  // Few readings share the whole width; many are scrolled through, from the newest back, and at first none is cut.
  const fitting = Math.floor(width / STEP) || 1;
  // With a width of 400 and a STEP of 76, five columns fit, each 80 wide. Twenty readings then
  // take 1600 and scroll, while three get 133.3 each and fill the width. The first operand also
  // stops a pinch from making the content narrower than the view.
  const step = Math.max(width / positions.length, (width / fitting) * stretch);
  const contentWidth = step * positions.length;
  // The middle of the column, hence the half.
  const xOf = (position: number) => step * (position + 0.5);
  // Centres a text of width STEP on its column. In a column narrower than the text, left is
  // negative and the text reaches over both neighbours.
  const textPlace = { left: (step - STEP) / 2 };
  /** Where readings stand too close for their texts, only some of them are labelled. */
  const labelEvery = Math.ceil(STEP / step - 0.01);
  // Counts back from the last position, so the newest reading is always labelled. With a step of
  // 40, 76 / 40 gives every second one: of five readings, those at 4, 2 and 0. The 0.01 taken off
  // above keeps a rounding error at a ratio of 1 from hiding half the texts.
  const isLabelled = (position: number) => (positions.length - 1 - position) % labelEvery === 0;

  /** What stood in the middle stays there when the graph is stretched. It opens at its end, with the newest. */
  const keepPlace = (next: number) => {
    // With a width of 400 and an offset of 600, the middle is at 800. If the content grows from
    // 1600 to 3200, that point moves to 1600 and the offset becomes 1400. On the first call the
    // target is the end of the content itself.
    const { offset, contentWidth: last } = place.current;
    const middle = last ? ((offset + width / 2) / last) * next : next;
    place.current.contentWidth = next;
    scroller.current?.scrollTo({ x: middle - width / 2, animated: false });
  };

  const drawSeries = (series: number) => {
    // A position without a point in this series is left out, so the line runs straight from the
    // reading before it to the one after.
    const places = positions.flatMap(({ points }, position) => {
      const point = points[series];
      return point ? [`${xOf(position)},${yOf(point.value)}`] : [];
    });
    return <Polyline key={series} points={places.join(' ')} fill="none" stroke={Colors.corviaCarbon03} />;
  };

  return (
    <View style={[styles.graph, ownPinch]} {...panHandlers}>
      <Axis ticks={ticks} yOf={yOf} unit={unit} minorUnit={minorUnit} />
      <ScrollView
        ref={scroller}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        onContentSizeChange={keepPlace}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => void (place.current.offset = nativeEvent.contentOffset.x)}
      >
        <View style={{ width: contentWidth, height: HEIGHT }}>
          <Svg width={contentWidth} height={HEIGHT} style={styles.drawing}>
            {[0, 1].map(drawSeries)}
            {positions.flatMap(({ points, index }, position) =>
              points.map(
                (point, series) =>
                  point && (
                    <Circle
                      key={`${position} ${series}`}
                      cx={xOf(position)}
                      cy={yOf(point.value)}
                      r={index === selectedIndex ? 5 : 3}
                      fill={index === selectedIndex ? Colors.corviaPurple100 : Colors.corviaCarbon01}
                    />
                  ),
              ),
            )}
          </Svg>
          <View style={styles.baseline} />
          {positions.map((position, at) => (
            <Pressable
              key={position.index}
              accessibilityRole="button"
              accessibilityLabel={`${position.label}: ${position.text}`}
              aria-selected={position.index === selectedIndex}
              onPress={() => onSelect(position.index)}
              style={[styles.column, { left: xOf(at) - step / 2, width: step }]}
            >
              {isLabelled(at) && (
                <>
                  {position.points.map(
                    (point, series) =>
                      point && (
                        <CustomLabel
                          key={series}
                          type={LabelTypes.CAPTION}
                          style={[styles.text, textPlace, { top: yOf(point.value) - LINE * 1.3 }]}
                          text={point.text}
                        />
                      ),
                  )}
                  <CustomLabel
                    type={LabelTypes.CAPTION}
                    style={[styles.text, textPlace, styles.date]}
                    text={position.label}
                  />
                </>
              )}
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
};

interface AxisProps extends Pick<GraphData, 'unit' | 'minorUnit'> {
  /**
   * Both come from Graph, so each tick stands at the height of the points with its value.
   */
  ticks: readonly number[];
  yOf: (value: number) => number;
}

/** It stays in place while the readings scroll. */
const Axis = ({ ticks, yOf, unit, minorUnit }: AxisProps) => {
  const texts = ticks.map((tick) => writeTick(tick, unit, minorUnit));
  const heading = minorUnit ? '' : (unit ?? '');
  // Estimates the width from the number of characters: a longest text of four gives 4 * 6 + 10 =
  // 34 before scaling. The heading counts too, and is empty when there is a minor unit.
  const longest = Math.max(...[heading, ...texts].map(({ length }) => length));
  return (
    <View style={[styles.axis, { width: moderateScale(longest * 6 + 10) }]}>
      <View style={styles.axisLine} />
      <CustomLabel type={LabelTypes.CAPTION} style={[styles.tick, styles.muted]} text={heading} />
      {ticks.map((tick, index) => (
        <CustomLabel
          key={tick}
          type={LabelTypes.CAPTION}
          style={[styles.tick, styles.muted, { top: yOf(tick) - LINE / 2 }]}
          text={texts[index]}
        />
      ))}
    </View>
  );
};

/** Otherwise the browser zooms the whole page. */
const ownPinch = { touchAction: 'pan-x pan-y' } as ViewStyle;

/**
 * The columns span the full height, so a tap above or below a point still selects its reading. The
 * drawing is taken out of the layout so that the baseline and the columns can lie over it.
 */
const styles = StyleSheet.create({
  graph: { flexDirection: 'row', height: HEIGHT, marginHorizontal: moderateScale(16) },
  axis: { flexShrink: 0 },
  axisLine: {
    position: 'absolute',
    right: 0,
    top: TOP,
    bottom: BOTTOM,
    width: 1,
    backgroundColor: Colors.corviaCarbon04,
  },
  // The axis is only about as wide as its texts, which must not break at their blanks.
  tick: {
    position: 'absolute',
    right: moderateScale(6),
    minWidth: STEP,
    textAlign: 'right',
    lineHeight: LINE,
  },
  muted: { color: Colors.corviaCarbon02 },
  drawing: { position: 'absolute' },
  baseline: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: BOTTOM,
    height: 1,
    backgroundColor: Colors.corviaCarbon04,
  },
  column: { position: 'absolute', top: 0, bottom: 0 },
  text: {
    position: 'absolute',
    width: STEP,
    textAlign: 'center',
    lineHeight: LINE,
  },
  date: { bottom: 0, color: Colors.corviaCarbon02 },
});
