import { Fragment } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import { LeftToRight, letters, Responsive, TrivonaText } from '../../../ui';

const { rw } = Responsive;

export const granStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', flexWrap: 'wrap', columnGap: rw(8) },
  // Read from two metres away.
  figure: { ...letters('Bold', 76, '#fff'), lineHeight: Responsive.rf(92), fontVariant: ['tabular-nums'] },
  unit: letters('SemiBold', 22, '#fff'),
  words: letters('Bold', 34, '#fff'),
});

/** An amount that is not a time, large and white: sets and repetitions, a distance, or words. */
export function PlayerGran({ value }: { value?: string | null }) {
  const { type, set = 1, text, desc } = State.parseGran(value);
  if (type !== 'single')
    return (
      <TrivonaText style={granStyles.words}>
        {[text, type !== 'text' && desc].filter(Boolean).join(' ')}
      </TrivonaText>
    );
  const parts = [...(set > 1 ? [[set, translate('global.message.sets')]] : []), [text, desc]];
  return (
    <LeftToRight style={granStyles.row}>
      {parts.map(([figure, unit], index) => (
        <Fragment key={unit}>
          {index > 0 && <TrivonaText style={granStyles.unit}>x</TrivonaText>}
          <TrivonaText style={granStyles.figure}>{figure}</TrivonaText>
          <TrivonaText style={granStyles.unit}>{unit}</TrivonaText>
        </Fragment>
      ))}
    </LeftToRight>
  );
}
