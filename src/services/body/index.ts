export { logBody, logMeasures } from './logBody';
export { reportMeasure } from './reportMeasure';
export { lastSize } from './showMeasure';
