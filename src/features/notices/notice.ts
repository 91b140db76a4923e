import type { Notice } from '../../api/records';
import { featureParts } from '../../widgets/featureParts';
import type { ScreenNavigation } from '../../widgets/screen';

/** Some notices of the service have only `message`, the text of its banner. */
export const textOf = ({ subTitle, message }: Notice): string | undefined => subTitle || message;

const CELEBRATIONS = {
  achievement: 'AchievementCelebrationModal',
  levelup: 'NewLevelCelebration',
  streakWorkout: 'StreakWorkout',
  streakNutrition: 'StreakNutrition',
} as const;

/** The popup that a notice opens, if it has one. */
export const celebrationOf = ({ type = '' }: Notice) =>
  Object.hasOwn(CELEBRATIONS, type)
    ? featureParts[CELEBRATIONS[type as keyof typeof CELEBRATIONS]]
    : undefined;

const isAboutPost = ({ type }: Notice): boolean => type === 'PostComment' || type === 'PostAction';

/** The service also sends notices that lead nowhere: those must not look as if a press would do something. */
export const leadsSomewhere = (notice: Notice): boolean =>
  isAboutPost(notice) || celebrationOf(notice) !== undefined;

/** Opens the post that the notice is about. Returns false if it isn't about a post. */
export function openPost(notice: Notice, navigation: Pick<ScreenNavigation, 'navigate'>): boolean {
  if (!isAboutPost(notice)) return false;
  try {
    // If a post is open, its page would keep it.
    navigation.navigate('FeedDetails', { currentNotification: notice, singleFeed: undefined });
  } catch {
    // Nothing to do: the notice stays in the list.
  }
  return true;
}
