import { type ComponentType, useState } from 'react';
import { StyleSheet } from 'react-native';
import { State } from '../../store/state';
import { Responsive, TrivonaView } from '../../ui';
import { Sweep } from './Sweep';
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

const styles = StyleSheet.create({
  card: { width, height: rh(160), borderRadius: rw(7), overflow: 'hidden', backgroundColor: '#f7f7f7' },
  centred: { width, alignSelf: 'center' },
});

/** The placeholder picture with a band of light that runs over it. */
const PictureCard = () => (
  <TrivonaView style={styles.card}>
    <TodayPanelImage>
      <Sweep width={rw(20)} height={STAND_IN.height} start={-20} end={80} style={STAND_IN} />
    </TodayPanelImage>
  </TrivonaView>
);

interface Skeleton {
  Content: ComponentType;
  /** Whether the skeleton is also shown while nothing is loading: with `force`, or always. By default never. */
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
 * A skeleton in place of content that is loading. It doesn't watch the store: the caller has to draw it again when
 * `busy2` changes. The props are read only once.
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
