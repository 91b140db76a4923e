import { StyleSheet } from 'react-native';
import { Responsive, TrivonaView } from '../../ui';
import { CardContainer } from '../../ui/components';
import { Separator } from '../basics/Separator';
import { Line, Media, Ring } from './blocks';
import { Fading } from './Fading';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  padded: { padding: rw(12), gap: rh(10) },
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  beside: { flexDirection: 'row', alignItems: 'center', gap: rw(10) },
  column: { width: '70%', gap: rh(10) },
  button: { marginTop: 4 },
  task: { flexDirection: 'row', alignItems: 'center', paddingEnd: rw(10) },
  taskTexts: {
    flex: 1,
    gap: rh(8),
    marginEnd: rw(10),
    padding: rw(15),
    borderWidth: 2,
    borderRadius: rw(5),
    borderColor: '#C4C4C433',
  },
  header: { height: rh(30), justifyContent: 'center' },
  metric: { width: rw(100), alignItems: 'center', gap: rh(8) },
  metricTexts: { width: rw(20), alignItems: 'center', gap: rh(4) },
});

/**
 * The line heights are plain numbers here, not scaled by `rh` as in the other cards.
 */
export const SectionPlaceHolder = () => (
  <CardContainer>
    <Fading style={styles.padded}>
      <TrivonaView style={styles.ends}>
        <Line width={30} height={6} />
        <Line width={10} height={16} />
      </TrivonaView>
      <Line width={60} height={6} />
      <Line width={50} height={6} />
      <Line width={28} height={24} style={styles.button} />
    </Fading>
  </CardContainer>
);
/**
 * Both names are the same component, so a change to `SectionPlaceHolder` shows under all three
 * names.
 */
export const TodayPanelPlaceholder = SectionPlaceHolder;
export const WorkoutPlaceholder = SectionPlaceHolder;

/**
 * The bordered box takes the width that the picture leaves, and its lines are percentages of that
 * box, not of the card.
 */
export const TaskPlaceHolder = () => (
  <CardContainer>
    <Fading style={styles.task}>
      <TrivonaView style={styles.taskTexts}>
        <Line width={20} height={rh(10)} />
        <Line width={65} height={rh(10)} />
        <Line width={30} height={rh(10)} />
      </TrivonaView>
      <Media size={rw(75)} />
    </Fading>
  </CardContainer>
);

/**
 * A line of height 10 centred in a row of 30 leaves about 10 above and below.
 */
export const TaskListHeaderPlaceHolder = () => (
  <CardContainer>
    <Fading style={styles.header}>
      <Line width={60} height={rh(10)} />
    </Fading>
  </CardContainer>
);

/**
 * The inner column is only `rw(20)` wide, so widths above 100 are intended to work: 188% gives
 * about 37.6 and 116% about 23.2. Both overflow the column evenly, because it centres its items,
 * and still fit into the ring of 100.
 */
const MetricPlaceholder = () => (
  <TrivonaView style={styles.metric}>
    <Ring size={rw(100)}>
      <TrivonaView style={styles.metricTexts}>
        <Media size={20} isRound />
        <Line width={188} height={rh(4)} />
        <Line width={116} height={rh(4)} />
      </TrivonaView>
    </Ring>
    <Line width={80} height={rh(8)} />
  </TrivonaView>
);

/**
 * The column has 70% of the row, so its lines of 30 and 70 cover 21% and 49% of the row.
 */
export const GoalTrackingPlaceholder = () => (
  <CardContainer>
    <Fading style={styles.padded}>
      <TrivonaView style={styles.beside}>
        <Media size={rw(40)} />
        <TrivonaView style={styles.column}>
          <Line width={30} height={rh(6)} />
          <Line width={70} height={rh(6)} />
        </TrivonaView>
      </TrivonaView>
      <Separator />
      <TrivonaView style={styles.ends}>
        <MetricPlaceholder />
        <MetricPlaceholder />
        <MetricPlaceholder />
      </TrivonaView>
    </Fading>
  </CardContainer>
);

/**
 * Four lines of 21% take 84% of the row; `space-between` divides the other 16% into three gaps of
 * about 5.3%. The meal names serve only as keys and are not shown.
 */
export const MealsPlaceholder = () => (
  <CardContainer>
    <Fading style={styles.padded}>
      <TrivonaView style={styles.ends}>
        {['breakfast', 'lunch', 'dinner', 'snack'].map((meal) => (
          <Line key={meal} width={21} height={rh(6)} />
        ))}
      </TrivonaView>
      <Separator />
      <TrivonaView style={styles.ends}>
        <TrivonaView style={styles.column}>
          <Line width={30} height={rh(8)} />
          <Line width={70} height={rh(8)} />
          <Line width={50} height={rh(8)} />
        </TrivonaView>
        <Media size={rw(80)} />
      </TrivonaView>
    </Fading>
  </CardContainer>
);
