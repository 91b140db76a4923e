/*
 * Lists the phases of the program and the weeks that each one lasts, from which overview.ts makes
 * its texts.
 */
import type { Words } from '../words';

export const PHASE_WEEKS = 4;

export interface Phase {
  title: Words;
  description: Words;
  achievement: Words;
  emoji: string;
}

/**
 * The order counts, because number and weeks come from the index: the second phase ends in week (1
 * + 1) * 4 = 8.
 */
export const PHASES: readonly Phase[] = [
  {
    title: ['Start', 'البداية'],
    description: ['You learn the moves and build the habit.', 'تعلّم الحركات وتكوين العادة.'],
    achievement: ['More energy every day', 'نشاط أكثر كل يوم'],
    emoji: '💪',
  },
  {
    title: ['Build', 'البناء'],
    description: ['The workouts grow longer and stronger.', 'التمارين تصبح أطول وأقوى.'],
    achievement: ['A visible change', 'تغيير واضح في شكل الجسم'],
    emoji: '🔥',
  },
  {
    title: ['Shape', 'الرشاقة'],
    description: ['You reach your goal and keep it.', 'الوصول إلى هدفك والحفاظ عليه.'],
    achievement: ['Your goal reached', 'الوصول إلى هدفك'],
    emoji: '🏆',
  },
];
