import type { DayElement, ScheduleEntry } from '../../../../api/records';
import { Dict } from '../../../../i18n';
import { State } from '../../../../store/state';
import { titleOf } from '../../../../store/state/entries';

/** The value of `place` for the card at the top of the quick workouts. */
export const FEED = 'feed';

export interface ProgramCard {
  /** The user still has to answer the questionnaire, so a prompt covers the card. */
  isGuarded: boolean;
  /** Free users get a special picture, except in the second free version. */
  isFreeLook: boolean;
  /** Whether the card has a button for the program's page. Only members get it. */
  hasDetails: boolean;
  /** As wide as the cards of the home. */
  isInset: boolean;
  picture: string;
  /** undefined if the program has nothing for today yet. */
  kind?: 'workout' | 'meals';
  /** undefined for the usual text. */
  title?: string;
  day?: number;
  week?: number;
  isRest?: boolean;
  /** The program has ended before today. */
  isOver?: boolean;
  isDone?: boolean;
}

/** The number of one of the seven pictures for days without a picture of their own. */
export const anyDish = (): number => 1 + Math.floor(Math.random() * 7);

function pictureOf(element: DayElement | undefined, usual: string): string {
  const { image, image_female } = element ?? {};
  return Dict.Image((State.getUserGender() === 'male' ? image : image_female || image) || usual);
}

/** Today's part of the user's own program; undefined if the program is ready but has nothing for today. */
export function getProgramCard(place: string, dish: number): ProgramCard | undefined {
  const { finish_wizard = false, finishedWorkoutsWizard = true } = State.getUserInfo();
  const task = State.getTodayTasks([State.getDefaultSub()]).find(({ program }) => program?.type == 1);
  if (!task && finish_wizard) return undefined;

  const entry = task?.entry as ScheduleEntry | undefined;
  const isMeals = task?.type === 2;
  const isOver = !isMeals && State.isProgramOver();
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
    title: isMeals || isOver ? undefined : titleOf(entry),
    day: entry.day,
    week: entry.week,
    isRest: entry.is_rest === true,
    isOver,
    isDone: !isOver && State.isTodayOver(),
  };
}
