/*
 * Draws a circle that fills with the share of finished days and shows both numbers as text.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import { getIndianNumber } from '../../i18n';
import { letters, RealProgressCircle, TrivonaView } from '../../ui';

interface DaysProgressCircleProps {
  /** Finished days. */
  progress: number;
  numberOfDays: number;
  size: number;
  thickness: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export function DaysProgressCircle(props: DaysProgressCircleProps) {
  const { progress, numberOfDays, size, thickness, style, textStyle } = props;
  // Without days the circle stays empty instead of dividing by 0. With 12 days, 3 finished ones
  // give 25, and 14 are held at 100 while the text still says 14.
  const percentage = numberOfDays ? Math.min((progress * 100) / numberOfDays, 100) : 0;
  return (
    <TrivonaView style={style}>
      <RealProgressCircle
        showsText
        percentage={percentage}
        formatText={() => getIndianNumber(`${progress} / ${numberOfDays}`)}
        style={{ size, thickness, textStyle: [letters('Bold', 14, 'black'), textStyle] }}
      />
    </TrivonaView>
  );
}
