/*
 * Draws a card with a single pressable row: the title at the start, and at the end the goal with
 * its unit and a chevron. Without a goal, a translated placeholder takes the place of the number.
 */
import { StyleSheet } from 'react-native';
import { type Unit, withUnit } from '../../../helpers/withUnit';
import { translate } from '../../../i18n';
import {
  AppColors,
  CardContainer,
  DirectedText,
  letters,
  Responsive,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { Pressing } from '../../../ui/components/Pressing';
import { RowChevron } from './RowChevron';

const { rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(8),
    minHeight: rw(52),
    paddingHorizontal: rw(12),
  },
  title: { ...letters('Bold', 15, AppColors.semiBlack), flexShrink: 1, textAlign: 'left' },
  target: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  value: { ...letters('Bold', 15, AppColors.dimGray), flexShrink: 1 },
});

interface MetricTargetCardProps {
  title?: string;
  /**
   * The number 0, an empty text and an omitted value all count as no goal and show the
   * placeholder. The text '0' doesn't: it is shown with its unit.
   */
  value?: number | string;
  /** The unit. */
  gran?: Unit;
  /**
   * If omitted, the row looks the same, chevron included, but a press calls nothing.
   */
  onPress?: () => void;
}

/** The goal of a metric; a press is meant to change it. */
export function MetricTargetCard({ title, value, gran, onPress }: MetricTargetCardProps) {
  return (
    <CardContainer>
      <Pressing style={styles.row} onPress={onPress}>
        <TrivonaText style={styles.title}>{title}</TrivonaText>
        <TrivonaView style={styles.target}>
          <DirectedText style={styles.value}>
            {value ? withUnit(value, gran) : translate('GoalTracking.common.undefined')}
          </DirectedText>
          <RowChevron />
        </TrivonaView>
      </Pressing>
    </CardContainer>
  );
}
