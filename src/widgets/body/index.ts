/** The entry of weight and body fat: `BodyValuePopup` asks for the value, `logBody` saves and reports it. */

export { BodyValuePopup } from './BodyValuePopup';
export { logBody, logMeasures, reportMeasure, reportWaitingMeasures } from './logBody';
export { UpdateUserBlockerPop } from './UpdateUserBlockerPop';
