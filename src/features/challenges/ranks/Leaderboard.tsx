/*
 * Shows the ranking of a challenge under a banner that leads to the explanation of the points. The
 * rows, the user's rank and the scan settings arrive as route parameters and go on to
 * ChallengeRank unchanged. That component brings its own list, so Screen's scroll view is turned
 * off: inside another one, a list can't tell which rows are in sight.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { translate } from '../../../i18n';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import {
  COLORS,
  letters,
  Responsive,
  ThemeContext,
  TrivonaPressable,
  TrivonaText,
  TrivonaView,
} from '../../../ui';
import { SVG } from '../../../ui/assets';
import { Screen } from '../../../widgets/screen';
import { ChallengeRank } from './ChallengeRank';

const { rh, rw } = Responsive;

/**
 * The minimum height keeps the banner easy to hit with a short text, while a longer one wraps and
 * makes it grow. The text may shrink, which leaves the chevron its room.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.primary.white },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: rw(12),
    minHeight: 48,
    paddingVertical: rh(10),
    paddingHorizontal: rw(16),
    backgroundColor: '#FFF7DB',
  },
  bannerText: { ...letters('SemiBold', 15, COLORS.text.t900), flexShrink: 1, textAlign: 'left' },
});

/** The members of a challenge by their points. The ranking comes from the challenge's home and isn't reloaded. */
export function Leaderboard({ navigation, route }: ScreenProps<'Leaderboard'>) {
  // Opened without parameters, the screen still shows its banner, and ChallengeRank shows its text
  // for an empty ranking.
  const { leaderBoard, challengeId, challengeInbodyFrequency } = route.params ?? {};
  const { common } = use(ThemeContext);
  // Records the press as an event before it opens the explanation.
  function explainPoints(): void {
    services.FacebookManager.event('challenge_how_points_calculated');
    navigation.navigate('CalculatePoints');
  }
  return (
    <Screen
      fluidHeader
      disablePadding
      useScrollView={false}
      navigation={navigation}
      title={translate('rank.text')}
      style={styles.screen}
    >
      <TrivonaPressable accessibilityRole="button" style={styles.banner} onPress={explainPoints}>
        <TrivonaText style={styles.bannerText}>
          {translate('leader.board.calculate.points.banner.text', true)}
        </TrivonaText>
        <TrivonaView style={common.reverse}>
          <SVG.ChevronLeftSVG width={rw(18)} height={rw(18)} fill={COLORS.text.t700} />
        </TrivonaView>
      </TrivonaPressable>
      <ChallengeRank
        champsList={leaderBoard?.data}
        userRank={leaderBoard?.userRank}
        challengeId={challengeId}
        challengeInbodyFrequency={challengeInbodyFrequency}
        navigation={navigation}
      />
    </Screen>
  );
}
