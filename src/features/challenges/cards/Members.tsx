/*
 * Draws a row of overlapping round photos, followed by a badge with the number of members who have
 * no photo in the row. The list is cut to the first few faces, and the badge takes the rest from
 * the larger of the two numbers it is given. Without a list, or with an empty one, the row stays
 * empty.
 */
import { StyleSheet } from 'react-native';
import type { ChallengeDetails } from '../../../api/records';
import { imageURL } from '../../../helpers/challenges';
import { shownNumber } from '../../../i18n';
import { COLORS, DirectedText, letters, Responsive, TrivonaView } from '../../../ui';
import { RoundedImage } from '../../../widgets/basics/RoundedImage';

const { rw } = Responsive;

/**
 * Also the base of the stacking order: the faces get zIndex 4, 3, 2 and 1, so an earlier one lies
 * over the next, and the badge gets 5 to lie over them all.
 */
const FACES = 4;

/**
 * Shared by photos and badge, so that both have the same height and white rim. The badge takes
 * this width as its minimum: a circle for short numbers, a pill for long ones.
 */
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
    width: 'auto',
    minWidth: face.width,
    paddingHorizontal: rw(4),
    zIndex: FACES + 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.gray.g800,
  },
  count: letters('SemiBold', 11, COLORS.primary.white),
});

interface MembersProps {
  /** Only the first members, whom the service sends with the challenge. */
  members?: ChallengeDetails['subscribers'] | null;
  /** The number of all members. */
  count?: number;
}

export function Members({ members, count }: MembersProps) {
  const faces = members?.slice(0, FACES) ?? [];
  // The list may be shorter than the count: 6 members sent and a count of 20 give 20 - 4 = 16. If
  // the count is missing, the 6 sent still give 2. No faces give 0, which hides the badge even
  // when there is a count.
  const others = faces.length && Math.max(members?.length ?? 0, count ?? 0) - faces.length;
  return (
    <TrivonaView style={styles.row}>
      {faces.map(({ id, image }, place) => (
        // Each photo overlaps the next one.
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
          <DirectedText style={styles.count}>{`+ ${shownNumber(others)}`}</DirectedText>
        </TrivonaView>
      )}
    </TrivonaView>
  );
}
