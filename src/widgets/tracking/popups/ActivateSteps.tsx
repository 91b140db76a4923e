/*
 * Draws a card whose icon, colour and texts come from the catalogue's entry for the step count. It
 * holds no state and asks for no permission itself: a press goes to the caller through
 * `onPressActivate`.
 */
import { StyleSheet } from 'react-native';
import { METRIC_IDS } from '../../../api/metricIds';
import { translate } from '../../../i18n';
import { METRIC_CONFIGS } from '../../../services/metrics/catalogue';
import { ActionBtn, AppColors, CardContainer, letters, Responsive, TrivonaText } from '../../../ui';
import { SVG } from '../../../ui/assets';

const { rh, rw } = Responsive;

/**
 * Read once when the module loads, as is the icon below, so the entry has to exist by then and its
 * `SVGIcon` has to be a key of `SVG`. The texts are translated at each render instead.
 */
const STEPS = METRIC_CONFIGS[METRIC_IDS.STEP_COUNT];
const StepsIcon = SVG[STEPS.SVGIcon];
const ICON = rw(48);

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: rh(8), padding: rw(24) },
  title: { ...letters('Bold', 17, AppColors.primaryJetBlack), textAlign: 'center' },
  text: { ...letters('SemiBold', 15, AppColors.dimGray), textAlign: 'center' },
  // As high as a finger needs, also on a small phone.
  button: { alignSelf: 'stretch', minHeight: 48, marginTop: rh(8) },
});

/** Shown instead of the steps until the app is allowed to count them. */
export const ActivateSteps = ({ onPressActivate }: { onPressActivate: () => void }) => (
  <CardContainer style={styles.card}>
    <StepsIcon width={ICON} height={ICON} fill={STEPS.themeColor} />
    <TrivonaText style={styles.title}>{translate(STEPS.activateSteps, true)}</TrivonaText>
    <TrivonaText style={styles.text}>{translate(STEPS.startStepsText, true)}</TrivonaText>
    <ActionBtn text={translate(STEPS.activateNow, true)} style={styles.button} onPress={onPressActivate} />
  </CardContainer>
);
