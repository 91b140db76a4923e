/*
 * Shows a heading, a short description and three reasons why the program fits, each on a rounded
 * strip with a tick. The content is fixed: only the translations vary, and nothing is read from
 * the store here.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { parts } from './parts';

const { rh, rw } = Responsive;

/**
 * Each key serves as the text to translate and as the React key of its strip, so it may occur only
 * once. `as const` keeps the literal types instead of widening them to string.
 */
const REASONS = [
  'why.program.fit.you.benefit.1',
  'why.program.fit.you.benefit.2',
  'why.program.fit.you.benefit.3',
] as const;
/**
 * The gradient runs from x 1 to x 0, so the half transparent green lies at the right edge and
 * fades out towards the left.
 */
const GREEN = ['rgba(195, 255, 193, 0.5)', 'rgba(255, 255, 255, 0)'] as const;

/**
 * The height is a minimum, so a strip grows when a long translation wraps. `flex: 1` on the text
 * confines it to the width beside the tick; without it a long line could run out of the strip.
 */
const styles = StyleSheet.create({
  reason: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(10),
    minHeight: rh(44),
    paddingVertical: rh(8),
    paddingHorizontal: rw(12),
    borderRadius: rw(22),
  },
  text: { flex: 1, ...letters('SemiBold', 14, '#383838'), ...typography().alignStart },
});

export const WhyProgramFitYou = () => (
  <TrivonaView style={parts.section}>
    <TrivonaText accessibilityRole="header" style={parts.title}>
      {translate('why.program.fit.you.title', true)}
    </TrivonaText>
    <TrivonaText style={parts.description}>{translate('why.program.fit.you.desc', true)}</TrivonaText>
    {REASONS.map((reason) => (
      <LinearGradient
        key={reason}
        colors={GREEN}
        start={{ x: 1, y: 0 }}
        end={{ x: 0, y: 0 }}
        style={styles.reason}
      >
        <SVG.TickCircleSVG width={rw(14)} height={rw(14)} fill={COLORS.text.green} />
        <TrivonaText style={styles.text}>{translate(reason, true)}</TrivonaText>
      </LinearGradient>
    ))}
  </TrivonaView>
);
