/*
 * Draws the top of the page of a joined challenge: cover, figures, links to training and
 * nutrition, and the ranking. State comes in as props and requests for popups go out through
 * `open`, so it decides only what is visible. The weight row depends on the metric of the
 * challenge and disappears when the challenge is over. The ranking has three cases: not loaded
 * yet, loaded with rows, and loaded without any.
 */
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import { services } from '../../../runtime/services';
import { COLORS, Responsive, TrivonaView } from '../../../ui';
import { IMAGES, SVG } from '../../../ui/assets';
import { BtnWithTopIcon } from '../../../widgets/basics';
import type { ScreenNavigation } from '../../../widgets/screen';
import { ChallengeTaskCard } from '../blocks/ChallengeTaskCard';
import { ChallengeCover, LogoCard } from '../frame';
import { RankedList } from '../ranks/RankedList';
import type { RankedLeaderBoard } from '../ranks/rankRows';
import { Standing } from './Standing';
import { WeightRow } from './WeightRow';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  page: { paddingBottom: rh(16), backgroundColor: COLORS.primary.white },
  content: { alignSelf: 'stretch', gap: rh(16), marginTop: rh(12) },
  buttons: { flexDirection: 'row', gap: rw(12) },
  button: { flex: 1, paddingVertical: rh(12), backgroundColor: COLORS.orange.o50 },
});

/** Challenges with one of these metrics count lost weight, so the user can log a weight here. */
const WEIGHED: readonly unknown[] = ['current_weight', 'challenge_points'];

/**
 * What the page has worked out for the header. The header keeps no state of its own, so a change
 * reaches it only through these props, the navigation or the hooks of its children.
 */
export interface JoinedHeaderProps {
  challenge: ChallengeDetails;
  isOver: boolean;
  /** undefined until it has loaded. */
  ranking?: RankedLeaderBoard;
  progress?: MetricProgress;
  isWeighing: boolean;
  hasHint: boolean;
  hideHint: () => void;
  /**
   * Already takes into account a scan uploaded a moment ago, so the card disappears without
   * waiting for the challenge to reload.
   */
  needsScan: boolean;
  /**
   * Narrower than the page's own setter: the header can ask for these two popups, and it has no
   * way to close one.
   */
  open: (popup: 'weight' | 'scan') => void;
}

/**
 * Memoized because the page also redraws for things that don't concern the header, such as opening
 * the options. This works only while the page passes the same objects and functions again.
 */
export const JoinedHeader = memo(({ challenge, ranking, open, ...props }: JoinedHeaderProps) => {
  const navigation = useNavigation<ScreenNavigation>();
  // May be missing. Then the metric below is undefined, which is not in `WEIGHED`, so there is no
  // weight row.
  const { info } = challenge;
  const record = (event: EventName) => services.FacebookManager.event(event);
  return (
    <TrivonaView style={styles.page}>
      <ChallengeCover info={info} />
      <LogoCard challenge={challenge} mark={<SVG.ChallengeJoinedSVG width={rw(22)} height={rw(22)} />}>
        <TrivonaView style={styles.content}>
          <Standing challenge={challenge} rank={ranking?.userRank} progress={props.progress} />
          {!props.isOver && WEIGHED.includes(info?.target?.metric) && (
            <WeightRow
              isBusy={props.isWeighing}
              hasHint={props.hasHint}
              hideHint={props.hideHint}
              onUpdate={() => open('weight')}
            />
          )}
          <TrivonaView style={styles.buttons}>
            <BtnWithTopIcon
              title={translate('Challenges.workout.button.text')}
              image={IMAGES.WorkoutsIcon}
              containerStyle={styles.button}
              onPress={() => {
                record('challenge_workout');
                // Tells the target that a challenge led there. The nutrition button passes the
                // same parameter.
                navigation.navigate('Workouts', { challengeBackButton: true });
              }}
            />
            <BtnWithTopIcon
              title={translate('Challenges.nutrition.button.text')}
              image={IMAGES.NutritionIcon}
              containerStyle={styles.button}
              onPress={() => {
                record('challenge_nutrition');
                navigation.navigate('NutrationsScreen', { challengeBackButton: true });
              }}
            />
          </TrivonaView>
          {props.needsScan && (
            <ChallengeTaskCard text={translate('Inbody.header.title', true)} action={() => open('scan')} />
          )}
        </TrivonaView>
      </LogoCard>
      {/* Shown with placeholders while the ranking loads, so that the posts below don't move later. */}
      {(!ranking || Boolean(ranking.data?.length)) && (
        <RankedList
          rows={ranking?.data}
          userRank={ranking?.userRank}
          onDetails={() => {
            // The list is also on screen as a placeholder, before there is a ranking to hand over.
            // A press then does nothing and isn't recorded.
            if (!ranking) return;
            // The leaderboard gets the ranking that is already loaded, along with the scan
            // frequency and the id of the challenge.
            record('challenge_details');
            navigation.navigate('Leaderboard', {
              leaderBoard: ranking,
              challengeInbodyFrequency: info?.inbody_frequency,
              challengeId: challenge.id,
            });
          }}
        />
      )}
    </TrivonaView>
  );
});
