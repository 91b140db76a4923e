import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { createService } from '../../../service';
import { replaceFetch } from '../../platform/http';
import { provide, quietServices } from '../../runtime/services';
import { fakeTime, settle } from '../../store/actions/testing';
import type { AppState } from '../../store/types';
import { openScreen } from '../../widgets/screen/testing';

/** For tests: the service that the screens talk to, and the events that they record. */
export const service = createService();
export const events: unknown[][] = [];

beforeEach(() => service.reset());

/** Lets answers and animations arrive. Time is fake. */
export const wait = (ms = 0) =>
  act(async () => {
    await settle();
    await jest.advanceTimersByTimeAsync(ms);
    await settle();
  });

// biome-ignore lint/suspicious/noExplicitAny: each screen has its own route
export async function open(Tested: ComponentType<any>, params?: object, appState: AppState = {}) {
  fakeTime();
  replaceFetch(service.fetch);
  events.length = 0;
  const event = (...recorded: unknown[]) => void events.push(recorded);
  provide({ FacebookManager: { ...quietServices().FacebookManager, event } });
  const opened = openScreen(Tested, {
    routes: ['Tested'],
    params,
    others: ['Wizard', 'Login', 'SelectAppLanguage', 'AllowNotifications', 'Register', 'Chat'],
    state: { appState },
  });
  await wait();
  return opened;
}

/** Presses what the user knows by this name; longer names may go on after it. */
export async function press(name: string, ms = 0): Promise<void> {
  fireEvent.press(find(name));
  await wait(ms);
}

export const find = (name: string) => screen.getByRole(/^(button|radio)$/, { name: new RegExp(`^${name}`) });
