import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Text as SvgText } from 'react-native-svg';
import { showDate } from '../../../components/dateFormat';
import { color } from '../../../components/theme';
import { chartFont } from '../../charts/kit/Labels';
import { sharp } from '../../charts/kit/plot';
import type { ItemValue } from '../healthReportService';
import { labelShift, valueDomain, valueTicks } from './valueTicks';

interface Props {
  title: string;
  values: readonly ItemValue[];
  /** Place, from 1, of the value of the report on show. */
  selectedIndex: number;
}

const HEIGHT = 280;
const TOP = 15;
const DATES = 36;
/** From the edge of the sheet to the grid. */
const LEFT = 32;
/** The size of the figures at the dots. */
const FIGURE = 15;
/** More values than this are drawn past the window, which people drag. */
const SHOWN = 5;
/** The sheet has risen by then. */
const PAUSE = 500;

const markOf = (tick: number) => Number(tick.toFixed(2));

/** Room for the longest of some figures, in any of the fonts. */
const widthOf = (figures: readonly number[], fontSize: number) =>
  Math.max(...figures.map((figure) => String(figure).length)) * fontSize * 0.6;

/** A line through the values of an item, in their order, with a figure at each. */
export function ValuePlot({ title, values, selectedIndex }: Props) {
  const [width, setWidth] = useState(0);
  const figures = values.map(({ value }) => value);
  const ticks = valueTicks(figures);

  // At the right the scale stands beside the grid, and between them half of the last figure.
  const scaleWidth = Math.max(42, widthOf(ticks.map(markOf), chartFont.fontSize) + 8);
  const figureWidth = widthOf(figures, FIGURE);
  const right = scaleWidth + Math.max(20, figureWidth / 2);
  const overhang = Math.max(28, figureWidth / 2);
  const plotWidth = width - LEFT - right;
  const isWide = values.length >= SHOWN;
  const step = plotWidth / (isWide ? SHOWN - 1 : values.length + 1);
  const x = (index: number) => LEFT + (isWide ? index : index + 1) * step;

  const fontSize = FIGURE * Math.min(1, (step - 4) / figureWidth);
  const [low, high] = valueDomain(figures);
  const y = (value: number) => TOP + (HEIGHT * (high - value)) / (high - low);

  const points = values.map(({ date, value }, index) => ({
    date: showDate(date, 'YY/MM/DD'),
    value,
    x: x(index),
    y: y(value),
    isSelected: index + 1 === selectedIndex,
  }));
  const name = [title, ...points.map(({ date, value }) => `${date} ${value}`)].join('，');

  // The chart begins with the first values, and goes on to that of the report on show.
  const scroll = useRef<ScrollView>(null);
  const hidden = isWide && width > 0 ? Math.max(0, selectedIndex - SHOWN) * step : 0;
  useEffect(() => {
    if (hidden === 0) return undefined;
    const timer = setTimeout(() => scroll.current?.scrollTo({ x: hidden, animated: true }), PAUSE);
    return () => clearTimeout(timer);
  }, [hidden]);

  const scrolledWidth = isWide ? x(values.length - 1) + overhang : width - right + overhang;

  return (
    <View onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)} style={styles.plot}>
      {width > 0 && (
        <>
          <Svg width={width} height={TOP + HEIGHT + DATES} style={StyleSheet.absoluteFill}>
            <Path
              d={ticks.map((tick) => `M${LEFT} ${sharp(y(tick))}H${width - right}`).join('')}
              stroke={color.line}
              strokeWidth={0.5}
            />
          </Svg>
          <ScrollView
            ref={scroll}
            horizontal
            showsHorizontalScrollIndicator={false}
            // Browsers scroll by the arrow keys what has the focus.
            tabIndex={values.length > SHOWN ? 0 : undefined}
            style={{ width: width - right + overhang }}
          >
            <View accessible role="img" aria-label={name}>
              <Svg width={scrolledWidth} height={TOP + HEIGHT + DATES}>
                <Path
                  d={points.map((point) => `M${sharp(point.x)} ${TOP}V${TOP + HEIGHT}`).join('')}
                  stroke={color.off}
                  strokeWidth={1}
                  strokeDasharray="3 3"
                />
                <Path
                  d={`M${points.map((point) => `${point.x} ${point.y}`).join('L')}`}
                  fill="none"
                  stroke={color.primary}
                  strokeWidth={2}
                  strokeLinejoin="round"
                />
                {points.map((point, index) => (
                  <Mark
                    key={index}
                    {...point}
                    fontSize={fontSize}
                    labelY={point.y - 14 + labelShift(point.value, ticks)}
                  />
                ))}
              </Svg>
            </View>
          </ScrollView>
          {/* Covers what is dragged past the grid; the dates below have more room. */}
          <Svg width={scaleWidth} height={TOP + HEIGHT + 8} style={styles.scale}>
            <G fill={color.inkMuted} textAnchor="end" {...chartFont}>
              {ticks.map((tick) => (
                <SvgText key={tick} x={scaleWidth - 8} y={y(tick) + 4}>
                  {markOf(tick)}
                </SvgText>
              ))}
            </G>
          </Svg>
        </>
      )}
    </View>
  );
}

interface MarkProps {
  x: number;
  y: number;
  /** Middle of the figure. */
  labelY: number;
  fontSize: number;
  value: number;
  date: string;
  isSelected: boolean;
}

const Mark = ({ x, y, labelY, fontSize, value, date, isSelected }: MarkProps) => {
  const figure = { ...chartFont, x, y: labelY + 5, fontSize, fontWeight: 'bold', textAnchor: 'middle' } as const;
  return (
    <>
      <Circle
        cx={x}
        cy={y}
        r={isSelected ? 6 : 4}
        fill={color.primary}
        stroke={color.white}
        strokeWidth={isSelected ? 2 : 0}
      />
      {/* The grid stays clear of the figure. */}
      <SvgText {...figure} stroke={color.white} strokeWidth={4}>
        {value}
      </SvgText>
      <SvgText {...figure} fill={color.ink}>
        {value}
      </SvgText>
      <SvgText
        {...chartFont}
        x={x}
        y={TOP + HEIGHT + 24}
        fontWeight={isSelected ? 'bold' : 'normal'}
        fill={isSelected ? color.redText : color.ink}
        textAnchor="middle"
      >
        {date}
      </SvgText>
    </>
  );
};

const styles = StyleSheet.create({
  plot: { height: TOP + HEIGHT + DATES },
  scale: { position: 'absolute', top: 0, right: 0, backgroundColor: color.white, pointerEvents: 'none' },
});
