/*
 * Asks for a level with a slider, once for training and once for daily activity. Both inputs send
 * the number together with its label as text, and profile.ts writes both into the same field,
 * `level`.
 */
import type { TextKey } from '../../../i18n';
import { LevelSlider, levelText, trainingLevelText, UserActivityLevel } from '../../../widgets/inputs';
import type { InputProps } from './types';

export const LevelInput = ({ step, value, onAnswer }: InputProps) => (
  <UserActivityLevel
    withSendButton
    withCard={false}
    label={step.summary}
    value={Number(value)}
    onPressSend={(level) => onAnswer({ value: level, text: trainingLevelText(level) })}
  />
);

/**
 * The slider and `levelText` get this same list, so its order decides both the label on the screen
 * and the text in the answer.
 */
const ACTIVITY: readonly TextKey[] = [
  'Chat.Nutration.ActivityLevel.1.label',
  'Chat.Nutration.ActivityLevel.2.label',
  'Chat.Nutration.ActivityLevel.3.label',
  'Chat.Nutration.ActivityLevel.4.label',
];

/** Asks how much the user moves in daily life, for the meal plan. */
export const NutrationActivityLevel = ({ step, value, onAnswer }: InputProps) => (
  <LevelSlider
    withSendButton
    withCard={false}
    label={step.summary}
    labels={ACTIVITY}
    ends={['Chat.Nutration.ActivityLevel.Limited', 'Chat.Nutration.ActivityLevel.Unlimited']}
    value={Number(value)}
    onPressSend={(level) => onAnswer({ value: level, text: levelText(ACTIVITY, level) })}
  />
);
