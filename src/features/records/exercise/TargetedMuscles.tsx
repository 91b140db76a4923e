/*
 * Lists muscles as chips that wrap onto further lines when the row is full.
 */
import { StyleSheet } from 'react-native';
import { COLORS, letters, NewResponsive, TrivonaText, TrivonaView } from '../../../ui';
import { muscleText } from '../../../widgets/bodyMap';

const { rh, rw } = NewResponsive;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: rw(8) },
  chip: {
    paddingHorizontal: rw(10),
    paddingVertical: rh(2),
    borderRadius: rw(12),
    backgroundColor: COLORS.gray.g100,
  },
  name: letters('SemiBold', 13, COLORS.gray.g800),
});

/**
 * Takes the untranslated names: `muscleText` makes the shown text, while the name itself is the
 * key and should occur once in the list.
 */
export const TargetedMuscles = ({ muscles }: { muscles: string[] }) => (
  <TrivonaView style={styles.row}>
    {muscles.map((name) => (
      <TrivonaView key={name} style={styles.chip}>
        <TrivonaText style={styles.name}>{muscleText(name)}</TrivonaText>
      </TrivonaView>
    ))}
  </TrivonaView>
);
