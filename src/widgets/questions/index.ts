export { AnswerSelector } from './AnswerSelector';
export { NextButton } from './NextButton';
export { Question } from './Question';
export { QuestionsProgress } from './QuestionsProgress';
export { speakToUser } from './speakTo';
