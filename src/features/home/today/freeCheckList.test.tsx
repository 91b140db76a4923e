/*
 * Tests which cards the free users' check list shows in its two versions, and how the tour moves
 * over them. `List` stands in for the home tab by holding the flag that starts the tour, and
 * `open` draws it for a free user with the given profile. `seen` translates the titles on screen
 * back into short card names.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import type { UserInfo } from '../../../api/records';
import { fakeTime } from '../../../store/actions/testing';
import { root } from '../../../store/root';
import { press, wait } from '../../../widgets/screen/testing';
import { FreeCheckList } from './FreeCheckList';
import { openCard } from './testing';

// Months count from zero, so this is 1 March 2026, 13:00.
beforeEach(() => fakeTime(new Date(2026, 2, 1, 13)));
afterEach(() => jest.useRealTimers());

/**
 * Shared by the whole file, so a test that counts its calls has to clear it first.
 */
const finished = jest.fn();
const nothing = () => undefined;

/** As on the home tab, the end of the tour resets `startWalkthrough`. */
function List({ isSecondVersion, isTour }: { isSecondVersion: boolean; isTour: boolean }) {
  const [startWalkthrough, setWanted] = useState(isTour);
  return (
    <FreeCheckList
      isSecondVersion={isSecondVersion}
      isAway={false}
      startWalkthrough={startWalkthrough}
      finishWalkthrough={() => {
        finished();
        setWanted(false);
      }}
      onPressSteps={nothing}
      onPressEnableSteps={nothing}
      assignRandomFW={nothing}
      userUpdateInfo={nothing}
    />
  );
}

const open = (isSecondVersion: boolean, info: UserInfo = {}, isTour = false) =>
  openCard(() => <List isSecondVersion={isSecondVersion} isTour={isTour} />, {
    sample: 'free',
    user: { info },
  });

const CARDS = {
  workout: "Today's workout",
  challenge: 'Challenge',
  water: "Today's water",
};
/**
 * The names come out in the order of `CARDS`, so a comparison proves which cards are there, not
 * how they are arranged.
 */
const seen = () =>
  Object.entries(CARDS).flatMap(([name, title]) => (screen.queryByText(title) ? [name] : []));

// The challenge belongs to the second version only. Without `finishedWorkoutsWizard` the usual
// workout title is missing, which leaves the water.
test.each<[string, boolean, UserInfo, string[]]>([
  ['first', false, { finishedWorkoutsWizard: true }, ['workout', 'water']],
  ['first, with the workouts to prepare', false, { finishedWorkoutsWizard: undefined }, ['water']],
  ['second', true, { finishedWorkoutsWizard: true }, ['workout', 'challenge', 'water']],
])('the list of the %s version', async (_which, isSecondVersion, info, expected) => {
  await open(isSecondVersion, info);
  expect(seen()).toEqual(expected);
});

// A focus other than "nutrition" starts the tour at the workout. 'Busy2' hides the open step and
// 'RefreshAll' brings the same one back, which is why the loop begins with the title seen before.
// `finished` may be called only by the third "Continue".
test('the tour leads over the cards to the quick workouts, and is held while the program loads', async () => {
  finished.mockClear();
  await open(true, { finishedWorkoutsWizard: true, focus: 'all' }, true);
  await wait(1500);
  expect(screen.getByText('Your daily workout')).toBeOnTheScreen();
  act(() => void root.dispatch({ type: 'Busy2' }));
  await wait(500);
  expect(screen.queryByText('Your daily workout')).toBeNull();
  act(() => void root.dispatch({ type: 'RefreshAll' }));
  for (const title of ['Your daily workout', 'Try a 30-day challenge', 'Short on time today?']) {
    await wait(500);
    expect(screen.getByText(title)).toBeOnTheScreen();
    expect(finished).not.toHaveBeenCalled();
    await press('Continue', 500);
  }
  expect(finished).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Continue')).toBeNull();
});
