import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';

const { rw } = Responsive;

export const granStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', columnGap: rw(8) },
  column: { alignItems: 'center' },
  // Read from two metres away.
  figure: { ...letters('Bold', 76, '#fff'), lineHeight: Responsive.rf(84), fontVariant: ['tabular-nums'] },
  unit: letters('SemiBold', 22, '#fff'),
  words: letters('Bold', 34, '#fff'),
});

const Column = ({ figure, unit }: { figure?: string | number; unit?: string }) => (
  <TrivonaView style={granStyles.column}>
    <TrivonaText style={granStyles.figure}>{figure}</TrivonaText>
    <TrivonaText style={granStyles.unit}>{unit}</TrivonaText>
  </TrivonaView>
);

/** An amount that is not a time, large and white: sets and repetitions, a distance, or words. */
export function PlayerGran({ value }: { value?: string | null }) {
  const { type, set = 1, text, desc } = State.parseGran(value);
  if (type !== 'single')
    return (
      <TrivonaText style={granStyles.words}>
        {[text, type !== 'text' && desc].filter(Boolean).join(' ')}
      </TrivonaText>
    );
  if (set === 1)
    return (
      <LeftToRight style={granStyles.row}>
        <TrivonaText style={granStyles.figure}>{text}</TrivonaText>
        <TrivonaText style={granStyles.unit}>{desc}</TrivonaText>
      </LeftToRight>
    );
  return (
    <LeftToRight style={granStyles.row}>
      <Column figure={set} unit={translate('global.message.sets')} />
      <TrivonaText style={granStyles.words}>x</TrivonaText>
      <Column figure={text} unit={desc} />
    </LeftToRight>
  );
}
