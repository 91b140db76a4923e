import { QuickExercises } from '../features/workouts/day/QuickExercises';
import { FollowButton } from '../features/workouts/done/FollowButton';
import { provideParts } from '../widgets/featureParts';

// Loaded together with the screens from which a workout starts.
provideParts({ FollowButton, QuickExercises });
