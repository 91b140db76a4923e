import type { StepModel } from '../../../helpers/plan/models';
import { setIsSeenWeightLoggingSuccessBanner } from '../../../store/globalActions';
import { root } from '../../../store/root';
import { ExerciseRecords, noteSavedSets } from '../../records';
import type { Player } from '../contract';
import { usePlayerObject, useStep } from '../PlayerContext';

const noteSaved = noteSavedSets('Showworkoutvideo');

/** Returns a handler for saved sets. It praises the user the first time. */
const saveWith =
  ({ set }: Player) =>
  () => {
    noteSaved();
    if (root.state.globalState.seenLogsSuccessMessage) return;
    set({ successMessage: true });
    root.dispatch(setIsSeenWeightLoggingSuccessBanner(true));
  };

interface SetRecordsProps {
  model: StepModel;
}

/** Logs the sets of an exercise. The workout is paused meanwhile. */
export function SetRecords({ model }: SetRecordsProps) {
  const player = usePlayerObject();
  const section = useStep()?.section;
  const { element, gran } = model;
  if (element?.id === undefined || !section) return null;
  const { active_week: week = '', active_day: day = '' } = player.params;
  const hold = (isHeld: boolean) => player.set({ pause: isHeld, hidePausedIcon: isHeld });
  return (
    <ExerciseRecords.WorkoutRecords
      from="Showworkoutvideo"
      workoutID={element.id}
      sectionID={section.element?.id}
      week={week}
      day={day}
      name={element.name}
      des={element.desc}
      gran={gran ?? undefined}
      setType={element.log_type?.toLowerCase()}
      onOpen={() => hold(true)}
      onClose={() => hold(false)}
      onSaveRecords={saveWith(player)}
    />
  );
}
