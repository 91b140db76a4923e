export { Achievement, type AchievementProps } from './Achievement';
export { CARD_GAP, NotificationCardParts } from './NotificationCardParts';
