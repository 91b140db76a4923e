import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps, ViewProps } from 'react-native';
import { STEP } from './ruler';

export interface RulerMoves {
  /** Moves the ruler by this many values. */
  step(by: number): void;
  /** Puts the nearest value under the line. */
  settle(event: NativeSyntheticEvent<NativeScrollEvent>): void;
}

type Fit = { box: ViewProps; scroller: ScrollViewProps };

/** Phones snap by themselves; screen readers move the ruler through its actions. */
export const fitRuler = ({ step }: RulerMoves): Fit => ({
  box: {
    accessible: true,
    accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
    onAccessibilityAction: ({ nativeEvent }) => step(nativeEvent.actionName === 'increment' ? 1 : -1),
  },
  scroller: { snapToInterval: STEP, decelerationRate: 0 },
});
