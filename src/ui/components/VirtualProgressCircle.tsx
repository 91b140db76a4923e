import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { percent } from '../../i18n';
import { AppColors } from '../AppColors';
import { TrivonaView } from '../wrappers/plain';
import { TrivonaText } from '../wrappers/TrivonaText';
import { letters } from './letters';
import { type CircleStyle, ProgressCircle } from './ProgressCircle';

const styles = StyleSheet.create({
  root: { alignItems: 'center' },
  text: letters('Bold', 18, AppColors.semiBlack),
  caption: { ...letters('Bold', 10, '#6d6d6d'), textAlign: 'center' },
});

/** Counts up once, in small random steps, to the target that it started with. */
function useCount(target: number, time: number): number {
  const [count, setCount] = useState(0);
  const [start] = useState({ target, time });
  const isRunning = start.target > 0 && count !== start.target;
  useEffect(() => {
    if (!isRunning) return undefined;
    const step = () => setCount((now) => Math.min(now + 1 + Math.floor(Math.random() * 5), start.target));
    const timer = setInterval(step, Math.ceil(start.time / start.target));
    return () => clearInterval(timer);
  }, [isRunning, start]);
  return count;
}

interface VirtualProgressCircleProps {
  /** From 0 to 100. */
  percentage: number;
  /** Milliseconds. Counting up takes about a third of them. */
  time: number;
  /** Stays at 0. */
  placeHolder?: boolean;
  /** A caption under the circle. */
  bottomText?: string;
  style?: CircleStyle & { bottomTextStyle?: StyleProp<TextStyle> };
}

/** A circle that counts up to its percentage when it first shows. */
export function VirtualProgressCircle(props: VirtualProgressCircleProps) {
  const { percentage, time, placeHolder = false, bottomText, style = {} } = props;
  const count = useCount(placeHolder ? 0 : Number(percentage), time);
  return (
    <TrivonaView style={styles.root}>
      <ProgressCircle
        percentage={count}
        label={bottomText}
        text={percent(count)}
        style={{ ...style, textStyle: [styles.text, style.textStyle] }}
      />
      {bottomText != null && (
        <TrivonaText style={[styles.caption, style.bottomTextStyle]}>{bottomText}</TrivonaText>
      )}
    </TrivonaView>
  );
}
