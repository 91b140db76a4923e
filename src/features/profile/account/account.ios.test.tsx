/*
 * Opens the account page by way of the settings, as a user would, against a test service that can
 * be told to fail. The cases cover the bounds of the name, a guest's name and the way to the
 * deletion page. Each test starts with a faked clock and a reset service, and real timers return
 * afterwards.
 */
import { screen } from '@testing-library/react-native';
import type { UserInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { openOnline, press, sent, service, type } from '../../../widgets/screen/testing';
import { Settings } from '../settings/Settings';
import { EditProfile } from './EditProfile';

const FAULT = /must have 3 to 50 characters/;
const SAVED = 'Your account has been updated';

beforeEach(() => {
  fakeTime();
  service.reset();
});
afterEach(() => jest.useRealTimers());

/**
 * The two others are given by name alone: a test checks that they are reached, not what they show.
 */
const open = (info: UserInfo, isMember = false) =>
  openOnline(Settings, {
    screens: { EditProfile },
    others: ['ProfileDeletion', 'ChangePassword'],
    state: {
      appState: {
        ac: service.tokenOf('member'),
        appLang: 'en',
        selectedLanguage: 3,
        user: { id: 200, email: 'sara@example.com', info },
      },
      subsState: { currentSubInfo: { status: isMember ? 1 : 0 } },
    },
  });

test('a name is saved within its bounds, and not called saved when it is not', async () => {
  const { shown } = await open({ name: 'Sara', reg_method: 'email' }, true);
  expect(screen.queryByText('Delete account')).toBeNull();
  await press('Account');
  expect(screen.getByLabelText('E-mail').props).toMatchObject({ value: 'sara@example.com', editable: false });
  // One character too few, blanks alone, and one too many. None of them may lead to a request.
  for (const name of ['Sa', '    ', 'S'.repeat(51)]) {
    await type('Name', name);
    await press('Save');
    screen.getByText(FAULT);
  }
  expect(sent()).toEqual([]);

  await type('Name', 'S  ');
  // Fails a single time, so the second press of Save gets through with the same name.
  service.fault({ path: '/api/user/info', status: 500, times: 1 });
  await press('Save', 100);
  // The name was fine and the save failed, so neither message may show.
  expect([screen.queryByText(FAULT), screen.queryByText(SAVED)]).toEqual([null, null]);
  await press('Save', 100);
  screen.getByText(SAVED);
  expect(service.log.at(-1)?.body).toEqual({ info: { name: 'S  ', email: 'sara@example.com' } });
  await press('Password');
  expect(shown()).toEqual(['ChangePassword', undefined]);
});

test('a member who was a guest without a name begins with an empty one', async () => {
  await open({ name: 'Guest', reg_method: 'email' }, true);
  await press('Account');
  expect(screen.getByLabelText('Name').props.value).toBe('');
});

test('whoever is no member finds the way to delete the account', async () => {
  const { shown } = await open({ reg_method: 'google' });
  // This press is on the settings page and opens the account page; the next one is on the link
  // there, which exists on iOS only.
  await press('Delete account');
  expect(screen.queryByLabelText('E-mail')).toBeNull();
  await press('Delete account');
  expect(shown()[0]).toBe('ProfileDeletion');
});
