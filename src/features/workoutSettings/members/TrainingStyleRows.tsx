/*
 * Renders a settings section of tappable rows that lead elsewhere and keep no state of their own.
 * The row for the training styles logs an analytics event and then opens another screen. The row
 * above it appears when `hasRestart()` is true and hands its press to `onRestart`, so what follows
 * is decided by the parent. Both are drawn by the same `LinkRow`, which leaves out the badge and
 * the description if they aren't given.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  AppColors,
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { SettingsSection } from '../../../widgets/settings';
import { hasRestart } from '../frame/hasRestart';

const { rh, rw } = Responsive;

/**
 * The text column takes the free width, which keeps the chevron at the end of the row. The title
 * may shrink, so a long one wraps instead of pushing the badge out. The badge needs `overflow:
 * 'hidden'`, because iOS otherwise doesn't clip a text's background to its rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(8),
    minHeight: 52,
    paddingHorizontal: rw(12),
    paddingVertical: rh(10),
    borderWidth: 1,
    borderRadius: rw(8),
    borderColor: COLORS.gray.g200,
    backgroundColor: COLORS.primary.white,
  },
  pressed: { opacity: 0.5 },
  words: { flex: 1 },
  head: { flexDirection: 'row', alignItems: 'center', gap: rw(8) },
  title: { ...letters('Bold', 15, AppColors.semiBlack), flexShrink: 1, textAlign: 'left' },
  description: { ...letters('Regular', 13, AppColors.dimGray), textAlign: 'left' },
  badge: {
    ...letters('SemiBold', 12, COLORS.primary.white),
    paddingHorizontal: rw(8),
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: AppColors.pumpkinOrange,
  },
});

interface LinkRowProps {
  title: string;
  badge?: string;
  description?: string;
  onPress: () => void;
}

function LinkRow({ title, badge, description, onPress }: LinkRowProps) {
  const { common } = use(ThemeContext);
  return (
    <TrivonaPressable
      accessibilityRole="button"
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
      onPress={onPress}
    >
      <TrivonaView style={styles.words}>
        <TrivonaView style={styles.head}>
          <TrivonaText style={styles.title}>{title}</TrivonaText>
          {badge && <TrivonaText style={styles.badge}>{badge}</TrivonaText>}
        </TrivonaView>
        {description && <TrivonaText style={styles.description}>{description}</TrivonaText>}
      </TrivonaView>
      <TrivonaView style={common.switchReverse}>
        <SVG.ChevronRightSVG width={rw(18)} height={rw(18)} fill={AppColors.semiBlack} />
      </TrivonaView>
    </TrivonaPressable>
  );
}

/**
 * `onRestart` runs at once on a press, with no question asked here, so a confirmation has to come
 * from the caller.
 */
interface TrainingStyleRowsProps {
  navigation: ScreenProps<'WorkoutSetting'>['navigation'];
  onRestart: () => void;
}

/** Links to the training styles and back to the intro week. */
export function TrainingStyleRows({ navigation, onRestart }: TrainingStyleRowsProps) {
  const openStyles = () => {
    services.FacebookManager.event('exploretrainingstyles');
    navigation.navigate('WorkoutAdvancedSettingsScreen');
  };
  return (
    <SettingsSection title={translate('Workouts.intro.restart.settings.btnTitle', true)}>
      {hasRestart() && (
        <LinkRow title={translate('Workouts.intro.restart.settings.btnText', true)} onPress={onRestart} />
      )}
      <LinkRow
        title={translate('workoutSettings.workoutType')}
        badge={translate('workoutSettings.workoutType.new')}
        description={translate('workoutSettings.workoutType.description')}
        onPress={openStyles}
      />
    </SettingsSection>
  );
}
