import { type ReactNode, useRef, useState } from 'react';
import { PanResponder, StyleSheet, type ViewStyle } from 'react-native';
import { direction } from '../../platform/direction';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';

const HANDLE = rw(24);
const TRACK = { height: rh(2), backgroundColor: '#eee' };
const CHOSEN = { height: rh(4), backgroundColor: '#b3bdd6' };

const styles = StyleSheet.create({
  root: { height: HANDLE, justifyContent: 'center' },
  track: { ...TRACK, borderRadius: rh(2) },
  chosen: { ...CHOSEN, position: 'absolute', start: 0, borderRadius: rh(2) },
  // The page must not scroll away under the finger.
  handle: {
    position: 'absolute',
    width: HANDLE,
    height: HANDLE,
    touchAction: 'none',
    cursor: 'pointer',
  } as ViewStyle,
});

/** Without the dust that adding fractions leaves behind. */
export const tidy = (value: number): number => Number(value.toFixed(6));

interface SliderProps {
  value: number;
  min: number;
  max: number;
  step: number;
  width: number;
  /** What the user takes hold of: `HANDLE` wide and high. */
  children?: ReactNode;
  /** With each new value under the moving handle. */
  onSlide: (value: number) => void;
  /** With the value at which the user lets go. */
  onRelease: (value: number) => void;
}

/** A track from `min`, at the start, to `max`, with one handle: for fingers, mice and arrow keys. */
export function Slider(props: SliderProps) {
  const { value, min, max, width } = props;
  const held = useRef({ from: value, at: value });
  const latest = useRef(props);
  latest.current = props;

  const inside = (wished: number) => Math.min(Math.max(wished, min), max);
  const way = max > min ? ((inside(value) - min) / (max - min)) * width : 0;

  const [gestures] = useState(() => {
    const valueAt = (dx: number) => {
      const now = latest.current;
      const forward = direction.isRightToLeft() ? -dx : dx;
      const wished = held.current.from + (forward / now.width) * (now.max - now.min);
      const steps = Math.round((wished - now.min) / now.step);
      return Math.min(Math.max(tidy(now.min + steps * now.step), now.min), now.max);
    };
    const letGo = () => latest.current.onRelease(held.current.at);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => {
        const now = latest.current;
        const from = Math.min(Math.max(now.value, now.min), now.max);
        held.current = { from, at: from };
      },
      onPanResponderMove: (_, { dx }) => {
        const at = valueAt(dx);
        if (at === held.current.at) return;
        held.current.at = at;
        latest.current.onSlide(at);
      },
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    });
  });

  function go(steps: number): void {
    const next = inside(tidy(inside(value) + steps * props.step));
    props.onSlide(next);
    props.onRelease(next);
  }
  const onKeyDown = (event: { key: string; preventDefault(): void }) => {
    const forward = direction.isRightToLeft() ? 'ArrowLeft' : 'ArrowRight';
    if (!event.key.startsWith('Arrow')) return;
    event.preventDefault();
    go(event.key === forward || event.key === 'ArrowUp' ? 1 : -1);
  };

  return (
    <TrivonaView style={[styles.root, { width }]}>
      <TrivonaView style={styles.track} />
      <TrivonaView style={[styles.chosen, { width: way }]} />
      <TrivonaView
        {...gestures.panHandlers}
        {...{ onKeyDown, tabIndex: 0 }}
        accessible
        role="slider"
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={({ nativeEvent }) => go(nativeEvent.actionName === 'increment' ? 1 : -1)}
        style={[styles.handle, { start: way - HANDLE / 2 }]}
      >
        {props.children}
      </TrivonaView>
    </TrivonaView>
  );
}
