import { StyleSheet } from 'react-native';
import type { ChallengeInfo } from '../../../api/records';
import { getIndianNumber } from '../../../i18n';
import { Responsive, TrivonaView } from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { Chip } from '../../../widgets/basics';
import { durationText } from './figures';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: rw(12),
    marginTop: rh(12),
  },
  picture: { marginEnd: rw(8) },
});

/** What has to be reached, and in how many days. */
export const TargetChips = ({ info }: { info: ChallengeInfo }) => (
  <TrivonaView style={styles.row}>
    <Chip
      title={String(getIndianNumber(info.target?.text ?? ''))}
      leftIcon={IMAGES.DumbbellIcon as number}
      leftImageStyle={styles.picture}
    />
    <Chip
      title={durationText(info)}
      leftIcon={IMAGES.DurationIcon as number}
      leftImageStyle={styles.picture}
    />
  </TrivonaView>
);
