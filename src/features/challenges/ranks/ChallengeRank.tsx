/*
 * Lists the members of a challenge and opens a tooltip with the weights of one member at a time. A
 * member's place is the position in champsList plus one, so the list must arrive in ranking order.
 * The open tooltip is kept as such a place; it decides which bubble is visible and how much room
 * the list leaves at the top. Row positions are calculated instead of measured, which lets the
 * list start at a row further down.
 */
import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { LeaderBoardRow } from '../../../api/records';
import { leaderBoardVerifyInbody } from '../../../helpers/challenges';
import { fillIn, translate } from '../../../i18n';
import { windowSize } from '../../../platform/window';
import { animateOpening, COLORS, letters, Responsive, TrivonaFlatList, TrivonaText } from '../../../ui';
import type { ScreenNavigation } from '../../../widgets/screen';
import { Bubble } from '../../../widgets/tooltips/Bubble';
import { ChampionRank, ROW_HEIGHT } from './ChampionRank';
import { InfoToolTip } from './InfoToolTip';
import { openMember, pictureOf } from './members';
import { kilosLost, pointsOf } from './weights';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  rows: { paddingHorizontal: rw(12), paddingBottom: rh(24) },
  bubble: { width: rw(230), padding: rw(12), borderRadius: rw(8) },
  empty: { ...letters('Regular', 15, COLORS.text.t500), marginTop: rh(120), textAlign: 'center' },
});

/** Extra space above the list while the tooltip of the first or second row is open. */
const TIP_ROOM: Record<number, number> = { 1: rh(100), 2: rh(45) };

/**
 * Part of every calculated row offset as well as of the padding, through top.
 */
const TOP = rh(12);

/** The list starts at the top. If the user's own row would be out of sight there, that one is in the middle. */
function firstRow(count: number, userRank = 0): number {
  // Takes three quarters of the window as the height of the list and counts the whole rows that
  // fit.
  const inSight = Math.floor((windowSize().height * 0.75) / ROW_HEIGHT);
  if (userRank <= inSight) return 0;
  // Ranks count from 1, rows from 0. With 8 rows in sight and 50 members, rank 20 gives min(20 -
  // 4, 42) = 16, so rows 16 to 23 show and the user's row 19 is the fourth. Rank 50 gives min(46,
  // 42) = 42, so the list ends with its last row and no gap below.
  return Math.min(userRank - Math.ceil(inSight / 2), count - inSight);
}

interface ChallengeRankProps {
  champsList?: readonly LeaderBoardRow[];
  userRank?: number;
  challengeId?: string;
  challengeInbodyFrequency?: string;
  navigation: ScreenNavigation;
}

/** All members of a challenge by their points. */
export function ChallengeRank(props: ChallengeRankProps) {
  const { userRank, challengeId = '', challengeInbodyFrequency, navigation } = props;
  const champsList = props.champsList ?? [];
  // The place whose tooltip is open, counted from 1; undefined when none is.
  const [tip, setTip] = useState<number>();
  // Place 0 stands for no tooltip and has no entry in TIP_ROOM, so it adds nothing, like the
  // places from 3 on. The padding and getItemLayout must use this same value, or the rows would be
  // elsewhere than the list expects.
  const top = TOP + (TIP_ROOM[tip ?? 0] ?? 0);

  const turnTip = useCallback((rank?: number) => {
    animateOpening();
    setTip(rank);
  }, []);
  // Passes on no argument, so whatever the bubble hands to its callbacks can't be taken for a
  // rank.
  const close = () => turnTip();

  return (
    <TrivonaFlatList
      data={champsList}
      extraData={tip}
      keyExtractor={({ u_id }) => String(u_id)}
      initialScrollIndex={firstRow(champsList.length, userRank)}
      getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: top + index * ROW_HEIGHT })}
      contentContainerStyle={[styles.rows, { paddingTop: top }]}
      ListEmptyComponent={<TrivonaText style={styles.empty}>{translate('ranks.empty.text')}</TrivonaText>}
      renderItem={({ item: row, index }) => (
        <Bubble
          isVisible={tip === index + 1}
          label={fillIn(translate('ranks.weight.label'), '###', row.user?.name ?? '')}
          color={COLORS.gray.g800}
          boxStyle={styles.bubble}
          insets={{ left: rw(12), right: rw(12) }}
          onClose={close}
          onPressBubble={close}
          onPressBackground={close}
          content={<InfoToolTip row={row} />}
        >
          <ChampionRank
            name={row.user?.name}
            rank={index + 1}
            image={pictureOf(row)}
            goal={kilosLost(row)}
            points={pointsOf(row)}
            highlight={userRank === index + 1}
            inbodyStatus={leaderBoardVerifyInbody(
              challengeId,
              challengeInbodyFrequency,
              row.last_updated_inbody,
            )}
            action={openMember(navigation, row)}
            onInfoPressed={() => turnTip(index + 1)}
          />
        </Bubble>
      )}
    />
  );
}
