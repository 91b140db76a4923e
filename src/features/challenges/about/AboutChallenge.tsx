import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { ChallengeDetails } from '../../../api/records';
import { translate } from '../../../i18n';
import { useWindowSize } from '../../../platform/window';
import type { ScreenProps } from '../../../runtime/routes';
import { COLORS, TrivonaView } from '../../../ui';
import { goBack } from '../../../widgets/screen/goBack';
import { ChallengeDetailsLayout, ChallengePrepationLayout, Faq, Prizes } from '../blocks';
import {
  ChallengeCover,
  ChallengeScroll,
  CoverButton,
  Description,
  durationText,
  FadingHeader,
  JoinedBanner,
  LogoCard,
  MissingChallenge,
  standingOf,
  TargetChips,
} from '../frame';

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.primary.white } });

interface AboutPageProps extends Pick<ScreenProps<'AboutChallenge'>, 'navigation'> {
  challenge: ChallengeDetails;
}

function AboutPage({ navigation, challenge }: AboutPageProps) {
  const { stat, subscribers } = challenge;
  const info = challenge.info ?? {};
  const [scroll] = useState(() => new Animated.Value(0));
  const { height } = useWindowSize();
  const standing = useSelector(() => standingOf(challenge.id));
  return (
    <TrivonaView style={styles.page}>
      <FadingHeader
        scroll={scroll}
        from={height / 4}
        start={
          <CoverButton
            isMirrored
            icon="AboutBackSVG"
            label="screen.back"
            onPress={() => goBack(navigation)}
          />
        }
      />
      <ChallengeScroll scroll={scroll}>
        <ChallengeCover info={info} />
        <LogoCard challenge={challenge}>
          <TargetChips info={info} />
          <Description text={info.description} />
          {standing && <JoinedBanner kind={standing} />}
        </LogoCard>
        <ChallengeDetailsLayout
          target={info.details?.intro}
          duration={durationText(info)}
          subscribers={stat?.subscribers}
          members={subscribers}
          withInvite={false}
          palmoraUser
        />
        <ChallengePrepationLayout title={info.preparing?.intro} data={info.preparing?.list} />
        {Boolean(info.awards?.length) && (
          <Prizes title={translate('challenges.prizes')} awards={info.awards ?? []} />
        )}
        <Faq questions={info.faq} />
      </ChallengeScroll>
    </TrivonaView>
  );
}

/** Describes a challenge to those who have joined it. */
export const AboutChallenge = ({ navigation, route: { params } }: ScreenProps<'AboutChallenge'>) =>
  params?.challengeDetails ? (
    <AboutPage navigation={navigation} challenge={params.challengeDetails} />
  ) : (
    <MissingChallenge navigation={navigation} />
  );
