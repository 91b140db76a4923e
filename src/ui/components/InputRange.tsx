/*
 * Lets the user choose a number with a slider, whose handle carries a bubble with the value, or
 * with a button on either side. The number lives in `shown`, which starts from `value` and feeds
 * the slider, the bubble and the buttons. Sliding changes only `shown`; the owner is told through
 * `onChangeValue` on release or after a press on a button.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { IMAGES } from '../assets/IMAGES';
import { calcWidthFromPercentage, rh, rw } from '../Responsive';
import { FadingButton } from '../wrappers/FadingButton';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaImage } from '../wrappers/TrivonaImage';
import { TrivonaText } from '../wrappers/TrivonaText';
import { generateShadow } from './generateShadow';
import { letters } from './letters';
import { Slider, tidy } from './Slider';

const WIDTH = calcWidthFromPercentage(55);
const COLOUR = '#95a1c1';

/**
 * The bubble stands in an absolute box that is far wider than the handle and centred on it, so a
 * long value widens the bubble without moving anything else. The arrow has no content: its
 * coloured top border between two transparent side borders forms a triangle that points down.
 */
const styles = StyleSheet.create({
  // With room above for the bubble.
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: rw(16),
    paddingTop: rh(76),
  },
  button: { width: rw(40), height: rw(40) },
  marker: { alignItems: 'center', justifyContent: 'flex-end', height: rw(24) },
  handle: {
    width: rw(24),
    height: rw(24),
    borderRadius: rw(12),
    backgroundColor: COLOUR,
    ...generateShadow(2),
  },
  bubbleSpace: { position: 'absolute', bottom: rw(28), width: rw(240), alignItems: 'center' },
  bubble: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    minWidth: rw(100),
    paddingHorizontal: rw(12),
    borderRadius: rw(12),
    backgroundColor: COLOUR,
  },
  value: letters('Bold', 30, 'white'),
  suffix: letters('Regular', 22, 'white'),
  arrow: {
    borderTopWidth: rw(10),
    borderStartWidth: rw(8),
    borderEndWidth: rw(8),
    borderColor: 'transparent',
    borderTopColor: COLOUR,
  },
});

interface InputRangeProps {
  /**
   * Read on the first render only, so an owner that wants to set another number later needs a new
   * `key`. A string is converted: '70' becomes 70.
   */
  value: number | string;
  min: number;
  max: number;
  /**
   * Used by the slider alone.
   */
  step?: number;
  suffix?: string;
  /** What the number is, for screen readers. */
  label: string;
  onChangeValue?: (value: number) => void;
}

/** Picks a number with two buttons and a slider. The buttons go in steps of 1, also beyond `min` and `max`. */
export function InputRange({ value, min, max, step = 1, suffix = '', ...props }: InputRangeProps) {
  const { label, onChangeValue } = props;
  const [shown, setShown] = useState(() => Number(value));
  const add = (difference: number) => {
    // Nothing is clamped here: with 100 shown and a `max` of 100, the plus button reports 101. The
    // result is kept in `next` so that the owner and the bubble get the same number.
    const next = tidy(shown + difference);
    onChangeValue?.(next);
    setShown(next);
  };
  // A function that is called in the JSX, not a component: a component defined in here would be a
  // new type on each render, and its button would be mounted anew.
  const button = (difference: 1 | -1) => (
    <FadingButton accessibilityLabel={difference > 0 ? '+1' : '-1'} onPress={() => add(difference)}>
      <TrivonaImage
        source={difference > 0 ? IMAGES.plusCircle : IMAGES.minutesCircle}
        resizeMode="contain"
        style={styles.button}
      />
    </FadingButton>
  );
  return (
    <TrivonaView style={styles.row}>
      {button(-1)}
      <Slider
        label={label}
        value={shown}
        valueText={`${shown} ${suffix}`.trim()}
        min={min}
        max={max}
        step={step}
        width={WIDTH}
        onSlide={setShown}
        onRelease={(chosen) => {
          // A button may have set a value beyond the slider's ends.
          setShown(chosen);
          onChangeValue?.(chosen);
        }}
      >
        <TrivonaView style={styles.marker}>
          <TrivonaView style={styles.bubbleSpace}>
            <TrivonaView style={styles.bubble}>
              <TrivonaText style={styles.value}>{shown}</TrivonaText>
              <TrivonaText style={styles.suffix}>{` ${suffix}`}</TrivonaText>
            </TrivonaView>
            <TrivonaView style={styles.arrow} />
          </TrivonaView>
          <TrivonaView style={styles.handle} />
        </TrivonaView>
      </Slider>
      {button(1)}
    </TrivonaView>
  );
}
