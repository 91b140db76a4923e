import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { screenReader } from '../../../platform/screenReader';
import { State } from '../../../store/state';
import { SoundManager } from '../../../ui';
import { usePlayer, usePlayerObject, useStep } from '../PlayerContext';
import { AudioCoachPopup } from './AudioCoachPopup';
import { createCoach } from './createCoach';

/** Milliseconds in which a screen reader calls out a step. */
const CALL = 5000;

function Voice() {
  const { params, getState } = usePlayerObject();
  const index = usePlayer((state) => state.index);
  const { step, section } = useStep() ?? {};
  const [follow] = useState(() => createCoach(params.audioCoachSounds));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each step is heard once, whatever else changes
  useEffect(() => {
    if (!step) return undefined;
    const prompt = follow({
      isRest: step.is_rest,
      sectionName: section?.element?.name,
      lastMainIndex: getState().lastMainWorkoutIndex,
    });
    if (!prompt) return undefined;
    const speak = () => void SoundManager.playSoundFromURL(prompt);
    if (!screenReader.isOn()) return speak();
    const timer = setTimeout(speak, CALL);
    return () => clearTimeout(timer);
  }, [index]);
  useEffect(() => () => SoundManager.skipLoadingLines(), []);
  return null;
}

/** Plays the voice prompts if they are switched on, and shows the sheet with their switch. */
export function AudioCoach() {
  const isOn = useSelector(State.isAudioCoachEnabled);
  const isAsking = usePlayer((state) => state.showAudioCoachPopup);
  return (
    <>
      {isOn && <Voice />}
      {isAsking && <AudioCoachPopup isAudioCoachEnabled={isOn} />}
    </>
  );
}
