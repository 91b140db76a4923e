import type { TextKey } from '../../../i18n';
import { State } from '../../../store';

interface Kind {
  name: string;
  /** Parts of the goal's name. One of them has to occur. */
  goals: string[];
  text: TextKey;
  /** There is a picture for home and one for the gym. */
  hasPlaces: boolean;
}

/** The first match counts: "performance_loss" is about fitness. */
const KINDS: Kind[] = [
  {
    name: 'fit',
    goals: ['performance', 'estamina'],
    text: 'PremiumProgramCard.properForFit',
    hasPlaces: false,
  },
  { name: 'loss', goals: ['loss'], text: 'PremiumProgramCard.properForLossWeight', hasPlaces: true },
  { name: 'gain', goals: ['gain'], text: 'PremiumProgramCard.properForGainMuscle', hasPlaces: true },
];

/** The picture of the user's goal, and what the program is best for. */
export function getCardInfo(): { image: string; programTargetText?: TextKey } {
  const goal = State.getUserChoosenGoal();
  const kind = KINDS.find(({ goals }) => goals.some((part) => goal.includes(part)));
  const place = State.getUserProgramPlace() === 'home' ? 'home_' : 'gym_';
  const name = `${kind?.hasPlaces ? place : ''}${kind?.name ?? 'fit'}_${State.getUserGender()}`;
  return {
    image: `${State.getCDNUrl()}assets/programs_cards/${name}.png`,
    programTargetText: kind?.text,
  };
}
