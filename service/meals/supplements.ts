/*
 * Builds an account's supplement plan by filtering one table of doses by the user's wishes and
 * putting the rest into one language. Each dose is judged by the same allows that judges
 * ingredients. The wishes come straight from wishesOf, so a new answer counts at once and not from
 * next week on, as it does for meals.
 */
import type { SupplementPlan } from '../../src/api/records';
import type { Account } from '../accounts/account';
import { type Language, say, type Words } from '../words';
import type { Ingredient } from './ingredients';
import { allows, type Wishes, wishesOf } from './wishes';

/**
 * With origin and foods taken from Ingredient, a dose can be passed to allows like a food. A dose
 * with neither, such as magnesium, is allowed for everyone.
 */
interface Dose extends Pick<Ingredient, 'origin' | 'foods'> {
  /** 0 and "optional" both mean that the dose is optional. */
  type: number | 'optional';
  gran: string;
  name: Words;
  notes: Words;
  image: string;
  /** Nothing that they eat has it. */
  isForVegans?: boolean;
}

const SUPPLEMENTS: readonly { time: Words; doses: readonly Dose[] }[] = [
  {
    time: ['With the first meal', 'مع أول وجبة'],
    doses: [
      {
        type: 1,
        gran: '2 pills',
        name: ['Omega 3', 'أوميجا ٣'],
        notes: ['With a glass of water.', 'مع كوباية مية.', 'مع كوب ماء.'],
        image: 'supplements/1.jpg',
        origin: 'meat',
        foods: ['fish_free'],
      },
      {
        type: 0,
        gran: '1 pill',
        name: ['Vitamin D', 'فيتامين د'],
        notes: [
          'Helps the bones and the muscles, above all for those who see little sun during the week. Take it with food.',
          'بيساعد العظم والعضلات، خصوصًا مع قلة الشمس خلال الأسبوع. الأحسن يتاخد مع الأكل علشان الجسم يستفيد منه.',
          'يساعد العظام والعضلات، خصوصًا مع قلة الشمس خلال الأسبوع. الأفضل تناوله مع الطعام ليستفيد منه الجسم.',
        ],
        image: 'supplements/2.jpg',
      },
      {
        type: 1,
        gran: '1 pill',
        name: ['Vitamin B12', 'فيتامين ب١٢'],
        notes: ['No plant has it.', 'مش موجود في أي نبات.', 'لا يوجد في أي نبات.'],
        image: 'supplements/2.jpg',
        isForVegans: true,
      },
    ],
  },
  {
    time: ['After the workout', 'بعد التمرين'],
    doses: [
      {
        type: 'optional',
        gran: '2 scoops',
        name: ['Whey protein', 'واي بروتين'],
        notes: ['With water or milk.', 'مع مية أو لبن.', 'مع الماء أو الحليب.'],
        image: 'supplements/3.jpg',
        origin: 'animal',
        foods: ['milk_free'],
      },
    ],
  },
  {
    time: ['Evening', 'بالليل', 'ليلًا'],
    doses: [
      {
        type: 1,
        gran: '1 pill',
        name: ['Magnesium', 'ماغنسيوم'],
        notes: ['', ''],
        image: 'supplements/4.jpg',
      },
    ],
  },
];

/**
 * Omega 3 has the origin 'meat', so vegetarians and vegans don't get it, nor do those who leave
 * out fish. Whey is 'animal' and is refused only to vegans and those without milk. Vitamin B12
 * needs the style to be exactly 'vegan'.
 */
const takes = (wishes: Wishes, dose: Dose): boolean =>
  allows(wishes, dose) && (!dose.isForVegans || wishes.style === 'vegan');

export function createSupplements(account: Account, language: Language): SupplementPlan {
  const wishes = wishesOf(account);
  // Doses are filtered first, then times left without any are dropped: a vegan has no whey and so
  // no "After the workout".
  const times = SUPPLEMENTS.map(({ time, doses }) => ({
    time,
    doses: doses.filter((dose) => takes(wishes, dose)),
  })).filter(({ doses }) => doses.length);
  // Sections are numbered after the filtering, so ids have no gaps but aren't tied to a time:
  // "Evening" is 3 for someone who eats everything and 2 for a vegan.
  return {
    weeks: 1,
    schedule: [
      {
        sections: times.map(({ time, doses }, i) => ({
          element: { id: i + 1, name: say(time, language) },
          items: [
            {
              rep: 1,
              items: doses.map(({ type, gran, name, notes, image }) => ({
                type,
                gran,
                notes: say(notes, language),
                element: { name: say(name, language), image },
              })),
            },
          ],
        })),
      },
    ],
  };
}
