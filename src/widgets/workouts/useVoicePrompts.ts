import { useState } from 'react';
import { randomCoachingSounds, type VoicePromptSet } from '../../helpers/voicePrompts';
import { Dict } from '../../i18n';
import { State } from '../../store/state';

/** What the audio coach says in the workouts of this screen, always in the same voice. */
export function useVoicePrompts(): VoicePromptSet {
  const [prompts] = useState(() => randomCoachingSounds(State.getUserGender(), Dict.getLocale()));
  return prompts;
}
