import type { UserInfo } from '../../api/records';
import { resetStore } from '../testing';
import { State } from './index';

const givenInfo = (info: UserInfo) => resetStore({ appState: { user: { id: 200, info } } });

test('without program records every getter has an answer', () => {
  resetStore();
  expect(State.getSubs()).toEqual([]);
  expect(State.getDefaultSub()).toEqual({});
  expect(State.GetOverallLevel()).toBe(1);
  expect(State.GetOverallProgress()).toBe(0);
  expect(State.getProgramName()).toBe('');
  expect(State.getUserCurrentProgramDays()).toBe(5);
  expect(State.getDefaultTrainerDetails()).toEqual({ info: { name: '', profile_pic: '' } });
  expect(State.calcTodayPerSub(State.getDefaultSub())).toEqual({});
  expect(State.isInLastWeek()).toBe(false);
});

test('a record is found by its id as number or text, else the default one', () => {
  const [first, second] = [
    { id: 7, program_id: 1 },
    { id: 8, program_id: 2 },
  ];
  resetStore({ subsState: { subs: [first, second] } });
  expect(State.getSubById('8')).toBe(State.getSubs()[1]);
  expect(State.getSubById(99)).toBe(State.getDefaultSub());
  State.resetStateValue('subs', null, 'subs');
  expect(State.getSubById(7)).toBeNull();
});

test('the matched program stands for non-members, with its own defaults', () => {
  resetStore({ appState: {} });
  expect(State.getPremiumProgram(false)).toBeUndefined();
  expect(State.getUserPremiumProgramDuration()).toBe(45);

  const premiumProgram = { name: 'Found', info: {}, overview: { phases_number: 3 } };
  resetStore({ appState: { premiumProgram } });
  expect(State.getUserPremiumProgramDuration()).toBe(40);
  expect(State.getProgramPhasesDetails()).toMatchObject({ phases: [], phasesNumber: 3 });
});

test.each([
  { asked: ['Dumbbells', 'Bar'], owned: ['Bar'], shown: ['Bar'] },
  { asked: ['Bar'], owned: ['Bar', 'Dumbbells'], shown: ['Bar'] },
  { asked: ['Mat'], owned: ['Bar', 'Dumbbells'], shown: ['Mat'] },
])('of the tools $asked a user with $owned sees $shown', ({ asked, owned, shown }) => {
  resetStore({
    appState: { user: { info: { tools: owned } } },
    subsState: { subs: [{ id: 7, program_id: 1, program: { info: { tools: asked } } }] },
  });
  expect(State.getUserCurrentProgramWorkoutTools()).toEqual(shown);
});

test('only a member whose orientation is new is in the intro week', () => {
  const subs = [{ id: 7, program_id: 1, program: { info: { type: 'orientation' } } }];
  resetStore({ appState: { user: { info: { orient_status: 'new' } } }, subsState: { subs } });
  expect([State.isOrientationPhase(), State.isIntroProgram()]).toEqual([true, false]);
  State.getSubsState().currentSubInfo = { status: 1 };
  expect(State.isIntroProgram()).toBe(true);
});

test.each([
  [{ goal: ['Losing Fat', 'Build Muscle'] }, 'loss'],
  [{ goal: 'Build Muscle' }, 'gain'],
  [{ goal: ['Health'], weight_target: 'estamina' }, 'estamina'],
  [{}, 'slow_loss'],
])('%j aims at %s', (info: UserInfo, target) => {
  givenInfo(info);
  expect(State.getUserChoosenGoal()).toBe(target);
});

test.each([
  [{ workout_presets: ['gym'] }, 'gym'],
  [{ place: 'home', tools: ['Bar'] }, 'hybrid'],
  [{ tools: ['No Equipment'] }, 'homeBodyWeight'],
  [{ place: 'gym' }, 'hybrid'],
])('%j trains by %s', (info: UserInfo, style) => {
  givenInfo(info);
  expect(State.getUserProgramName()).toBe(style);
});

test('a program rebuild asks with a default for what the profile lacks', () => {
  // A null is as good as missing.
  const unanswered = { days: null, weekDays: null, modes: null } as unknown as UserInfo;
  givenInfo({ ...unanswered, level: 3, gender: 'female' });
  expect(State.getWorkoutInfoFromUserInfo()).toEqual({
    goal: undefined,
    place: 'home',
    days: 5,
    weekDays: [1, 2, 3, 4, 5],
    tools: ['No Equipment'],
    level: 3,
    gender: 'female',
    duration: undefined,
    training_target: '',
    modes: [''],
    workout_presets: [],
    weekDaysNumbers: [],
  });
});
