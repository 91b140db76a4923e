/** Only checked by the compiler, never run: it reports each `@ts-expect-error` below that has no error. */
import { useNavigation } from '@react-navigation/native';
import { getParam } from '../../helpers/routeParams';
import type { ScreenProps } from '../../runtime/routes';
import { resetTo } from '../../widgets/screen';

export function fromScreen(props: ScreenProps<'Chat'>): void {
  const { navigation } = props;
  navigation.navigate('Chat', { flow: 'workouts' });
  // @ts-expect-error no such route
  navigation.navigate('Chats');
  // @ts-expect-error no such parameter
  navigation.navigate('Chat', { flows: 'workouts' });
  // @ts-expect-error a parameter is missing
  navigation.navigate('OtpScreen');
  // @ts-expect-error no such route
  navigation.replace('Wizzard');
  // @ts-expect-error no such route
  navigation.reset({ index: 0, routes: [{ name: 'Tabed' }] });
  // @ts-expect-error no such parameter
  resetTo(navigation, 'Tabbed', { goto: 'More' });
  // @ts-expect-error no such parameter
  getParam(props, 'flows', 'all');
}

export function useFromAnywhere(): void {
  const navigation = useNavigation();
  navigation.navigate('WorkoutsNavigator', { screen: 'Workouts' });
  // @ts-expect-error no such route
  navigation.navigate('Chats');
  // @ts-expect-error no such parameter
  navigation.navigate('Tabbed', { goto: 'More' });
  // @ts-expect-error no such tab
  navigation.navigate('Tabbed', { goTo: 'Moore' });
  // @ts-expect-error no such page in this stack
  navigation.navigate('WorkoutsNavigator', { screen: 'Challenges' });
}

export function fromNestedPage({ navigation }: ScreenProps<'Workouts'>): void {
  navigation.push('Workouts');
  // @ts-expect-error no such route
  navigation.navigate('Workout');
  // @ts-expect-error no such page in this stack
  navigation.navigate('FeedsNavigator', { screen: 'Challenge' });
}

export function fromTab({ navigation }: ScreenProps<'More'>): void {
  navigation.navigate('ContactSupport');
  // @ts-expect-error tabs can't be replaced
  navigation.replace('ContactSupport');
}
