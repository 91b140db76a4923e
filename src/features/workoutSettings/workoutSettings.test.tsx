/*
 * Drives the settings screens and the choice of a training style by pressing visible words,
 * against a service whose answers the tests can spoil. A test calls `open` to prepare a profile
 * and show a screen, then compares what the screen says, what `State` holds and which requests
 * `service.log` recorded. A fault has to be set before the press that sends the request. Time is
 * faked for each test, so delays pass through `wait` and the second argument of `press`.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import type { SampleName } from '../../../service/types';
import { type Fault, spoil } from '../../api/faults';
import type { UserInfo } from '../../api/records';
import { notifications } from '../../platform/notifications';
import { loadSubs, updateUserInfoLocal } from '../../store/actions';
import { fakeTime } from '../../store/actions/testing';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { events, find, openOnline, press, service, wait } from '../../widgets/screen/testing';
import { FreeWorkoutSetting } from './free/FreeWorkoutSetting';
import { WorkoutSetting } from './members/WorkoutSetting';
import { ChangeWorkoutInformationScreen } from './steps/ChangeWorkoutInformationScreen';
import { WorkoutAdvancedSettingsScreen } from './styles/WorkoutAdvancedSettingsScreen';

const MATCH = '/api/sub/match_and_change';

/** A settings screen over the day, with the sample's program and some settings of its own. */
async function open(Tested: Parameters<typeof openOnline>[0], sample: SampleName, info: UserInfo = {}) {
  // The service is shared by all the tests, so what an earlier one left there is dropped first.
  service.reset();
  const opened = await openOnline(() => null, {
    routes: ['Tabbed', 'Day'],
    screens: { Settings: Tested, WorkoutAdvancedSettingsScreen, ChangeWorkoutInformationScreen },
    state: { appState: { ac: service.tokenOf(sample), selectedLanguage: 3 } },
  });
  await act(async () => void root.dispatch(loadSubs(true, false, 'home')));
  await wait(1000);
  // Laid over the loaded program, so it has to come after `loadSubs`. It also has to come before
  // the screen opens, because the screens copy the settings once, when they mount.
  await act(async () => void root.dispatch(updateUserInfoLocal({ user: { info } })));
  // Forgets the requests made by the preparation, so that `matches()` counts only what the tested
  // screen sends.
  service.log.length = 0;
  opened.go('Settings');
  await wait(100);
  return opened;
}

/**
 * Filters the log anew on each call, as it grows during a test.
 */
const matches = () => service.log.filter(({ path }) => path === MATCH);
/**
 * Refuses one request only, so a second attempt in the same test gets through.
 */
const refuse = () => service.fault({ path: MATCH, status: 400, body: { error: 'no' }, times: 1 });

beforeEach(() => void fakeTime());
afterEach(() => jest.useRealTimers());

describe('members', () => {
  it('are refused once, with everything as it was, then get their new program', async () => {
    const { shown, stack } = await open(WorkoutSetting, 'member', { days: 5, place: 'home' });
    // With one day ended, the comparison below can tell kept progress from progress that was
    // wiped.
    await act(async () => void root.dispatch({ type: 'ENDED_DAYS', day: 1, week: 1 }));
    const before = { info: State.getUserInfo(), ended: State.getEndedDays() };
    await press('Where I train');
    await press('Workout at the gym');
    await press('Workout days');
    await press('3');
    refuse();
    await press('Save changes');
    await press('Confirm');
    expect(screen.getByText(/no program for these settings/)).toBeTruthy();
    expect(State.getUserInfo()).toEqual(before.info);
    expect(State.getEndedDays()).toEqual(before.ended);
    await press('OK');
    await press('Save changes');
    await press('Confirm', 500);
    expect(screen.getByText('Your workout program is up to date')).toBeTruthy();
    // The refused request and the accepted one. The choices were not pressed again in between, so
    // the draft has to survive the failure.
    expect(matches()).toHaveLength(2);
    expect(State.getUserInfo()).toMatchObject({ days: 3, place: 'gym' });
    await wait(2000);
    expect(stack()).toEqual(['Tabbed']);
    // `shown()` has the route's name at 0 and its params at 1.
    expect(shown()[1]).toEqual({ goTo: 'WorkoutsNavigator' });
  });

  it('read what is chosen, and have nothing to save after a touch of it', async () => {
    const info = { days: 4, weekDays: [1, 1, 0, 1, 1, 0, 0], place: 'home', goal: ['Losing Fat'] };
    await open(WorkoutSetting, 'member', { ...info, duration: 'medium', tools: ['Dumbbells', 'Treadmill'] });
    // Title, value in the row and start of the radio's name. The last two differ for the days: the
    // row says `4 days`, the choice `4`.
    const rows = [
      ['My goal', 'Weight and fat loss', 'Weight and fat loss'],
      ['Where I train', 'Workout at home', 'Workout at home'],
      ['Workout days', '4 days', '4'],
      ['Workout length', '41 to 60 minutes', '41 to 60 minutes'],
    ];
    const expectRow = (title: string, value: string) => within(find(title)).getByText(value);
    for (const [title, value, chosen] of rows) {
      expectRow(title, value);
      await press(title);
      // Anchored at the start only, so a name that goes on after these words still matches.
      fireEvent.press(screen.getByRole('radio', { name: new RegExp(`^${chosen}`) }));
    }
    expectRow('What I have', 'Dumbbells, Treadmill');
    // Each radio pressed so far was the one already chosen, so nothing differs from the profile.
    // Going from 4 days to 3 is the first real change and enables the button.
    expect(screen.getByRole('button', { name: 'Save changes' })).toBeDisabled();
    await press('3');
    expect(screen.getByRole('button', { name: 'Save changes' })).toBeEnabled();
  });

  it('change their meals along, and hear of it where only those stay', async () => {
    await open(WorkoutSetting, 'member');
    await press('Workout length');
    await press('61 to 90 minutes');
    // Only the request for the meals fails. The new length is therefore kept, and the message
    // about the meals comes before the one about success.
    service.fault({ path: '/api/nut_program_clear', status: 500 });
    await press('Save changes');
    await press('Change meals now', 1000);
    expect(State.getUserInfo()).toMatchObject({ duration: 'long', training_target: 'تمارين من 61-90 دقيقة' });
    expect(screen.getByText(/your meals are still the same/)).toBeTruthy();
    await press('OK');
    expect(screen.getByText('Your workout program is up to date')).toBeTruthy();
  });

  // The cases differ in whether the service did the work, not just in what came back. Where it was
  // carried out, the screen has to report success although the answer was lost; in the others the
  // old program stays and a second attempt has to work.
  it.each<[Fault, RegExp]>([
    ['refused', /no program for these settings/],
    ['out of order', /wrong on our side/],
    ['a list', /wrong on our side/],
    ['a page', /Check your internet connection/],
    ['never answered', /Check your internet connection/],
    ['carried out, answer lost', /is up to date/],
    ['carried out, never answered', /is up to date/],
  ])('hear the truth about a save, and can try again: %s', async (fault, told) => {
    const { stack } = await open(WorkoutSetting, 'member', { place: 'home' });
    await press('Where I train');
    await press('Workout at the gym');
    const asked = spoil(service, MATCH, fault);
    const save = async () => {
      await press('Save changes');
      await press('Confirm', 500);
    };
    await save();
    // Matches both cases without an answer, whether carried out or not. Nothing comes back to end
    // the wait, so half a minute has to pass before the screen can tell the outcome.
    if (fault.endsWith('never answered')) await wait(30_000);
    expect(screen.getByText(told)).toBeTruthy();
    if (!fault.startsWith('carried out')) {
      expect(State.getUserProgramPlace()).toBe('home');
      await press('OK');
      await save();
    }
    await wait(2500);
    expect(stack()).toEqual(['Tabbed']);
    expect(State.getUserProgramPlace()).toBe('gym');
    // Work that was carried out must not be asked for twice. Otherwise there are two requests: the
    // failed one and the one after `OK`.
    expect(asked.count).toBe(fault.startsWith('carried out') ? 1 : 2);
  });

  it('can ask again for the new program, which the week announces once it is there', async () => {
    const { stack } = await open(WorkoutSetting, 'member', { place: 'home' });
    const before = State.getProgramId();
    await press('Where I train');
    await press('Workout at the gym');
    // The rebuild goes through, but the profile that brings the new program can't be read. Without
    // `times`, the fault lasts until `end()` is called.
    const end = service.fault({ path: '/api/get_profile', status: 500 });
    await press('Save changes');
    await press('Confirm', 500);
    expect(screen.getByText(/it didn't load/)).toBeTruthy();
    expect(State.getAppState().toolTipHint).toBe(false);
    end();
    await press('Try again', 2500);
    expect(stack()).toEqual(['Tabbed']);
    expect(State.getProgramId()).not.toBe(before);
    expect(State.getAppState().toolTipHint).toBe(true);
    // `Try again` repeats only the loading. A second request here would mean a second rebuild.
    expect(matches()).toHaveLength(1);
  });

  it('are asked for the intensity of a weight loss, and send one rebuild', async () => {
    const { shown } = await open(WorkoutSetting, 'member', { goal: ['Build Muscle'], modes: [''] });
    await press('My goal');
    await press('Weight and fat loss');
    await press('Save changes');
    await press('Continue');
    expect(shown()[0]).toBe('ChangeWorkoutInformationScreen');
    await press('High');
    await press('Next', 1000);
    expect(shown()[0]).toBe('Settings');
    // The goal and the intensity come from two screens but have to share a single rebuild.
    expect(matches()).toHaveLength(1);
    expect(State.getUserInfo()).toMatchObject({ goal: ['Losing Fat'], modes: ['high_intensity'] });
  });

  it('keep their place in the program where its restart is refused', async () => {
    await open(WorkoutSetting, 'member', { orient_status: 'skipped' });
    refuse();
    await press('Start the program from the beginning');
    await press('Start over', 2000);
    expect(screen.getByText(/no program for these settings/)).toBeTruthy();
    expect(State.getUserInfo().orient_status).toBe('skipped');
    // The status is first written as `new` and, after the refusal, set back to `skipped`. Looking
    // at the log as well as at `State` proves that the service was told of the return too.
    const marks = service.log.filter(({ method }) => method === 'PATCH').map(({ body }) => body);
    expect(marks).toEqual([{ info: { orient_status: 'new' } }, { info: { orient_status: 'skipped' } }]);
  });

  it('who are men and build muscle at home are shown the equipment that they have to choose', async () => {
    await open(WorkoutSetting, 'member', {
      gender: 'male',
      goal: ['Losing Fat'],
      place: 'home',
      tools: ['No Equipment'],
    });
    await press('My goal');
    await press('Muscle building', 100);
    fireEvent.press(screen.getByRole('checkbox', { name: 'Dumbbells' }));
    await press('Save changes');
    await press('Confirm');
    // `toMatchObject` compares arrays in full, so `No Equipment` has to be gone from `tools` and
    // not merely joined by the dumbbells.
    expect(matches()[0].body).toMatchObject({ info: { goal: ['Build Muscle'], tools: ['Dumbbells'] } });
  });

  it('save a reminder without a new program, and hear when it was lost', async () => {
    // With the permission granted, the outcome depends on the request to `/api/user/info`.
    jest.spyOn(notifications, 'getStatus').mockResolvedValue('granted');
    await open(WorkoutSetting, 'member');
    await press('Next workout reminder');
    await act(async () => void fireEvent(screen.getByLabelText('Reminder'), 'valueChange', true));
    await wait();
    const end = service.fault({ path: '/api/user/info', status: 500 });
    await press('Save changes');
    expect(screen.queryByText('Your workout program is up to date')).toBeNull();
    await press('OK');
    end();
    // Possible without touching the reminder again, because `saveReminder` sets `canSave` back to
    // true after a failure.
    await press('Save changes');
    expect(screen.getByText('Your workout program is up to date')).toBeTruthy();
    expect(matches()).toHaveLength(0);
    await press('Where I train');
    await press('Workout at the gym');
    await press('Save changes');
    await press('Confirm');
    // The reminder is saved by a request of its own, so a later rebuild from the same screen must
    // not carry it.
    expect(matches()[0].body).not.toHaveProperty('info.next_workout');
    expect(events).toContainEqual(['workoutreminder', expect.objectContaining({ from: 'workout-settings' })]);
  });
});

describe('a training style', () => {
  const choose = async (style: string) => {
    await press(style);
    await press('Use this style');
  };
  // `getAllByRole` throws when nothing matches, so this can't return 0 and suits only tests that
  // expect a mark.
  const marked = () => screen.getAllByRole('radio', { checked: true }).length;

  it('asks for what it needs, and is marked only once the service has a program for it', async () => {
    const { shown, stack } = await open(WorkoutAdvancedSettingsScreen, 'member', {
      place: 'home',
      tools: ['No Equipment'],
      workout_presets: [],
    });
    await choose('Classic');
    await press('Continue');
    expect(shown()[0]).toBe('ChangeWorkoutInformationScreen');
    // A treadmill alone doesn't count as the equipment that the style needs, so `Next` must not
    // lead on to the intensity. Adding the dumbbells does.
    fireEvent.press(screen.getByRole('checkbox', { name: 'Treadmill' }));
    await press('Next');
    expect(screen.queryByText('Intensity')).toBeNull();
    fireEvent.press(screen.getByRole('checkbox', { name: 'Dumbbells' }));
    await press('Next');
    await press('Moderate');
    refuse();
    await press('Next', 500);
    expect(screen.getByText(/no program for these settings/)).toBeTruthy();
    await press('OK');
    expect(screen.queryByText('Your program')).toBeNull();

    // This round skips the equipment: the first one wrote the tools into `userInfo`, which lives
    // as long as the screen with the styles. Only the intensity is asked for again.
    await choose('Classic');
    await press('Continue');
    await press('Moderate');
    await press('Next', 1000);
    expect(screen.getByText('Your training style has changed')).toBeTruthy();
    await wait(2000);
    // The last request is the accepted one, as the refused one is also in the log. `Moderate` is
    // sent as `low_intensity`, and the tools keep the order in which they were ticked.
    expect(matches().at(-1)?.body).toMatchObject({
      info: { workout_presets: ['classic'], modes: ['low_intensity'], tools: ['Treadmill', 'Dumbbells'] },
    });
    // The event is sent in `onAccepted`, so the refused attempt adds none.
    expect(events.filter(([name]) => name === 'verifiedwrstylechange')).toHaveLength(1);
    expect(stack()).toEqual(['Tabbed']);
  });

  it('that needs more days is sent with those that were chosen', async () => {
    // Fixes the weekday, as the expected flags would otherwise change with the day on which the
    // test runs.
    jest.setSystemTime(new Date('2026-03-02T12:00'));
    // The style works with 5 or 6 days, so a profile with 4 is asked for the days first. At the
    // gym the equipment is left out, and the intensity follows directly.
    const { shown } = await open(WorkoutAdvancedSettingsScreen, 'member', { place: 'gym', days: 4 });
    await choose('Pro split');
    await press('Continue');
    // Keeps the object that the steps write into, so the check at the end sees the answers added
    // after this line.
    const { userInfo } = shown()[1] as { userInfo: UserInfo };
    await press('5');
    for (const day of ['Sat', 'Sun', 'Tue', 'Wed', 'Fri']) await press(day);
    await press('Next');
    await press('Moderate');
    await press('Next', 1000);
    // Counted from Saturday as 1: Sunday is 2, Tuesday 4, Wednesday 5 and Friday 7.
    const chosen = { days: 5, weekDaysNumbers: [1, 2, 4, 5, 7] };
    expect(matches()[0].body).toMatchObject({ info: { workout_presets: ['pro_split'], ...chosen } });
    // The flags begin with today, a Monday.
    expect(userInfo).toMatchObject({ ...chosen, weekDays: [0, 1, 1, 0, 1, 1, 1] });
  });

  it('that is the usual one needs no questions at the gym', async () => {
    await open(WorkoutAdvancedSettingsScreen, 'member', { place: 'gym', workout_presets: ['classic'] });
    expect(marked()).toBe(1);
    // This style has no fixed numbers of days, and the gym rules out the equipment step, so
    // `activate` submits at once without the alert.
    await choose('Main program');
    expect(matches()[0].body).toMatchObject({ info: { workout_presets: [] } });
  });
});

it('lets those who are not members change the place, and nothing else', async () => {
  const { stack } = await open(FreeWorkoutSetting, 'free', { place: 'home' });
  await press('Workout days');
  // The press must lead to the message for members and not to the choice of days.
  expect(screen.queryByText(/days a week/)).toBeNull();
  expect(screen.getByText('This is for members only.')).toBeOnTheScreen();
  await press('OK', 500);
  await press('Where I train');
  await press('Workout at the gym');
  await press('Save changes');
  await press('Confirm', 500);
  expect(matches()[0].body).toMatchObject({ info: { place: 'gym', orient_status: 'finished' } });
  await wait(3000);
  expect(stack()).toEqual(['Tabbed']);
});
