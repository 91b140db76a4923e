import { useState } from 'react';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { leaveForTabs } from '../rebuild/leaveForTabs';
import { changeStyle } from '../rebuild/rebuild';
import { useRebuild } from '../rebuild/useRebuild';
import { readSettings } from '../record';
import { HYBRID, onSelectAdvancedWorkoutProgram, type TrainingStylePreset } from './presets';

/** Changes the training style. Asks for what the style needs, then has the program rebuilt. */
export function useTrainingStyles(navigation: ScreenProps<'WorkoutAdvancedSettingsScreen'>['navigation']) {
  // The same object as long as the screen is open, because the steps write into it.
  const [userInfo] = useState(readSettings);
  const [current, setCurrent] = useState(State.getUserProgramName);
  const [program, setProgram] = useState<TrainingStylePreset>();
  const [popup, setPopup] = useState<'style' | 'alert'>();
  const [isChanged, setChanged] = useState(false);
  const { follow, ...rebuild } = useRebuild(navigation);

  function submit(chosen: TrainingStylePreset): void {
    void follow(changeStyle(userInfo), {
      onAccepted: () => {
        setCurrent(chosen.value);
        services.FacebookManager.event('verifiedwrstylechange', { trainingstyle: chosen.event });
      },
      // Not in `onAccepted`: the busy overlay would still cover the banner.
      onLoaded: () => {
        setChanged(true);
        leaveForTabs(navigation);
      },
    });
    // The screen with the steps is still on top.
    if (chosen.value !== HYBRID) navigation.goBack();
  }

  return {
    current,
    program,
    popup,
    setPopup,
    isChanged,
    endBanner: () => setChanged(false),
    ...rebuild,
    choose(preset: TrainingStylePreset) {
      setProgram(preset);
      setPopup('style');
    },
    activate() {
      if (!program) return;
      const isReady =
        program.value === HYBRID && onSelectAdvancedWorkoutProgram(program, userInfo) === 'WORKOUT_LEVEL';
      if (!isReady) return setPopup('alert');
      userInfo.workout_presets = [];
      setPopup(undefined);
      submit(program);
    },
    askForMissing() {
      if (!program) return;
      setPopup(undefined);
      navigation.navigate('ChangeWorkoutInformationScreen', {
        userInfo,
        program,
        onSubmitProgram: () => submit(program),
      });
    },
  };
}
