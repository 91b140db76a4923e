import type { GameResult, Notice } from '../../api/records';
import { badgeOf, badgePicture, badgeTitle } from '../../helpers/badges';
import { counted, translate } from '../../i18n';
import { randomId } from '../../platform/ids';
import { services } from '../../runtime/services';
import { State } from '../../store/state';
import { levelOf } from './worth';

function badgeNotice(id: number): Partial<Notice> {
  const badge = badgeOf(id);
  const title = badgeTitle(badge);
  const picture = badgePicture(badge);
  return {
    type: 'achievement',
    title: translate('Notification.NewBadge.Title'),
    subTitle: `${translate('Notification.NewBadge.SubTitle', true)} ${title}`,
    count: badge?.quantity,
    // Without a picture the notice shows the sign for badges.
    icon: picture && State.getCDNUrl() + picture,
    details: {
      title,
      category: badge?.category,
      quantity: badge?.quantity,
      nextBadgeTitle: badgeTitle(badgeOf(id + 1)),
      items: State.getBadges().filter((next) => Number(next.id) > id && Number(next.id) <= id + 4),
    },
  };
}

function levelNotice(id: number, pointsToNext: number): Partial<Notice> {
  const title = levelOf(id)?.title ?? '';
  const toNext = [
    translate('Notification.NewLevel.get'),
    counted(pointsToNext, 'point'),
    translate('Notification.NewLevel.nextlevel'),
  ];
  return {
    type: 'levelup',
    title: translate('Notification.NewLevel.Title'),
    subTitle: `${translate('Notification.NewLevel.SubTitle', true)} ${title}`,
    count: id,
    details: {
      levelText: title,
      // There is nothing after the highest level.
      pointTextTitle: pointsToNext > 0 ? toNext.join(' ') : '',
      items: { ...State.getGameInfo().actions },
    },
  };
}

function noticeOf(result: GameResult, pointsToNext: number): Partial<Notice> {
  switch (result.type) {
    case 'NEW_BADGE':
      return badgeNotice(result.id);
    case 'NEW_LEVEL':
      return levelNotice(result.id, pointsToNext);
    case 'NEW_WORKOUT_STREAK':
      return {
        type: 'streakWorkout',
        title: translate('Notification.NewWorkoutStreak.Title'),
        subTitle: translate('Notification.NewWorkoutStreak.SubTitle', true),
        details: { pointText: result.points },
      };
    case 'NEW_MEAL_STREAK':
      return {
        type: 'streakNutrition',
        title: translate('Notification.NewMealStreak.Title'),
        subTitle: translate('Notification.NewMealStreak.SubTitle', true),
        details: { pointText: result.points },
      };
  }
}

/** Adds a notice about what was earned. Pressing it opens the celebration. */
export function notify(result: GameResult, pointsToNext: number): void {
  State.addNotification({ ...noticeOf(result, pointsToNext), id: randomId(), createdAt: Date.now() });
  if (result.type === 'NEW_BADGE') services.FacebookManager.event('gotbadge', { id: result.id });
}
