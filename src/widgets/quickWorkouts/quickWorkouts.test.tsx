/*
 * Checks the quick-workout cards through the plain functions that sort, lock and title them, and
 * through rendered carousels, cards and card pages. The sorting, lock and title rules read the
 * user's status, progress or language from the store, so those tests fill the store first and then
 * call. The rendered tests hand their state to `openOnline` instead. `cardsOf` and `titles` turn
 * lists of cards into short strings and back, so that an expected order can be read at a glance.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { FastWorkoutCard } from '../../api/records';
import { fakeTime } from '../../store/actions/testing';
import { State } from '../../store/state';
import { resetStore } from '../../store/testing';
import { openOnline, press, wait } from '../screen/testing';
import { CardCarousel } from './CardCarousel';
import { hasFreeTag, isLocked } from './cardRules';
import { FeedCard } from './FeedCard';
import { shownTitle } from './groupTitles';
import { openQuickWorkoutsInfo } from './openQuickWorkoutsInfo';
import { orderCards, orderChallenges, splitChallenges } from './orderCards';
import { FastWorkoutsTemplate } from './template/FastWorkoutsTemplate';

beforeEach(() => fakeTime());
afterEach(() => jest.useRealTimers());

/**
 * The status in the subscription state is all that differs between the two users: with 1 the lock
 * and order rules treat the user as a member, with 0 they don't.
 */
const member = { subsState: { currentSubInfo: { status: 1 } } };
const stranger = { subsState: { currentSubInfo: { status: 0 } } };

const [CHALLENGES, SINGLE] = ['challenges', 'single'];

// Each row expects the pair [locked, free tag]. A member gets neither. For others, a challenge is
// locked only if its type is 'premium', and one without a type counts as free. Outside challenges
// the type doesn't help: even a 'free' card is locked there and has no tag.
test.each([
  ['a member', member, CHALLENGES, 'premium', [false, false]],
  ['a member', member, SINGLE, undefined, [false, false]],
  ['anybody else', stranger, CHALLENGES, 'premium', [true, false]],
  ['anybody else', stranger, CHALLENGES, 'free', [false, true]],
  ['anybody else', stranger, CHALLENGES, undefined, [false, true]],
  ['anybody else', stranger, SINGLE, undefined, [true, false]],
  ['anybody else', stranger, undefined, 'free', [true, false]],
])('%s: locks and free tags', (_who, state, category, type, expected) => {
  resetStore(state);
  expect([isLocked({ type }, category), hasFreeTag({ type }, category)]).toEqual(expected);
});

/** "P1 new" is a challenge for members, "F1" a free one. */
const cardsOf = (names: string): FastWorkoutCard[] =>
  names.split(', ').map((name, id) => ({
    id,
    title: name[0] + name[1],
    type: name.startsWith('P') ? 'premium' : 'free',
    tag: name.endsWith('new') ? 'new' : null,
    totalValue: 30,
    gran: 'days',
  }));
const titles = (cards: FastWorkoutCard[]) => cards.map(({ title }) => title).join(' ');

// Matching cards are moved to the end first, and the reversal then brings them to the front. "A1,
// B1 new, C1, D1 new" becomes A1 C1 B1 D1, and reversed D1 B1 C1 A1. For a stranger's challenges
// free cards are moved after new ones, so being free outweighs being new: P1 F1 P2 becomes P1 P2
// F1, then F1 P2 P1.
test.each([
  ['new ones first', member, SINGLE, 'A1, B1 new, C1, D1 new', true, 'D1 B1 C1 A1'],
  ['free challenges first', stranger, CHALLENGES, 'P1, F1 new, F2', true, 'F1 F2 P1'],
  ['free and new ones apart', stranger, CHALLENGES, 'P1, F1, P2 new', true, 'F1 P2 P1'],
  ['all alike for a member', member, CHALLENGES, 'P1, F1 new, F2', true, 'F1 F2 P1'],
  ['turned over', member, CHALLENGES, 'P1, F1 new, F2, P2 new', false, 'P1 F2 F1 P2'],
])('the order of cards: %s', (_what, state, category, names, isReversed, expected) => {
  resetStore(state);
  const cards = cardsOf(names);
  // A copy of the list, because the same array goes to `orderCards`, which must leave its input in
  // place.
  const before = [...cards];
  expect(titles(orderCards(cards, category, isReversed))).toBe(expected);
  expect(cards).toEqual(before);
});

// Ids are places in the list, so the progress belongs to P1 (id 0, day 0) and P3 (id 2, day 1).
// Day 0 doesn't count as begun, so P1 stays with the others, which are then shown last card first.
test('a challenge counts as begun after its first day', () => {
  const followed = (challenge_id: number, day: number) => ({
    challenge_id,
    progress: { follow: { day, week: 1 } },
  });
  resetStore({ ...member, fwsState: { currentChallenges: [followed(0, 0), followed(2, 1)] } });
  const { started, others } = splitChallenges(cardsOf('P1, P2, P3'));
  expect([titles(started), titles(orderChallenges(others))]).toEqual(['P3', 'P2 P1']);
});

test('cards of two categories share their ids, and all show; a begun one tells how far the user is', async () => {
  const [first, second] = cardsOf('F1, F2');
  const progress = { follow: { day: 7, week: 1 } };
  const onPress = jest.fn();
  // Both cards have id 0, so the stored progress fits either. Only the second is marked with
  // `progress`, and `getByText` below would fail if both showed the days.
  const data = [first, { ...second, id: first.id, progress: true }];
  await openOnline(
    () => <CardCarousel scrollViewCarousel type={CHALLENGES} data={data} onPress={onPress} />,
    {
      state: {
        ...stranger,
        appState: { selectedLanguage: 3 },
        fwsState: { currentChallenges: [{ challenge_id: 0, progress }] },
      },
    },
  );
  expect(screen.getByText('7 / 30 days')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('F2'));
  // The id can't tell the two cards apart, so the whole card must be handed over.
  expect(onPress).toHaveBeenCalledWith(data[1]);
  fireEvent.press(screen.getByText('F1'));
  expect(onPress).toHaveBeenLastCalledWith(first);
});

// The patterns are anchored at the end, so "1 workouts" would fail the first row.
test.each([
  [1, /1 workout$/],
  [3, /3 workouts$/],
])('counts the workouts of a card: %s', async (totalValue, words) => {
  const [card] = cardsOf('F1');
  await openOnline(() => <FeedCard card={{ ...card, totalValue }} type="single" onPress={jest.fn()} />, {
    state: { ...stranger, appState: { selectedLanguage: 3 } },
  });
  expect(screen.getByText(words)).toBeOnTheScreen();
});

// 'Plank' stands for a title that isn't in the table, and undefined for a card without one. Both
// come back unchanged in either language.
test('groups have titles in the user’s language; others stay as they are sent', () => {
  const words = (selectedLanguage: 2 | 3) => {
    resetStore({ appState: { selectedLanguage } });
    return ['Legs', 'HIIT', 'Plank', undefined].map(shownTitle);
  };
  expect(words(2)).toEqual(['الرجلين', 'تمارين عالية الشدة', 'Plank', undefined]);
  expect(words(3)).toEqual(['Legs', 'HIIT', 'Plank', undefined]);
});

describe('the page of a card', () => {
  const leave = jest.fn();
  const open = (title: string) =>
    openOnline(
      () => (
        <FastWorkoutsTemplate
          didLoadImage
          scrollEnabled
          showFinishChallangeButton
          leftHeaderButtonTitle="Leave"
          stickyTitle={title}
          onPressContinueFinish={leave}
        >
          <Text>Content</Text>
        </FastWorkoutsTemplate>
      ),
      { state: { appState: { selectedLanguage: 3 } } },
    );
  // `leave` is shared by the tests of this block, and its calls are counted exactly.
  beforeEach(() => leave.mockClear());

  test('asks before a challenge is left', async () => {
    await open('Plank');
    await press('Leave', 1000);
    await press('Keep going', 1000);
    expect([leave.mock.calls.length, screen.queryByText('Leave the challenge?')]).toEqual([0, null]);
    await press('Leave', 1000);
    // While the question is open, the header's button and the confirming one have the same name.
    // The sheet is rendered after the header, so the last match is the one that confirms.
    fireEvent.press(screen.getAllByRole('button', { name: 'Leave' }).at(-1)!);
    await wait(1000);
    expect([leave.mock.calls.length, screen.queryByText('Leave the challenge?')]).toEqual([1, null]);
  });

  // The first title has exactly 18 characters and stays whole. The second has 19, so it loses its
  // last one and gets two dots.
  test.each([
    ['A title of 18 sign', 'A title of 18 sign'],
    ['A title of 19 signs', 'A title of 19 sign..'],
  ])('has room for 18 signs of "%s" in its header', async (title, shown) => {
    await open(title);
    // The header's title is hidden from accessibility, and queries may skip such elements unless
    // told otherwise.
    expect(screen.getByText(shown, { includeHiddenElements: true })).toBeTruthy();
  });
});

// Only language 1 leads to the 'ar' address. Language 2 shares the other one with language 3,
// although its texts are Arabic too.
test.each([
  [1, 'https://x/ar'],
  [2, 'https://x/eg'],
  [3, 'https://x/eg'],
])('the page about quick workouts in language %d', (selectedLanguage, url) => {
  const startupdata = { fwsfaqurl: 'https://x/eg', fwsfaqurlar: 'https://x/ar' };
  resetStore({ appState: { selectedLanguage, startupdata } as object });
  const navigate = jest.fn();
  openQuickWorkoutsInfo({ navigate } as never);
  expect(navigate).toHaveBeenCalledWith('Browser', { url, type: 'normal' });
  expect(State.getDidOpeniLink()).toBe(true);
});
