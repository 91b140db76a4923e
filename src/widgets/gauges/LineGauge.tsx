/*
 * Turns the scroll position of a horizontal ruler into a whole number. The caller holds the value:
 * it comes in by props, is rounded and kept within the range, and goes to `useRuler`, whose
 * callback passes the next one back through `onChange`. A scroll event first notes which sheet is
 * under the line, so that the ticks there are drawn, and then goes on to the hook. Sheets without
 * ticks keep their full width, so an offset means the same value whatever is drawn.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { shownNumber } from '../../i18n';
import { windowSize } from '../../platform/window';
import {
  AppColors,
  adjustable,
  offsetFromStart,
  TrivonaScrollView,
  TrivonaView,
  useNewValue,
} from '../../ui';
import { fitRuler } from './fitRuler';
import { type Ruler, rangeOf, STEP, valueAt, withinRuler } from './ruler';
import { type RulerStyles, Ticks } from './Ticks';
import { useRuler } from './useRuler';

const WIDTH = Math.floor(windowSize().width);
/** The values are divided into sheets of this many. Only the sheets near the line are drawn. */
const SHEET = 50;
const REPORT_MS = 10;

const styles = StyleSheet.create({
  container: {
    width: WIDTH,
    height: 70,
    backgroundColor: '#F9F9F9',
    borderColor: '#DDDDDD',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  sheet: { flexDirection: 'row' },
  middle: { position: 'absolute', inset: 0, alignItems: 'center', pointerEvents: 'none' },
  line: { width: 3, height: 33, borderRadius: 1, backgroundColor: AppColors.pumpkinOrange, opacity: 0.6 },
});

export interface LineGaugeProps {
  min?: number;
  max?: number;
  /** By default, and for 0, the lowest value. */
  value?: number;
  onChange?: (value: number) => void;
  /** What is picked here, for screen readers. */
  label: string;
  /** Said after the value by screen readers. */
  unit: string;
  mediumInterval?: number;
  largeInterval?: number;
  showRanges?: boolean;
  styles?: RulerStyles;
}

const NO_STYLES: RulerStyles = {};
const ignore = () => undefined;

/**
 * From 30 to 300 there are 271 values, which makes 6 sheets: 30 to 79, 80 to 129 and so on. The
 * last is cut short, from 280 to 300.
 */
function sheetsOf({ min, max }: Ruler): Ruler[] {
  const count = Math.ceil((max - min + 1) / SHEET);
  return Array.from({ length: count }, (_, index) => ({
    min: min + index * SHEET,
    max: Math.min(min + (index + 1) * SHEET - 1, max),
  }));
}

/** A ruler under a fixed line: scrolling it picks a whole number. */
export function LineGauge(props: LineGaugeProps) {
  const { min = 1, max = 100, value = min, onChange = ignore, styles: own = NO_STYLES } = props;
  const { mediumInterval = 5, largeInterval = 10, showRanges = true } = props;
  const ruler = { min, max };
  // A value that isn't a number falls back to the minimum, and 72.5 becomes 73.
  const shown = withinRuler(ruler, Math.round(Number(value) || min));
  const [width, setWidth] = useState(WIDTH);
  const sheetOf = (number: number) => Math.floor((number - min) / SHEET);
  const [passing, setPassing] = useState(sheetOf(shown));
  // The neighbours of the value's own sheet count too, so after a jump from outside the ticks at
  // the target are there before the scroll arrives.
  const isNear = (sheet: number) => [passing, sheetOf(shown)].some((other) => Math.abs(sheet - other) <= 1);
  const text = `${shownNumber(shown)} ${props.unit}`;
  const noteNew = useNewValue(text);
  const { scroller, start, settle, step, onScroll, ...events } = useRuler(ruler, shown, (next) => {
    noteNew();
    onChange(next);
  });
  // Lets the first and the last tick reach the line in the middle. With a width of 400 and a STEP
  // of 8 each side gets 196.
  const padding = { paddingHorizontal: width / 2 - STEP / 2 };
  return (
    <TrivonaView
      {...adjustable(step)}
      aria-label={props.label}
      aria-valuemin={min}
      aria-valuemax={max}
      aria-valuenow={shown}
      aria-valuetext={text}
      style={[styles.container, own.container]}
    >
      <TrivonaScrollView
        horizontal
        ref={scroller}
        contentOffset={start}
        contentContainerStyle={[padding, own.intervals]}
        scrollEventThrottle={REPORT_MS}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        {...fitRuler(settle)}
        {...events}
        onScroll={(event) => {
          // While the scroll stays within one sheet this sets the same number, so the ticks aren't
          // drawn again.
          setPassing(sheetOf(valueAt(ruler, offsetFromStart(event.nativeEvent))));
          onScroll(event);
        }}
      >
        {sheetsOf(ruler).map((part, index) => (
          <TrivonaView key={part.min} style={[styles.sheet, { width: rangeOf(part) + STEP }]}>
            {isNear(index) && (
              <Ticks {...part} {...{ mediumInterval, largeInterval, showRanges }} styles={own} />
            )}
          </TrivonaView>
        ))}
      </TrivonaScrollView>
      <TrivonaView style={styles.middle}>
        <TrivonaView style={[styles.line, own.centerline]} />
      </TrivonaView>
    </TrivonaView>
  );
}
