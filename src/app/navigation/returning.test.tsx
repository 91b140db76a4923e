import { NavigationContainer, type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { RouteArgs } from '../../runtime/routes';
import { createStack } from './createStack';
import { navigationRef } from './navigationRef';

type Navigation = NativeStackNavigationProp<ParamListBase>;

let navigations: Record<string, Navigation>;

const page = (name: string) => () => {
  navigations[name] = useNavigation<Navigation>();
  return <Text>{name}</Text>;
};

const Feeds = createStack({ Challenges: page('Challenges'), FeedDetails: page('FeedDetails') });
const Main = createStack({ First: page('First'), Second: page('Second'), Third: page('Third'), Feeds });

const go = (...visit: [name: string, params?: object]) =>
  act(() => navigationRef.navigate(...(visit as RouteArgs)));
const stack = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const top = () => navigationRef.getCurrentRoute();

beforeEach(() => {
  navigations = {};
  render(
    <NavigationContainer ref={navigationRef} navigationInChildEnabled>
      <Main />
    </NavigationContainer>,
  );
});

it('going to a page that is open returns to it with merged parameters and drops what lies above', () => {
  const record = { id: 7 };
  go('Second', { record, from: 'home' });
  const opened = top()?.key;
  go('Third');
  go('Second', { from: 'third' });
  expect(stack()).toEqual(['First', 'Second']);
  expect(top()).toMatchObject({ key: opened, params: { from: 'third' } });
  expect((top()?.params as { record?: object } | undefined)?.record).toBe(record);

  act(() => navigations.Second.push('Second'));
  expect(stack()).toEqual(['First', 'Second', 'Second']);
});

it('finds the pages of nested stacks by name, wherever the call comes from', () => {
  go('Feeds', { screen: 'FeedDetails', params: { post: 1 } });
  expect(top()).toMatchObject({ name: 'FeedDetails', params: { post: 1 } });
  // It is the only page of the nested stack, so going back leaves that stack.
  act(() => navigationRef.goBack());
  expect(stack()).toEqual(['First']);

  go('Feeds');
  go('FeedDetails', { post: 2 });
  go('Third');
  act(() => navigations.Third.navigate('Challenges'));
  expect(stack()).toEqual(['First', 'Feeds']);
  expect(top()?.name).toBe('Challenges');
  expect(screen.getByText('Challenges')).toBeTruthy();
});

it('a page of a nested stack gets nothing that an earlier visit brought for another one', () => {
  go('Feeds', { screen: 'FeedDetails', params: { post: 1 } });
  go('Feeds', { screen: 'Challenges' });
  expect(top()).toMatchObject({ name: 'Challenges', params: undefined });
});

it('a plain visit leaves a nested stack where it is, whatever an earlier visit named', () => {
  go('Feeds', { screen: 'FeedDetails' });
  go('Challenges');
  go('Third');
  go('Feeds', { from: 'third' });
  expect(top()?.name).toBe('Challenges');
});

it('an unknown name changes nothing', () => {
  const complain = jest.spyOn(console, 'error').mockImplementation(() => undefined);
  go('Second');
  go('Nowhere');
  expect(stack()).toEqual(['First', 'Second']);
  complain.mockRestore();
});
