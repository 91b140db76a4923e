/*
 * Checks the rules of the settings against a filled store: a test stores a profile, derives a
 * draft or a record from it and looks at what may be saved or has to be asked. `draftAfter`
 * replays changes in their order, as the rows would send them. The rules read the gender and the
 * stored style from the store and not from the draft, so the profile given last also affects later
 * calls of `collect` and `questionBeforeSave`.
 */
import type { UserInfo } from '../../api/records';
import { resetStore } from '../../store/testing';
import { readOfferedSettings, readSettings, toEdit, toSave } from './record';
import {
  collect,
  collectFree,
  type Draft,
  draftOf,
  questionBeforeSave,
  type SettingsField,
  showsIntensity,
} from './rules';
import { onSelectAdvancedWorkoutProgram, PRESETS } from './styles/presets';

const given = (info: UserInfo) => void resetStore({ appState: { user: { info } } });

/** The members' screen after these changes. */
function draftAfter(info: UserInfo, ...changes: [unknown, SettingsField][]): Draft {
  // Has to come before the draft is made, because `readOfferedSettings` takes the profile from the
  // store.
  given(info);
  return changes.reduce(
    (draft, [value, field]) => collect(draft, value, field),
    draftOf(toEdit(readOfferedSettings())),
  );
}

const man: UserInfo = { gender: 'male', goal: ['Build Muscle'], place: 'home', tools: ['No Equipment'] };

// Positions between two levels count as the lower one: 99 is still 3, and 49 is still 1.
it.each([
  [100, 4],
  [99, 3],
  [50, 2],
  [49, 1],
  [25, 1],
])('keeps the slider at %p as level %p', (value, level) => {
  expect(toSave(draftAfter({}, [value, 'level']).info).level).toBe(level);
});

it('has nothing to save until the slider has reached another level', () => {
  expect(draftAfter({ level: 2 }, [58, 'level'])).toMatchObject({ canSave: false, isChanged: false });
  expect(draftAfter({ level: 2 }, [78, 'level'], [58, 'level']).info.level).toBe(58);
});

it('reads a goal that is no longer offered as weight loss with a high intensity', () => {
  given({ goal: 'Performance', training_target: 'تمارين من 41-60 دقيقة' });
  expect(readOfferedSettings()).toMatchObject({
    goal: ['Losing Fat'],
    modes: ['high_intensity'],
    duration: 'medium',
  });
  expect(readSettings().goal).toEqual(['Performance']);
});

describe('men who build muscle at home need equipment', () => {
  it('asks for it after any other change, and can save once there is some', () => {
    // The new duration empties the tools, which leaves a man at home without equipment: saving is
    // blocked and the list opens.
    const without = draftAfter(man, ['short', 'duration']);
    expect(without).toMatchObject({ canSave: false, opensTools: true, info: { tools: [] } });
    expect(collect(without, ['Dumbbells'], 'tools').canSave).toBe(true);
  });
  it.each<[string, UserInfo]>([
    ['at the gym', { place: 'gym' }],
    ['a woman', { gender: 'female' }],
    ['to lose fat', { goal: ['Losing Fat'] }],
  ])('not %s', (_who, info) => {
    // At the gym the entry is removed and then put back, because an empty list is filled with it
    // where no equipment is needed. In the other two cases it isn't removed at all.
    expect(draftAfter({ ...man, ...info }, ['short', 'duration'])).toMatchObject({
      canSave: true,
      info: { tools: ['No Equipment'] },
    });
  });
  it('lets new week days be saved all the same', () => {
    const fourDays = draftAfter(man, [4, 'days'], [[], 'weekDays']);
    expect(fourDays).toMatchObject({ canSave: true, info: { tools: [] } });
    // The new number of days blocks saving again. The empty `weekDays` equals the one in the
    // draft, but is taken over all the same and lifts the block.
    expect(collect(collect(fourDays, 3, 'days'), [], 'weekDays').canSave).toBe(true);
  });
});

it('asks what a save has to ask', () => {
  const classic: UserInfo = { workout_presets: ['classic'], place: 'gym', tools: ['Treadmill'] };
  const split: UserInfo = { workout_presets: ['pro_split'], place: 'gym', days: 5 };
  const asked = (...change: Parameters<typeof draftAfter>) => questionBeforeSave(draftAfter(...change));
  expect(asked({}, ['gym', 'place'])).toBe('save');
  expect(asked({}, [['Losing Fat'], 'goal'])).toBe('confirmWeightLoss');
  expect(asked({}, [['Losing Fat'], 'goal'], [60, 'level'])).toBe('CONFIRM_NUT_CHANGE');
  expect(asked(classic, ['home', 'place'])).toBe('TOOLS');
  // The level sets the question about the meals, and the change of place keeps it, which picks the
  // warning with nutrition.
  expect(asked(classic, [60, 'level'], ['home', 'place'])).toBe('TOOLS_NUTRITION');
  expect(asked(split, [4, 'days'])).toBe('DAYS');
  expect(asked(split, ['long', 'duration'], [4, 'days'])).toBe('DAYS_NUTRITION');
  expect(asked(split, [6, 'days'])).toBe('save');
});

it('asks for the intensity of a weight loss, and while a training style is stored', () => {
  expect(showsIntensity(draftAfter({ goal: ['Losing Fat'] }).info)).toBe(true);
  expect(showsIntensity(draftAfter({ goal: ['Build Muscle'] }).info)).toBe(false);
  expect(showsIntensity(draftAfter({ goal: ['Build Muscle'], workout_presets: ['classic'] }).info)).toBe(
    true,
  );
});

it('leaves those who are not members their equipment, but none for men who build muscle', () => {
  given({ ...man, tools: ['No Equipment', 'Treadmill'] });
  // Finding 'No Equipment' empties the whole list, so the treadmill goes too before that entry is
  // filled in again.
  expect(collectFree(draftOf(readSettings()), 'gym', 'place').info.tools).toEqual(['No Equipment']);
  expect(collectFree(draftOf(readSettings()), new Date(), 'next_workout').isChanged).toBe(false);
});

// Six days are allowed for `pro_split`, as the save test above shows, yet without
// `weekDaysNumbers` the days are still asked for.
it.each<[string, UserInfo, string]>([
  ['hybrid', { place: 'gym' }, 'WORKOUT_LEVEL'],
  ['hybrid', { place: 'home' }, 'TOOLS'],
  ['push_pull_legs', { place: 'home', tools: ['Bar'] }, 'WORKOUT_LEVEL'],
  ['pro_split', { place: 'gym', days: 4, weekDaysNumbers: [1, 2, 3, 4] }, 'DAYS'],
  ['pro_split', { place: 'gym', days: 6 }, 'DAYS'],
  ['pro_split', { place: 'gym', days: 5, weekDaysNumbers: [1, 2, 3, 4, 5] }, 'WORKOUT_LEVEL'],
])('%s with %p first asks for %s', (style, info, step) => {
  given(info);
  const preset = PRESETS.find(({ value }) => value === style);
  expect(onSelectAdvancedWorkoutProgram(preset ?? {}, readSettings())).toBe(step);
});
