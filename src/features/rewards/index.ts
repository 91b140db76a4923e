export { AchievementsCard } from './badges/AchievementsCard';
export { UserPoints } from './UserPoints';
