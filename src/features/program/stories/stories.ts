import { dynamicKey, type TextKey } from '../../../i18n';
import { State } from '../../../store';

/** Somebody who has followed a program, with the texts of `sampleStories.json`. */
export interface Story {
  id: string;
  userName: TextKey;
  target: TextKey;
  userQuote: TextKey;
  beforeImage: string;
  afterImage: string;
}

/** The numbers of the texts, in the order in which people are shown. */
const ORDER = { male: [5, 4, 3, 2, 1, 8, 7, 6], female: [4, 3, 2, 1] };

/** Women see women, everybody else men. */
export function storiesForUser(): Story[] {
  const gender = State.getUserGender() === 'male' ? 'male' : 'female';
  return ORDER[gender].map((number) => {
    const id = `${gender}.${number}`;
    const textOf = (what: string) => dynamicKey(`after.and.before.new.conversion.${what}.${id}`);
    const photo = `${gender}-${number}`;
    return {
      id,
      userName: textOf('user.name'),
      target: textOf('target'),
      userQuote: textOf('user.quote'),
      beforeImage: `${photo}-b.jpg`,
      afterImage: `${photo}-a.jpg`,
    };
  });
}
