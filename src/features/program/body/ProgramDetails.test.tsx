/*
 * Opens the program screen with a user of 80 kg and 20% body fat, then checks the figures shown,
 * the way to the tabs and the empty case.
 */
import { screen } from '@testing-library/react-native';
import { events, openOnline, press, sent, service, wait } from '../../../widgets/screen/testing';
import { ProgramDetails } from './ProgramDetails';

// These two stay real so that asynchronous work can go on while the other timers stand still.
beforeEach(() => void jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const open = (program: object) =>
  openOnline(ProgramDetails, {
    params: { program },
    state: { appState: { selectedLanguage: 3, user: { info: { weight: 80, fat: 20 } } } },
  });

test('shows the program beside the body, and starts it', async () => {
  const { stack } = await open({ name: 'Lean start', info: { plan: [{ level: '1', head: 'Begin' }] } });
  // Water is 80 / 30 = 2.67 litres. The calories are worked out in the tests of the advice
  // functions.
  for (const text of ['Lean start', 'Begin', '2.67', '1473']) expect(screen.getByText(text)).toBeTruthy();
  service.log.length = 0;
  await press('Get it now');
  await wait(60_000);
  expect(events).toEqual([['homepageload']]);
  expect(sent()).not.toEqual([]);
  expect(stack()).toEqual(['Tabbed']);
});

// The program has a name but no info, which is enough to render nothing.
test('shows nothing without a program', async () => {
  await open({ name: 'Lean start' });
  expect(screen.queryByText('Lean start')).toBeNull();
});
