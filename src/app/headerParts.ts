import { NotificationCenterBtn } from '../features/notices/NotificationCenterBtn';
import { Support } from '../features/support/Support';
import { provideParts } from '../widgets/featureParts';
import { laterPart } from '../widgets/useLater';

const celebrations = () => import('../features/rewards/celebrations');

// Imported directly, since the home tab shows both anyway.
provideParts({ NotificationCenterBtn, Support });

// Opened by a press on a notice; their code is loaded then.
provideParts({
  AchievementCelebrationModal: laterPart(async () => (await celebrations()).AchievementCelebrationModal),
  NewLevelCelebration: laterPart(async () => (await celebrations()).NewLevelCelebration),
  StreakWorkout: laterPart(async () => (await celebrations()).StreakWorkout),
  StreakNutrition: laterPart(async () => (await celebrations()).StreakNutrition),
});
