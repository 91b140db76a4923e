import { QuickExercises } from '../features/workouts/day/QuickExercises';
import { FollowButton } from '../features/workouts/done/FollowButton';
import { provideParts } from '../widgets/featureParts';

// The screens in front of a workout bring them along.
provideParts({ FollowButton, QuickExercises });
