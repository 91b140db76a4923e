import { AudioCoach } from './clocks/AudioCoach';
import { ExerciseWindows } from './exercise/ExerciseWindows';
import { PlayerGuide } from './exercise/PlayerGuide';
import { GetReady } from './frame/GetReady';
import { WarmupFinished } from './frame/WarmupFinished';
import { WorkoutsListModal } from './workoutsList/WorkoutsListModal';

/** What opens over the player. Each part shows itself depending on the player's state. */
export const PlayerWindows = () => (
  <>
    <AudioCoach />
    <WarmupFinished />
    <PlayerGuide />
    <GetReady />
    <ExerciseWindows />
    <WorkoutsListModal />
  </>
);
