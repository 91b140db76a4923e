/*
 * Holds whether the workout popup is open and builds what a screen needs to show it. Confirming
 * closes it, resets the program in the store, and then moves on to the Wizard.
 */
import { useState } from 'react';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { root } from '../../../store/root';
import type { ScreenNavigation, ScreenPopup } from '../../../widgets/screen';
import { hasWorkoutSystem, WorkoutSystem } from './WorkoutSystem';

/** The popup from which a user can start a new program with another way of training. */
export function useWorkoutSystem(navigation: ScreenNavigation): ScreenPopup {
  const [showPopup, setShown] = useState(false);

  function startNewProgram(): void {
    setShown(false);
    root.dispatch({ type: 'ResetProgram' });
    navigation.navigate('Wizard');
    services.FacebookManager.event('initiateworkoutgoalchange');
  }

  return {
    showPopup,
    // Opens when there is a text for the user's training; closing needs no such check, as an open
    // popup makes the first operand false.
    togglePopup: () => setShown(!showPopup && hasWorkoutSystem()),
    title: translate('new.program.workout.popup.title'),
    content: <WorkoutSystem onChange={startNewProgram} />,
  };
}
