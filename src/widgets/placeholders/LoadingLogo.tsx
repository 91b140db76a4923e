import { type ComponentType, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { State } from '../../store/state';
import { LeftToRight, loading, Responsive, TrivonaView } from '../../ui';
import { ContentPlaceHolder } from '../../ui/components';
import {
  GoalTrackingPlaceholder,
  MealsPlaceholder,
  TaskListHeaderPlaceHolder,
  TaskPlaceHolder,
  WorkoutPlaceholder,
} from './skeletons';
import { STAND_IN, TodayPanelImage } from './TodayPanelImage';

const { rh, rw, scwidth } = Responsive;
const width = scwidth - rw(32);
const BAND = rw(20);
const SWEEP = { start: -20, end: 80, duration: 1000 };

const styles = StyleSheet.create({
  card: { width, height: rh(160), borderRadius: rw(7), overflow: 'hidden', backgroundColor: '#f7f7f7' },
  sweep: { ...STAND_IN, overflow: 'hidden' },
  centred: { width, alignSelf: 'center' },
});

/** The placeholder picture with a band of light that runs over it. */
function PictureCard() {
  const [translateX] = useState(() => new Animated.Value(SWEEP.start));
  useEffect(() => loading(translateX, SWEEP.start, SWEEP.end, SWEEP.duration), [translateX]);
  return (
    <TrivonaView style={styles.card}>
      <TodayPanelImage>
        <LeftToRight style={styles.sweep}>
          <ContentPlaceHolder width={BAND} height={STAND_IN.height} translateX={translateX} />
        </LeftToRight>
      </TodayPanelImage>
    </TrivonaView>
  );
}

interface Skeleton {
  Content: ComponentType;
  /** Also while nothing is loading: never, when the caller says so, or always. */
  whenIdle?: 'forced' | 'always';
  isWide?: boolean;
}

const SKELETONS: Record<string, Skeleton> = {
  default: { Content: PictureCard, isWide: true },
  tracking: { Content: GoalTrackingPlaceholder, isWide: true },
  meals: { Content: MealsPlaceholder },
  workout: { Content: WorkoutPlaceholder },
  workoutFeed: { Content: WorkoutPlaceholder, whenIdle: 'always' },
  task: { Content: TaskPlaceHolder, whenIdle: 'forced' },
  tasklistheader: { Content: TaskListHeaderPlaceHolder, whenIdle: 'forced' },
};

interface LoadingLogoProps {
  type?: string;
  /** For "task" and "tasklistheader": shows the skeleton even when nothing is loading. */
  force?: boolean;
}

/**
 * Stands where content will be while the app loads. It doesn't watch the store: whoever draws it binds `busy2`.
 * Type and `force` are taken once.
 */
export function LoadingLogo(props: LoadingLogoProps) {
  const [{ type, force }] = useState(props);
  const name = type || 'default';
  if (!Object.hasOwn(SKELETONS, name)) return null;
  const { Content, whenIdle, isWide } = SKELETONS[name];
  const isShown = whenIdle === 'always' || (whenIdle === 'forced' && force) || State.getBusy2();
  if (!isShown) return null;
  if (isWide) return <Content />;
  return (
    <TrivonaView style={styles.centred}>
      <Content />
    </TrivonaView>
  );
}
