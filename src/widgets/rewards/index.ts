export { Achievement, type AchievementProps } from './Achievement';
export { PointLabel } from './PointLabel';
export { RewardFigures, type RewardFiguresProps } from './RewardFigures';
