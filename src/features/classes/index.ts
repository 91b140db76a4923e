export { ClassesFeedback } from './ClassesFeedback';
export { LiveClasses } from './LiveClasses';
