import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { direction } from '../../platform/direction';
import { windowSize } from '../../platform/window';
import { SoundManager, useNativeDriver } from '../../ui';
import { BUTTON, buttonWidth, restOf } from './rowDrag';

const ENTRANCE = 800;
const FADE = 300;

interface RowOptions {
  /** Without it the row is in its place from the first. */
  delay?: number;
  /** True while a finger moves the row. */
  onDrag: (isDragged: boolean) => void;
  /** The row has gone. */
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

/** How a notice comes in, follows the finger and leaves. */
export function useRow({ delay, onDrag, onDeleted }: RowOptions) {
  const [values] = useState(() => createValues(delay === undefined));
  const latest = useRef({ onDrag, onDeleted });
  useEffect(() => {
    latest.current = { onDrag, onDeleted };
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: it comes in once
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
    // The button lies beyond the end edge, so in Arabic the row is drawn the other way.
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
        // Whoever leaves the screen meanwhile has deleted it all the same.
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
      // What goes up or down belongs to the list.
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
