/*
 * Shows a card that offers the workout tour again, as long as the user has dismissed the tour and
 * has not closed the card. Replaying clears the tour's flags in the user's record and in the store
 * and then goes to the landing screen, where the first step is. Closing hides the card and leaves
 * the tour dismissed.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../i18n';
import { services } from '../../runtime/services';
import { updateUserInfo } from '../../store/actions';
import { resetOnBoardingTooltips, setIsWorkoutOnboardingStarterHidden } from '../../store/globalActions';
import { root } from '../../store/root';
import type { RootState } from '../../store/types';
import {
  CloseButton,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../ui';
import { SVG } from '../../ui/assets/SVG';
import { FadingButton } from '../../ui/wrappers/FadingButton';
import { useTooltipsSelector } from '../useTooltipsSelector';
import { getWorkoutsProgramTooltips } from './steps';

const { rh, rw } = Responsive;
/**
 * Read once when the module loads, and spread into the styles below, so a later change of
 * alignment does not reach them.
 */
const text = typography();

/**
 * `title` takes the free width and so pushes the close button to the end of its row. `button` may
 * shrink, which leaves room for the picture beside it when the link's text is long.
 */
const styles = StyleSheet.create({
  card: {
    gap: rh(8),
    marginHorizontal: rw(16),
    padding: rw(16),
    borderRadius: rw(16),
    backgroundColor: COLORS.orange.o50,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  title: { flex: 1, ...letters('Bold', 16, COLORS.text.t900), ...text.alignStart },
  desc: { ...letters('Regular', 14, COLORS.text.t700), ...text.alignStart },
  below: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(12) },
  button: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(4), paddingVertical: rh(8) },
  buttonText: letters('Bold', 14, COLORS.orange.o600),
  bubble: { gap: rh(4), padding: rw(8), borderRadius: rw(8), backgroundColor: 'rgba(30, 30, 30, .95)' },
  bubbleText: letters('Bold', 10, '#fff'),
  bubbleButton: {
    ...letters('Bold', 8, '#fff'),
    paddingHorizontal: rw(8),
    borderRadius: rw(4),
    overflow: 'hidden',
    backgroundColor: COLORS.primary.orange,
  },
  steps: letters('Regular', 9, COLORS.gray.g300),
});

/** A still picture of the tour, not a control. */
const TourPicture = () => (
  <TrivonaView aria-hidden importantForAccessibility="no-hide-descendants" style={styles.bubble}>
    <TrivonaText style={styles.bubbleText}>{translate('more.tooltip.preview.title', true)}</TrivonaText>
    <TrivonaView style={styles.row}>
      <TrivonaText style={styles.bubbleButton}>{translate('tutorial.tooltip.btn.next.text')}</TrivonaText>
      <TrivonaText style={styles.steps}>{`1/${getWorkoutsProgramTooltips().length}`}</TrivonaText>
    </TrivonaView>
  </TrivonaView>
);

/** Offers the workout tour again to users who have left it. */
export function WorkoutOnboardingStarter() {
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  const { isWorkoutTooltipsDismissed } = useTooltipsSelector();
  // Undefined counts as not hidden, so the card shows until it is closed.
  const isHidden = useSelector(({ globalState }: RootState) => globalState.isWorkoutOnboardingStarterHidden);
  // Must stay below the hooks, because React needs the same hooks in every render. Someone who
  // finished the tour without dismissing it gets no card.
  if (!isWorkoutTooltipsDismissed || isHidden) return null;

  // Shared by the card and the link in it, so both ways of starting do the same.
  const replay = () => {
    services.FacebookManager.event('replayworkoutonboarding', { status: 'replay' });
    // Both flags have to be cleared, since either one alone keeps `WorkoutOnBoardingTooltip` from
    // showing its bubble. The call is not awaited, so navigation follows at once.
    void root.dispatch(
      updateUserInfo({ isWorkoutTooltipsFinished: false, isWorkoutTooltipsDismissed: false }),
    );
    // Comes before the navigation, so that the reset has been dispatched by the time the landing
    // screen is asked for.
    root.dispatch(resetOnBoardingTooltips());
    navigation.navigate('Landing');
  };
  // Leaves `isWorkoutTooltipsDismissed` alone: the bubbles stay away, and only the offer to replay
  // them goes.
  const close = () => {
    services.FacebookManager.event('replayworkoutonboarding', { status: 'dismiss' });
    root.dispatch(setIsWorkoutOnboardingStarterHidden(true));
  };
  return (
    // The whole card takes the touch; the link in it is what screen readers and keyboards find.
    <TrivonaPressable accessible={false} focusable={false} style={styles.card} onPress={replay}>
      <TrivonaView style={styles.row}>
        <SVG.BookSVG width={rw(24)} height={rw(24)} fill={COLORS.orange.o600} />
        <TrivonaText style={styles.title}>
          {translate('more.workout.onboarding.starter.title', true)}
        </TrivonaText>
        <CloseButton size={rw(18)} color={COLORS.text.t500} onPress={close} />
      </TrivonaView>
      <TrivonaText style={styles.desc}>{translate('more.workout.onboarding.starter.desc', true)}</TrivonaText>
      <TrivonaView style={styles.below}>
        <FadingButton style={styles.button} onPress={replay}>
          <TrivonaText style={styles.buttonText}>
            {translate('more.workout.onboarding.starter.btn', true)}
          </TrivonaText>
          <SVG.ChevronRightSVG
            width={rw(16)}
            height={rw(16)}
            fill={COLORS.orange.o600}
            style={common.switchReverse}
          />
        </FadingButton>
        <TourPicture />
      </TrivonaView>
    </TrivonaPressable>
  );
}
