import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { getIndianNumber } from '../../../i18n';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { RoundedImage } from '../../../widgets/basics/RoundedImage';

const { rw } = Responsive;

const FACES = 4;

const face = {
  width: rw(36),
  height: rw(36),
  borderRadius: rw(18),
  borderWidth: 2,
  borderColor: COLORS.primary.white,
} as const;

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  face: { ...face, backgroundColor: COLORS.gray.g200 },
  next: { marginStart: -rw(10) },
  others: {
    ...face,
    zIndex: FACES + 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray.g800,
  },
  count: letters('SemiBold', 11, COLORS.primary.white),
});

/** The faces of the first members, and how many more there are. */
export function Members({ members = [] }: { members?: ChallengeDetails['subscribers'] }) {
  const others = members.length - FACES;
  return (
    <TrivonaView style={styles.row}>
      {members.slice(0, FACES).map(({ id, image }, place) => (
        // Each lies over the one after it.
        <TrivonaView key={id} style={[place > 0 && styles.next, { zIndex: FACES - place }]}>
          <RoundedImage
            resizeMode="cover"
            source={{ uri: image && imageURL(image) }}
            imageStyle={styles.face}
          />
        </TrivonaView>
      ))}
      {others > 0 && (
        <TrivonaView style={[styles.others, styles.next]}>
          <TrivonaText style={styles.count}>{`+ ${getIndianNumber(others)}`}</TrivonaText>
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
