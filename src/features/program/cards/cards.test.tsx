/*
 * Tests the choice of the program picture and its text, and the card with the user's progress. The
 * first part reads getCardInfo straight from a prepared store. The second renders the card under a
 * frozen clock, because its weekly note depends on the time since the last update.
 */
import { screen } from '@testing-library/react-native';
import { resetStore } from '../../../store/testing';
import { openOnline, press } from '../../../widgets/screen/testing';
import { getCardInfo } from './programCard';
import { UserProgressCard } from './UserProgressCard';

// Covers a goal given as a list, a weight target standing in for a missing goal, a goal winning
// over a weight target, and a missing gender that yields the male picture.
test.each([
  [['Performance'], undefined, 'gym', 'female', 'fit_female', 'properForFit'],
  [undefined, 'slow_loss', 'home', 'male', 'home_loss_male', 'properForLossWeight'],
  [['Build Muscle'], 'loss', 'gym', undefined, 'gym_gain_male', 'properForGainMuscle'],
])('the card of %s %s at %s for %s', (goal, weight_target, place, gender, picture, text) => {
  resetStore({ appState: { user: { info: { goal, weight_target, place, gender } } } });
  const { image, programTargetText } = getCardInfo();
  expect(image).toMatch(new RegExp(`/assets/programs_cards/${picture}\\.png$`));
  expect(programTargetText).toBe(`PremiumProgramCard.${text}`);
});

const HOUR = 60 * 60 * 1000;
const NOW = Date.parse('2027-01-08T10:00:00Z');

// nextTick and setImmediate stay real, so asynchronous work that relies on them finishes without
// moving the clock.
beforeEach(() => void jest.useFakeTimers({ now: NOW, doNotFake: ['nextTick', 'setImmediate'] }));
afterEach(() => jest.useRealTimers());

const open = (percent: number, hoursAgo?: number) =>
  openOnline(UserProgressCard, {
    others: ['Profile'],
    state: {
      appState: {
        selectedLanguage: 3,
        user: {
          info: {
            last_info_update:
              hoursAgo === undefined ? undefined : new Date(NOW - hoursAgo * HOUR).toISOString(),
          },
        },
      },
      subsState: { currentSubInfo: { status: 1 }, subs: [{ id: 7, exp: { percent } }] } as never,
    },
  });

// The second and third rows sit on both sides of the limit: 167 hours still count as this week,
// 168 no longer do.
test.each([
  [0, undefined, "Let's go!", 'Level 1', false],
  [0.4, 7 * 24 - 1, 'Well done!', 'Level 1', true],
  [99.2, 7 * 24, 'Well done!', 'You finished: Level 1', false],
])('at %s %%, updated %s hours ago', async (percent, hoursAgo, cheer, level, isUpdated) => {
  const { shown } = await open(percent, hoursAgo);
  for (const text of [cheer, level]) expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Updated this week') !== null).toBe(isUpdated);
  // The weight button is pressed just in the rows where the update is due.
  if (isUpdated) return;
  await press('Update your weight');
  expect(shown()).toEqual(['Profile', { tabNum: 1 }]);
});
