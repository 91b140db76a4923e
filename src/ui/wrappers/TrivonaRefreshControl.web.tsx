/*
 * Draws a spinner over its children that follows a downward drag by finger or mouse, and asks for
 * a reload if it is let go far enough down. Touch and mouse both end in `pullTo` and `release`,
 * which keep the distance in `way` for their own decisions and copy it to `pull` for drawing. The
 * caller owns `refreshing`: while it is true, the spinner rests at `ENOUGH` whatever the drag.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { type RefreshControlProps, StyleSheet, View } from 'react-native';
import { COLORS } from '../colors';
import { holdsDrag } from '../scrolling/heldTouch.web';
import { withMouse } from '../scrolling/mouse.web';
import { TrivonaLoading } from './TrivonaLoading';

/** Pixels: how far the spinner can be pulled down, and from where letting go reloads. */
const LOWEST = 72;
/**
 * Measured after `RESISTANCE`: 112 pixels of finger travel give 56 and reload, and from 144 on the
 * spinner stays at 72.
 */
const ENOUGH = 56;
const RESISTANCE = 0.5;

const styles = StyleSheet.create({
  root: { overflow: 'hidden' },
  wheel: {
    position: 'absolute',
    top: -44,
    alignSelf: 'center',
    width: 40,
    height: 40,
    borderRadius: 20,
    justifyContent: 'center',
    backgroundColor: COLORS.primary.white,
    boxShadow: '0 2px 8px rgba(16, 24, 40, 0.16)',
    zIndex: 1,
    pointerEvents: 'none',
  },
  moving: { transitionProperty: 'transform', transitionDuration: '200ms' } as object,
});

type Props = RefreshControlProps & { children?: ReactNode };

/** Pull to refresh, which a browser lacks. The scroll view comes as `children`. */
export function TrivonaRefreshControl(props: Props) {
  const { children, colors, enabled = true, progressViewOffset = 0, refreshing, style, tintColor } = props;
  const [pull, setPull] = useState(0);
  const root = useRef<View>(null);
  // The listeners are bound anew only when `enabled` changes, so `release` reads `refreshing` and
  // `onRefresh` through this ref, not from an outdated render.
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    const box = root.current as unknown as HTMLElement | null;
    if (!box || !enabled) return;
    const end = new AbortController();
    const options = { passive: true, signal: end.signal };
    let start: Touch | undefined;
    let way = 0;

    const isFree = (target: EventTarget | null) => !holdsDrag(target, box, 'down');
    const pullTo = (down: number) => {
      way = Math.min(Math.max(down * RESISTANCE, 0), LOWEST);
      setPull(way);
    };
    const follow = ({ touches }: TouchEvent) => {
      if (!start) return;
      const down = touches[0].clientY - start.clientY;
      const sideways = Math.abs(touches[0].clientX - start.clientX) > Math.abs(down);
      // Judged only while the spinner is at the top: a drag that sets out sideways or upwards is
      // dropped until the next touch, but one that already pulls may drift sideways.
      if (way === 0 && (sideways || down < 0)) start = undefined;
      pullTo(start ? down : 0);
    };
    const release = () => {
      if (way >= ENOUGH && !latest.current.refreshing) latest.current.onRefresh?.();
      start = undefined;
      way = 0;
      setPull(0);
    };
    box.addEventListener(
      'touchstart',
      ({ target, touches }) => {
        start = touches.length === 1 && isFree(target) ? touches[0] : undefined;
      },
      options,
    );
    box.addEventListener('touchmove', follow, options);
    box.addEventListener('touchend', release, options);
    box.addEventListener('touchcancel', release, options);
    const byMouse = {
      begin: (down: number, target: EventTarget | null) => down > 0 && isFree(target),
      move: pullTo,
      end: release,
    };
    withMouse(({ followMouse }) => followMouse(box, 'y', byMouse, end.signal), end.signal);
    return () => end.abort();
  }, [enabled]);

  // After a drag `pull` is 0, so `moving` lets the spinner glide to its place; during one it
  // follows without delay.
  const way = refreshing ? ENOUGH : pull;
  const place = { transform: [{ translateY: way + (way && progressViewOffset) }] };
  return (
    <View ref={root} style={[style, styles.root]}>
      {way > 0 && (
        <View style={[styles.wheel, pull === 0 && styles.moving, place]}>
          <TrivonaLoading color={(tintColor ?? colors?.[0] ?? COLORS.primary.orange) as string} />
        </View>
      )}
      {children}
    </View>
  );
}
