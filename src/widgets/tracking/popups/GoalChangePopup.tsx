import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Unit } from '../../../helpers/withUnit';
import { State } from '../../../store/state';
import {
  ActionBtn,
  AnnouncedText,
  AppColors,
  letters,
  PopupContainer,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import type { IconComponent } from '../../../ui/assets';
import { NumericStepper } from '../stepper/NumericStepper';

const { rh, rw } = Responsive;

const CIRCLE = rw(72);
const ICON = rw(36);

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: rh(8), paddingHorizontal: rw(24), paddingVertical: rh(24) },
  circle: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  title: { ...letters('Bold', 20, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'center' },
  error: {
    alignSelf: 'stretch',
    paddingHorizontal: rw(12),
    paddingVertical: rh(8),
    borderRadius: rw(8),
    backgroundColor: AppColors.red10,
  },
  errorText: { ...letters('SemiBold', 14, AppColors.red500), textAlign: 'center' },
  invalid: { color: AppColors.red90 },
  stepper: { alignSelf: 'stretch' },
  // As high as a finger needs, also on a small phone.
  button: { alignSelf: 'stretch', minHeight: 48, borderRadius: 27 },
  held: { opacity: 0.4 },
});

export interface GoalChangePopupProps {
  goalChangeVisible: boolean;
  /** The last choice is being saved. */
  isBusy?: boolean;
  /** Called when the user closes the popup. */
  toggleGoalChange: () => void;
  SVGIcon: IconComponent;
  themeColor: string;
  metricTargetText: string;
  metricTargetSubText?: string;
  /** Only shown to users in a running challenge. */
  updateWeightHintText?: string;
  /** Where the stepper starts at each opening. */
  userValue?: number;
  min?: number;
  max?: number;
  step?: number;
  isFractional?: boolean;
  fractionStep?: number;
  gran?: Unit;
  checkValue_Fn?: (value: number) => boolean;
  /** Shown while `checkValue_Fn` returns false. */
  errorMessage?: string;
  buttonText: string;
  /** Called for each step. */
  onStep?: (value: number) => void;
  /** Called with the stepper's number. The caller rounds and saves it, and closes the popup. */
  onSelect: (value: number) => void;
}

function Content(props: GoalChangePopupProps) {
  const { SVGIcon, themeColor, updateWeightHintText, checkValue_Fn } = props;
  // The stepper starts within the bounds, also if there is no value yet.
  const { userValue = 0, min = userValue, max = userValue } = props;
  const [value, setValue] = useState(Math.min(Math.max(userValue, min), Math.max(max, min)));
  const isInvalid = checkValue_Fn !== undefined && !checkValue_Fn(value);
  const isInChallenge = State.isUserHaveChallenges() && State.shouldUpateMetricPoints();
  return (
    <TrivonaView style={styles.content}>
      <TrivonaView style={[styles.circle, { backgroundColor: themeColor }]}>
        <SVGIcon width={ICON} height={ICON} fill="#fff" />
      </TrivonaView>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {props.metricTargetText}
      </TrivonaText>
      {Boolean(props.metricTargetSubText) && (
        <TrivonaText style={styles.text}>{props.metricTargetSubText}</TrivonaText>
      )}
      {Boolean(updateWeightHintText) && isInChallenge && (
        <TrivonaText style={styles.text}>{updateWeightHintText}</TrivonaText>
      )}
      {isInvalid && (
        <TrivonaView style={styles.error}>
          <AnnouncedText style={styles.errorText}>{props.errorMessage}</AnnouncedText>
        </TrivonaView>
      )}
      <TrivonaView style={styles.stepper}>
        <NumericStepper
          value={value}
          min={props.min}
          max={props.max}
          step={props.step}
          fractionStep={props.fractionStep}
          isFractional={props.isFractional}
          gran={props.gran}
          textStyle={isInvalid && styles.invalid}
          onChange={(next) => {
            setValue(next);
            props.onStep?.(next);
          }}
        />
      </TrivonaView>
      <ActionBtn
        text={props.buttonText}
        disabled={isInvalid}
        style={[styles.button, isInvalid && styles.held]}
        onPress={() => props.onSelect(value)}
      />
    </TrivonaView>
  );
}

/** Asks for a goal or a new value. Each opening starts with `userValue`. */
export const GoalChangePopup = (props: GoalChangePopupProps) => (
  <PopupContainer
    withCorner
    busy={props.isBusy}
    show={props.goalChangeVisible}
    togglePopup={props.toggleGoalChange}
    label={props.metricTargetText}
  >
    <Content {...props} />
  </PopupContainer>
);
