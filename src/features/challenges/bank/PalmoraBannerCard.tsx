import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { BtnWithAccessory } from '../../../widgets/basics';
import { JoinQuestions } from '../../../widgets/popups/JoinQuestions';
import { SpecialUserApplicationReviewPopup, SpecialUserRejectionPopup } from './OutcomePopups';
import type { Screening } from './screening';

const { rh, rw } = Responsive;

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: rh(12),
    padding: rw(20),
    borderRadius: rw(16),
    backgroundColor: COLORS.secondary.navy,
  },
  title: { ...letters('Bold', 18, COLORS.primary.white), textAlign: 'left' },
  button: { width: 'auto', paddingHorizontal: rw(16), backgroundColor: COLORS.primary.white },
});

/** Invites those whom the partner bank sponsors to its questions, and tells what came of them. */
export const PalmoraBannerCard = memo(() => {
  const navigation = useNavigation();
  const isInvited = useSelector(() => State.isPalmoraUser() && !State.isPremiumUser());
  const [isJoining, setJoining] = useState(false);
  const [outcome, setCurrentPop] = useState<Screening>();
  if (!isInvited) return null;

  const end = () => setCurrentPop(undefined);
  function endReview(): void {
    services.FacebookManager.event('Palmoraregcomplete');
    end();
  }
  return (
    <>
      <TrivonaView style={styles.card}>
        <TrivonaText style={styles.title}>{translate('palmora.banner.title')}</TrivonaText>
        <BtnWithAccessory
          text={translate('global.message.start')}
          containerStyle={styles.button}
          onPress={() => setJoining(true)}
        />
      </TrivonaView>
      <JoinQuestions
        isOpen={isJoining}
        close={() => setJoining(false)}
        onStart={() => {
          setJoining(false);
          navigation.navigate('PalmoraChallengeQuestions', { setCurrentPop });
        }}
      />
      <SpecialUserApplicationReviewPopup
        show={outcome === 'accept'}
        togglePopup={endReview}
        onPress={endReview}
      />
      <SpecialUserRejectionPopup show={outcome === 'reject'} togglePopup={end} onPress={end} />
    </>
  );
});
