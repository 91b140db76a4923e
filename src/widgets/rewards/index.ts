export { Achievement, type AchievementProps } from './Achievement';
export { RewardFigures, type RewardFiguresProps } from './RewardFigures';
