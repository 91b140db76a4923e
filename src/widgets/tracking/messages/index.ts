export type { HighlightMetric, HighlightResult } from './messagePictures';
export {
  getGlobalSmartMessage,
  getHighlightSmartMessage,
  getRestSmartMessage,
  type SmartMessage,
} from './smartMessages';
