/*
 * Walks the whole tour for several lists by starting at `firstStep` and feeding each result to
 * `stepAfter`. The focus goes into the store before that, since `firstStep` reads it there.
 */
import { resetStore } from '../../../store/testing';
import { firstStep, type ListCards, stepAfter } from './listTour';

/**
 * Each row of the table switches off only the cards its list lacks.
 */
const all: ListCards = { workout: true, lockMeal: true, challenges: true };

test.each<[string, string, 'first' | 'second', Partial<ListCards>, string[]]>([
  ['the first version', 'all', 'first', {}, ['workout', 'fastworkouts']],
  ['the second one, which has a challenge', 'all', 'second', {}, ['workout', 'challenges', 'fastworkouts']],
  ['those who came for the meals', 'nutrition', 'second', {}, ['lockMeal', 'fastworkouts']],
  ['a list without a workout', 'all', 'second', { workout: false }, ['challenges', 'fastworkouts']],
  ['a list with nothing but its head', 'nutrition', 'first', { lockMeal: false }, ['fastworkouts']],
])('the tour of %s ends at the quick workouts', (_whose, focus, version, missing, expected) => {
  resetStore({ appState: { user: { info: { focus } } } });
  const cards = { ...all, ...missing };
  const steps = [firstStep(version, cards)];
  // The limit of five steps makes a tour that never arrives fail instead of running forever.
  while (steps.at(-1) !== 'fastworkouts' && steps.length < 5)
    steps.push(stepAfter(steps.at(-1) ?? '', version, cards));
  expect(steps).toEqual(expected);
});
