import type { ComponentType } from 'react';
import { fakeTime } from '../../store/actions/testing';
import type { AppState } from '../../store/types';
import { openOnline, service } from '../../widgets/screen/testing';

const others = ['Wizard', 'Login', 'SelectAppLanguage', 'AllowNotifications', 'Register', 'Chat'];

beforeEach(() => service.reset());

/** For tests: opens an onboarding screen, with no other screen below it. */
// biome-ignore lint/suspicious/noExplicitAny: each screen has its own route
export async function open(Tested: ComponentType<any>, params?: object, appState: AppState = {}) {
  fakeTime();
  return openOnline(Tested, { routes: ['Tested'], params, others, state: { appState } });
}
