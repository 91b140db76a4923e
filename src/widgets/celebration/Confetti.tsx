/*
 * Lets coloured pieces fall once over its parent, without taking touches. A single animated value
 * runs from 0 to 1, and each piece derives its own fall and rotation from it, so one start and one
 * stop control them all. The pieces' places, delays and turns are computed from their index when
 * the module loads, and are the same in every celebration.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { useWindowSize } from '../../platform/window';
import { TrivonaView } from '../../ui';
import { useNativeDriver } from '../../ui/windows/animations';

const COLOURS = ['#ff6d38', '#ffc844', '#a0e50b', '#28CBFF', '#ffffff'];
const PIECES = 28;
const DURATION = 3200;

const styles = StyleSheet.create({
  root: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  piece: { position: 'absolute', top: -20, width: 8, height: 14, borderRadius: 2 },
});

/** Spread evenly, but looks random. */
const pieces = Array.from({ length: PIECES }, (_, index) => ({
  place: ((index * 37) % 100) / 100,
  late: ((index * 53) % 40) / 100,
  turns: 2 + (index % 4),
  colour: COLOURS[index % COLOURS.length],
}));

export function Confetti() {
  const { width, height } = useWindowSize();
  const [fall] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const run = Animated.timing(fall, {
      toValue: 1,
      duration: DURATION,
      easing: Easing.out(Easing.quad),
      useNativeDriver,
    });
    run.start();
    // Stops the animation if the celebration closes before it has finished.
    return () => run.stop();
  }, [fall]);
  return (
    <TrivonaView aria-hidden style={styles.root}>
      {pieces.map(({ place, late, turns, colour }) => {
        // Holds the first value until `late`, then moves to the last. `late` is a share of the
        // eased progress, not of the time: the largest, 0.39, is reached after about 0.7 of the
        // 3.2 seconds.
        const along = (from: number | string, to: number | string) =>
          fall.interpolate({
            inputRange: [0, late, 1],
            outputRange: [from, from, to] as number[] | string[],
          });
        // The way is 40 longer than the window is high: from 20 above its top to 20 below its
        // bottom.
        return (
          <Animated.View
            key={`${place}${colour}`}
            style={[
              styles.piece,
              {
                start: place * width,
                backgroundColor: colour,
                transform: [
                  { translateY: along(0, height + 40) },
                  { rotate: along('0deg', `${turns * 180}deg`) },
                ],
              },
            ]}
          />
        );
      })}
    </TrivonaView>
  );
}
