import { type ReactNode, useRef, useState } from 'react';
import { PanResponder, StyleSheet, type View, type ViewStyle } from 'react-native';
import { direction } from '../../platform/direction';
import { rh, rw } from '../Responsive';
import { TrivonaView } from '../wrappers/plain';
import { adjustable } from './adjustable';
import { useNewValue } from './useNewValue';

const HANDLE = rw(24);
const TRACK = { height: rh(2), backgroundColor: '#eee' };
const CHOSEN = { height: rh(4), backgroundColor: '#b3bdd6' };

const styles = StyleSheet.create({
  // `touchAction`: the page must not scroll along with the finger.
  root: { justifyContent: 'center', touchAction: 'none', cursor: 'pointer' } as ViewStyle,
  track: { ...TRACK, borderRadius: rh(2) },
  chosen: { ...CHOSEN, position: 'absolute', start: 0, borderRadius: rh(2) },
  handle: { position: 'absolute' },
});

/** Removes the rounding errors of adding fractions. */
export const tidy = (value: number): number => Number(value.toFixed(6));

interface SliderProps {
  value: number;
  min: number;
  max: number;
  step: number;
  /** How far one step of a screen reader or an arrow key goes, if further than `step`. */
  leap?: number;
  width: number;
  /** What the value is, for screen readers. */
  label: string;
  /** The value as text for screen readers, if the number alone isn't enough. */
  valueText?: string;
  /** The handle, `handleSize` wide and high. */
  children?: ReactNode;
  handleSize?: number;
  /** Set if the caller draws the track. */
  hidesTrack?: boolean;
  /** Called when a finger touches the slider. */
  onStart?: () => void;
  /** Called with each new value while the handle moves. */
  onSlide: (value: number) => void;
  /** Called with the value at which the user lets go. */
  onRelease: (value: number) => void;
}

/**
 * A slider with one handle, for fingers, mice and arrow keys. `min` is at the start in the reading direction. A touch
 * beside the handle moves it there.
 */
export function Slider(props: SliderProps) {
  const { value, min, max, width, handleSize = HANDLE } = props;
  const root = useRef<View>(null);
  const held = useRef({ from: value, at: value, dx: 0, isPlaced: false, isOver: false });
  const noteNew = useNewValue(props.valueText ?? String(value));
  const slideTo = (next: number) => {
    noteNew();
    props.onSlide(next);
  };
  const latest = useRef({ ...props, onSlide: slideTo });
  latest.current = { ...props, onSlide: slideTo };

  const inside = (wished: number) => Math.min(Math.max(wished, min), max);
  const way = max > min ? ((inside(value) - min) / (max - min)) * width : 0;

  const [gestures] = useState(() => {
    const forward = (x: number) => (direction.isRightToLeft() ? -x : x);
    function slide(): void {
      const now = latest.current;
      const wished = held.current.from + (forward(held.current.dx) / now.width) * (now.max - now.min);
      const steps = Math.round((wished - now.min) / now.step);
      const at = Math.min(Math.max(tidy(now.min + steps * now.step), now.min), now.max);
      if (at === held.current.at) return;
      held.current.at = at;
      now.onSlide(at);
    }
    function letGo(): void {
      held.current.isOver = true;
      // A short touch can end before its position is measured: then this is called again.
      if (held.current.isPlaced) latest.current.onRelease(held.current.at);
    }
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: (_, { x0 }) => {
        const now = latest.current;
        const from = Math.min(Math.max(now.value, now.min), now.max);
        held.current = { from, at: from, dx: 0, isPlaced: false, isOver: false };
        now.onStart?.();
        root.current?.measureInWindow((left) => {
          const length = now.max - now.min;
          const share = (x0 - left) / now.width;
          const touched = now.min + (direction.isRightToLeft() ? 1 - share : share) * length;
          const isBeside = (Math.abs(touched - from) / length) * now.width > (now.handleSize ?? HANDLE) / 2;
          held.current.isPlaced = true;
          if (isBeside) {
            held.current.from = touched;
            slide();
          }
          if (held.current.isOver) letGo();
        });
      },
      onPanResponderMove: (_, { dx }) => {
        held.current.dx = dx;
        slide();
      },
      onPanResponderRelease: letGo,
      onPanResponderTerminate: letGo,
    });
  });

  const moves = adjustable((steps) => {
    const { step, leap = step } = props;
    // A leap leads from mark to mark, wherever a finger has left the handle.
    const from = leap === step ? inside(value) : min + Math.floor((inside(value) - min) / leap) * leap;
    const next = inside(tidy(from + steps * leap));
    slideTo(next);
    props.onRelease(next);
  });

  return (
    <TrivonaView {...gestures.panHandlers} ref={root} style={[styles.root, { width, height: handleSize }]}>
      {!props.hidesTrack && (
        <>
          <TrivonaView style={styles.track} />
          <TrivonaView style={[styles.chosen, { width: way }]} />
        </>
      )}
      <TrivonaView
        {...moves}
        aria-label={props.label}
        aria-valuemin={min}
        aria-valuemax={max}
        aria-valuenow={value}
        aria-valuetext={props.valueText}
        style={[styles.handle, { width: handleSize, height: handleSize, start: way - handleSize / 2 }]}
      >
        {props.children}
      </TrivonaView>
    </TrivonaView>
  );
}
