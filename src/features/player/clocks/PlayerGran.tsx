import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { amountWords, granFigure, granUnit } from '../../../helpers/granTexts';
import { nounAfter, shownNumber } from '../../../i18n';
import { direction } from '../../../platform/direction';
import { State } from '../../../store/state';
import { LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { usePlayer } from '../PlayerContext';

const { rw } = Responsive;

export const granStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', columnGap: rw(8) },
  mirrored: { flexDirection: 'row-reverse' },
  column: { alignItems: 'center' },
  // Has to be readable from two metres away.
  figure: { ...letters('Bold', 76, '#fff'), lineHeight: Responsive.rf(84), fontVariant: ['tabular-nums'] },
  // For long figures. Beside the minute timer there is less room, so that shorter ones count as long too.
  small: { fontSize: Responsive.rf(46), lineHeight: Responsive.rf(60) },
  unit: letters('SemiBold', 22, '#fff'),
  words: letters('Bold', 34, '#fff'),
});

const useIsBesideTimer = () =>
  usePlayer(({ plan, index, inRestMode }) => !inRestMode && plan[index]?.mode === 'emom');

/** As large as there is room for `text`. */
export function useFigureStyle(text = '') {
  const isLong = text.length > (useIsBesideTimer() ? 2 : 5);
  return [granStyles.figure, isLong && granStyles.small];
}

/** Puts numbers and units into reading order. All around them runs from left to right in every language. */
export const AmountRow = ({ children }: { children: ReactNode }) => (
  <LeftToRight style={[granStyles.row, direction.isRightToLeft() && granStyles.mirrored]}>
    {children}
  </LeftToRight>
);

interface ColumnProps {
  figure: string;
  unit?: string;
  look: StyleProp<TextStyle>;
}

const Column = ({ figure, unit, look }: ColumnProps) => (
  <TrivonaView style={granStyles.column}>
    <TrivonaText style={look}>{figure}</TrivonaText>
    <TrivonaText style={granStyles.unit}>{unit}</TrivonaText>
  </TrivonaView>
);

/** An amount that isn't a time: sets and repetitions, a distance, or words. */
export function PlayerGran({ value }: { value?: string | null }) {
  const gran = State.parseGran(value);
  const { type, set = 1, text } = gran;
  const look = useFigureStyle(set > 1 ? `${set}x${text}` : text);
  if (type !== 'single') return <TrivonaText style={granStyles.words}>{amountWords(gran)}</TrivonaText>;
  if (set === 1)
    return (
      <AmountRow>
        <TrivonaText style={look}>{granFigure(gran)}</TrivonaText>
        <TrivonaText style={granStyles.unit}>{granUnit(gran)}</TrivonaText>
      </AmountRow>
    );
  return (
    <AmountRow>
      <Column figure={shownNumber(set)} unit={nounAfter(set, 'set')} look={look} />
      <TrivonaText style={granStyles.words}>x</TrivonaText>
      <Column figure={granFigure(gran)} unit={granUnit(gran)} look={look} />
    </AmountRow>
  );
}
