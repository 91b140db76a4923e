/*
 * Opens the widget for two users in turn and checks that opening the card puts the hint away for
 * good. `open` sets user and subscription, `press` toggles the card, and the stored mark carries
 * the result from one mount to the next, so the order of the steps matters.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { translate } from '../../../i18n';
import { getDataFromLocalStorage } from '../../../store/localStorage';
import { events, openOnline, wait } from '../../screen/testing';
import { ProgressOverviewWidget } from './ProgressOverviewWidget';

const KEY = 'seenGoalTrackingTooltip@5';

beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate'] }));

const Page = () => (
  <ProgressOverviewWidget>
    <Text>details</Text>
  </ProgressOverviewWidget>
);
const open = (id: number, days = 0) =>
  openOnline(Page, {
    state: { appState: { user: { id } }, subsState: { subs: [{ id: 7, range: { days } }] as never } },
  });
const hint = () => screen.queryByText(translate('goalTracking.toolTip'));
const press = async () => {
  // The button has to report the state that the page shows, or this query finds nothing.
  fireEvent.press(screen.getByRole('button', { expanded: screen.queryByText('details') !== null }));
  await wait();
};

test('a press opens and closes the card, and ends the hint for this user', async () => {
  await open(5);
  expect([hint(), screen.queryByText('details')]).toEqual([expect.anything(), null]);
  await press();
  expect([hint(), screen.getByText('details')]).toEqual([null, expect.anything()]);
  expect(await getDataFromLocalStorage(KEY)).toBe(true);
  await press();
  expect(screen.queryByText('details')).toBeNull();
  const event = ['Expandwidget', { widgettype: 'homeexpanded' }];
  expect(events).toEqual([event, event]);

  // Unmounting drops the component's state, so the hint can stay away only through the stored
  // mark.
  screen.unmount();
  await open(5);
  expect(hint()).toBeNull();

  screen.unmount();
  // The mark of user 5 has another key, so here the 20 days of subscription have to hide the hint.
  await open(6, 20);
  expect(hint()).toBeNull();
});
