export { Achievement, type AchievementProps } from './Achievement';
export { RewardFigures } from './RewardFigures';
