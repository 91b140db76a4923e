// Platform components that need little or nothing of our own, under the names that the screens use.
export { View as TrivonaView } from 'react-native';
export { TrivonaPressable } from './TrivonaPressable';
