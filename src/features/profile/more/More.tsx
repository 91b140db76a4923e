/*
 * Puts together the More screen from sections that fetch their own data from the store. Screen
 * calls `refresh` on a pull, and the busy flag in the store, not the requests themselves, drives
 * its spinner. The strip and the quick workouts hide themselves when empty, while the tour is
 * switched here.
 */
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { getAllChallenges, getLiveClasses, getWorkoutsFeedCategories } from '../../../store/actions';
import { root } from '../../../store/root';
import type { RootState } from '../../../store/types';
import { COLORS, Responsive } from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { WorkoutOnboardingStarter } from '../../../widgets/tour/WorkoutOnboardingStarter';
import { ChallengesStrip } from './ChallengesStrip';
import { HelpCentre } from './HelpCentre';
import { OwnPages } from './OwnPages';
import { QuickWorkouts } from './QuickWorkouts';

const { rh } = Responsive;

const styles = StyleSheet.create({
  page: { backgroundColor: COLORS.gray.g50 },
  content: { gap: rh(16), paddingVertical: rh(16) },
});

/**
 * Starts all three loads without waiting for any, so none holds up the next. The results reach the
 * sections through the store.
 */
function refresh(): void {
  void root.dispatch(getAllChallenges());
  // The quick workouts are derived from this feed and from the live classes, so they can change
  // when either arrives.
  void root.dispatch(getWorkoutsFeedCategories(true));
  void root.dispatch(getLiveClasses(true));
}

/** The profile, the settings, help, and what there is to do outside the program. */
export function More({ navigation }: ScreenProps<'More'>) {
  // A missing flag becomes false, which keeps `refreshing` a boolean.
  const isBusy = useSelector(({ appState }: RootState) => Boolean(appState.busy));
  // Undefined counts as not hidden, so the tour is offered until the flag is set.
  const isTourHidden = useSelector(({ globalState }: RootState) => globalState.isDemoWorkoutHidden);
  return (
    <Screen
      fluidHeader
      disablePadding
      disableLoading
      withoutRightIcon
      withNotificationCenterBtn
      withSupport
      refreshEnabled
      refreshing={isBusy}
      onRefresh={refresh}
      navigation={navigation}
      title={translate('More.Screen.title')}
      headerRightSide={<HelpCentre navigation={navigation} />}
      style={styles.page}
      contentContainerStyle={styles.content}
    >
      <OwnPages navigation={navigation} />
      <ChallengesStrip />
      {!isTourHidden && <WorkoutOnboardingStarter />}
      <QuickWorkouts />
    </Screen>
  );
}
