import { act } from '@testing-library/react-native';
import type { SampleName } from '../../../service/types';
import type { UserInfo } from '../../api/records';
import { dayOf } from '../../platform/dates';
import { loadSubs, updateUserInfoLocal } from '../../store/actions';
import { root } from '../../store/root';
import { openOnline, service, wait } from '../../widgets/screen/testing';

export { isSpinning, pull } from '../../widgets/screen/testing';

interface Opened {
  sample?: SampleName;
  info?: UserInfo;
  params?: object;
}

/** For tests: opens a progress screen over the tabs, in English, for a sample user. Needs fake timers. */
export async function openProgress(
  Tested: Parameters<typeof openOnline>[0],
  { sample = 'member', info = {}, params }: Opened = {},
) {
  service.reset();
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    others: ['Nutrations', 'WaterExpanded', 'StepsExpanded', 'NutrationExpanded', 'WeightLoggingPerformance'],
    screens: { Progress: Tested },
    state: { appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  await act(async () => void root.dispatch(updateUserInfoLocal({ user: { info } })));
  service.log.length = 0;
  opened.go('Progress', params);
  await wait(500);
  return opened;
}

/** How often the service was asked for this screen's figures. */
export const asked = (id: string) => service.log.filter(({ path }) => path === `/metric/${id}`).length;

/** Changes the store as if the phone had recorded these values today. */
export const record = async (values: Record<string, number>) => {
  const data = Object.fromEntries(Object.entries(values).map(([field, value]) => [field, { value }]));
  act(() => void root.dispatch({ type: 'UPDATE_METRICS_VALUES', data: { ...data, countedOn: dayOf() } }));
  await wait();
};
