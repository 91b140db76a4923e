export * from './plain';
export { TrivonaFlatList, type TrivonaFlatListProps } from './TrivonaFlatList';
export { type PictureSource, TrivonaImage, type TrivonaImageProps } from './TrivonaImage';
export { TrivonaKeyboardAvoidingView } from './TrivonaKeyboardAvoidingView';
export { TrivonaLoading } from './TrivonaLoading';
export { TrivonaModal, type TrivonaModalProps } from './TrivonaModal';
export { TrivonaRefreshControl } from './TrivonaRefreshControl';
export { TrivonaScrollView, type TrivonaScrollViewProps } from './TrivonaScrollView';
export { TrivonaSwitch } from './TrivonaSwitch';
export { TrivonaText, type TrivonaTextProps } from './TrivonaText';
export { TrivonaTextInput, type TrivonaTextInputProps } from './TrivonaTextInput';
export { TrivonaTouchableOpacity, type TrivonaTouchableOpacityProps } from './TrivonaTouchableOpacity';
export {
  TrivonaTouchableWithoutFeedback,
  type TrivonaTouchableWithoutFeedbackProps,
} from './TrivonaTouchableWithoutFeedback';
