import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { clockText } from '../../helpers/clock';
import { amountWords, granFigure, granUnit } from '../../helpers/granTexts';
import { nounAfter, shownNumber } from '../../i18n';
import { State } from '../../store/state';
import { COLORS, letters, Responsive, TrivonaPressable, TrivonaText, TrivonaView } from '../../ui';
import { GranTimer } from '../clocks';

const { rf, rw } = Responsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: rw(20) },
  part: { alignItems: 'center' },
  figure: { ...letters('Bold', 48, COLORS.text.t900), lineHeight: rf(60), fontVariant: ['tabular-nums'] },
  unit: letters('Regular', 15, COLORS.text.t500),
  words: { ...letters('Bold', 24, COLORS.text.t900), textAlign: 'center' },
});

/** In a rest, `runOnLastTenSeconds` is called when fewer seconds than this are left. */
const NOTICE = 10;

interface Countdown {
  is_rest?: boolean;
  /** Shows the full time without counting. */
  showPreview?: boolean;
  pause?: boolean;
  /** Called after a touch. */
  pauseOnPress?: () => void;
  /** Starts at the full time, instead of continuing an earlier countdown. */
  startOver?: boolean;
  /** Called at 0, and again each second for as long as the countdown runs. */
  onEnd?: () => void;
  runOnLastTenSeconds?: () => void;
}

export interface GranProps extends Countdown {
  /** The amount as the plan writes it: "3x12", "0:45", "100 gm". */
  value?: string | null;
  style?: { text?: StyleProp<TextStyle>; container?: StyleProp<ViewStyle>; part?: StyleProp<ViewStyle> };
}

/** Continues an earlier countdown, if the seconds left there are fewer than `seconds`. */
function RunningTime({
  seconds,
  textStyle,
  ...props
}: Countdown & { seconds: number; textStyle: StyleProp<TextStyle> }) {
  const [from] = useState(() => {
    const stored = State.getSeconds();
    return !props.startOver && stored > 0 && stored < seconds ? stored : undefined;
  });
  const before = useRef<number>(undefined);
  return (
    <GranTimer
      seconds={seconds}
      from={from}
      pause={props.pause}
      pauseOnPress={props.pauseOnPress}
      textStyle={textStyle}
      onSecond={(left) => {
        State.setSeconds(left);
        if (props.is_rest && before.current === NOTICE && left < NOTICE) props.runOnLastTenSeconds?.();
        before.current = left;
      }}
      onEnd={() => props.onEnd?.()}
    />
  );
}

/** The amount of an exercise, a meal or a supplement, large. A time counts down. */
export function Gran({ value, style = {}, ...countdown }: GranProps) {
  const gran = State.parseGran(value);
  const { type, set = 1, min = 0, sec = 0 } = gran;
  const figureStyle = [styles.figure, style.text];
  const column = (figure: string, unit?: string) => (
    <TrivonaView style={[styles.part, style.part]}>
      <TrivonaText style={figureStyle}>{figure}</TrivonaText>
      {Boolean(unit) && <TrivonaText style={[styles.unit, style.text]}>{unit}</TrivonaText>}
    </TrivonaView>
  );
  if (type === 'single')
    return (
      <TrivonaView style={[styles.row, style.container]}>
        {set > 1 && column(shownNumber(set), nounAfter(set, 'set'))}
        {set > 1 && column('x')}
        {column(granFigure(gran), granUnit(gran))}
      </TrivonaView>
    );
  if (type !== 'period') return <TrivonaText style={styles.words}>{amountWords(gran)}</TrivonaText>;
  const seconds = min * 60 + sec;
  return (
    <TrivonaView style={[styles.part, style.part]}>
      {countdown.showPreview ? (
        <TrivonaPressable accessibilityRole="button" onPress={countdown.pauseOnPress}>
          <TrivonaText style={figureStyle}>{clockText(seconds)}</TrivonaText>
        </TrivonaPressable>
      ) : (
        <RunningTime {...countdown} seconds={seconds} textStyle={figureStyle} />
      )}
      <TrivonaText style={styles.unit}>{granUnit(gran)}</TrivonaText>
    </TrivonaView>
  );
}
