import { NotificationCenterBtn } from '../features/notices/NotificationCenterBtn';
import { Support } from '../features/support/Support';
import { provideParts } from '../widgets/featureParts';
import { laterPart } from '../widgets/useLater';

const celebrations = () => import('../features/rewards/celebrations');

// The home tab draws both, so that they are there by the time a header asks for them.
provideParts({ NotificationCenterBtn, Support });

// A press on a notice opens them.
provideParts({
  AchievementCelebrationModal: laterPart(async () => (await celebrations()).AchievementCelebrationModal),
  NewLevelCelebration: laterPart(async () => (await celebrations()).NewLevelCelebration),
  StreakWorkout: laterPart(async () => (await celebrations()).StreakWorkout),
  StreakNutrition: laterPart(async () => (await celebrations()).StreakNutrition),
});
