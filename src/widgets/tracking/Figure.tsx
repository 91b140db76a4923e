import { StyleSheet } from 'react-native';
import { PERCENT, type Unit, unitAfter } from '../../helpers/withUnit';
import { percent, shownNumber } from '../../i18n';
import { AppColors, DirectedText, letters, Responsive, TrivonaText } from '../../ui';

const styles = StyleSheet.create({
  figure: { ...letters('Bold', 32, AppColors.primaryJetBlack), textAlign: 'left' },
  gran: letters('SemiBold', 15, AppColors.dimGray),
});

interface FigureProps {
  value: number | string;
  /** The unit, in small letters behind the value. */
  gran?: Unit;
  size?: number;
  granSize?: number;
  color?: string;
}

/** A big number with its unit, on one line as long as there is room. */
export const Figure = ({ value, gran, size = 32, granSize = 15, color }: FigureProps) => {
  const isShare = gran === PERCENT;
  return (
    <DirectedText
      style={[styles.figure, { fontSize: Responsive.rf(size) }, color !== undefined && { color }]}
    >
      {isShare ? percent(value) : shownNumber(value)}
      {gran && !isShare && (
        <TrivonaText style={[styles.gran, { fontSize: Responsive.rf(granSize) }]}>
          {` ${unitAfter(value, gran)}`}
        </TrivonaText>
      )}
    </DirectedText>
  );
};
