/*
 * Shows a heading and a horizontal strip with the leading members of a ranking. The caller passes
 * the rows already sorted, as `rankRows` leaves them, because a member's rank is simply the
 * position in the array plus one. While `rows` is undefined, placeholders fill the strip and the
 * link to the whole ranking is left out. An empty array counts as loaded: the link appears, with
 * no placeholders and no members.
 */
import { useNavigation } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet } from 'react-native';
import type { LeaderBoardRow } from '../../../api/records';
import { translate } from '../../../i18n';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaScrollView,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets';
import { ChallengeMember, UnknownMember } from './ChallengeMember';
import { openMember, pictureOf } from './members';

const { rh, rw } = Responsive;

/** Number of members shown here. The leaderboard page has all of them. */
const FIRST = 10;
/** Placeholders: as many as fit on the screen. */
const PLACES = [1, 2, 3, 4, 5];

const styles = StyleSheet.create({
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: rw(16),
  },
  title: letters('Bold', 17, COLORS.text.t900),
  details: { flexDirection: 'row', alignItems: 'center', gap: rw(4) },
  detailsText: letters('SemiBold', 14, COLORS.orange.o600),
  members: { gap: rw(4), paddingTop: rh(12), paddingHorizontal: rw(8) },
});

interface RankedListProps {
  /** By rank; undefined until they have loaded. */
  rows?: readonly LeaderBoardRow[];
  /**
   * Counted from 1, as `rankRows` does. The row at index 1 is marked as the user's when this is 2.
   * Undefined equals no rank, so then nobody is marked.
   */
  userRank?: number;
  /** Opens the whole ranking. */
  onDetails: () => void;
}

/** The first members of the ranking. */
export function RankedList({ rows, userRank, onDetails }: RankedListProps) {
  // `openMember` gets this for each row while rendering and returns a press handler, or undefined
  // for the user's own row and for rows without a user. Navigation itself happens only when the
  // handler is called.
  const navigation = useNavigation();
  const { common } = use(ThemeContext);
  return (
    <TrivonaView>
      <TrivonaView style={styles.heading}>
        <TrivonaText accessibilityRole="header" style={styles.title}>
          {translate('Challenges.rankedList.ranks.text')}
        </TrivonaText>
        {rows && (
          <TrivonaPressable
            accessibilityRole="button"
            hitSlop={12}
            style={styles.details}
            onPress={onDetails}
          >
            <TrivonaText style={styles.detailsText}>
              {translate('Challenges.rankedList.showDetails.text')}
            </TrivonaText>
            <TrivonaView style={common.switchReverse}>
              <SVG.ChallengeRankedListChevronRight width={rw(16)} height={rw(16)} />
            </TrivonaView>
          </TrivonaPressable>
        )}
      </TrivonaView>
      <TrivonaScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.members}
      >
        {!rows && PLACES.map((place) => <UnknownMember key={place} />)}
        {rows?.slice(0, FIRST).map((row, place) => (
          <ChallengeMember
            key={row.u_id}
            name={row.user?.name}
            rank={place + 1}
            you={userRank === place + 1}
            image={pictureOf(row)}
            onUserProfilePressed={openMember(navigation, row)}
          />
        ))}
      </TrivonaScrollView>
    </TrivonaView>
  );
}
