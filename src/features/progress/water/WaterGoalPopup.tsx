/*
 * Draws the popup in which the water goal is raised or lowered step by step and then saved. It
 * keeps no state: value, limits, warning and visibility all come from the `useWaterGoal` of the
 * parent, and each press goes back to it. The hook is imported as a type only.
 */
import { StyleSheet } from 'react-native';
import { fillIn, shownNumber, translate } from '../../../i18n';
import {
  ActionBtn,
  AnnouncedText,
  AppColors,
  LeftToRight,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  TypedModal,
} from '../../../ui';
import { type IconKey, MODALS_TYPES, SVG } from '../../../ui/assets';
import type { useWaterGoal } from './useWaterGoal';

const { rh, rw } = Responsive;

const BADGE = rw(72);
/**
 * Scales with the screen, but never falls below 48, so the buttons stay large enough to hit on a
 * small phone.
 */
const BUTTON = Math.max(rw(56), 48);

/**
 * `minWidth` of the amount serves the same end as the fixed height of the note: the buttons keep
 * their place when the number grows from four digits to five, as long as it fits that width.
 */
const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(8), paddingHorizontal: rw(24), paddingVertical: rh(24) },
  badge: {
    width: BADGE,
    height: BADGE,
    borderRadius: BADGE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#28cbff',
  },
  title: { ...letters('Bold', 20, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'center' },
  // The same height with and without the note, so that nothing moves under the finger.
  note: {
    alignSelf: 'stretch',
    justifyContent: 'center',
    height: Math.max(rh(40), 32),
    borderRadius: rw(8),
  },
  warning: { backgroundColor: AppColors.red20 },
  noteText: { ...letters('SemiBold', 14, AppColors.Error), textAlign: 'center' },
  counter: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: rw(16) },
  amount: { ...letters('Bold', 44, AppColors.primaryJetBlack), minWidth: rw(140), textAlign: 'center' },
  step: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: rh(8), borderRadius: 27 },
});

interface StepProps {
  icon: IconKey;
  label: string;
  /**
   * Changes only the colour of the icon. Whether the button can be pressed is up to `disabled`.
   */
  isAtLimit: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/**
 * `disabled` and `onPress` go on to the pressable unchanged within `target`.
 */
function Step({ icon, label, isAtLimit, ...target }: StepProps) {
  const Icon = SVG[icon];
  return (
    <TrivonaPressable
      {...target}
      accessibilityRole="button"
      accessibilityLabel={label}
      style={({ pressed }) => [styles.step, pressed && styles.pressed]}
    >
      <Icon width={rw(36)} height={rw(36)} fill={isAtLimit ? AppColors.black60 : AppColors.black50} />
    </TrivonaPressable>
  );
}

/**
 * The two buttons treat their limits differently. The one for more is disabled at `maxValue`,
 * which `increase` reaches exactly because it cuts off there. The one for less stays enabled at
 * `minValue`, since that press is what brings up the warning. The warning names `minValue` and not
 * a fixed number: for a user whose goal was 2000 ml on opening the screen, it says 2,000. Its text
 * element stays mounted while empty, and only the content changes. Closing the popup without the
 * button at the bottom saves nothing.
 */
export const WaterGoalPopup = ({ goal }: { goal: ReturnType<typeof useWaterGoal> }) => (
  <TypedModal
    withCorner
    type={MODALS_TYPES.POPUP}
    show={goal.display}
    togglePopup={goal.onClose}
    label={translate('goalTracking.waterLabel.title')}
  >
    <TrivonaView style={styles.content}>
      <TrivonaView style={styles.badge}>
        <SVG.CupIcon width={rw(36)} height={rw(36)} fill="#fff" />
      </TrivonaView>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('goalTracking.waterLabel.title')}
      </TrivonaText>
      <TrivonaText style={styles.text}>{translate('goalTracking.water.recommendation')}</TrivonaText>
      <TrivonaView style={[styles.note, goal.displayWarning && styles.warning]}>
        <AnnouncedText kind="notice" style={styles.noteText}>
          {goal.displayWarning &&
            fillIn(translate('goalTracking.water.note'), '###', shownNumber(goal.minValue))}
        </AnnouncedText>
      </TrivonaView>
      <LeftToRight style={styles.counter}>
        <Step
          icon="DecreaseIcon"
          label={translate('goalTracking.water.less')}
          isAtLimit={goal.value === goal.minValue}
          onPress={goal.decrease}
        />
        <AnnouncedText kind="value" style={styles.amount}>
          {shownNumber(goal.value)}
        </AnnouncedText>
        <Step
          icon="IncreaseIcon"
          label={translate('goalTracking.water.more')}
          isAtLimit={goal.value === goal.maxValue}
          disabled={goal.value === goal.maxValue}
          onPress={goal.increase}
        />
      </LeftToRight>
      <TrivonaText style={styles.text}>{translate('goalTracking.waterUnit.ml')}</TrivonaText>
      <ActionBtn
        text={translate('goalTracking.water.chooseGoal')}
        style={styles.button}
        onPress={goal.onSubmit}
      />
    </TrivonaView>
  </TypedModal>
);
