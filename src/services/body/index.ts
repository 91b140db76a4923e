export { logBody, logMeasures } from './logBody';
export { reportMeasure } from './reportMeasure';
