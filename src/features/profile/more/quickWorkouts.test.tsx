/*
 * Checks how the feed in the store becomes rows of workout cards, and where a press on a row
 * leads. The first tests put a made-up state in the store and call quickSections directly, so they
 * cover order and filtering without drawing anything. The last one draws the screen from the same
 * kind of state, presses cards and the button for the whole list, and reads the route that is
 * shown and the events that were logged.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { FastWorkoutCard } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { resetStore } from '../../../store/testing';
import type { StoredSlices } from '../../../store/types';
import { events, openOnline, press } from '../../../widgets/screen/testing';
import { QuickWorkouts } from './QuickWorkouts';
import { quickSections } from './quickSections';

beforeEach(() => fakeTime());
afterEach(() => jest.useRealTimers());

/**
 * Only the first two characters become the title, and the ending only sets the tag: 'F2 new' gives
 * a card titled 'F2' with the tag 'new'.
 */
const card = (title: string, id: number, type?: string): FastWorkoutCard => ({
  id,
  title: title[0] + title[1],
  type,
  tag: title.endsWith('new') ? 'new' : null,
  totalValue: 30,
  gran: 'days',
});

const category = (type: string, items: FastWorkoutCard[]) => ({
  id: type,
  type,
  alias: `${type} cards`,
  title: type,
  desc: '',
  meta_tags: { mode: '', time: '', diff: '' },
  items,
});

interface Feed {
  challenges: string;
  begun?: number[];
  isMember?: boolean;
  sessions?: object[];
}

/**
 * The place in the text is the id of the card. In 'F1, F2 new, F3' the ids are 0, 1 and 2, so
 * begun: [2] means F3. A leading P makes a card premium. Without sessions, classes itself is
 * undefined, which differs from an empty list of sessions.
 */
const stateOf = ({ challenges, begun = [], isMember = true, sessions }: Feed): StoredSlices => ({
  appState: { selectedLanguage: 3 },
  subsState: { currentSubInfo: { status: isMember ? 1 : 0 } },
  liveClassesState: { classes: sessions && { sessions } } as never,
  fwsState: {
    workoutfeed: [
      category(
        'challenges',
        challenges.split(', ').map((title, id) => card(title, id, title[0] === 'P' ? 'premium' : 'free')),
      ),
      category('single', [card('S1', 0), card('S2', 1)]),
      category('noequipment', [card('N1', 0)]),
    ],
    currentChallenges: begun.map((challenge_id) => ({
      challenge_id,
      progress: { follow: { day: 1, week: 1 } },
    })),
  },
});

const CLASSES = [{ id: 1 }];

test.each<[string, Feed, string | undefined]>([
  ['new ones first', { challenges: 'F1, F2 new, F3, F4 new', sessions: CLASSES }, 'F4 F2 F3 F1'],
  [
    'as the feed has them beside nothing else',
    { challenges: 'F1, F2 new, F3, F4 new', sessions: [] },
    'F1 F3 F2 F4',
  ],
  ['begun ones first', { challenges: 'F1, F2 new, F3', begun: [2], sessions: [] }, 'F3 F2 F1'],
  ['free ones first', { challenges: 'P1, F1, P2 new', isMember: false }, 'F1 P2 P1'],
  ['none when all were begun', { challenges: 'F1, F2', begun: [0, 1] }, undefined],
])('the challenges: %s', (_what, feed, expected) => {
  resetStore(stateOf(feed));
  const section = quickSections().find(({ category: { type } }) => type === 'challenges');
  // Without a section the whole chain gives undefined, while a section without cards would give an
  // empty string. The last case therefore proves that the row itself is gone.
  expect(section?.cards.map(({ title }) => title).join(' ')).toBe(expected);
});

test('nothing shows before the feed is there', () => {
  resetStore({ fwsState: { workoutfeed: [] } });
  expect(quickSections()).toEqual([]);
});

test('each row leads to its cards and to its whole list', async () => {
  const { shown, go } = await openOnline(QuickWorkouts, {
    others: ['DetailedFastWorkouts', 'Singleworkouts', 'WorkoutsGroup'],
    state: stateOf({ challenges: 'F1' }),
  });
  fireEvent.press(screen.getByText('F1'));
  expect(shown()).toMatchObject(['Singleworkouts', { type: 'challenges', card: { title: 'F1' } }]);
  go('Tested');
  // Two categories in one row, whose cards share their ids.
  fireEvent.press(screen.getByText('S1'));
  // S1 and N1 both have the id 0, so only the title shows that the pressed card was the one passed
  // on. The type is that of the joined row, although S1 comes from 'single'.
  expect(shown()).toMatchObject(['WorkoutsGroup', { type: 'noequipment', card: { title: 'S1' } }]);
  expect(events).toEqual([
    ['Checkfastworkouts', { type: 'challenges cards', key: '' }],
    ['Checkfastworkouts', { type: 'noequipment cards', key: '' }],
  ]);
  go('Tested');
  await press('Show all: Quick workouts');
  expect(shown()).toMatchObject([
    'DetailedFastWorkouts',
    { item: { items: [{ title: 'S1' }, { title: 'S2' }, { title: 'N1' }] } },
  ]);
});
