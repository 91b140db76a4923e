import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { SampleName } from '../../../service/types';
import type { UserInfo } from '../../api/records';
import type { StoredSlices } from '../../store/types';
import { openOnline, service, wait } from '../../widgets/screen/testing';
import { Landing } from './Landing';

// The popups of the home tab can play a video.
jest.mock('../../platform/Video', () => ({ Video: 'Video' }));

const Tabs = createNativeStackNavigator();
/** In a navigator of its own, as in the app: the home tab opens the quiz through the navigator above. */
const Home = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="Landing" component={Landing as () => null} />
  </Tabs.Navigator>
);

const others = ['Wizard', 'WorkoutsNavigator', 'Workouts', 'WorkoutsDayScreen', 'ProgramDetails', 'Trainers'];

/**
 * For tests: opens the home tab for a sample user. `info` is added to the profile, `stored` to the stored state. Needs
 * fake timers.
 */
export async function openHome(
  sample: SampleName,
  info: UserInfo = {},
  before?: () => void,
  stored: StoredSlices['appState'] = {},
) {
  service.reset();
  const ac = service.tokenOf(sample);
  const headers = { Authorization: `Bearer ${ac}`, 'Content-Type': 'application/json' };
  const body = JSON.stringify({ info });
  const saved = await service.fetch('http://localhost/api/user/info', { method: 'PATCH', headers, body });
  service.log.length = 0;
  const state: StoredSlices = {
    appState: { ac, selectedLanguage: 3, user: await saved.json(), ...stored },
  };
  before?.();
  const opened = await openOnline(Home, { routes: ['Tested'], others, state });
  await wait(1000);
  return opened;
}
