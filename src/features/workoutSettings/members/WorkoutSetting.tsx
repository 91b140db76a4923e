/*
 * Puts the members' settings screen together around a single `useWorkoutSetting` state. The rows
 * change its draft, and the frame's save button calls `state.save`, which sets `popup` if there is
 * a question to ask. Two of the questions and a failed rebuild open inside the frame, the others
 * in `Warnings` beside it.
 */
import { useState } from 'react';
import type { ScreenProps } from '../../../runtime/routes';
import { SettingsFrame } from '../frame/SettingsFrame';
import { FavorRows } from './FavorRows';
import { ScreenPopupContent } from './ScreenPopupContent';
import { SettingsBlock } from './SettingsBlock';
import { SystemRows } from './SystemRows';
import { useWorkoutSetting } from './useWorkoutSetting';
import { Warnings } from './Warnings';

/** Workout settings of members. */
export function WorkoutSetting(props: ScreenProps<'WorkoutSetting'>) {
  const { navigation } = props;
  const state = useWorkoutSetting(props);
  const { draft, popup, setPopup } = state;
  // Set by `FavorRows` through `onSlide`. It stops the scrolling, which would otherwise compete
  // with the slider for the same finger.
  const [isSliding, setSliding] = useState(false);
  return (
    <>
      <SettingsFrame
        navigation={navigation}
        popup={{
          showPopup: popup === 'save' || popup === 'CONFIRM_NUT_CHANGE' || state.failure !== undefined,
          // A failure goes first: clearing only `popup` would leave it set and the popup open.
          togglePopup: () => (state.failure ? state.endFailure() : setPopup(undefined)),
          content: <ScreenPopupContent {...state} />,
        }}
        isBusy={state.isRebuilding}
        canSave={draft.canSave}
        onSave={state.save}
        success={state.isSaved}
        onSuccessFinish={() => state.setSaved(false)}
        scrollRef={state.scrollRef}
        scrollEnabled={!isSliding}
      >
        <SystemRows {...state} />
        <FavorRows {...state} onSlide={setSliding} />
        <SettingsBlock {...state} navigation={navigation} />
      </SettingsFrame>
      <Warnings {...state} />
    </>
  );
}
