/*
 * Shows the target and the duration of a challenge as two centred chips. The target's text comes
 * ready from the challenge, while the duration is calculated from its dates.
 */
import { StyleSheet } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Chip } from '../../../widgets/basics';
import { durationText } from './figures';

const { rf, rh, rw } = Responsive;

/**
 * Chips that don't fit side by side wrap onto a second line. A long target is held to the width of
 * the row by `maxWidth`, and `flexShrink` makes its title give way, so the icon keeps its place.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: rw(12),
    marginTop: rh(12),
  },
  chip: {
    maxWidth: '100%',
    paddingHorizontal: rw(14),
    borderRadius: rw(20),
    backgroundColor: COLORS.gray.g100,
  },
  title: { flexShrink: 1, fontSize: rf(15) },
  picture: { marginEnd: rw(8) },
});

/**
 * `info` is required here, so callers have to deal with a challenge that has none.
 */
export const TargetChips = ({ info }: { info: ChallengeInfo }) => (
  <TrivonaView style={styles.row}>
    <Chip
      title={info.target?.text}
      leftIcon={IMAGES.DumbbellIcon as number}
      containerStyle={styles.chip}
      titleStyle={styles.title}
      leftImageStyle={styles.picture}
    />
    <Chip
      title={durationText(info)}
      leftIcon={IMAGES.DurationIcon as number}
      containerStyle={styles.chip}
      titleStyle={styles.title}
      leftImageStyle={styles.picture}
    />
  </TrivonaView>
);
