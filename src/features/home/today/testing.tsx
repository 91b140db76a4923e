/*
 * Mounts a single card of today's list over a sample account. The account is first loaded into the
 * store from the test service, then changed by the caller's fields, and the resulting state is
 * handed to `openOnline` together with the stored slices. The order matters: changes made before
 * the load could be overwritten by it.
 */
import { act } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import type { SampleName } from '../../../../service/types';
import type { User } from '../../../api/records';
import { replaceFetch } from '../../../platform/http';
import { provide, type Services } from '../../../runtime/services';
import { loadSubs } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import { resetStore } from '../../../store/testing';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, service, wait } from '../../../widgets/screen/testing';
import { HomeContext } from '../home';
import { createLiveSteps } from '../liveSteps';

const others = [
  'DetailedFastWorkouts',
  'GoalTrackingPerUserSub',
  'Invitation',
  'MealDetails',
  'Nutrations',
  'Singleworkouts',
  'WaterExpanded',
  'WorkoutsGroup',
];

/** Adds efforts to the recorded events, so that tests can check their order. */
const ActionHandler: Services['ActionHandler'] = {
  // Only the id is kept, so an effort with id 9 appears as `['points', 9]` among the other events.
  handleAction({ id }) {
    events.push(['points', id]);
    return [];
  },
  getActionPoints: () => 50,
  getNewLevelPoints: () => 0,
};

/** For tests: opens a card of today's list in English for a sample user. `kept` is added to the stored state. */
export async function openCard(
  Card: ComponentType,
  {
    sample = 'member',
    user: { info, ...user } = {},
    kept = {},
  }: { sample?: SampleName; user?: Partial<User>; kept?: StoredSlices } = {},
) {
  service.reset();
  replaceFetch(service.fetch);
  resetStore({ appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  // `info` is merged on its own. Left in `user`, a partial one would replace the whole record and
  // lose the loaded fields.
  Object.assign(State.getUser(), user);
  Object.assign(State.getUserInfo(), info);
  const { appState, subsState, fwsState, metricsState } = root.state;
  // Forgets the requests of the loading, so that the log starts with those made from the opening
  // on.
  service.log.length = 0;
  // A new counter for each opening. It is also returned, so that a test can start it as another
  // part of the home tab would.
  const liveSteps = createLiveSteps();
  const home = { liveSteps } as Parameters<typeof HomeContext>[0]['value'];
  const opened = await openOnline(
    () => (
      <HomeContext value={home}>
        <Card />
      </HomeContext>
    ),
    {
      others,
      state: {
        appState: { ...appState, ...kept.appState },
        subsState: { ...subsState, ...kept.subsState },
        fwsState: { ...fwsState, ...kept.fwsState },
        metricsState: { ...metricsState, ...kept.metricsState },
      },
    },
  );
  provide({ ActionHandler });
  return { ...opened, liveSteps };
}
