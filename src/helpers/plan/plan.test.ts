/*
 * Runs hand-built days through the code that turns a plan into player steps, signatures, lists of
 * ids and the media to show. The small builders make the days, and `flat` turns them into the
 * steps that the step, touch and model tests read. Steps point to places in the day by position,
 * so a model test needs the same day for its `payload` and its `plan`. The gender, and for
 * `dayVideos` the trainer, come from the store, which such tests reset first.
 */
import type { ExerciseGroup, ExerciseItem, PlanSection, ScheduleEntry } from '../../api/records';
import { Dict } from '../../i18n/Dict';
import { resetStore } from '../../store/testing';
import { dayVideos } from './dayVideos';
import { getModel, getSpecificModel, selectGenderMedia, selectViewerMedia } from './models';
import { createWorkoutSignatures, getAllWorkoutIDS, getSectionItems, getSectionsItems } from './signatures';
import { findSectionIndex, flat, getLastNumOfWorkout, stepOfPlace } from './steps';

/**
 * The video matters: `flat` drops an exercise without media. Without `rest`, no rest step follows.
 */
const exercise = (id: number, rest?: string): ExerciseItem => ({
  element: { id, video: `${id}.mp4` },
  gran: '12',
  rest,
});
/**
 * The id is what signatures and `findSectionIndex` use; steps hold the section's position in the
 * day instead.
 */
const section = (id: number, ...items: ExerciseGroup[]): PlanSection => ({ element: { id }, items });
const day = (...sections: PlanSection[]) => ({ sections }) as Partial<ScheduleEntry> as ScheduleEntry;
const [A, B, C] = [1, 2, 3];

/**
 * The letter comes from the position in the group and not from the id, so the first exercise of
 * any group reads as A.
 */
const steps = (entry: ScheduleEntry) =>
  flat(entry).map(({ is_rest, sub_item, round }) => (is_rest ? 'rest' : `${'ABC'[sub_item]}${round}`));

// A superset counts its `sets`, so the `rep` of 10 has no effect. Seven whole minutes for three
// emom exercises make two rounds, and 45 seconds make none. A tabata has eight rounds whatever its
// `rep` was. The rest after B in the amrap ends the plan and is cut off, as is the third rest of
// the single. A mode that `roundsOf` doesn't know gives no steps.
it.each<[string, ExerciseGroup, string]>([
  [
    'superset',
    { mode: 'superset', sets: 2, rep: 10, items: [exercise(A, '00:30'), exercise(B)] },
    'A1 rest B1 A2 rest B2',
  ],
  ['circuit', { mode: 'circuit', rep: 2, items: [exercise(A), exercise(B)] }, 'A1 B1 A2 B2'],
  ['single', { mode: 'single', rep: 3, items: [exercise(A, '00:30')] }, 'A1 rest A2 rest A3'],
  [
    'emom',
    { mode: 'emom', duration: '07:30', items: [exercise(A), exercise(B), exercise(C)] },
    'A1 B1 C1 A2 B2 C2',
  ],
  ['emom without a minute', { mode: 'emom', duration: '00:45', items: [exercise(A)] }, ''],
  ['tabata', { mode: 'tabata', rep: 1, items: [exercise(A)] }, 'A1 A2 A3 A4 A5 A6 A7 A8'],
  ['amrap', { mode: 'amrap', rep: 1, duration: '10:00', items: [exercise(A), exercise(B, '01:00')] }, 'A1'],
  ['random', { mode: 'random', rep: 3, items: [exercise(A)] }, ''],
])('%s becomes steps round by round', (_, group, expected) => {
  expect(steps(day(section(32, group))).join(' ')).toBe(expected);
});

it('drops exercises that nothing shows, and one rest at the end', () => {
  const missing = jest.fn();
  const bare = { element: { id: 9 }, rest: '00:20' };
  const group: ExerciseGroup = {
    mode: 'circuit',
    rep: 2,
    items: [exercise(A), bare, { element: 7, rest: '00:10' }],
  };
  // Section 31 has no groups and gives no steps, but it still takes position 0, so the steps of
  // section 32 carry `section: 1`.
  const plan = flat(day(section(31), section(32, group)), missing);
  // Each round gives A, then the rests of the two dropped exercises, which stay. That makes six
  // steps, of which the last rest is cut: only one goes, even though another rest stands before
  // it.
  expect(plan.map(({ is_rest }) => is_rest)).toEqual([false, true, true, false, true]);
  // Exercise 9 is reported once for each round. An element that is only a number is dropped
  // without a report.
  expect(missing.mock.calls).toEqual([[9], [9]]);
  expect(getLastNumOfWorkout(plan, 1)).toBe(5);
  expect([findSectionIndex([section(31), section(32)], 32), findSectionIndex(undefined, 32)]).toEqual([
    1, -1,
  ]);
  expect(flat({})).toEqual([]);
});

it('names every exercise of every round', () => {
  const warmUp = section(31, { mode: 'single', rep: 4, items: [exercise(A, '00:10')] });
  const main = section(
    32,
    { mode: 'superset', sets: 2, items: [exercise(A), exercise(B)] },
    { mode: 'amrap', duration: 5, items: [exercise(C), exercise(B)] },
  );
  // A single counts as one round here, whatever its `rep`, and its rest becomes the 1. Of the
  // amrap only the first exercise gets a signature, so its B is absent.
  expect(createWorkoutSignatures([warmUp, main], true)).toEqual([
    '31-1@1',
    1,
    '32-1@1',
    '32-2@1',
    '32-1@2',
    '32-2@2',
    '32-3@1',
  ]);
  // Without `rep` a circuit has zero rounds.
  expect(createWorkoutSignatures(section(32, { mode: 'circuit', items: [exercise(A)] }))).toEqual([]);
});

// The steps (A1: exercise A, first round): 0 A1, 1 B1, 2 rest, 3 A2, 4 B2, 5 rest, 6 A alone, 7 open-ended.
it.each([
  ['an exercise', '0.0.1', 0, 1],
  ['one that came before, in its own place', '0.1.0', 0, 6],
  ['any exercise of an open-ended round', '1.1.1', 0, 7],
  ['what no step shows: the next one that it can', '1.0.0', 0, 7],
  ['what no step shows, with nothing after it: the last one', '2.0.0', 0, 7],
  ['the one that was left, in its second round', '0.0.1', 4, 4],
  ['another than the one that was left', '0.0.0', 4, 0],
  ['the one that comes after the rest that was left', '0.0.0', 2, 3],
  ['the one before that rest', '0.0.1', 2, 4],
  ['the one before the rest that was left, with no round to come', '0.0.1', 5, 1],
])('a touch opens %s', (_, place, left, expected) => {
  const single = (mode: ExerciseGroup['mode'], ...items: ExerciseItem[]) => ({ mode, rep: 1, items });
  // The same object stands in both groups, so only its place can tell the two apart.
  const twice = exercise(A);
  // The `random` groups give no steps, yet they take up positions: the amrap is item 1 of section
  // 1, and a touch on 1.0.0 moves on to it.
  const plan = flat(
    day(
      section(32, { mode: 'circuit', rep: 2, items: [twice, exercise(B, '00:30')] }, single('single', twice)),
      section(33, single('random', exercise(C)), {
        ...single('amrap', exercise(C), exercise(A)),
        duration: 5,
      }),
      section(34, single('random', exercise(C))),
    ),
  );
  const [at, item, sub_item] = place.split('.').map(Number);
  // With `left` at 2, the rest after B1, both A and B count as left: the rest has B's place, and
  // the next exercise step is A2. The search then starts from 2 and finds 3 or 4. From 5 it finds
  // no B, so the first round at 1 is used.
  expect(stepOfPlace(plan, { section: at, item, sub_item }, left)).toBe(expected);
});

it('lists sections, groups and exercise ids, and takes a damaged plan for an empty one', () => {
  const swap = exercise(A);
  (swap.element as { replaces?: object[] }).replaces = [{ id: 5 }, { id: 6 }];
  const entry = day(
    section(31, { items: [{ element: 4 }] }),
    section(32, { mode: 'single', items: [swap, { element: 4 }] }),
  );
  // An element that is only a number is no exercise, so section 31 is left out.
  expect(getSectionsItems(entry).map(({ element }) => element?.id)).toEqual([32]);
  // Here section 31 stays, with an empty `data`, so positions still match those of the day.
  expect(
    getSectionItems(entry.sections)?.map(({ data }) => data.flat().map(({ sectionID }) => sectionID)),
  ).toEqual([[], [32]]);
  // Ids are read from the whole group once its section qualifies, so the bare 4 in section 32
  // shows up as `undefined`.
  expect([getAllWorkoutIDS(entry, true), getAllWorkoutIDS(entry)]).toEqual([
    [1, 5, 6, undefined],
    [1, undefined],
  ]);
  // Missing sections give `undefined`, while a null entry or a section without `items` throws
  // inside `orNone` and ends as an empty list.
  expect([getSectionItems(), getAllWorkoutIDS(null), createWorkoutSignatures([{}] as PlanSection[])]).toEqual(
    [undefined, [], []],
  );
});

// In the second row the man's own picture keeps the woman's video away; in the third there is no
// picture, so the video is used. Without a gender the fields stay as they were.
it.each([
  [{ video: 'his', video_male_v: 'tall' }, 'male', 'tall', undefined],
  [{ image: 'his.png', video_female: 'hers' }, 'male', undefined, 'his.png'],
  [{ video_female: 'hers' }, 'male', 'hers', undefined],
  [{ image_female: 'hers.png', video: 'his' }, 'female', 'his', 'hers.png'],
  [{ video: 'his', media: { trainers: [{ trainer_id: 9, video: 'coach' }] } }, 'male', 'coach', undefined],
  [{ video: 'his', image: 'his.png' }, undefined, 'his', 'his.png'],
])('%j shows a %s user the video %s and the picture %s', (media, gender, video, image) => {
  const { element } = selectGenderMedia({ element: { id: 1, ...media } }, gender, 9);
  expect([element?.video, element?.image]).toEqual([video, image]);
});

// `dayVideos` and `getModel` choose videos separately, so both must follow the same order of
// preference, or the player would show videos that were not loaded ahead.
it.each(['male', 'female'])('loads ahead what the player shows a %s user', (gender) => {
  const trainer = { id: 9 };
  resetStore({
    appState: { user: { id: 7, info: { gender } } },
    subsState: { subs: [{ id: 1, program_id: 1, program: { id: 1, trainer } }] },
  });
  const element = { id: 1, video: 'his', video_female: 'hers' };
  const coach = [{ trainer_id: 9, video: 'coach', video_female: 'coach.f' }];
  // One item for each source: the general video, the `_v` video, the trainer's, and one that
  // exists for women only. With one round and no rests, steps and videos line up one to one.
  const items = [
    { element },
    { element: { ...element, video_male_v: 'tall', video_female_v: 'tall.f' } },
    { element: { ...element, media: { trainers: coach } } },
    { element: { id: 1, video_female: 'hers' } },
  ];
  const payload = day(section(32, { mode: 'single', rep: 1, items }));
  const shown = { payload, plan: flat(payload), trainerId: trainer.id };
  const videos = shown.plan.map((_, index) => getModel(shown, index).element?.video);
  expect(dayVideos(payload)).toEqual(videos.map((video) => Dict.Image(String(video))));
});

it('shows a man no picture of a woman where one item stands alone', () => {
  const item = { element: { id: 1, image_female: 'hers.png', video: 'his' } };
  // `selectGenderMedia` would fall back to `hers.png` for a man; here the picture is set back to
  // the exercise's own, which is missing.
  expect(selectViewerMedia(item, 'male').element?.image).toBeUndefined();
  expect(selectViewerMedia(item, 'female').element?.image).toBe('hers.png');
});

it('shows a step with its neighbours, and a rest as such', () => {
  resetStore();
  const payload = day(
    section(32, { mode: 'single', rep: 1, items: [exercise(A, '00:45'), exercise(B, '30'), exercise(C)] }),
  );
  // The steps are 0 A, 1 rest, 2 B, 3 rest, 4 C.
  const shown = { payload, plan: flat(payload) };
  expect(getModel(shown, 1)).toMatchObject({
    is_rest: true,
    gran: '00:45',
    prevModel: { element: { id: A } },
    nextModel: { element: { id: B } },
  });
  // "30" is no period, so `getModel` puts the short rest in its place, while `getSpecificModel`
  // passes the text on.
  expect([getModel(shown, 3).gran, getSpecificModel(shown, 3).gran]).toEqual(['00:03', '30']);
  // Index 9 lies outside the plan and shows nothing. Index 5 is one past the end, so
  // `getSpecificModel` steps back to C.
  expect([getModel(shown, 9).element, getSpecificModel(shown, 5).element?.id]).toEqual([undefined, C]);
});
