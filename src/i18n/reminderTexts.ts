import { getUserGender } from '../store/state/user';
import { dynamicKey } from './keys';
import { getRandomInt } from './messageVariants';
import { fillIn, translate } from './translate';

/** The text of a reminder. Create it only when the reminder is scheduled, since the language may change before that. */
export interface ReminderText {
  title: string;
  text: string;
}

export type Meal = 'breakfast' | 'snack1' | 'lunch' | 'snack2' | 'dinner';

const oneOf = (variants: number) => getRandomInt(variants) + 1;
const gendered = (key: string) => translate(dynamicKey(key), true);

export function nextWorkoutReminder(workout: string): ReminderText {
  const variant = oneOf(4);
  return {
    title: fillIn(gendered(`NextWorkout.Notification.title.${variant}`), '###', workout),
    text: gendered(`NextWorkout.Notification.subtitle.${variant}`),
  };
}

export function waterReminder(): ReminderText {
  const variant = oneOf(6);
  return {
    title: gendered(`Notifications.water.${variant}.title`),
    text: gendered(`Notifications.water.${variant}.message`),
  };
}

export function mealReminder(meal: Meal): ReminderText {
  const scheme = `Notifications.nutritionNotificationScheme.${meal}` as const;
  const form = getUserGender() === 'female' ? 'female' : 'male';
  return {
    title: translate(`${scheme}.notification_title`),
    text: translate(`${scheme}.notification_text_${form}`),
  };
}

export const signUpReminder = (): ReminderText => ({
  title: translate('Notifications.nosignupNotificationScheme.notification_title'),
  text: translate('Notifications.nosignupNotificationScheme.notification_text'),
});
