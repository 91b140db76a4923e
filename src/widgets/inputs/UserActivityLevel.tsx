import type { TextKey } from '../../i18n';
import { LevelSlider, type LevelSliderProps, levelText } from './LevelSlider';

const LABELS: readonly TextKey[] = [
  'user.activity.level.normalized.1.text',
  'user.activity.level.normalized.2.text',
  'user.activity.level.normalized.3.text',
  'user.activity.level.normalized.4.text',
];

/** The name of the training level for a value from 25 to 100. */
export const trainingLevelText = (value: number): string => levelText(LABELS, value);

/** Asks how well trained the user is. */
export const UserActivityLevel = (props: LevelSliderProps) => (
  <LevelSlider labels={LABELS} ends={['beginner.text', 'professional.text']} {...props} />
);
