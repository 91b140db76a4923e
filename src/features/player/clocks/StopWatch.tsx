import { useEffect, useState } from 'react';
import { setWorkoutStopWatchTime } from '../../../store/globalActions';
import { State } from '../../../store/state';
import { letters, TrivonaText } from '../../../ui';
import { usePlayerObject } from '../PlayerContext';
import { clockText } from './clockText';

interface StopWatchProps {
  /** It counts on unseen. */
  hideUI?: boolean;
}

/** How long the workout has run. */
export function StopWatch({ hideUI }: StopWatchProps) {
  const { stopWatch } = usePlayerObject();
  const [seconds, setSeconds] = useState(() => State.getStopWatchTime().totalTime || 0);
  const [isPaused, setPause] = useState(false);
  useEffect(() => {
    stopWatch.current = {
      isPaused: () => isPaused,
      setPause,
      reset: () => setSeconds(0),
      resumeAfterIncreasePausedTime: () => setSeconds(State.getStopWatchTime().totalTime),
    };
    return () => {
      stopWatch.current = null;
    };
  }, [stopWatch, isPaused]);
  useEffect(() => {
    if (isPaused) return undefined;
    const timer = setTimeout(() => {
      setWorkoutStopWatchTime(seconds + 1);
      setSeconds(seconds + 1);
    }, 1000);
    return () => clearTimeout(timer);
  }, [seconds, isPaused]);
  return hideUI ? null : <TrivonaText style={letters('Bold', 19, '#fff')}>{clockText(seconds)}</TrivonaText>;
}
