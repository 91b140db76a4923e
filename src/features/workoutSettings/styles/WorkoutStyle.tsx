/*
 * Lays out one training style as a sheet: a header, the texts in a scrolling middle part and the
 * activation button below them. It holds no state and passes closing and activating on to its
 * callbacks. The texts arrive as keys inside `program` and are translated while rendering.
 */
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import {
  ActionBtn,
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { TopHeader } from '../../../widgets/screen';
import type { TrainingStylePreset } from './presets';

const { rf, rh, rw } = Responsive;
/**
 * Half of this is the radius that makes the dot round, and half is taken off its top margin. If
 * `rf(11)` gives 11, the margin is 11 - 4 + 2 = 9, and the middle of the dot lies 13 below the top
 * of its row.
 */
const DOT = 8;

/**
 * Views in React Native don't shrink by default. With `flexShrink` on `sheet` and `words`, the
 * texts give way and scroll when the popup limits the height, and the button stays in view.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, paddingHorizontal: rw(16), backgroundColor: COLORS.primary.white },
  words: { flexShrink: 1 },
  content: { paddingTop: rh(8), paddingBottom: rh(16) },
  title: { ...letters('Bold', 24, COLORS.text.t900), textAlign: 'left' },
  description: { ...letters('Regular', 16, COLORS.text.t500), textAlign: 'left' },
  headline: { ...letters('Bold', 16, COLORS.text.t900), marginTop: rh(24), textAlign: 'left' },
  point: { flexDirection: 'row', gap: rw(10), marginTop: rh(10) },
  dot: {
    width: DOT,
    height: DOT,
    // Centres the dot on the first line.
    marginTop: rf(11) - DOT / 2 + 2,
    borderRadius: DOT / 2,
    backgroundColor: AppColors.pumpkinOrange,
  },
  text: { ...letters('Regular', 15, COLORS.text.t700), flex: 1, textAlign: 'left' },
  button: { width: '100%', marginVertical: rh(16) },
});

/**
 * `onActivate` gets no argument, so the caller has to remember which style it passed as `program`.
 * The `points` of that style serve as React keys and must differ from one another.
 */
interface WorkoutStyleProps {
  program: TrainingStylePreset;
  onClose: () => void;
  onActivate: () => void;
}

/** Describes a training style, for use in a popup. */
export const WorkoutStyle = ({ program, onClose, onActivate }: WorkoutStyleProps) => (
  <TrivonaView style={styles.sheet}>
    <TopHeader
      withBackIcon={false}
      title={translate('advanced.workout.settings.workout.style.text')}
      onClose={onClose}
    />
    <TrivonaScrollView style={styles.words} contentContainerStyle={styles.content}>
      <TrivonaText style={styles.title}>{translate(program.title)}</TrivonaText>
      <TrivonaText style={styles.description}>{translate(program.description)}</TrivonaText>
      <TrivonaText style={styles.headline}>{translate(program.fullDescription.title)}</TrivonaText>
      {program.fullDescription.points.map((point) => (
        <TrivonaView key={point} style={styles.point}>
          <TrivonaView style={styles.dot} />
          <TrivonaText style={styles.text}>{translate(point)}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaScrollView>
    <ActionBtn
      native
      text={translate('advanced.workout.activation.text')}
      style={{ height: 52 }}
      containerStyle={styles.button}
      onPress={onActivate}
    />
  </TrivonaView>
);
