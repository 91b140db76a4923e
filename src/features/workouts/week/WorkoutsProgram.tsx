/*
 * Shows one week of the training program: the program card, a note on rest days if one is due, the
 * week tabs, an end card, a spinner or an empty text, and the days. useProgramWeek supplies the
 * week, and whether it has days helps useWeekOverlay choose the bubble or celebration. These
 * results decide when useShowNext may scroll; its card ref goes to the end cards and to the list
 * of days. Moving on a week is asked and confirmed in a popup whose state lives in useNextWeek.
 */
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
import { OrientationEnd } from './OrientationEnd';
import { ProgramCard } from './ProgramCard';
import { ProgramEnd } from './ProgramEnd';
import { RestDaysNote, useRestDaysNote } from './RestDaysNote';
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

export function WorkoutsProgram(props: ScreenProps<'Workouts'>) {
  const { navigation } = props;
  // While this is set, the spinner takes the place of the empty text, so that nobody reads that
  // there is no program during a reload.
  const isReloading = useSelector(({ appState }: RootState) => Boolean(appState.busy2));
  // Spread whole into WeekDays below, so a field renamed in the hook's result also changes the
  // props of that component.
  const shown = useProgramWeek();
  const nextWeek = useNextWeek();
  // Without days neither the tour nor the end of the orientation is offered, as both would have
  // nothing to stand on.
  const overlay = useWeekOverlay(shown.days.length > 0);
  const restDays = useRestDaysNote();
  // Doesn't scroll while a bubble points at the top of the page, or while something may still appear above the days.
  const hasBubble = overlay === 'tour' || overlay === 'programChange';
  // Until this is true useShowNext gets undefined. It then neither scrolls nor remembers a card,
  // so the scroll is put off and not lost.
  const isSettled = !hasBubble && restDays.isKnown && !isReloading;
  // A finished week has the key 'end', any other the id of its first open day. When day 12 is done
  // and 13 is due, the new key allows one more scroll.
  const next = useShowNext(isSettled ? (shown.isFinished ? 'end' : shown.next?.id) : undefined);
  return (
    <Screen
      {...next.scrollProps}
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
      <ProgramCard sub={shown.sub} overlay={overlay} />
      <TrivonaView style={styles.divider} />
      {restDays.isDue && <RestDaysNote days={shown.days} onDismiss={restDays.dismiss} />}
      <WeekTabs tabs={shown.tabs} selected={shown.week} onSelect={shown.choose} />
      {shown.isFinished && shown.isLastWeek && <ProgramEnd ref={next.card} />}
      {shown.isFinished && !shown.isLastWeek && (
        <AnnouncementCard
          ref={next.card}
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
        <WeekDays {...shown} nextRef={next.card} navigation={navigation} />
      </ScreenTour>
      {overlay === 'orientationEnd' && <OrientationEnd />}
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
