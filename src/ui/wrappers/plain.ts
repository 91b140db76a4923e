// The platform's controls that need nothing of ours, under the names that screens use.
export { View as TrivonaView } from 'react-native';
export { TrivonaPressable } from './TrivonaPressable';
