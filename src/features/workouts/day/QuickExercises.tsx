import { useEffect, useState } from 'react';
import { noteSwap } from '../../../helpers/exerciseSwap';
import { getAllWorkoutIDS } from '../../../helpers/plan/signatures';
import { services } from '../../../runtime/services';
import { getUserLoggingSets } from '../../../services/loggedSets';
import { State } from '../../../store/state';
import type { QuickExercisesProps } from '../../../widgets/featureParts';
import { ExerciseList } from '../list/ExerciseList';
import { useExercisePopups } from '../list/useExercisePopups';
import { modesOfDay, type ShownDay } from './day';
import { ExerciseDialogs, type OpenDialog } from './ExerciseDialogs';

/** A quick workout belongs to no program day: a swapped exercise is only changed in its own entry. */
const NO_DAY: ShownDay = { day: 0, week: 0, isDemoDay: false };

/** The exercises of a quick workout, and what a touch on them opens. */
export function QuickExercises({ entry }: QuickExercisesProps) {
  const [dialog, openDialog] = useState<OpenDialog>();
  const { popups, ...actions } = useExercisePopups({}, noteSwap);
  const modes = modesOfDay(entry, false);
  useEffect(() => {
    const ids = getAllWorkoutIDS(entry, true).filter((id) => id !== undefined);
    if (ids.length) void getUserLoggingSets(ids);
  }, [entry]);
  return (
    <>
      <ExerciseList
        {...actions}
        entry={entry}
        showWorkoutInfo={modes.length > 0}
        onPressWorkoutInfo={() => {
          openDialog('modes');
          services.FacebookManager.event('Checktodaystrainingmodes');
        }}
        onItemPress={(item) => openDialog({ item })}
      />
      <ExerciseDialogs
        isAllowedDay
        open={dialog}
        onClose={() => openDialog(undefined)}
        shown={NO_DAY}
        sub={State.getDefaultSub()}
        modes={modes}
        noteSwap={noteSwap}
      />
      {popups}
    </>
  );
}
