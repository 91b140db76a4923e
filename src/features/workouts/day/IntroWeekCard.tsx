import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { State } from '../../../store/state';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { DaysProgressCircle } from '../../../widgets/workouts/DaysProgressCircle';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(12),
    padding: rw(12),
    borderRadius: 16,
    backgroundColor: COLORS.orange.o50,
  },
  about: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: rw(12) },
  ringText: { fontSize: letters('Bold', 13, '').fontSize },
  texts: { flex: 1, gap: rh(2) },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { ...letters('Bold', 15, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
  subtitle: { ...letters('Regular', 13, COLORS.text.t700), textAlign: 'left' },
  skip: {
    paddingVertical: 8,
    paddingHorizontal: rw(14),
    borderWidth: 1,
    borderRadius: 18,
    borderColor: AppColors.pumpkinOrange,
  },
  skipText: letters('Bold', 13, COLORS.orange.o700),
  pressed: { opacity: 0.6 },
});

interface IntroWeekCardProps {
  /** The week whose workout days count. */
  week: number;
  onPress: () => void;
  onSkip: () => void;
}

/** How far a new member has come in the intro week. */
export const IntroWeekCard = ({ week, onPress, onSkip }: IntroWeekCardProps) => (
  <TrivonaView style={styles.card}>
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.about, pressed && styles.pressed]}
      onPress={onPress}
    >
      <DaysProgressCircle
        progress={State.getFinishedDays()}
        numberOfDays={State.getNumOfWorkoutDays(week)}
        size={Math.max(rw(40), 44)}
        thickness={3}
        textStyle={styles.ringText}
      />
      <TrivonaView style={styles.texts}>
        <TrivonaView style={styles.titleRow}>
          <TrivonaText style={styles.title}>{translate('Workouts.intro.progress.title', true)}</TrivonaText>
          <SVG.InfoCircle width={16} height={16} fill={COLORS.text.t500} />
        </TrivonaView>
        <TrivonaText style={styles.subtitle}>
          {translate('Workouts.intro.progress.subtitle', true)}
        </TrivonaText>
      </TrivonaView>
    </TrivonaPressable>
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.skip, pressed && styles.pressed]}
      onPress={onSkip}
    >
      <TrivonaText style={styles.skipText}>
        {translate('Workouts.intro.progress.skipBtn.text', true)}
      </TrivonaText>
    </TrivonaPressable>
  </TrivonaView>
);
