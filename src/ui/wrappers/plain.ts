// The platform's controls that need nothing of ours, under the names that screens use.
export {
  Pressable as TrivonaPressable,
  TouchableHighlight as TrivonaTouchableHighlight,
  View as TrivonaView,
} from 'react-native';
