/*
 * Runs the quick-workout feed and the challenge preview through `API` against prepared answers.
 * `given` resets the store to a female user and maps parts of addresses to response bodies, so it
 * must run before the call under test. The expectations then cover how pictures, tags, ids and
 * names are derived, and that a failed half rejects the whole feed.
 */
import { resetStore } from '../store/testing';
import { API } from './API';
import { givenAnswers } from './testing';

const challenge = (id: number, info: object) => ({ id, name: `Challenge ${id}`, info });
const card = (title: string, more: object = {}) => ({
  title,
  banner: 'b.jpg',
  wall_pic: 'w.jpg',
  items: [
    { id: 601, title: 'Fast 10', info: { tag: ['NEW'] } },
    { id: 602, title: 'Fast 12' },
  ],
  ...more,
});

/**
 * The first key contained in the requested address supplies the body. A request that matches no
 * key gets status 500, which is how a test lets one fail.
 */
function given(answers: Record<string, unknown>) {
  resetStore({ appState: { user: { info: { gender: 'female' } } } });
  givenAnswers(({ url }) => {
    const body = answers[Object.keys(answers).find((path) => url.includes(path)) ?? ''];
    return body === undefined ? { status: 500, body: { error: 'down' } } : { body };
  });
}

test('joins two answers to three categories', async () => {
  given({
    '/program/challenges': [
      challenge(41, {
        banner: 'b.jpg',
        banner_female: 'bf.jpg',
        wall_pic: 'w.jpg',
        tag: ['Hot', 'New'],
        alias: 'plank',
      }),
      challenge(42, { banner: 'b.jpg', banner_female: '', tag: [] }),
    ],
    '/program/fws': {
      isolation: [card('Arms', { tag: 'HOT' })],
      categories: [card('HIIT'), card('Stretches')],
    },
  });
  const { feed } = await API.GetWorkoutFeedData();
  expect(feed.map(({ id, type }) => [id, type])).toEqual([
    ['challenges', 'challenges'],
    ['single', 'single'],
    ['noequipment', 'noequipment'],
  ]);
  const [challenges, single, noEquipment] = feed;
  // Challenge 42 has an empty `banner_female`, so its card falls back to 'b.jpg', and without an
  // alias its id serves as the key. Of the tags 'Hot' and 'New' only the latter counts.
  expect(challenges.items).toMatchObject([
    { id: 41, cardImage: 'bf.jpg', coverImage: 'w.jpg', tag: 'new', key: 'plank', totalValue: 30 },
    { id: 42, cardImage: 'b.jpg', tag: null, key: 42, totalValue: 30 },
  ]);
  expect(single.items[0]).toMatchObject({ id: 0, tag: 'hot', totalValue: 2 });
  expect(single.items[0].items?.[0]).toMatchObject({ id: '0-0', category: 'Isolation workouts', tag: 'new' });
  // The second workout of the second card, hence '1-1'. Its category is the title of its card,
  // whereas isolation workouts share a fixed one.
  expect(noEquipment.items[1].items?.[1]).toMatchObject({
    id: '1-1',
    parentId: 1,
    type: 'noequipment',
    elementId: 602,
    category: 'Stretches',
    gran: '10:00',
    tag: null,
    coverImage: 'w.jpg',
  });
});

// The first case leaves out '/program/fws', which `given` then refuses. The second answers it
// without the two lists, which must not pass as empty categories.
test.each([
  ['a refused half', { '/program/challenges': [] }, { error: 'down' }],
  ['a malformed half', { '/program/challenges': [], '/program/fws': {} }, expect.any(TypeError)],
])('%s spoils the feed', async (_name, answers, failure) => {
  given(answers);
  await expect(API.GetWorkoutFeedData()).rejects.toEqual(failure);
});

test('a preview lists the days that have something to do', async () => {
  // Wraps the exercises in the nesting that the preview reads: section, group, exercises.
  const sections = (...items: object[]) => [{ element: { id: 31 }, items: [{ items }] }];
  const squat = { element: { id: 73, name: 'Squat' }, gran: '12 reps' };
  const schedule = [
    { day: 1, sections: [] },
    { day: 2, title: 'Day 2', sections: sections(squat) },
    { day: 3, title: 'Day 3', sections: sections(squat, squat) },
    { day: 4, title: 'Day 4', sections: [{ element: { id: 31 } }] },
  ];
  given({
    '/program/challenge/41?data=full': {
      program: { info: { thumb: 't.jpg', wall_pic: 'w.jpg', wall_pic_female: 'wf.jpg' } },
      schedule: { schedule },
    },
  });
  const { id, items } = await API.GetWorkoutsPreviewCard('challenges', 41);
  expect(id).toBe(41);
  // Day 1 has no sections and is dropped, so ids 0 to 2 stand for days 2 to 4. Day 3 has two
  // exercises and thus no single amount; day 4 has none and shows its title.
  expect(items.map((day) => [day.id, day.name, day.gran, day.media.url, day.element.day])).toEqual([
    [0, 'Squat', '12 reps', 'wf.jpg', 2],
    [1, 'Squat', null, 'wf.jpg', 3],
    [2, 'Day 4', null, 'wf.jpg', 4],
  ]);
});
