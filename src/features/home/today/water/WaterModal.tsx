/*
 * Shows how much water was drunk today and lets the user change it. The amounts come in as props,
 * while the popup itself holds only the chosen quantity; the buttons hand that to the water log,
 * which changes the stored value. They don't pass on the amount they were drawn with, so two
 * presses before a redraw don't both start from the same old number. The gear closes the popup and
 * then leads to another screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { CUPmL, calcProgress, LARGE_BOTTLE_mL, SMALL_BOTTLE_mL } from '../../../../helpers/water';
import { shownNumber, translate } from '../../../../i18n';
import { State } from '../../../../store/state';
import {
  COLORS,
  letters,
  ProgressCircle,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
  TypedModal,
} from '../../../../ui';
import { MODALS_TYPES } from '../../../../ui/assets/modals';
import { type IconComponent, SVG } from '../../../../ui/assets/SVG';
import { useAnnounced } from '../../../../ui/useAnnounced';
import { FadingButton } from '../../../../ui/wrappers/FadingButton';
import { add, fillUp, takeBack } from './waterLog';

const { rh, rw } = Responsive;
const WATER = '#28cbff';
/**
 * Plain values for `ProgressCircle`, kept outside the component so that each render passes the
 * same object.
 */
const RING = { size: rw(160), thickness: rw(10), unfilledColor: COLORS.gray.g100, color: WATER };
const GEAR = rw(24);

const styles = StyleSheet.create({
  content: { paddingHorizontal: rw(20), paddingTop: rh(16), paddingBottom: rh(24), gap: rh(16) },
  settings: { position: 'absolute', zIndex: 1, top: rh(16), end: rw(20), padding: rw(8) },
  ring: { alignItems: 'center', gap: rh(4) },
  drunk: letters('Bold', 32, COLORS.text.t900),
  goal: letters('SemiBold', 14, COLORS.text.t500),
  row: { flexDirection: 'row', gap: rw(10) },
  option: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 56,
    paddingVertical: rh(8),
    paddingHorizontal: rw(4),
    borderWidth: 1.5,
    borderRadius: rw(14),
    borderColor: COLORS.gray.g200,
  },
  chosen: { borderColor: WATER, backgroundColor: '#eefaff' },
  pressed: { opacity: 0.6 },
  optionName: { ...letters('SemiBold', 13, COLORS.text.t700), textAlign: 'center' },
  quantity: { ...letters('Bold', 14, COLORS.text.t900), textAlign: 'center' },
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: rh(2),
    minHeight: 60,
    paddingHorizontal: rw(4),
    borderRadius: rw(14),
    backgroundColor: COLORS.gray.g100,
  },
  primary: { backgroundColor: COLORS.primary.orange },
  disabled: { backgroundColor: COLORS.gray.g50 },
  label: { ...letters('Bold', 13, COLORS.text.t700), textAlign: 'center' },
});

/**
 * A function and not a constant, so the texts are translated at each render and follow a change of
 * language. The large bottle is labelled in litres, but `quantity` is in millilitres for all
 * three, as the log expects.
 */
const getQuantities = () => [
  {
    type: translate('water.logging.modal.cup'),
    quantityText: `${shownNumber(CUPmL)} ${translate('water.logging.modal.ml')}`,
    quantity: CUPmL,
  },
  {
    type: translate('water.logging.modal.small.bottle'),
    quantityText: `${shownNumber(SMALL_BOTTLE_mL)} ${translate('water.logging.modal.ml')}`,
    quantity: SMALL_BOTTLE_mL,
  },
  {
    type: translate('water.logging.modal.large.bottle'),
    quantityText: `${shownNumber(LARGE_BOTTLE_mL / 1000)} ${translate('water.logging.modal.liter')}`,
    quantity: LARGE_BOTTLE_mL,
  },
];

interface Amounts {
  /** Today's, in millilitres. */
  drunk: number;
  /**
   * In millilitres, too, since it is compared directly with `drunk` to disable the buttons.
   */
  goal: number;
}

/**
 * Draws the ring with the amount inside and the goal below it. The two visible texts are pieces of
 * one sentence, so a screen reader is given the joined `amount` instead.
 */
function Drunk({ drunk, goal }: Amounts) {
  // Built apart from the amount because it is used twice: alone under the ring, and as the end of
  // the spoken text.
  const ofGoal = `${translate('count.of')} ${shownNumber(goal)} ${translate('water.logging.modal.ml')}`;
  const amount = `${shownNumber(drunk)} ${ofGoal}`;
  return (
    <TrivonaView {...useAnnounced(amount, 'value')} style={styles.ring}>
      <ProgressCircle
        label={translate('Waterneed.text')}
        percentage={calcProgress(drunk, goal) * 100}
        valueText={amount}
        style={RING}
      >
        <TrivonaText style={styles.drunk}>{shownNumber(drunk)}</TrivonaText>
      </ProgressCircle>
      <TrivonaText style={styles.goal}>{ofGoal}</TrivonaText>
    </TrivonaView>
  );
}

interface ButtonProps {
  label: string;
  Icon: IconComponent;
  isPrimary?: boolean;
  /**
   * Required, so that each button has to state when it has nothing to do.
   */
  disabled: boolean;
  onPress: () => void;
}

/**
 * One of the three buttons below the quantities. The action runs a frame after the press, so
 * whatever it reads from the store is the state at that later moment.
 */
function Button({ label, Icon, isPrimary, disabled, onPress }: ButtonProps) {
  // Disabled comes first: a primary button that is disabled gets the grey icon and label, not
  // white ones, which would vanish on its pale background. The style list below follows the same
  // precedence by putting `disabled` last.
  const colour = disabled ? COLORS.gray.g400 : isPrimary ? COLORS.primary.white : COLORS.text.t700;
  return (
    <FadingButton
      disabled={disabled}
      style={[styles.button, isPrimary && styles.primary, disabled && styles.disabled]}
      // Shows the press first, because counting the points for every cup takes a moment.
      onPress={() => requestAnimationFrame(onPress)}
    >
      <Icon width={rw(22)} height={rw(22)} fill={colour} />
      <TrivonaText style={[styles.label, { color: colour }]}>{label}</TrivonaText>
    </FadingButton>
  );
}

/**
 * `show` is owned by the caller; the popup can only ask for a change through `togglePopup`.
 */
interface WaterModalProps extends Amounts {
  show: boolean;
  togglePopup: () => void;
}

/** The popup for logging water. It remembers the chosen quantity. */
export function WaterModal({ show, togglePopup, drunk, goal }: WaterModalProps) {
  const navigation = useNavigation();
  // Starts at one cup. The state lives here and not inside the modal's content, so it stays as
  // long as this component is mounted, also while the popup is hidden.
  const [selected, select] = useState(CUPmL);
  // The timer of a pending move to the settings. A ref, because changing it needs no redraw.
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this, a popup unmounted within the 250 ms would still navigate afterwards.
  useEffect(() => () => clearTimeout(leaving.current), []);

  // Premium users get the detailed water screen, others the subscription page. Which of them
  // applies is decided when the timer fires, not at the press.
  const openSettings = () => {
    togglePopup();
    // A second press replaces the waiting timer, so the screen is opened once.
    clearTimeout(leaving.current);
    // After the popup has disappeared.
    leaving.current = setTimeout(
      () => navigation.navigate(State.isPremiumUser() ? 'WaterExpanded' : 'GoalTrackingPerUserSub'),
      250,
    );
  };

  // The buttons are limited by what was drunk before the press, not by the result. With 1,750 of
  // 2,000 ml, adding a bottle of 1,500 is allowed and gives 3,250; only then are both ways of
  // adding disabled. Taking back is possible as long as anything is left, even less than the
  // chosen quantity. The button that fills up ignores the choice.
  return (
    <TypedModal
      type={MODALS_TYPES.POPUP}
      withCorner
      show={show}
      togglePopup={togglePopup}
      label={translate('Waterneed.text')}
      maxHeight="90%"
    >
      <TrivonaView style={styles.content}>
        <Drunk drunk={drunk} goal={goal} />
        <FadingButton
          accessibilityLabel={translate('water.logging.modal.settings')}
          hitSlop={8}
          style={styles.settings}
          onPress={openSettings}
        >
          <SVG.SettingsModal width={GEAR} height={GEAR} fill={COLORS.text.t500} />
        </FadingButton>
        <TrivonaView
          role="radiogroup"
          aria-label={translate('water.logging.modal.quantity')}
          style={styles.row}
        >
          {getQuantities().map(({ type, quantityText, quantity }) => (
            <TrivonaPressable
              key={quantity}
              role="radio"
              aria-checked={quantity === selected}
              style={({ pressed }) => [
                styles.option,
                quantity === selected && styles.chosen,
                pressed && styles.pressed,
              ]}
              onPress={() => select(quantity)}
            >
              <TrivonaText style={styles.optionName}>{type}</TrivonaText>
              <TrivonaText style={styles.quantity}>{quantityText}</TrivonaText>
            </TrivonaPressable>
          ))}
        </TrivonaView>
        <TrivonaView style={styles.row}>
          <Button
            label={translate('water.logging.modal.minus')}
            Icon={SVG.RefreshModal}
            disabled={drunk <= 0}
            onPress={() => takeBack(selected)}
          />
          <Button
            isPrimary
            label={translate('water.logging.modal.add')}
            Icon={SVG.AddRoundSVG}
            disabled={drunk >= goal}
            onPress={() => add(selected)}
          />
          <Button
            label={translate('water.logging.modal.fully.add')}
            Icon={SVG.RightMark}
            disabled={drunk >= goal}
            onPress={fillUp}
          />
        </TrivonaView>
      </TrivonaView>
    </TypedModal>
  );
}
