/*
 * Draws the checklist of first steps: a header with the coach, one card for each step with a tick
 * beside it, and a link for leaving the list. The steps and the progress come in through the
 * props, and a press hands the step's id back to the caller, so nothing is saved here. The only
 * state is whether the confirmation sheet is open. Leaving takes two presses: the link opens the
 * sheet, and its positive answer runs `skip`, which reports the event, closes the sheet and calls
 * `onSkip`.
 */
import { type ReactNode, use, useState } from 'react';
import { StyleSheet } from 'react-native';
import { type GenderedKey, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import {
  AppColors,
  CardContainer,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaImage,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { ConfirmationSheet } from '../../../widgets/popups/ConfirmationSheet';
import type { BoardingStep } from './steps';

const { rh, rw } = Responsive;
const { alignStart } = typography();
/**
 * An `openTick` needs this size too, because `styles.line` finds the tick's middle with it: for a
 * size of 24 the line starts at 11 and is 2 wide, so it is centred on 12.
 */
export const TICK = rw(24);

/**
 * The line hangs out of its row by 64% of the row's height. In a row 100 high with a gap of 16 it
 * runs from 50 to 164, while the middle of the next tick is at 166, so its end lies beneath that
 * tick. The tick's white background hides it there. Much lower rows or a larger gap would leave a
 * hole before the next tick.
 */
const styles = StyleSheet.create({
  page: { padding: rw(16), gap: rh(16) },
  header: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  words: { flex: 1, gap: rh(4) },
  title: { ...letters('Bold', 20, COLORS.text.t900), ...alignStart },
  subTitle: { ...letters('Regular', 14, COLORS.text.t500), ...alignStart },
  coach: { width: rw(96), height: rw(96) },
  row: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  // The line from this tick to the next one, which covers its end.
  line: { position: 'absolute', top: '50%', bottom: '-64%', start: TICK / 2 - 1, width: 2 },
  dashes: { width: '100%', height: '100%' },
  tick: { backgroundColor: COLORS.primary.white },
  card: { flex: 1, marginBottom: 0 },
  step: { flexDirection: 'row', alignItems: 'center', gap: rw(12), padding: rw(12) },
  picture: { width: rw(72), height: rw(72) },
  stepTitle: { flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  icon: { width: rw(18), height: rw(18) },
  small: { ...letters('SemiBold', 13, COLORS.text.t500), ...alignStart },
  main: { ...letters('Bold', 16, COLORS.text.t900), ...alignStart },
  call: { ...letters('Bold', 14, AppColors.pumpkinOrange), ...alignStart },
  skip: { alignSelf: 'center', padding: rw(12) },
  skipText: letters('SemiBold', 15, COLORS.text.t500),
});

interface StepsListProps {
  title: GenderedKey;
  subTitle: GenderedKey;
  steps: readonly BoardingStep[];
  /**
   * Ids of steps, not positions in `steps`. Their order doesn't matter, and ids that aren't in
   * `steps` have no effect.
   */
  done: readonly number[];
  /** Shown for steps that aren't done yet. */
  openTick: ReactNode;
  hasLine?: boolean;
  /**
   * Gets the step's id, also for a step that is done, since its card can still be pressed.
   */
  onPress: (id: number) => void;
  /** For analytics: the kind of user who skips the list. */
  kind: 'paid' | 'free';
  /**
   * Runs only after the user has confirmed, when the event has been reported.
   */
  onSkip: () => void;
}

const Done = () => <SVG.CheckedSVG width={TICK} height={TICK} fill="#00C853" />;

export function StepsList(props: StepsListProps) {
  const { steps, done, onPress, onSkip } = props;
  const { common } = use(ThemeContext);
  const [isAsking, setAsking] = useState(false);
  // Closes the sheet and changes nothing else, so the user is back at the same list.
  const stay = () => setAsking(false);
  function skip(): void {
    services.FacebookManager.event('Skiponboarding', { type: props.kind });
    stay();
    onSkip();
  }
  // Within a row the line comes before the tick, because later siblings are painted over earlier
  // ones. The last row has no line: of four steps, those at places 0 to 2 draw one. Texts with a
  // `GenderedKey` are translated with `true` as the second argument, unlike the plain `title` of a
  // step.
  return (
    <TrivonaView style={styles.page}>
      <TrivonaView style={styles.header}>
        <TrivonaView style={styles.words}>
          <TrivonaText accessibilityRole="header" style={styles.title}>
            {translate(props.title, true)}
          </TrivonaText>
          <TrivonaText style={styles.subTitle}>{translate(props.subTitle, true)}</TrivonaText>
        </TrivonaView>
        <TrivonaImage
          source={State.getUserGender() === 'male' ? IMAGES.coachMale : IMAGES.coachFemale}
          resizeMode="contain"
          style={[styles.coach, common.reverse]}
        />
      </TrivonaView>
      {steps.map(({ id, title, mainTitle, callToAction, icon, picture }, place) => (
        <TrivonaView key={id} style={styles.row}>
          {props.hasLine && place < steps.length - 1 && (
            <TrivonaView style={styles.line}>
              <TrivonaImage source={IMAGES.dashes} style={styles.dashes} />
            </TrivonaView>
          )}
          <TrivonaView style={styles.tick}>{done.includes(id) ? <Done /> : props.openTick}</TrivonaView>
          <CardContainer withShadow style={styles.card}>
            <FadingButton
              aria-checked={done.includes(id)}
              accessibilityRole="checkbox"
              style={styles.step}
              onPress={() => onPress(id)}
            >
              <TrivonaView style={styles.words}>
                <TrivonaView style={styles.stepTitle}>
                  <TrivonaImage source={icon} resizeMode="contain" style={styles.icon} />
                  <TrivonaText style={styles.small}>{translate(title)}</TrivonaText>
                </TrivonaView>
                <TrivonaText style={styles.main}>{translate(mainTitle, true)}</TrivonaText>
                <TrivonaView style={styles.stepTitle}>
                  <TrivonaText style={styles.call}>{translate(callToAction, true)}</TrivonaText>
                  <TrivonaView style={common.reverse}>
                    <SVG.ChevronLeftSVG width={rw(16)} height={rw(16)} fill={AppColors.pumpkinOrange} />
                  </TrivonaView>
                </TrivonaView>
              </TrivonaView>
              <TrivonaImage source={picture} resizeMode="contain" style={[styles.picture, common.reverse]} />
            </FadingButton>
          </CardContainer>
        </TrivonaView>
      ))}
      <FadingButton style={styles.skip} onPress={() => setAsking(true)}>
        <TrivonaText style={styles.skipText}>{translate('OnBoarding.main.skipTour')}</TrivonaText>
      </FadingButton>
      <ConfirmationSheet
        show={isAsking}
        onClose={stay}
        isGenderTranslate
        emoji="🤔"
        title="OnBoarding.Confirmation.title"
        subtitle="OnBoarding.Confirmation.subTitle"
        positiveText="OnBoarding.Confirmation.button.positive"
        negativeText="OnBoarding.Confirmation.button.negative"
        onPositive={skip}
      />
    </TrivonaView>
  );
}
