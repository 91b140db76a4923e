export { Pressable as TrivonaPressable } from 'react-native';
