export { Question } from './Question';
export { QuestionsProgress } from './QuestionsProgress';
export { speakToWoman } from './speakTo';
