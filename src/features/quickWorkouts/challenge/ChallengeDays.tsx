/*
 * Shows a challenge as a list of days under its cover, with a button over the lower edge to start
 * or go on. `useChallengeDays` supplies the days, the progress and the actions, and the components
 * here only turn them into texts and props. After a workout the same data fills the celebration,
 * which lies over the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ChallengePreviewDay, FastWorkoutCard } from '../../../api/records';
import { Dict, fillIn, getIndianNumber, shownNumber, translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { ActionBtn, Loading, Responsive, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { ShareCelebrationModal } from '../../../widgets/celebration/ShareCelebrationModal';
import { LoadingLogo, NotLoaded } from '../../../widgets/placeholders';
import {
  ChallengeWorkoutItem,
  FastWorkoutSummary,
  FastWorkoutsTemplate,
  granText,
  isLocked,
  openQuickWorkoutsInfo,
} from '../../../widgets/quickWorkouts';
import { goBack } from '../../../widgets/screen';
import { MissingPage } from '../MissingPage';
import { dayStatusOf } from './dayMarks';
import { useChallengeDays } from './useChallengeDays';

const { rh, rw, scwidth } = Responsive;
/**
 * Both the height of the bar and the space below the days. The two must stay equal, or the button
 * covers the last day.
 */
const BAR = scwidth / 4;
/**
 * Stand in for the days during the first load; the numbers serve as keys only.
 */
const PLACEHOLDERS = [0, 1, 2, 3];

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Lets the last day be scrolled clear of the button.
  content: { paddingBottom: BAR },
  days: { gap: rh(8), paddingTop: rh(16), paddingHorizontal: rw(16) },
  placeholders: { alignItems: 'center', gap: rh(15) },
  bar: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    height: BAR,
    justifyContent: 'flex-end',
    paddingHorizontal: rw(16),
    paddingBottom: rh(16),
    pointerEvents: 'box-none',
  },
});

/** The days fade out behind the button. */
const SHADE = ['rgba(255, 255, 255, 0)', '#fff'] as const;
/**
 * One position for each colour of `SHADE`: clear at the top, fully white from half the height
 * down, so the button has a plain ground.
 */
const SHADE_ENDS = [0, 0.5] as const;
const START = { height: rh(56), borderRadius: rw(8) };

/**
 * Empty for a day without `gran`, so the item shows no amount.
 */
const amountOf = ({ gran }: ChallengePreviewDay): string => (gran ? granText(State.parseGran(gran)) : '');
/**
 * Fills two marks of one translated text, so each language can order the numbers as it likes:
 * `###` takes the day and `***` the number of days. Both arguments count from 1.
 */
const numberOf = (day: number, all: number): string =>
  fillIn(fillIn(translate('quickWorkout.dayOf'), '###', shownNumber(day)), '***', shownNumber(all));
/**
 * The name comes either as plain text or as an object that holds the text.
 */
const nameOf = ({ name }: ChallengePreviewDay) => (typeof name === 'object' ? name.name : name);

/** A quick-workout challenge, day by day. */
export function ChallengeDays(props: ScreenProps<'Singleworkouts'>) {
  // The hooks are in `Challenge`, so nothing is loaded for a page that was opened without a card.
  const card = props.route.params?.card;
  return card ? <Challenge {...props} card={card} /> : <MissingPage navigation={props.navigation} />;
}

/**
 * The card may be incomplete. Its cover is looked up only if it has one.
 */
function Challenge({ card, ...props }: ScreenProps<'Singleworkouts'> & { card: Partial<FastWorkoutCard> }) {
  const { navigation } = props;
  // What remains in `challenge` are the actions. `start` and `retry` may be missing, and that
  // hides their part of the page: without `start` there is neither the bar nor the space kept for
  // it, and without `retry` no notice of a failed load. `chosen` is the day that the celebration
  // is about. Its `id` counts from 0, so an `id` of 2 in a challenge of 7 days gives day 3 of 7.
  // In the list the position plays that part: it's passed on as it is for the status and the
  // press, and plus one for the title.
  const { type, days, isBusy, progress, chosen, celebration, ...challenge } = useChallengeDays(props, card);
  const didOpeniLink = useSelector(() => State.getDidOpeniLink());
  // Placeholders are for the first load only. When days that are already known are loaded again,
  // they stay on the page and can be scrolled, with just the loading sign over them. If a load
  // ends without days, the summary still appears.
  const isLoading = isBusy && !days;
  return (
    <TrivonaView style={styles.screen}>
      <ShareCelebrationModal
        visible={celebration.isShown}
        celebrationType="challenge"
        workoutName={card.title}
        seconds={props.route.params?.seconds}
        isWaiting={celebration.isWaiting}
        workoutGran={chosen && amountOf(chosen)}
        challengeDays={numberOf((chosen?.id ?? 0) + 1, progress.days)}
        toggle={celebration.close}
      />
      <Loading active={isBusy} />
      <FastWorkoutsTemplate
        stickyTitle={card.title}
        coverImage={card.coverImage && Dict.Image(card.coverImage)}
        scrollEnabled={!isLoading}
        didLoadImage={!isLoading}
        showCoverLock={isLocked(card, type)}
        showFinishChallangeButton={progress.isStarted}
        leftHeaderButtonTitle={translate('FastWorkouts.workoutsTemplate.finish.challenge')}
        onPressContinueFinish={challenge.leave}
        onPressBack={() => goBack(navigation)}
        style={challenge.start && styles.content}
      >
        {isLoading ? (
          <TrivonaView style={styles.placeholders}>
            {PLACEHOLDERS.map((number) => (
              <LoadingLogo key={number} type="workoutFeed" />
            ))}
          </TrivonaView>
        ) : (
          <>
            <FastWorkoutSummary
              title={card.title}
              description={card.subtitle}
              value={progress.days}
              noun="day"
              RightIcon={SVG.SmallRunningMale}
              didOpeniLink={didOpeniLink}
              onPressLeftIcon={() => openQuickWorkoutsInfo(navigation)}
            />
            {challenge.retry && <NotLoaded onRetry={challenge.retry} />}
            <TrivonaView style={styles.days}>
              {days?.map((day, position) => (
                <ChallengeWorkoutItem
                  key={day.id}
                  title={Dict.TranslateDay(position + 1)}
                  workoutTitle={nameOf(day)}
                  gran={amountOf(day)}
                  media={day.media}
                  SVGIcon={SVG.Clock}
                  dayStatus={dayStatusOf(progress, position)}
                  onPress={() => challenge.press(position)}
                />
              ))}
            </TrivonaView>
          </>
        )}
      </FastWorkoutsTemplate>
      {challenge.start && (
        <LinearGradient colors={SHADE} locations={SHADE_ENDS} style={styles.bar}>
          <ActionBtn
            native
            text={
              progress.isStarted
                ? `${translate('single.workout.lets.start.day.text')} ${getIndianNumber(progress.activeDay)}`
                : translate('FastWorkouts.workoutsTemplate.challenge.premiumText')
            }
            style={START}
            onPress={challenge.start}
          />
        </LinearGradient>
      )}
    </TrivonaView>
  );
}
