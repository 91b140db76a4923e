import { useState } from 'react';
import { State } from '../../../store/state';
import {
  AdvancedWorkoutTools,
  HIDDEN_TOOLS,
  isRequired,
  NO_EQUIPMENT,
  SendButton,
} from '../../../widgets/inputs';
import type { InputProps } from './types';

/** Nobody builds muscle at home without weights. */
function needsWeights(): boolean {
  const { goal, place } = State.getUserInfo();
  return (
    ['male', 'female'].includes(State.getUserGender()) &&
    Boolean(goal?.includes('Build Muscle')) &&
    place === 'home'
  );
}

export function ToolsInput({ value, onAnswer }: InputProps) {
  const isStrict = needsWeights();
  // "No equipment" may have been chosen for another goal. It isn't offered here, and would be sent unseen.
  const [tools, setTools] = useState(() =>
    (value as string[]).filter((tool) => !(isStrict && tool === NO_EQUIPMENT)),
  );
  return (
    <>
      <AdvancedWorkoutTools
        tools={tools}
        selectedTools={setTools}
        ignoreTools={HIDDEN_TOOLS}
        NoBodyWeightOption={isStrict}
      />
      <SendButton
        disabled={!tools.length || (isStrict && !tools.some(isRequired))}
        onPress={() => onAnswer({ value: tools })}
      />
    </>
  );
}
