import { useMemo, useState } from 'react';
import type { ExerciseElement, ExerciseItem, TrainerProfile } from '../../api/records';
import { noteSwap, replaceWorkoutElement } from '../../helpers/exerciseSwap';
import { selectGenderMedia } from '../../helpers/plan/models';
import type { VideoInfo } from '../../platform/Video.types';
import { services } from '../../runtime/services';
import { seenIndicator } from '../../store/actions';
import { root } from '../../store/root';
import { State } from '../../store/state';
import { exerciseOf } from '../../store/state/entries';
import type { ScreenNavigation } from '../screen/goBack';
import { usePreviewFill } from './usePreviewFill';

export interface WorkoutPreviewProps {
  /** The day's own item, not a copy: a swap changes it. */
  item: ExerciseItem;
  trainer?: TrainerProfile;
  /** Whether the day may be started. */
  isAllowedDay?: boolean;
  /** Called to store a swap: the item, and the id of the exercise that it had before. */
  replaceWorkout: (item: ExerciseItem, sourceId: number) => void;
  onPressClose: () => void;
  navigation?: ScreenNavigation;
}

type Popup = 'replaces' | 'howTo';

export function usePreview({ item, trainer, replaceWorkout, onPressClose }: WorkoutPreviewProps) {
  /** A swap changes the item in place, so the state needs a new object to be drawn again. */
  const [source, setSource] = useState({ item, element: exerciseOf(item) });
  const [isPaused, setPaused] = useState(false);
  const [isLoaded, setLoaded] = useState(false);
  const [isUpright, setUpright] = useState(true);
  const [popup, setPopup] = useState<Popup>();
  const bar = usePreviewFill(isLoaded && !isPaused, onPressClose);
  // A copy with the media for this user, only to be shown. What is swapped and stored is the item itself.
  const shown = useMemo(
    () => exerciseOf(selectGenderMedia(source.item, State.getUserInfo().gender, trainer?.id) as ExerciseItem),
    [source, trainer?.id],
  );

  const togglePause = (): void => {
    bar.noteTouch();
    setPaused(!isPaused);
  };
  return {
    shown,
    alternatives: source.element?.replaces,
    isPaused,
    isUpright,
    popup,
    fill: bar.fill,
    togglePause,
    onLoad({ naturalSize: { width, height } }: VideoInfo): void {
      setUpright(height > width);
      setLoaded(true);
    },
    closePopup(): void {
      setPopup(undefined);
      setPaused(false);
    },
    askForAlternative(): void {
      togglePause();
      setPopup('replaces');
    },
    explain(): void {
      services.FacebookManager.event('checkworkoutinfo');
      togglePause();
      setPopup('howTo');
      root.dispatch(seenIndicator('workoutKnowMore'));
    },
    swap(alternative: ExerciseElement): void {
      const { newModel, sourceId } = replaceWorkoutElement(source.item, alternative);
      if (!newModel) return;
      setPopup(undefined);
      setSource({ item: newModel, element: exerciseOf(newModel) });
      replaceWorkout(newModel, sourceId);
      setPaused(false);
      bar.restart();
      noteSwap();
    },
  };
}
