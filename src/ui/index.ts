export { TouchableHighlight as TrivonaTouchableHighlight } from 'react-native';
export * from './basics';
export * from './components';
export { SoundManager, type SoundName } from './SoundManager';
export { offsetFromStart } from './scrolling/metrics';
export * from './windows';
export { AnnouncedText } from './wrappers/AnnouncedText';
export { TrivonaFlatList, type TrivonaFlatListProps } from './wrappers/TrivonaFlatList';
export { TrivonaKeyboardAvoidingView } from './wrappers/TrivonaKeyboardAvoidingView';
export { TrivonaModal, type TrivonaModalProps } from './wrappers/TrivonaModal';
export { TrivonaRefreshControl } from './wrappers/TrivonaRefreshControl';
export { TrivonaSwitch } from './wrappers/TrivonaSwitch';
export { TrivonaTextInput, type TrivonaTextInputProps } from './wrappers/TrivonaTextInput';
export {
  TrivonaTouchableWithoutFeedback,
  type TrivonaTouchableWithoutFeedbackProps,
} from './wrappers/TrivonaTouchableWithoutFeedback';
