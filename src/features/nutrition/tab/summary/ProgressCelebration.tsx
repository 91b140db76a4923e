/*
 * Replaces the progress bar once the eaten calories reach the target. It shows praise, the target
 * as a pill and a link that opens the page `NutrationExpanded`. It holds no state and decides
 * nothing: `NutritionProgress` chooses when to render it.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../../ui';
import { SVG } from '../../../../ui/assets';

const { rh, rw } = Responsive;
/**
 * Shared by the title, the link and its arrow, so that they change together.
 */
const ORANGE = COLORS.primary.orange;

/**
 * Title and description may shrink, which wraps long translations instead of pushing the link or
 * the pill out of the row. The pill clips its content, because iOS otherwise paints a text's
 * background over the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: rh(4), padding: rw(12), borderRadius: 8, backgroundColor: '#fff7ed' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: rw(8) },
  start: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: rw(6) },
  title: { ...letters('Bold', 17, ORANGE), flexShrink: 1 },
  link: { flexDirection: 'row', alignItems: 'center', gap: rw(4), paddingVertical: 8 },
  linkText: letters('Bold', 14, ORANGE),
  pressed: { opacity: 0.5 },
  text: { ...letters('Regular', 14, '#1b1b1b'), flexShrink: 1, textAlign: 'left' },
  pill: {
    ...letters('Bold', 13, 'white'),
    paddingHorizontal: rw(10),
    borderRadius: rw(12),
    overflow: 'hidden',
    backgroundColor: COLORS.green.g500,
  },
});

/** Shown when the day's goal for calories is reached. */
export const ProgressCelebration = memo(({ label }: { label: string }) => {
  // Taken from the context instead of a prop, so this has to be rendered inside a navigator. An
  // action that the nearest navigator can't handle is passed on to its parents.
  const navigation = useNavigation();
  // `memo` compares only the props; a change of the theme still renders this again. The style
  // taken from it wraps the arrow alone.
  const { common } = use(ThemeContext);
  // The label arrives ready to show, with its number and noun. It names the target, not what was
  // eaten, so it stays the same if the user eats more.
  return (
    <TrivonaView style={styles.card}>
      <TrivonaView style={styles.row}>
        <TrivonaView style={styles.start}>
          <TrivonaText style={styles.title}>{translate('Nutrition.Progress.Celebration.title')}</TrivonaText>
          <SVG.Clap width={rw(25)} height={rw(25)} />
        </TrivonaView>
        <TrivonaPressable
          accessibilityRole="button"
          style={({ pressed }) => [styles.link, pressed && styles.pressed]}
          onPress={() => navigation.navigate('NutrationExpanded')}
        >
          <TrivonaText style={styles.linkText}>
            {translate('Nutrition.Progress.Celebration.btn', true)}
          </TrivonaText>
          <TrivonaView style={common.reverse}>
            <SVG.ArrowLeft width={rw(18)} height={rw(18)} fill={ORANGE} />
          </TrivonaView>
        </TrivonaPressable>
      </TrivonaView>
      <TrivonaView style={styles.row}>
        <TrivonaText style={styles.text}>{translate('Nutrition.Progress.Celebration.desc')}</TrivonaText>
        <TrivonaText style={styles.pill}>{label}</TrivonaText>
      </TrivonaView>
    </TrivonaView>
  );
});
