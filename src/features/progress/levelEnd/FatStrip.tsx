import { type RefObject, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, StyleSheet } from 'react-native';
import { percent } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { windowSize } from '../../../platform/window';
import {
  adjustable,
  offsetFromStart,
  TrivonaImage,
  TrivonaScrollView,
  TrivonaView,
  useNewValue,
} from '../../../ui';
import { withinRuler } from '../../../widgets/gauges/ruler';
import { CELL, type FatStep, fatAt, offsetOf } from './fatScale';

const styles = StyleSheet.create({
  box: { marginTop: 10, marginHorizontal: 20 },
  picture: { width: CELL, height: CELL },
});

interface FatStripProps {
  scale: readonly FatStep[];
  fat: number;
  /** The last position of the strip, for the next time it opens. */
  lastOffset: RefObject<number | undefined>;
  /** What is picked here, for screen readers. */
  label: string;
  onChange: (fat: number) => void;
}

/** Bodies from lean to fat: the one in the middle is the user's. */
export function FatStrip({ scale, fat, lastOffset, label, onChange }: FatStripProps) {
  const scroller = useRef<ScrollView>(null);
  const [width, setWidth] = useState(() => windowSize().width - 40);
  const [start] = useState(() => lastOffset.current ?? offsetOf(scale, fat));
  /** Before the user moves the strip, `onChange` isn't called: a value between two pictures would change by itself. */
  const state = useRef<'coming' | 'waiting' | 'moved'>('coming');
  const text = percent(Math.round(fat));
  const noteNew = useNewValue(text);
  const end = CELL * (scale.length - 1);
  const ends = { min: scale[0].value, max: scale[scale.length - 1].value };

  const scrollTo = (offset: number, animated: boolean) =>
    scroller.current?.scrollTo({ x: direction.isRightToLeft() ? end - offset : offset, animated });

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>): void {
    const offset = offsetFromStart(nativeEvent);
    const isAtStart = Math.abs(offset - start) < 2;
    if (state.current === 'coming' && isAtStart) state.current = 'waiting';
    if (state.current === 'waiting' && !isAtStart) state.current = 'moved';
    if (state.current !== 'moved') return;
    lastOffset.current = offset;
    noteNew();
    onChange(fatAt(scale, offset));
  }

  const moves = adjustable((steps) => {
    state.current = 'moved';
    // An unknown body fat (0) is below the scale, where a step would have no effect.
    const next = withinRuler(ends, withinRuler(ends, fat) + steps);
    scrollTo(offsetOf(scale, next), false);
  });
  return (
    <TrivonaView
      {...moves}
      aria-label={label}
      aria-valuemin={ends.min}
      aria-valuemax={ends.max}
      aria-valuenow={Math.round(fat)}
      aria-valuetext={text}
      style={styles.box}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <TrivonaScrollView
        horizontal
        ref={scroller}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingHorizontal: (width - CELL) / 2 }}
        onContentSizeChange={() => state.current !== 'moved' && scrollTo(start, false)}
        onScrollBeginDrag={() => {
          state.current = 'moved';
        }}
        onScroll={onScroll}
      >
        {scale.map(({ value, picture }) => (
          <TrivonaImage key={value} source={picture} resizeMode="contain" style={styles.picture} />
        ))}
      </TrivonaScrollView>
    </TrivonaView>
  );
}
