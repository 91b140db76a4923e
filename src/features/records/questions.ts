import type { TextKey } from '../../i18n';

interface Question {
  id: number;
  question: TextKey;
  answer: TextKey;
}

export const FAQ: Question[] = [
  { id: 1, question: 'weightLogging.faq.question.1', answer: 'weightLogging.faq.answer.1' },
  { id: 2, question: 'weightLogging.faq.question.2', answer: 'weightLogging.faq.answer.2' },
  { id: 3, question: 'weightLogging.faq.question.3', answer: 'weightLogging.faq.answer.3' },
];
