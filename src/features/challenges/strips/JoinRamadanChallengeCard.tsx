/*
 * Decides what the settings show for the Ramadan challenge: nothing, the challenge cards, or an
 * invitation with a countdown. The checks run in a fixed order. Having no challenges hides
 * everything, then joined and sponsored users get their cards, and only for the others does it
 * matter whether joining is still possible. Pressing the invitation opens the `More` screen and
 * logs an event.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { cantJoinRamadanChallenge, getRemainDaysToRamadan } from '../../../helpers/ramadan';
import { counted, translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import {
  COLORS,
  letters,
  type PictureSource,
  Responsive,
  TrivonaText,
  TrivonaView,
  typography,
} from '../../../ui';
import { IMAGES } from '../../../ui/assets/IMAGES';
import { SVG } from '../../../ui/assets/SVG';
import { SettingsCard } from '../../../widgets/settings/SettingsCard';
import { ChallengeCard } from './ChallengeCard';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  cards: { marginTop: rh(20), gap: rh(12) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: rw(6),
    paddingVertical: rh(4),
    paddingHorizontal: rw(10),
    borderRadius: rw(8),
    backgroundColor: COLORS.orange.o50,
  },
  text: { ...letters('Regular', 13, COLORS.text.t900), ...typography().alignStart },
  days: letters('Bold', 13, COLORS.text.t900),
});

/**
 * The translation marks the place of the count with `###`, so that the count can be bold inside
 * the sentence. "Only ### to go" splits into "Only " and " to go". Without the marker `after` is
 * undefined, and the count ends up behind the whole text.
 */
function DaysLeft() {
  const [before, after] = translate('ramadan.challenge.settings.remain.time.text').split('###');
  return (
    <TrivonaView style={styles.chip}>
      <SVG.ClockOutlineSVG width={rw(16)} height={rw(16)} fill={COLORS.text.t900} />
      <TrivonaText style={styles.text}>
        {before}
        <TrivonaText style={styles.days}>{counted(getRemainDaysToRamadan(), 'day')}</TrivonaText>
        {after}
      </TrivonaText>
    </TrivonaView>
  );
}

/**
 * The Ramadan challenge: an invitation until Ramadan begins. Users who have joined a challenge, or whom a partner
 * sponsors, get the challenge cards instead.
 */
export function JoinRamadanChallengeCard() {
  const navigation = useNavigation();
  // The value isn't needed, only the subscription. The `State` methods below read the store
  // outside React, so without this line the card wouldn't follow changes to the challenge lists.
  useSelector(({ challengesState }: RootState) => challengesState);
  if (!State.isUserHaveChallenges()) return null;
  // Comes before the check of the date, so these users keep their cards after Ramadan has begun.
  if (State.isJoinedChallenge() || State.isB2BUser())
    return (
      <TrivonaView style={styles.cards}>
        <ChallengeCard isFullWidth />
      </TrivonaView>
    );
  // Also true when the start date is unknown, in which case there is nothing to count down to.
  if (cantJoinRamadanChallenge()) return null;
  return (
    <SettingsCard
      headline={translate('ramadan.challenge.settings.headline.text')}
      description={translate('ramadan.challenge.settings.description', true)}
      image={IMAGES.ramadanChallengeSettingCard as PictureSource}
      onPress={() => {
        navigation.navigate('More');
        services.FacebookManager.event('checkramadansettings', { type: 'bootcamp' });
      }}
    >
      <DaysLeft />
    </SettingsCard>
  );
}
