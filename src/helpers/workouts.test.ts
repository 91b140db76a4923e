/*
 * Tests the helpers around a workout: the choice of pictures and videos, how-to lines, swapping
 * exercises, calories, texts and the caching of videos. Helpers that read the profile get it from
 * the store through `givenInfo`, while others take it as an argument. Many swaps and the calorie
 * calculation change the objects they are given, so several tests check the argument as well as
 * the result.
 */
import type { ExerciseElement, ExerciseItem, ScheduleEntry, UserInfo } from '../api/records';
import { direction } from '../platform/direction';
import { services } from '../runtime/services';
import { resetStore } from '../store/testing';
import { cacheVideo } from './cacheVideo';
import { getAlternativeMedia, getElementMedia, parseElementNotes } from './exerciseMedia';
import { mapElementToEntry, replaceWorkoutElement, swapForNow } from './exerciseSwap';
import { CALC_WORKOUT_CALORIES, getWorkoutCalories, getWorkoutCount } from './workoutCalories';
import {
  getProfileLevelText,
  getUserLevel,
  getWorkoutPeriod,
  shownWorkoutDuration,
  workoutDuration,
} from './workoutTexts';

/**
 * Replaces the whole store, not just the profile, and sets the language whose texts are expected
 * in English below.
 */
const givenInfo = (info: UserInfo) => resetStore({ appState: { selectedLanguage: 3, user: { info } } });

// Media for the user's own gender come first, even a picture before the other gender's video.
// Those of the other gender are the fallback, and any other gender value gets empty texts.
test.each<[Partial<ExerciseElement>, string, string, string]>([
  [{ video: 'wide', video_male_v: 'tall' }, 'male', 'video', 'tall'],
  [{ image: 'his', video_female: 'hers' }, 'male', 'image', 'his'],
  [{ video_female: 'hers' }, 'male', 'video', 'hers'],
  [{ image_female: 'hers', video: 'his' }, 'female', 'image', 'hers'],
  [{ image: 'his' }, 'female', 'image', 'his'],
  [{ image: 'his' }, 'other', '', ''],
  [{}, 'male', '', ''],
])('%j shows a %s the %s "%s"', (element, gender, type, url) => {
  expect(getElementMedia({ id: 1, ...element }, gender)).toEqual({ type, url });
});

// Unlike the video, the picture is not borrowed from the other gender: it stays undefined.
test.each<[Partial<ExerciseElement>, string, string?, string?]>([
  [{ video: 'wide', video_male_v: 'tall', image: 'his' }, 'male', 'tall', 'his'],
  [{ video_female: 'hers', image_female: 'hers' }, 'male', 'hers', undefined],
  [{ video: 'his', image: 'his' }, 'female', 'his', undefined],
])(
  'an alternative with %j shows a %s the video "%s" and the picture "%s"',
  (element, gender, video, image) => {
    expect(getAlternativeMedia({ id: 1, ...element }, gender)).toEqual({ video, image });
  },
);

test('how-to lines are counted whatever their kind', () => {
  // A line without a mark counts as `num`, and a mark within a line remains part of the text.
  expect(parseElementNotes('##Stand\n..Breathe ## out\nBend')).toEqual([
    { index: 1, text: 'Stand', type: 'num' },
    { index: 2, text: 'Breathe ## out', type: 'dot' },
    { index: 3, text: 'Bend', type: 'num' },
  ]);
  expect(parseElementNotes('')).toEqual([]);
});

describe('swapping an exercise', () => {
  // A function, since swaps change the item: each test needs a fresh one.
  const squat = (): ExerciseItem => ({
    gran: '3x12',
    element: { id: 1, replaces: [{ id: 2, gran: '3x8' }, { id: 3 }] },
  });
  // Read again after each swap, because the list of alternatives changes with the exercise.
  const alternatives = (item: ExerciseItem) => (item.element as ExerciseElement).replaces!;

  test('the former exercise waits among the alternatives with its amount, and can come back', () => {
    const item = squat();
    // `sourceId` is the exercise that was replaced, here 1.
    expect(replaceWorkoutElement(item, alternatives(item)[0])).toEqual({ newModel: item, sourceId: 1 });
    // The chosen exercise has left the alternatives, the former one is added at the end with its
    // own amount, and `plannedId` remembers what the plan said.
    expect(item).toEqual({
      gran: '3x8',
      plannedId: 1,
      element: { id: 2, gran: '3x8', replaces: [{ id: 3 }, { id: 1, gran: '3x12' }] },
    });
    // The alternatives are now 3 and 1, so the second one is the original exercise.
    replaceWorkoutElement(item, alternatives(item)[1]);
    expect(item).toMatchObject({ gran: '3x12', element: { id: 1, replaces: [{ id: 3 }, { id: 2 }] } });
  });

  test('an exercise that a preview has swapped in already does not become its own alternative', () => {
    const item = squat();
    const chosen = alternatives(item)[0];
    replaceWorkoutElement(item, chosen);
    // Kept as text because the item is changed in place: a reference would only be compared with
    // itself.
    const before = JSON.stringify(item);
    expect(replaceWorkoutElement(item, chosen).newModel).toBe(item);
    expect(JSON.stringify(item)).toBe(before);
  });

  test('without alternatives nothing changes', () => {
    // The pair of undefined and 0 reports that no swap took place.
    const item: ExerciseItem = { gran: '3x12', element: { id: 1 } };
    expect(replaceWorkoutElement(item, { id: 2 })).toEqual({ newModel: undefined, sourceId: 0 });
    expect(item).toEqual({ gran: '3x12', element: { id: 1 } });
  });

  test('for now, the item itself stays, and a later swap for good names its exercise', () => {
    const item = squat();
    const [press, row] = alternatives(item);
    const first = swapForNow(item, press.id);
    expect(item).toEqual(squat());
    // The amount comes from the alternative, and `storedId` still names the exercise of the stored
    // plan.
    expect(first).toMatchObject({ gran: '3x8', element: { id: 2 }, storedId: 1 });
    const second = swapForNow(first!, row.id)!;
    // After two temporary swaps it is still 1, not the 2 that was shown in between.
    expect(second).toMatchObject({ element: { id: 3 }, storedId: 1 });
    // The source is the stored exercise 1, although 3 was on display; once the swap is for good,
    // `storedId` is no longer needed.
    expect(replaceWorkoutElement(second, alternatives(second)[0])).toEqual({ newModel: second, sourceId: 1 });
    expect(second.storedId).toBeUndefined();
    expect(swapForNow({ element: { id: 1 } }, 2)).toBeUndefined();
  });
});

// The last column holds what the calculation must leave in `info`. For "20 - 30" the upper limit
// is above 25, so the length is long and the level 1: 1500 × 22.5 × 100 / 10,000 = 337.5, rounded
// up to 338. A text without numbers, a level without a share and a profile without calories all
// give 0.
test.each<[UserInfo, number, number, UserInfo]>([
  [{ calories: { bmr: 2000 }, duration: 'short', level: 2 }, 100, 200, {}],
  [{ calories: { bmr: 0, calories_target: 1800 }, duration: 'long', level: 4 }, 50, 405, {}],
  [{ calories: { bmr: 1500 }, training_target: '20 - 30' }, 100, 338, { duration: 'long', level: 1 }],
  [{ calories: { bmr: 1500 }, training_target: '15-25' }, 100, 113, { duration: 'short', level: 1 }],
  [{ calories: { bmr: 1500 }, training_target: '١٥-٢٥' }, 100, 113, { duration: 'short', level: 1 }],
  [{ calories: { bmr: '0' as never, calories_target: 1800 }, duration: 'long', level: 4 }, 50, 405, {}],
  [{ calories: { bmr: 1500 }, training_target: 'short' }, 100, 0, { duration: undefined }],
  [{ calories: { bmr: 1500 }, duration: 'short', level: 5 }, 100, 0, {}],
  [{ duration: 'short', level: 1 }, 100, 0, {}],
])('%j burns at %d per cent %d kcal', (info, percent, calories, kept) => {
  expect(CALC_WORKOUT_CALORIES(percent, info)).toBe(calories);
  // Has to follow the calculation, which writes the assumed length and level into the same object.
  expect(info).toMatchObject(kept);
});

test('a wrapped exercise is a day of one exercise; a day without any burns nothing', () => {
  givenInfo({ calories: { bmr: 2000 }, duration: 'short', level: 2 });
  const entry = mapElementToEntry({ id: 9, element: { id: 9 }, gran: '3x12' });
  expect([getWorkoutCount(entry), getWorkoutCalories(entry)]).toEqual([1, 200]);
  // The profile would allow 200 kcal, so the 0 comes from the empty day alone.
  expect(getWorkoutCalories({ sections: [] } as unknown as ScheduleEntry)).toBe(0);
});

test('ranges of minutes turn round with the writing direction', () => {
  expect(shownWorkoutDuration('medium')).toBe('41-60 min');
  expect([workoutDuration('medium', 'min'), workoutDuration('?', 'min')]).toEqual(['41-60 min', undefined]);
  // Only the direction changes here; the unit is passed in as a finished text.
  const isRightToLeft = jest.spyOn(direction, 'isRightToLeft').mockReturnValue(true);
  expect(workoutDuration('medium', 'دقيقة')).toBe('60-41 دقيقة');
  // Returns to the default language, because `shownWorkoutDuration` takes its noun from there and
  // not from the direction.
  resetStore();
  expect(shownWorkoutDuration('medium')).toBe('٤١-٦٠ دقيقة');
  isRightToLeft.mockRestore();
});

test('levels and lengths from the profile', () => {
  // The length is recognised only by the exact Arabic text from `TRAINING_TARGETS`.
  givenInfo({ training_target: 'تمارين من 61-90 دقيقة', level: 2 });
  expect([getWorkoutPeriod(), getUserLevel()]).toEqual(['61 - 90', 'Level 2']);
  givenInfo({});
  expect([getWorkoutPeriod(), getUserLevel()]).toEqual(['25 - 40', 'Level 1']);
  // 15 is the last level with a title. The pattern accepts any text that isn't empty, so the
  // wording may change.
  expect([getProfileLevelText(15), getProfileLevelText(16)]).toEqual([expect.stringMatching(/./), undefined]);
});

describe('a video to play', () => {
  // The space matters: it makes the encoded address differ from the plain one.
  const address = 'http://host/a video.mp4';
  const event = jest.spyOn(services.FacebookManager, 'event');
  const cachingFile = jest.spyOn(services.media, 'cachingFile');
  beforeEach(() => {
    event.mockClear();
    // A profile that says nothing about caching leaves it on.
    givenInfo({});
  });

  test('is the file on the phone', async () => {
    cachingFile.mockResolvedValueOnce({ path: 'file:///cache/1.mp4' });
    expect(await cacheVideo(address)).toBe('file:///cache/1.mp4');
    expect(event).not.toHaveBeenCalled();
  });

  // Each way to fail has to return the address and report exactly one event. The answers are
  // functions, so that the promise is rejected only during the call and not while the table is
  // built. A path that is just the encoded address counts as a failure, too.
  test.each<[string, () => ReturnType<typeof services.media.cachingFile>]>([
    ['cachingerrorafterdownload', async () => undefined],
    ['cachingexpdownload', async () => ({})],
    ['cachingexpdownload', async () => ({ path: encodeURI(address) })],
    ['cachingexpmanager', () => Promise.reject(new Error('No space'))],
    [
      'cachingtryexpmanager',
      () => {
        // Thrown at once instead of through a promise, which is reported under a name of its own.
        throw new Error('No cache');
      },
    ],
  ])('is the address itself after "%s"', async (name, answer) => {
    cachingFile.mockImplementationOnce(answer);
    expect(await cacheVideo(address)).toBe(address);
    expect(event.mock.calls).toEqual([[name]]);
  });

  test('is the address where caching is off', async () => {
    givenInfo({ videoCachingEnabled: false });
    // `beforeEach` clears only the events, so the calls from the tests above would still be
    // counted here.
    cachingFile.mockClear();
    expect(await cacheVideo(address)).toBe(address);
    expect(cachingFile).not.toHaveBeenCalled();
  });
});
