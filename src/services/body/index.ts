export { logBody, logMeasures, reportMeasure, reportWaitingMeasures } from './logBody';
