import { type TextKey, translate } from '../../i18n';

/** The groups for training with dumbbells, by the titles that the service sends in every language. */
export const DUMBBELL_GROUPS: readonly (readonly [title: string, text: TextKey])[] = [
  ['Full Body & Core', 'Full.body.text'],
  ['Legs', 'Legs.text'],
  ['Shoulder & Arms', 'Shoulders.arms.text'],
  ['Back & Arms', 'Back.arms.text'],
  ['Chest & Arms', 'Chest.arms.text'],
  ['Arms', 'Arms.text'],
];

const TEXTS = new Map<string | undefined, TextKey>([
  ...DUMBBELL_GROUPS,
  ['HIIT', 'HIIT.text'],
  ['Stretches', 'Stretches.text'],
]);

/** The title of a card in the user's language. Other titles, such as those of challenges, are shown as they are. */
export function shownTitle(title?: string): string | undefined {
  const text = TEXTS.get(title);
  return text ? translate(text) : title;
}
