import type { DayElement, ScheduleEntry } from '../../../../api/records';
import { Dict } from '../../../../i18n';
import { State } from '../../../../store/state';
import { titleOf } from '../../../../store/state/entries';

/** Where the card stands at the top of the quick workouts. */
export const FEED = 'feed';

export interface ProgramCard {
  /** The questionnaire is still to do: a prompt covers the card. */
  isGuarded: boolean;
  /** Free users see a picture of their own, except those of the second version. */
  isFreeLook: boolean;
  /** The members' way to the program's page. */
  hasDetails: boolean;
  /** As wide as the cards of the home. */
  isInset: boolean;
  picture: string;
  /** Nothing: the program has nothing for today yet. */
  kind?: 'workout' | 'meals';
  /** Nothing: the usual words. */
  title?: string;
  day?: number;
  week?: number;
  isRest?: boolean;
  isDone?: boolean;
}

/** The dishes of days without a picture: seven of them. */
export const anyDish = (): number => 1 + Math.floor(Math.random() * 7);

function pictureOf(element: DayElement | undefined, usual: string): string {
  const { image, image_female } = element ?? {};
  return Dict.Image((State.getUserGender() === 'male' ? image : image_female || image) || usual);
}

/** Today in the user's own program. Nothing when the program is ready and has nothing for today. */
export function getProgramCard(place: string, dish: number): ProgramCard | undefined {
  const { finish_wizard = false, finishedWorkoutsWizard = true } = State.getUserInfo();
  const task = State.getTodayTasks([State.getDefaultSub()]).find(({ program }) => program?.type == 1);
  if (!task && finish_wizard) return undefined;

  const entry = task?.entry as ScheduleEntry | undefined;
  const isMeals = task?.type === 2;
  const isFreeLook = !State.isPremiumUser() && State.getFreeVersion() !== 'v2';
  const usual = isMeals ? `elements/default_schd_nut${dish}.jpg` : 'elements/default_schd.jpg';
  const card: ProgramCard = {
    isGuarded: !finish_wizard || (Boolean(place) && place !== FEED && !finishedWorkoutsWizard),
    isFreeLook,
    hasDetails: State.isPremiumUser(),
    isInset: Boolean(place) && !isFreeLook,
    picture: isFreeLook
      ? `${State.getCDNUrl()}assets/freebanners/${State.getUserGender()}.png`
      : pictureOf(entry?.element, usual),
  };
  if (!entry) return card;
  return {
    ...card,
    kind: isMeals ? 'meals' : 'workout',
    title: isMeals ? undefined : titleOf(entry),
    day: entry.day,
    week: entry.week,
    isRest: entry.is_rest === true,
    isDone: State.isTodayOver(),
  };
}
