import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { Provider } from 'react-redux';
import { store } from '../../store';
import { createStack } from '../navigation/createStack';
import { navigationRef } from '../navigation/navigationRef';
import { SplashScreen } from './SplashScreen';

jest.mock('./Splash', () => ({
  Splash: class {
    mount() {}
    leave() {}
  },
}));
jest.mock('../navigation/routes', () => {
  const screenToLoad = { preload: () => undefined };
  return { rootRoutes: { Tabbed: screenToLoad, Intro: screenToLoad } };
});

const Main = createStack({ Home: SplashScreen, Tabbed: () => null });

test('tells how the update goes, and leaves the status bar to the screen that covers it', () => {
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Main />
      </NavigationContainer>
    </Provider>,
  );
  act(() => void store.dispatch({ type: 'CPState', message: '[ %50 ]', value: 0 }));
  expect(screen.getByText('[ %50 ]')).toBeVisible();
  const bars = () => screen.UNSAFE_queryAllByType(StatusBar).map(({ props }) => props.barStyle);
  expect(bars()).toEqual(['light-content']);
  act(() => navigationRef.navigate('Tabbed'));
  expect(bars()).toEqual([]);
});
