import type { TextKey } from '../../i18n';
import { LevelSlider, type LevelSliderProps, levelText } from './LevelSlider';

const LABELS: readonly TextKey[] = [
  'user.activity.level.normalized.1.text',
  'user.activity.level.normalized.2.text',
  'user.activity.level.normalized.3.text',
  'user.activity.level.normalized.4.text',
];

/** The training level of a value from 25 to 100, in the user's words. */
export const trainingLevelText = (value: number): string => levelText(LABELS, value);

/** How well trained the user is. */
export const UserActivityLevel = (props: LevelSliderProps) => (
  <LevelSlider labels={LABELS} ends={['beginner.text', 'professional.text']} {...props} />
);
