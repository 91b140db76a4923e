import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { direction } from '../../platform/direction';
import { windowSize } from '../../platform/window';
import { SoundManager, useNativeDriver } from '../../ui';
import { BUTTON, buttonWidth, restOf } from './rowDrag';

const ENTRANCE = 800;
const FADE = 300;

interface RowOptions {
  /** Milliseconds before the row slides in. Undefined: it is in its place from the start. */
  delay?: number;
  onDrag: (isDragged: boolean) => void;
  /** Called when the row has disappeared. */
  onDeleted: () => void;
}

const createValues = (isInPlace: boolean) => ({
  slideInUp: new Animated.Value(isInPlace ? 0 : windowSize().height / 4),
  fadeIn: new Animated.Value(isInPlace ? 1 : 0),
  pan: new Animated.Value(0),
  scaleFullWidth: new Animated.Value(BUTTON),
  btnFadeIn: new Animated.Value(1),
});

const move = (
  value: Animated.Value,
  toValue: number,
  options: Partial<Animated.TimingAnimationConfig> = {},
) => Animated.timing(value, { toValue, useNativeDriver, ...options });

/** The movements of a row: sliding in, being dragged, and disappearing. */
export function useRow({ delay, onDrag, onDeleted }: RowOptions) {
  const [values] = useState(() => createValues(delay === undefined));
  const latest = useRef({ onDrag, onDeleted });
  useEffect(() => {
    latest.current = { onDrag, onDeleted };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: a row slides in only once
  useEffect(() => {
    if (delay === undefined) return undefined;
    const entrance = Animated.parallel([
      move(values.slideInUp, 0, { duration: ENTRANCE, delay }),
      move(values.fadeIn, 1, { duration: ENTRANCE, delay: 2 * delay }),
    ]);
    entrance.start();
    return () => entrance.stop();
  }, []);

  const { panHandlers, remove } = useMemo(() => {
    const { pan, scaleFullWidth, btnFadeIn, fadeIn } = values;
    // The button is beyond the left edge, so the row is dragged to the right; in Arabic the other way round.
    const side = direction.isRightToLeft() ? -1 : 1;
    let rest = 0;
    let isLeaving = false;

    const remove = () => {
      if (isLeaving) return;
      isLeaving = true;
      const { width } = windowSize();
      Animated.parallel([
        move(pan, side * (width - 22)),
        move(scaleFullWidth, width - 32, { useNativeDriver: false }),
      ]).start(() => {
        void SoundManager.playNotification('delete');
        move(fadeIn, 0, { duration: FADE }).start();
        // Called even if the user leaves the screen meanwhile: the notice is deleted all the same.
        move(btnFadeIn, 0, { duration: FADE, useNativeDriver: false }).start(() =>
          latest.current.onDeleted(),
        );
      });
    };

    const settle = (target: number) => {
      rest = target;
      move(pan, side * target).start();
      move(scaleFullWidth, BUTTON, { useNativeDriver: false }).start();
    };

    const { panHandlers } = PanResponder.create({
      // Vertical movements belong to the list.
      onMoveShouldSetPanResponder: (_, { dx, dy }) =>
        !isLeaving && Math.abs(dx) > 4 && Math.abs(dx) > Math.abs(dy),
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: () => latest.current.onDrag(true),
      onPanResponderMove: (_, { dx }) => {
        pan.setValue(side * rest + dx);
        scaleFullWidth.setValue(buttonWidth(rest, side * dx));
      },
      onPanResponderRelease: (_, { dx }) => {
        latest.current.onDrag(false);
        if (dx === 0) return;
        const target = restOf(rest + side * dx, side * dx);
        if (target === 'deleted') remove();
        else settle(target);
      },
      onPanResponderTerminate: () => {
        latest.current.onDrag(false);
        settle(rest);
      },
    });
    return { panHandlers, remove };
  }, [values]);

  return { ...values, panHandlers, remove };
}
