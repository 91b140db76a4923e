/*
 * Opens the notification step with a chosen permission status, uses its buttons and checks the
 * next screen, its params and the recorded event. Spies on `getStatus` and `requestPermission`
 * stand in for the system, and both read what `openStep` has set. The spy on `addEventListener`
 * collects the listeners of the screen, through which `returnToApp` plays a trip to the settings.
 */
import { act } from '@testing-library/react-native';
import { AppState as PhoneState } from 'react-native';
import { notifications } from '../../../platform/notifications';
import type { NotificationStatus } from '../../../platform/notifications.types';
import { events, press, wait } from '../../../widgets/screen/testing';
import { open } from '../testing';
import { AllowNotifications } from './AllowNotifications';

jest.mock('../../../platform/systemSettings', () => ({ openAppSettings: async () => undefined }));

const status = jest.spyOn(notifications, 'getStatus');
const request = jest.spyOn(notifications, 'requestPermission');
const listen = jest.spyOn(PhoneState, 'addEventListener');

const trainer = { id: 9, info: { name: 'Omar' } };
const ENABLE = 'Turn on notifications';
const LATER = 'Later';

async function openStep(now: NotificationStatus, answer: NotificationStatus = now) {
  status.mockResolvedValue(now);
  // The answer also becomes the status, as after a real dialog: from 'undetermined' with the
  // answer 'granted', each check after the request reports 'granted'.
  request.mockImplementation(async () => {
    status.mockResolvedValue(answer);
    return answer;
  });
  // Without this, `returnToApp` would also call listeners that screens of earlier tests have
  // added.
  listen.mockClear();
  return open(AllowNotifications, undefined, { selectedLanguage: 3, trainers: [trainer] });
}

/** The user comes back from the system's dialog or settings. */
async function returnToApp(): Promise<void> {
  const report = listen.mock.calls.filter(([event]) => event === 'change').map(([, listener]) => listener);
  await act(async () => {
    // All listeners hear 'inactive' before any hears 'active', so each sees the app leave and then
    // come back.
    for (const state of ['inactive', 'active'] as const) for (const tell of report) tell(state);
  });
  await wait();
}

const next = (later: boolean) => ['Register', { profile: trainer, allowNotificationPermissionLater: later }];

it.each<[string, NotificationStatus, NotificationStatus, string, boolean]>([
  ['granted', 'undetermined', 'granted', ENABLE, false],
  ['refused', 'undetermined', 'blocked', ENABLE, true],
  ['put off', 'undetermined', 'undetermined', LATER, true],
])('%s: goes on', async (_, now, answer, button, later) => {
  const { shown, stack } = await openStep(now, answer);
  await press(button);
  expect(shown()).toEqual(next(later));
  expect(stack()).toEqual(['Register']);
  expect(events).toEqual([['onboardingnotifications', { type: button === ENABLE ? 'enable' : 'later' }]]);
});

it('waits for somebody who is sent to the settings', async () => {
  const { shown } = await openStep('blocked');
  await press(ENABLE);
  await returnToApp();
  // Still blocked at the first return, so the step stays open and keeps listening. Only the second
  // return finds the permission granted.
  expect(shown()[0]).toBe('Tested');
  status.mockResolvedValue('granted');
  await returnToApp();
  expect(shown()).toEqual(next(false));
});
