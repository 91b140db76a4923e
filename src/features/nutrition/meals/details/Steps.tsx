/*
 * Lists the steps of a recipe, each with its number in a disc, and holds the screen awake while
 * the list is mounted. `PreparationInfo` mounts it only for its own tab, so changing the tab ends
 * the effect too.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { getIndianNumber } from '../../../../i18n';
import { keepAwake } from '../../../../platform/keepAwake';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../../ui';

const { rh, rw } = Responsive;
/**
 * Width and height both come from `rw`, and the radius is half of it, so the disc stays round on
 * any screen shape.
 */
const DISC = rw(34);

const styles = StyleSheet.create({
  list: { gap: rh(20), paddingVertical: rh(20) },
  step: { flexDirection: 'row', gap: rw(14) },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLORS.primary.orange,
  },
  number: letters('Bold', 17, 'white'),
  text: { flex: 1, ...letters('Regular', 18, COLORS.text.t900), lineHeight: rh(32), textAlign: 'left' },
});

/** Keeps the screen on, because users with wet hands can't unlock the phone. */
export function Steps({ steps }: { steps: readonly string[] }) {
  // The arrow hands the result of `keepAwake` to React as the cleanup, so braces without a
  // `return` would lose it.
  useEffect(() => keepAwake(), []);
  return (
    <TrivonaView style={styles.list}>
      {steps.map((step, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they never move
        <TrivonaView key={place} style={styles.step}>
          <TrivonaView style={styles.disc}>
            <TrivonaText style={styles.number}>{getIndianNumber(place + 1)}</TrivonaText>
          </TrivonaView>
          <TrivonaText style={styles.text}>{step}</TrivonaText>
        </TrivonaView>
      ))}
    </TrivonaView>
  );
}
