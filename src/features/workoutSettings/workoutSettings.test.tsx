import { act, fireEvent, screen } from '@testing-library/react-native';
import type { SampleName } from '../../../service/types';
import type { UserInfo } from '../../api/records';
import { loadSubs, updateUserInfoLocal } from '../../store/actions';
import { fakeTime } from '../../store/actions/testing';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { events, openOnline, press, sent, service, wait } from '../../widgets/screen/testing';
import { FreeWorkoutSetting } from './free/FreeWorkoutSetting';
import { WorkoutSetting } from './members/WorkoutSetting';
import { ChangeWorkoutInformationScreen } from './steps/ChangeWorkoutInformationScreen';
import { WorkoutAdvancedSettingsScreen } from './styles/WorkoutAdvancedSettingsScreen';

const MATCH = '/api/sub/match_and_change';

/** A settings screen over the day, with the sample's program and some settings of its own. */
async function open(Tested: typeof WorkoutSetting, sample: SampleName, info: UserInfo = {}, params = {}) {
  service.reset();
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    screens: { Settings: Tested, WorkoutAdvancedSettingsScreen, ChangeWorkoutInformationScreen },
    params,
    state: { appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  await act(async () => void root.dispatch(updateUserInfoLocal({ user: { info } })));
  service.log.length = 0;
  opened.go('Settings');
  await wait(100);
  return opened;
}

const matches = () => service.log.filter(({ path }) => path === MATCH);
const refuse = () => service.fault({ path: MATCH, status: 400, body: { error: 'no' }, times: 1 });

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

describe('members', () => {
  it('are refused once, with everything as it was, then get their new program', async () => {
    const { shown, stack, go } = await open(WorkoutSetting, 'member', { days: 5, place: 'home' });
    await act(async () => void root.dispatch({ type: 'ENDED_DAYS', day: 1, week: 1 }));
    const before = { info: State.getUserInfo(), ended: State.getEndedDays() };
    const change = async () => {
      await press('Where I train');
      await press('Workout at the gym');
      await press('Workout days');
      await press('3');
      await press('Save changes');
      await press('Confirm');
    };
    refuse();
    await change();
    expect(screen.getByText(/no program for these settings/)).toBeTruthy();
    expect(State.getUserInfo()).toEqual(before.info);
    expect(State.getEndedDays()).toEqual(before.ended);
    await press('OK');
    expect(shown()[0]).toBe('Day');

    go('Settings');
    await wait(100);
    await change();
    await wait(500);
    expect(screen.getByText('Your workout program is up to date')).toBeTruthy();
    expect(matches()).toHaveLength(2);
    expect(State.getUserInfo()).toMatchObject({ days: 3, place: 'gym' });
    await wait(2000);
    expect(stack()).toEqual(['Tabbed']);
    expect(shown()[1]).toEqual({ goTo: 'WorkoutsNavigator' });
  });
});
