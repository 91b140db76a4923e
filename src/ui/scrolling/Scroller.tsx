export { ScrollView as Scroller } from 'react-native';
