import { FollowButton } from '../features/workouts/done/FollowButton';
import { provideParts } from '../widgets/featureParts';

// The overview brings it along; every workout begins there.
provideParts({ FollowButton });
