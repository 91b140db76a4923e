import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import type { RootState } from '../../../store/types';
import {
  AppColors,
  COLORS,
  letters,
  PopupContainer,
  Responsive,
  TrivonaLoading,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { Screen } from '../../../widgets/screen';
import { ScreenTour } from '../../../widgets/tour/ScreenTour';
import { AnnouncementCard } from './AnnouncementCard';
import { NextWeekPopup } from './NextWeekPopup';
import { ProgramCard } from './ProgramCard';
import { ProgramEnd } from './ProgramEnd';
import { RestDaysNote } from './RestDaysNote';
import { useNextWeek, useProgramWeek } from './useProgramWeek';
import { useShowNext } from './useShowNext';
import { useWeekOverlay } from './useWeekOverlay';
import { WeekDays } from './WeekDays';
import { WeekHelp, WeekSettings } from './WeekHeader';
import { WeekTabs } from './WeekTabs';

const { rh } = Responsive;

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  content: { paddingBottom: rh(32) },
  divider: {
    height: 8,
    marginVertical: rh(16),
    marginHorizontal: -16,
    backgroundColor: COLORS.gray.g100,
  },
  empty: { ...letters('Regular', 15, COLORS.text.t500), paddingVertical: rh(32), textAlign: 'center' },
  loading: { paddingVertical: rh(24) },
});

/** The user's program, one week at a time. */
export function WorkoutsProgram(props: ScreenProps<'Workouts'>) {
  const { navigation } = props;
  const isReloading = useSelector(({ appState }: RootState) => Boolean(appState.busy2));
  const shown = useProgramWeek();
  const nextWeek = useNextWeek();
  const overlay = useWeekOverlay(shown.days.length > 0);
  // A bubble points at what is on top.
  const [scrollRef, nextRef] = useShowNext(overlay === 'weightLogging');
  return (
    <Screen
      scrollRef={scrollRef}
      disableLoading
      fluidHeader
      withoutRightIcon
      navigation={navigation}
      title={translate('Workouts.title')}
      style={styles.screen}
      contentContainerStyle={styles.content}
      headerRightSide={<WeekHelp {...props} />}
      headerLeftSide={<WeekSettings {...props} />}
    >
      <ProgramCard sub={shown.sub} listed={shown.days.length} overlay={overlay} />
      <TrivonaView style={styles.divider} />
      <RestDaysNote days={shown.days} />
      <WeekTabs tabs={shown.tabs} selected={shown.week} onSelect={shown.choose} />
      {shown.isFinished && shown.isLastWeek && <ProgramEnd />}
      {shown.isFinished && !shown.isLastWeek && (
        <AnnouncementCard
          title={translate('workout.week.celebrationMessage', true)}
          message={translate('workout.week.celebrationMessageDes', true)}
          buttonTitle={translate('workout.celebration.startNewWeek', true)}
          isBusy={nextWeek.isMoving}
          onAction={() => nextWeek.ask(true)}
        />
      )}
      {isReloading && (
        <TrivonaView style={styles.loading}>
          <TrivonaLoading size="large" color={AppColors.pumpkinOrange} />
        </TrivonaView>
      )}
      {!shown.days.length && !shown.isFinished && !isReloading && (
        <TrivonaText style={styles.empty}>{translate('Workouts.noWorkoutProgramContactSupport')}</TrivonaText>
      )}
      <ScreenTour part="week" isHeld={overlay !== 'tour'}>
        <WeekDays {...shown} nextRef={nextRef} navigation={navigation} />
      </ScreenTour>
      <PopupContainer
        withCorner
        label={translate('workout.celebration.title', true)}
        show={nextWeek.isAsking}
        togglePopup={() => nextWeek.ask(false)}
      >
        <NextWeekPopup onConfirm={nextWeek.confirm} onCancel={() => nextWeek.ask(false)} />
      </PopupContainer>
    </Screen>
  );
}
