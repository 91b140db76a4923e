export { AchievementCelebrationModal } from './AchievementCelebrationModal';
export { NewLevelCelebration } from './NewLevelCelebration';
export { StreakNutrition, StreakWorkout } from './Streak';
