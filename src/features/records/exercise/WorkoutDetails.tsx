/*
 * Lays out the page of one exercise: description and picture, first and latest performance, the
 * muscles, the chart and common questions. `useWorkoutDetails` supplies the exercise, the points,
 * the flags for loading and failure, and the retry; this code only decides what to show for each
 * combination. The parts don't wait for one another, so the description and the muscles can be
 * read while the performances are still missing.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet } from 'react-native';
import { Dict, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import {
  COLORS,
  ImageWithCaching,
  letters,
  NewResponsive,
  ThemeContext,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { LineChart } from '../../../widgets/charts';
import { NotLoaded } from '../../../widgets/placeholders';
import { BusyScreen } from '../../../widgets/screen';
import { ExerciseStill } from '../ExerciseStill';
import { besideMenu } from '../period/besideMenu';
import { PeriodDropDownMenu } from '../period/PeriodDropDownMenu';
import { Questions } from '../Questions';
import { PerformanceDetails } from './PerformanceDetails';
import { TargetedMuscles } from './TargetedMuscles';
import { useWorkoutDetails } from './useWorkoutDetails';

const { rh, rw } = NewResponsive;

/**
 * The chart's negative margin undoes the section's horizontal padding, so that it can use the full
 * width. `noData` is positioned absolutely and thus lies over the chart without moving it.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  section: { gap: rh(12), padding: rw(16) },
  divider: { height: rh(8), backgroundColor: COLORS.gray.g100 },
  description: { ...letters('Regular', 15, COLORS.gray.g700), textAlign: 'center' },
  heading: { ...letters('Bold', 16, COLORS.gray.g900), textAlign: 'left' },
  row: { flexDirection: 'row', gap: rw(16) },
  column: { flex: 1, gap: rh(12) },
  still: { width: rw(150), height: rw(190), borderRadius: rw(16), backgroundColor: COLORS.primary.jetBlack },
  muscle: { width: rw(80), height: rw(80), borderRadius: rw(12), backgroundColor: COLORS.gray.g100 },
  chart: { alignItems: 'center', marginHorizontal: -rw(16) },
  noData: { ...letters('SemiBold', 15, COLORS.gray.g600), position: 'absolute', top: 100 },
});

/**
 * Sets the header role as well as the style, so screen readers can recognise each section's title.
 */
const Heading = ({ children }: { children: ReactNode }) => (
  <TrivonaText accessibilityRole="header" style={styles.heading}>
    {children}
  </TrivonaText>
);

const Divider = () => <TrivonaView style={styles.divider} />;

/** How the user's performance in one exercise has developed, and which muscles it trains. */
export function WorkoutDetails({ navigation }: ScreenProps<'WorkoutDetails'>) {
  const { isRTL } = use(ThemeContext);
  // Takes no arguments: which exercise and period are meant is settled inside the hook, not
  // through props of this screen.
  const page = useWorkoutDetails();
  const { name, desc, descEN } = page.workout;
  // Either list may be missing. With empty lists the chips and the pictures simply stay out, and
  // `pmg[0]` below is undefined instead of throwing.
  const pmg = page.workout.pmg ?? [];
  const smg = page.workout.smg ?? [];
  // In a right-to-left layout only `desc` is used. Otherwise `descEN` comes first, and `desc`
  // steps in when it is missing or empty.
  const description = isRTL ? desc : descEN || desc;
  // Gives the chart a list to draw in any case, whereas the conditions below look at `page.points`
  // itself. Not loaded and not failed draws an empty chart; a loaded but empty list adds the "no
  // info" text; a failure without points leaves just the retry; a failure with points shows the
  // retry above the chart.
  const points = page.points ?? [];
  // Serves twice, as the heading of the section and as the label of the chart.
  const title = translate('workout.details.performance.statistics', true);
  // All names of both lists become chips, `pmg` first, but at most two pictures are shown: the
  // first entry of each list, with `filter(Boolean)` removing a missing one. The gender for the
  // picture is read from `State` while rendering, not through a subscription, so a change shows
  // only with the next render.
  return (
    <BusyScreen
      fluidHeader
      disablePadding
      navigation={navigation}
      title={name}
      titleStyle={besideMenu}
      headerLeftSide={<PeriodDropDownMenu />}
      active={page.workoutDetailsBusy}
      style={styles.screen}
    >
      <TrivonaView style={styles.section}>
        {Boolean(description) && <TrivonaText style={styles.description}>{description}</TrivonaText>}
        <TrivonaView style={styles.row}>
          <ExerciseStill element={page.workout} resizeMode="contain" style={styles.still} />
          <TrivonaView style={styles.column}>
            <Heading>{translate('workout.details.title', true)}</Heading>
            {page.isSlow && <TrivonaLoading size="large" color={COLORS.primary.orange} />}
            {page.firstPerformance && (
              <PerformanceDetails
                text={translate('workout.details.first.performance', true)}
                performance={page.firstPerformance}
              />
            )}
            {page.latestPerformance && (
              <PerformanceDetails
                text={translate('workout.details.latest.performance', true)}
                performance={page.latestPerformance}
              />
            )}
          </TrivonaView>
        </TrivonaView>
      </TrivonaView>
      <Divider />
      <TrivonaView style={[styles.section, styles.row]}>
        <TrivonaView style={styles.column}>
          <Heading>{translate('workout.details.targeted.muscles')}</Heading>
          <TargetedMuscles muscles={[...pmg, ...smg]} />
        </TrivonaView>
        {[pmg[0], smg[0]].filter(Boolean).map((muscle) => (
          <ImageWithCaching
            key={muscle}
            source={Dict.getMuscleImg(muscle.toLowerCase(), State.getUserGender())}
            withoutDefault
            style={styles.muscle}
          />
        ))}
      </TrivonaView>
      <Divider />
      <TrivonaView style={styles.section}>
        <Heading>{title}</Heading>
        {page.hasFailed && <NotLoaded onRetry={page.retry} />}
        {(page.points || !page.hasFailed) && (
          <TrivonaView style={styles.chart}>
            <LineChart
              label={title}
              data={{
                labels: points.map(({ label }) => label),
                datasets: [{ data: points.map(({ value }) => value) }],
              }}
              themeColor={COLORS.primary.orange}
            />
            {page.points?.length === 0 && (
              <TrivonaText style={styles.noData}>{translate('GoalTracking.common.noInfo')}</TrivonaText>
            )}
          </TrivonaView>
        )}
      </TrivonaView>
      <Divider />
      <TrivonaView style={styles.section}>
        <Heading>{translate('CommonQuestions.title')}</Heading>
        <Questions />
      </TrivonaView>
    </BusyScreen>
  );
}
