export { BodyValuePopup } from './BodyValuePopup';
export { UpdateUserBlockerPop } from './UpdateUserBlockerPop';
