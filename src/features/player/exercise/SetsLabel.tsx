import { StyleSheet } from 'react-native';
import type { PlanStep } from '../../../helpers/plan/steps';
import { modeOf } from '../../../helpers/trainingModes';
import { translate } from '../../../i18n';
import { COLORS, LeftToRight, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { SVG } from '../../../ui/assets/SVG';
import { FadingButton } from '../../../ui/wrappers/FadingButton';
import { usePlayer, usePlayerObject } from '../PlayerContext';
import { hasSetsLabel, roundText } from '../stepWords';
import { toggleCurrentItemInfo } from './toggles';

const { rh, rw } = Responsive;

const HINT_COLOR = '#344054';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: rw(10), pointerEvents: 'box-none' },
  pill: { paddingHorizontal: rw(14), paddingVertical: rh(3), borderRadius: rw(20) },
  round: { backgroundColor: COLORS.primary.orange },
  roundText: letters('Bold', 18, '#fff'),
  mode: { flexDirection: 'row', alignItems: 'center', gap: rw(6), backgroundColor: '#fff' },
  modeText: letters('Bold', 18, COLORS.text.t900),
  hint: { alignItems: 'center', marginBottom: rh(4) },
  bubble: {
    paddingHorizontal: rw(12),
    paddingVertical: rh(4),
    borderRadius: rw(10),
    backgroundColor: HINT_COLOR,
  },
  hintText: letters('SemiBold', 14, '#fff'),
  arrow: {
    borderStartWidth: rw(6),
    borderEndWidth: rw(6),
    borderTopWidth: rw(6),
    borderColor: 'transparent',
    borderTopColor: HINT_COLOR,
  },
});

function Mode({ mode }: { mode: string }) {
  const player = usePlayerObject();
  const isKnown = usePlayer(({ modesLabels }) => modesLabels[mode]);
  const row = modeOf(mode);
  const icon = mode === 'single' ? undefined : row?.svg;
  const Icon = icon && SVG[icon];
  const title = mode === 'superset' ? translate('player.superset') : (row?.title ?? mode.toUpperCase());
  return (
    <FadingButton
      // An unknown mode has no explanation.
      disabled={!row}
      accessibilityHint={translate('tooltip.bubble.more.information.text', true)}
      onPress={() => toggleCurrentItemInfo(player)}
    >
      {row && !isKnown && (
        <TrivonaView style={styles.hint}>
          <TrivonaView style={styles.bubble}>
            <TrivonaText style={styles.hintText}>
              {translate('tooltip.bubble.more.information.text', true)}
            </TrivonaText>
          </TrivonaView>
          <TrivonaView style={styles.arrow} />
        </TrivonaView>
      )}
      <LeftToRight style={[styles.pill, styles.mode]}>
        <TrivonaText style={styles.modeText}>{title}</TrivonaText>
        {Icon && <Icon width={rw(20)} height={rw(20)} fill={COLORS.orange.o600} />}
      </LeftToRight>
    </FadingButton>
  );
}

/** The round and the training mode of a step. `gran` is the amount of its exercise. */
export function SetsLabel({ step, gran }: { step: PlanStep; gran?: string }) {
  if (!hasSetsLabel(step, gran)) return null;
  const round = roundText(step, gran);
  return (
    <LeftToRight style={styles.row}>
      {round && (
        <TrivonaView style={[styles.pill, styles.round]}>
          <TrivonaText style={styles.roundText}>{round}</TrivonaText>
        </TrivonaView>
      )}
      {step.mode && <Mode mode={step.mode} />}
    </LeftToRight>
  );
}
