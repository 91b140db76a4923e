/*
 * Shows a pager with a summary card for each current challenge, and nothing at all when there are
 * none. The challenges come from the store through `currentChallenges`, which is run again when
 * the challenge slice changes. Pressing a card logs the event of the home section and then opens
 * the page that `pageOf` picks for the challenge's status.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { currentChallenges } from '../../../helpers/challenges';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import type { RootState } from '../../../store/types';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView, typography } from '../../../ui';
import { CardsPager } from '../cards/CardsPager';
import { pageOf } from '../cards/pageOf';
import { Summary } from '../cards/Summary';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  strip: {
    gap: rh(12),
    paddingVertical: rh(16),
    borderColor: COLORS.gray.g100,
    borderTopWidth: rh(8),
    borderBottomWidth: rh(8),
    backgroundColor: COLORS.primary.white,
  },
  title: {
    ...letters('Bold', 18, COLORS.text.t900),
    ...typography().alignStart,
    paddingHorizontal: rw(16),
  },
});

/** The user's current challenges, for the home tab. */
export function ActiveChallenges() {
  const navigation = useNavigation();
  // Used only as the dependency of the memo below. Without this subscription the strip wouldn't
  // render again when a challenge is joined or loaded.
  const lists = useSelector(({ challengesState }: RootState) => challengesState);
  // biome-ignore lint/correctness/useExhaustiveDependencies: `currentChallenges` reads the store's lists
  const challenges = useMemo(currentChallenges, [lists]);
  // Has to stay below the hooks: React needs them to run in the same order on every render, also
  // when the strip is empty.
  if (!challenges.length) return null;
  return (
    <TrivonaView style={styles.strip}>
      <TrivonaText accessibilityRole="header" style={styles.title}>
        {translate('challenges.currentChallenge')}
      </TrivonaText>
      <CardsPager>
        {challenges.map((challenge) => (
          <Summary
            key={challenge.id}
            data={challenge}
            onPress={(status, progress) => {
              services.FacebookManager.event('challenge_home_section');
              // `pageOf` returns the screen and its params as a pair, which is spread into the two
              // arguments of `navigate`. For example, a member with status 2 gets
              // `ChallengeAccepted` along with the progress.
              navigation.navigate(...pageOf(challenge, status, progress, ['during']));
            }}
          />
        ))}
      </CardsPager>
    </TrivonaView>
  );
}
