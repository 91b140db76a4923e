/*
 * Builds the summary cards for joined and offered challenges, either as an array from a hook or
 * through a component that renders that array bare. Spacing and layout are therefore up to the
 * parent. Pressing a card logs the event of the settings section and opens the challenge inside
 * `FeedsNavigator`.
 */
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useSelector } from 'react-redux';
import type { ChallengeDetails, MetricProgress } from '../../../api/records';
import { type CardStatus, eachOnce } from '../../../helpers/challenges';
import { services } from '../../../runtime/services';
import type { RootState } from '../../../store/types';
import { pageOf } from '../cards/pageOf';
import { Summary } from '../cards/Summary';

const styles = StyleSheet.create({ fullWidth: { width: 'auto' } });

interface ChallengeCardProps {
  /**
   * Adds an automatic width before `style`, so a width in `style` still wins.
   */
  isFullWidth?: boolean;
  /** Applied to every card. */
  style?: StyleProp<ViewStyle>;
}

/** A card for each challenge that the user has joined or can join, joined ones first. */
export function useChallengeCards({ isFullWidth = false, style }: ChallengeCardProps = {}) {
  const navigation = useNavigation();
  const { subscriptionsChallenges, challenges } = useSelector(
    ({ challengesState }: RootState) => challengesState,
  );
  const open = (
    challengeDetails: ChallengeDetails,
    status: CardStatus | undefined,
    progress: MetricProgress,
  ) => {
    services.FacebookManager.event('challenge_setting_section');
    // Only the name of the screen is used. The params are put together below instead, so the
    // progress is passed to whichever page opens.
    const [screen] = pageOf(challengeDetails, status, progress);
    navigation.navigate('FeedsNavigator', { screen, params: { challengeDetails, progress } });
  };
  // The joined list goes first to put its cards on top. A challenge that is in both lists must
  // yield one card, because its id is the React key.
  return eachOnce([...subscriptionsChallenges, ...challenges]).map((challenge) => (
    <Summary
      key={challenge.id}
      data={challenge}
      styleContainer={[isFullWidth && styles.fullWidth, style]}
      onPress={(...found) => open(challenge, ...found)}
    />
  ));
}

/** Renders all cards, without a container. */
export const ChallengeCard = (props: ChallengeCardProps) => useChallengeCards(props);
