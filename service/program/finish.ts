import type { ExerciseGroup } from '../../src/api/records';
import type { Language } from '../words';
import { type Choice, CORE, isHeld } from './choice';
import type { DayType, Finish } from './dayTypes';
import type { Exercise } from './exercises';
import { groupsIn, type Part } from './groups';

/** Seconds. */
const REST = 60;

/** In a round against the clock. */
function amountOf(one: Exercise): string {
  if (isHeld(one)) return '00:30';
  return one.kind === 'fast' ? '20 reps' : '10 reps';
}

/** Two exercises without equipment for the muscles of the day, if possible new ones, and one that gets the heart going. */
function lightParts({ muscles }: DayType, choice: Choice): Part[] {
  const chosen = new Set<Exercise>();
  const add = (from: Iterable<string>, again: boolean) => {
    for (const muscle of from) {
      const one = chosen.size < 2 && choice.light(muscle, again);
      if (one) chosen.add(one);
    }
  };
  const own = new Set(muscles);
  add(own, false);
  add(own, true);
  add(CORE, false);
  return [...chosen, choice.cardio('fast')].map((one) => choice.part(one, amountOf));
}

/** What gets the heart going at the end of the sets. */
export function finishWith(
  way: Finish,
  minutes: number,
  type: DayType,
  choice: Choice,
  language: Language,
): ExerciseGroup {
  const groups = groupsIn(language);
  if (way === 'tabata') return groups.tabata(choice.part(choice.cardio('fast'), () => '00:20'));
  const parts = lightParts(type, choice);
  return way === 'emom' ? groups.emom(parts, minutes) : groups.amrap(parts, minutes, REST);
}
