/*
 * Renders the page of a quick workout or challenge day before it starts: three figures, the list
 * of exercises and a floating start button. `useSingleWorkout` supplies the title, the duration
 * and the start action, while the figures and the list come from the entry itself. Without an
 * entry in the route's parameters a page with a way back is shown instead.
 */
import { StyleSheet } from 'react-native';
import type { ScheduleEntry } from '../../../api/records';
import { iconOfUserLevel } from '../../../helpers/statusIcons';
import { getWorkoutCount } from '../../../helpers/workoutCalories';
import { counted, getIndianNumber, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, Responsive, TrivonaScrollView, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { featureParts } from '../../../widgets/featureParts';
import { BusyScreen } from '../../../widgets/screen';
import { FiguresRow } from '../../../widgets/workouts/FiguresRow';
import { WorkoutMetric } from '../../../widgets/workouts/WorkoutMetric';
import { MissingPage } from '../MissingPage';
import { useSingleWorkout } from './useSingleWorkout';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  figures: { paddingHorizontal: rw(16) },
  divider: { height: rh(6), backgroundColor: '#e0e0e0' },
  exercises: { paddingHorizontal: rw(16), paddingTop: rh(16), paddingBottom: rh(32) },
});

/** Shows a quick workout, or a day of a challenge, before it starts. */
export function SingleWorkout(props: ScreenProps<'SingleWorkout'>) {
  // Quick workouts of the feed have no `day`, which isn't needed here.
  const entry = props.route.params?.entry as ScheduleEntry | undefined;
  // `Workout` calls the hooks and can count on an entry, because it is mounted only when there is
  // one.
  return entry ? <Workout {...props} entry={entry} /> : <MissingPage navigation={props.navigation} />;
}

function Workout({ entry, ...props }: ScreenProps<'SingleWorkout'> & { entry: ScheduleEntry }) {
  const { name, duration, start } = useSingleWorkout(props, entry);
  // Read while rendering, so the part must have been registered with `provideParts` before this
  // screen appears.
  const { QuickExercises } = featureParts;
  // An empty name falls back to a general title. The page brings its own scroll view, hence
  // `useScrollView={false}`. `Boolean` keeps an empty `sections` from yielding the number 0, which
  // React Native can't render outside a text.
  return (
    <BusyScreen
      fluidHeader
      disablePadding
      withSupport
      newBoardingLandingABTesting
      showFloatingButton
      navigation={props.navigation}
      title={name || translate('FastWorkouts.workoutsFeed.screen.title')}
      style={styles.screen}
      useScrollView={false}
      floatingButtonTitle={translate('FastWorkouts.singleWorkout.startWorkout.button')}
      onPressFloatingButton={start}
    >
      <TrivonaScrollView showsVerticalScrollIndicator={false}>
        <FiguresRow style={styles.figures}>
          <WorkoutMetric SVGIcon={SVG.WorkoutSVG} text={counted(getWorkoutCount(entry), 'exercise')} />
          <WorkoutMetric SVGIcon={SVG.ClockOutlineSVG} text={String(getIndianNumber(duration))} />
          <WorkoutMetric Img={iconOfUserLevel(1)} text={translate('fastWorkout.type.title')} />
        </FiguresRow>
        <TrivonaView style={styles.divider} />
        {Boolean(entry.sections?.length) && (
          <TrivonaView style={styles.exercises}>
            <QuickExercises entry={entry} />
          </TrivonaView>
        )}
      </TrivonaScrollView>
    </BusyScreen>
  );
}
