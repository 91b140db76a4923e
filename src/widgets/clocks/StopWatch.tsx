import { memo, type Ref, useEffect, useImperativeHandle, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { minutesText } from '../../helpers/clock';
import { letters, TrivonaText } from '../../ui';
import { createStopWatch, type StopWatchHandle } from './createStopWatch';
import { type Reading, useReading } from './reading';

interface StopWatchProps {
  ref?: Ref<StopWatchHandle>;
  /** Also stores the time on the phone, for a workout that is resumed after the app has ended. */
  isSaved?: boolean;
  /** Counts without showing the time. */
  hideUI?: boolean;
  textStyle?: StyleProp<TextStyle>;
}

const LOOK = letters('Bold', 19, '#fff');

function Figures({ seconds, textStyle }: { seconds: Reading<number>; textStyle?: StyleProp<TextStyle> }) {
  return <TrivonaText style={[LOOK, textStyle]}>{minutesText(useReading(seconds))}</TrivonaText>;
}

/** Shows how long the workout has run. It starts when it is mounted. */
export const StopWatch = memo(({ ref, isSaved, hideUI, textStyle }: StopWatchProps) => {
  const [stopWatch] = useState(() => createStopWatch(isSaved));
  useImperativeHandle(ref, () => stopWatch, [stopWatch]);
  useEffect(() => {
    stopWatch.setPause(false);
    return stopWatch.reset;
  }, [stopWatch]);
  return hideUI ? null : <Figures seconds={stopWatch.seconds} textStyle={textStyle} />;
});
