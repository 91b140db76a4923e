import { dynamicKey, type TextKey } from '../../../i18n';
import { State } from '../../../store';

/** A user who has followed a program. The texts come from `sampleStories.json`. */
export interface Told {
  id: string;
  userName: TextKey;
  target: TextKey;
  userQuote: TextKey;
}

/** With a photo before and a photo after the program, both on the content host. */
export interface Story extends Told {
  beforeImage: string;
  afterImage: string;
}

/** With a single picture of before and after, which contains text. */
export interface Result extends Told {
  image: string;
}

/** The numbers of the texts, in the order in which people are shown. */
const ORDER = { male: [5, 4, 3, 2, 1, 8, 7, 6], female: [4, 3, 2, 1] };
const RESULTS = { male: [7, 6, 5, 4, 3, 2, 1], female: [5, 4, 3, 2, 1] };

/** Women see women, everybody else sees men. */
function toldToUser<Pictures>(
  order: Record<'male' | 'female', number[]>,
  picturesOf: (name: string) => Pictures,
): (Told & Pictures)[] {
  const gender = State.getUserGender() === 'male' ? 'male' : 'female';
  return order[gender].map((number) => {
    const id = `${gender}.${number}`;
    const textOf = (what: string) => dynamicKey(`after.and.before.new.conversion.${what}.${id}`);
    return {
      id,
      userName: textOf('user.name'),
      target: textOf('target'),
      userQuote: textOf('user.quote'),
      ...picturesOf(`${gender}-${number}`),
    };
  });
}

export const storiesForUser = (): Story[] =>
  toldToUser(ORDER, (name) => ({ beforeImage: `${name}-b.jpg`, afterImage: `${name}-a.jpg` }));

export const resultsForUser = (): Result[] =>
  toldToUser(RESULTS, (name) => ({ image: `${State.isEnglish() ? 'en' : 'ar'}/${name}.png` }));
