import type { TextKey } from '../../../i18n';

/** The buttons that an answer can have instead of a text. */
export type ControlName = 'VideoPlayerType' | 'DisableCache' | 'ResetWorkout';

export interface Question {
  question: string;
  /** A text, or the name of a button that solves the problem. */
  answer: string;
  links?: { text: string; url: string }[];
  platform?: 'android' | 'ios';
  /** "support": about the coach team, and hidden from users who have none. */
  id?: string | number;
}

type CommonQuestion = Question & { question: TextKey; answer: TextKey | ControlName };

/** The built-in questions. The texts are translation keys. */
export const commonQuestions: CommonQuestion[] = [
  {
    question: 'common.questions.first.question',
    answer: 'common.questions.first.answer',
    links: [
      {
        text: 'Journal of the International Society Of Sports Nutrition',
        url: 'https://doi.org/10.1186/s12970-017-0177-8',
      },
    ],
  },
  { question: 'common.questions.second.question', answer: 'common.questions.second.answer' },
  { question: 'common.questions.third.question', answer: 'common.questions.third.answer' },
  { question: 'common.questions.fourth.question', answer: 'common.questions.fourth.answer' },
  { question: 'common.questions.fifth.question', answer: 'common.questions.fifth.answer', id: 'support' },
  { question: 'common.questions.seventh.question', answer: 'VideoPlayerType', platform: 'android' },
  { question: 'common.questions.eighth.question', answer: 'DisableCache' },
  { question: 'common.questions.ninth.question', answer: 'ResetWorkout' },
];
