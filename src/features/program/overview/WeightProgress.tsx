/*
 * Explains how weights progress: a description, then one row per entry with a signal icon and a
 * text. The position of an entry picks both its icon and its text, so the order of the data
 * matters.
 */
import { StyleSheet } from 'react-native';
import type { ProgramOverview } from '../../../api/records';
import { translate } from '../../../i18n';
import { letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { Circle } from './Circle';
import { Section } from './Section';

const { rh, rw } = Responsive;

const SIGNALS = [SVG.SignalOne, SVG.SignalTwo, SVG.SignalThree, SVG.SignalFour];
/**
 * Derived from the list of icons, so adding a fifth one would raise the limit as well.
 */
const HIGHEST = SIGNALS.length - 1;

/**
 * Shared by the description and the texts of the levels, so they look alike.
 */
const words = { ...letters('Regular', 14, '#515151'), ...typography().alignStart };

const styles = StyleSheet.create({
  description: { ...words, alignSelf: 'stretch', marginBottom: rh(30) },
  levels: { alignSelf: 'stretch', gap: rh(16) },
  level: { flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  icon: { borderWidth: 1, borderColor: 'rgba(255, 105, 4, 0.1)' },
  text: { flex: 1, ...words },
});

interface WeightProgressProps {
  /**
   * Null is excluded by the type, so the caller has to check for it before rendering this section.
   */
  data: NonNullable<ProgramOverview['goal_progress_levels']>;
  description?: string;
}

/** How the training weights increase. There are only four levels: further entries repeat the fourth. */
export const WeightProgress = ({ data, description }: WeightProgressProps) => (
  <Section title={translate('weight.progress.text')}>
    <TrivonaText style={styles.description}>{description}</TrivonaText>
    <TrivonaView style={styles.levels}>
      {data.map((_, position) => {
        // Positions 0 to 5 give the levels 0, 1, 2, 3, 3, 3. The level is never above the
        // position, so data[level] exists even when there are fewer entries than icons.
        const level = Math.min(position, HIGHEST);
        const Signal = SIGNALS[level];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: they stay in place
          <TrivonaView key={position} style={styles.level}>
            <Circle style={styles.icon}>
              <Signal width={rw(16)} height={rw(16)} />
            </Circle>
            <TrivonaText style={styles.text}>{data[level].description?.trim()}</TrivonaText>
          </TrivonaView>
        );
      })}
    </TrivonaView>
  </Section>
);
