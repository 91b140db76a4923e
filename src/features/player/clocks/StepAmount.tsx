import { clockText } from '../../../helpers/clock';
import { granUnit } from '../../../helpers/granTexts';
import type { StepModel } from '../../../helpers/plan/models';
import { State } from '../../../store/state';
import { TrivonaText } from '../../../ui';
import { GranTimer } from '../../../widgets/clocks';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { isStanding } from '../pauses';
import { AmountRow, granStyles, PlayerGran, useFigureStyle } from './PlayerGran';
import { useStepCountdown } from './useStepCountdown';

interface StepAmountProps {
  model: StepModel;
  /** For the next exercise: its time doesn't run yet. */
  isPreview?: boolean;
}

function ExerciseTimer({ seconds }: { seconds: number }) {
  const { displayPauseOverViewOnPress } = usePlayerObject();
  const pause = usePlayer(isStanding);
  const look = useFigureStyle(clockText(seconds));
  return (
    <GranTimer
      {...useStepCountdown()}
      seconds={seconds}
      pause={pause}
      pauseOnPress={displayPauseOverViewOnPress}
      textStyle={look}
    />
  );
}

/** The amount of an exercise. A time counts down, and at its end the player goes on. */
export function StepAmount({ model, isPreview }: StepAmountProps) {
  const gran = State.parseGran(model.gran);
  const { type, min = 0, sec = 0 } = gran;
  if (type !== 'period') return <PlayerGran value={model.gran} />;
  const seconds = min * 60 + sec;
  return (
    <AmountRow>
      {isPreview ? (
        <TrivonaText style={granStyles.figure}>{clockText(seconds)}</TrivonaText>
      ) : (
        <ExerciseTimer key={model.element?.id} seconds={seconds} />
      )}
      <TrivonaText style={granStyles.unit}>{granUnit(gran)}</TrivonaText>
    </AmountRow>
  );
}
