/*
 * Tests the workout popup from the hook through to the store. A bare host screen renders the
 * hook's popup and exposes its toggle, which stands in for the button of a real page. Each test
 * opens the popup for a given user info and looks at the result.
 */
import { act, screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { Screen, type ScreenNavigation } from '../../../widgets/screen';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { useWorkoutSystem } from './useWorkoutSystem';

/**
 * Set again at each render of the host, so it holds the toggle that belongs to the latest state.
 */
let toggle: () => void;

function Host({ navigation }: { navigation: ScreenNavigation }) {
  const popup = useWorkoutSystem(navigation);
  toggle = popup.togglePopup;
  return <Screen navigation={navigation} popup={popup} />;
}

beforeEach(() => void jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

async function open(info: UserInfo) {
  const opened = await openOnline(Host, {
    others: ['Wizard'],
    state: { appState: { appLang: 'en', selectedLanguage: 3, user: { info } } },
  });
  // Runs outside of an event handler, so act is needed to apply the state change before the
  // checks.
  act(toggle);
  return opened;
}

test('a user who wants to train in another way begins with the quiz', async () => {
  const { store, shown } = await open({
    pref: 'gym',
    place: 'home',
    training_target: 'تمارين من 41-60 دقيقة',
  });
  // The Arabic target comes out as an English period, and the next check finds the gym text
  // although the place is "home".
  expect(screen.getByText('Workout system: 41 - 60 min')).toBeTruthy();
  expect(screen.getByText(/^Weights and machines/)).toBeTruthy();
  await press('Change workout system', 1000);
  expect([shown()[0], store.getState().appState.fromResetProgram, events]).toEqual([
    'Wizard',
    true,
    [['initiateworkoutgoalchange']],
  ]);
});

test('there is nothing to open for a way of training that is not known', async () => {
  // The known place doesn't make up for the unknown preference, so the toggle leaves the popup
  // closed.
  await open({ pref: 'swimming', place: 'home' });
  expect(screen.queryByText('Your own workout system')).toBeNull();
});
