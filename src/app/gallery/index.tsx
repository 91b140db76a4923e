/*
 * Hosts the gallery: a row of buttons picks a part by name, and that part is drawn below it in a
 * scrolling page. Before anything shows, the language that fits the current writing direction is
 * loaded and put into the store and the theme. Turning the direction round restarts the app, and
 * the same start-up then picks the other language.
 */
import { type ComponentType, use, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { loadLanguage } from '../../i18n';
import { EGYPTIAN, ENGLISH } from '../../i18n/languages';
import { direction } from '../../platform/direction';
import { services } from '../../runtime/services';
import { store } from '../../store';
import { changeLanguage } from '../../store/actions';
import { COLORS, NewResponsive, ThemeContext, TrivonaScrollView, TrivonaView } from '../../ui';
import { askedPart } from './askedPart';
import { BodyMapPart } from './bodyMap';
import { ChartsPart } from './charts';
import { ClassesPart } from './classes';
import { Controls } from './controls';
import { GoalsPart } from './goals';
import { HealthPart } from './health';
import { InputsPart } from './inputs';
import { ListPart } from './list';
import { Look } from './look';
import { PeoplePart } from './people';
import { PlayerPart } from './player';
import { PopupsPart } from './popups';
import { ProgramPart } from './program';
import { QuestionsPart } from './questions';
import { QuickWorkoutsPart } from './quickWorkouts';
import { RanksPart } from './ranks';
import { RecordsPart } from './records';
import { RewardsPart } from './rewards';
import { Row, Show } from './Section';
import { ScreenPart } from './screen';
import { TasksPart } from './tasks';
import { TrackingPart } from './tracking';
import { WindowsPart } from './windows';
import { WorkoutsPart } from './workouts';

/** Each part is a page. In a browser, `?gallery=windows` opens "windows". */
const PARTS: Record<string, ComponentType> = {
  look: Look,
  controls: Controls,
  windows: WindowsPart,
  popups: PopupsPart,
  screen: ScreenPart,
  charts: ChartsPart,
  inputs: InputsPart,
  questions: QuestionsPart,
  records: RecordsPart,
  bodyMap: BodyMapPart,
  workouts: WorkoutsPart,
  quickWorkouts: QuickWorkoutsPart,
  goals: GoalsPart,
  health: HealthPart,
  tracking: TrackingPart,
  tasks: TasksPart,
  list: ListPart,
  player: PlayerPart,
  classes: ClassesPart,
  people: PeoplePart,
  program: ProgramPart,
  ranks: RanksPart,
  rewards: RewardsPart,
};

const { rw } = NewResponsive;
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.primary.white },
  content: { flexGrow: 1, padding: rw(16), gap: rw(24) },
});

/**
 * Stores the opposite direction first and restarts afterwards, so that the new start already reads
 * it. A failed restart is logged instead of becoming an unhandled rejection.
 */
function turnRound(): void {
  direction.force(!direction.isRightToLeft());
  direction.restart().catch(services.SentryManager.logError);
}

/**
 * Shows the components of the screens in all states and both writing directions. Only in development builds, or in
 * others built with `EXPO_PUBLIC_GALLERY=1`.
 */
export function Gallery() {
  // The part asked for from outside wins over the default. The name may be unknown, which is
  // settled where the part is looked up.
  const [name, setName] = useState(askedPart() ?? 'look');
  const [isReady, setReady] = useState(false);
  const { setRTL } = use(ThemeContext);
  useEffect(() => {
    const language = direction.isRightToLeft() ? EGYPTIAN : ENGLISH;
    void loadLanguage(language).then(() => {
      // Runs after the load, so the texts are there when the store announces the language.
      // Readiness comes last, which keeps parts from mounting with the earlier language or
      // direction.
      store.dispatch(changeLanguage(language, false));
      setRTL(direction.isRightToLeft());
      setReady(true);
    });
  }, [setRTL]);
  if (!isReady) return null;
  // A name missing from the table falls back to Look.
  const Part = PARTS[name] ?? Look;
  // The name is also the scroll view's key, so changing parts mounts a new one that starts at the
  // top.
  return (
    <TrivonaView style={styles.page}>
      <TrivonaScrollView key={name} testID="gallery" contentContainerStyle={styles.content}>
        <Row>
          {Object.keys(PARTS).map((part) => (
            <Show key={part} name={part} onPress={() => setName(part)} />
          ))}
          <Show name="⇄" onPress={turnRound} />
        </Row>
        <Part />
      </TrivonaScrollView>
    </TrivonaView>
  );
}
