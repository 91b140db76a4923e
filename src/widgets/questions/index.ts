export { AnswerSelector } from './AnswerSelector';
export { Question } from './Question';
export { QuestionsProgress } from './QuestionsProgress';
export { speakToWoman } from './speakTo';
