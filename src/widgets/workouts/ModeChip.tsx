/*
 * Draws a pill with the key of a training mode in capitals and, if the lookup knows the mode, its
 * icon after the text.
 */
import { StyleSheet } from 'react-native';
import { modeOf } from '../../helpers/trainingModes';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../ui';
import { SVG } from '../../ui/assets/SVG';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: rw(6),
    paddingVertical: rh(2),
    paddingHorizontal: rw(10),
    borderRadius: rw(20),
    backgroundColor: COLORS.orange.o50,
  },
  text: letters('Bold', 13, COLORS.orange.o600),
});

/** The mode in which a group of exercises is trained. */
export function ModeChip({ mode }: { mode?: string }) {
  if (!mode) return null;
  // A mode that the lookup doesn't know still gets its chip, because the text comes from `mode`
  // itself; just the icon is left out.
  const icon = modeOf(mode)?.svg;
  const Icon = icon && SVG[icon];
  return (
    <TrivonaView style={styles.chip}>
      <TrivonaText style={styles.text}>{mode.toUpperCase()}</TrivonaText>
      {Icon && <Icon width={rw(16)} height={rw(16)} fill={COLORS.orange.o600} />}
    </TrivonaView>
  );
}
