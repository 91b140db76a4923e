/*
 * Shows invited users a card and, once they have answered, a popup with the outcome. The card's
 * button opens the join popup, whose start leads to the questions; the outcome then arrives
 * through the profile, which useOutcome watches. With 'accept' the card stays, without its button,
 * until the challenge is decided; with 'reject' only the popup is left. Both popups close through
 * end, which also stores that the user has been told.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '../../../i18n';
import { services } from '../../../runtime/services';
import { USER_CHALLENGE_STATUS, userChallengeStatus } from '../../../store/challenges';
import { State } from '../../../store/state';
import { COLORS, letters, Responsive, TrivonaText, TrivonaView } from '../../../ui';
import { BtnWithAccessory } from '../../../widgets/basics';
import { JoinQuestions } from '../../../widgets/popups/JoinQuestions';
import { SpecialUserApplicationReviewPopup, SpecialUserRejectionPopup } from './OutcomePopups';
import { useOutcome } from './outcome';

const { rh, rw } = Responsive;

/** With one of these the bank has decided about the challenge, and the card isn't needed any more. */
const DECIDED: string[] = [USER_CHALLENGE_STATUS.accepted, USER_CHALLENGE_STATUS.rejected];

const styles = StyleSheet.create({
  card: {
    alignItems: 'flex-start',
    gap: rh(12),
    marginTop: rh(8),
    marginHorizontal: rw(16),
    padding: rw(20),
    borderRadius: rw(16),
    backgroundColor: COLORS.secondary.navy,
  },
  title: { ...letters('Bold', 18, COLORS.primary.white), textAlign: 'left' },
  button: { width: 'auto', paddingHorizontal: rw(16), backgroundColor: COLORS.primary.white },
});

/** Invites users whom the partner bank sponsors to answer its questions, and later tells them the outcome. */
export const PalmoraBannerCard = memo(() => {
  const navigation = useNavigation();
  // The selectors here read through State instead of their argument. They give booleans, so a
  // change in the store renders the card again only if the result flips.
  const isInvited = useSelector(() => State.isPalmoraUser() && !State.isPremiumUser());
  const isDecided = useSelector(() => DECIDED.includes(userChallengeStatus()));
  const { outcome, isDue, end } = useOutcome();
  const [isJoining, setJoining] = useState(false);
  // Has to stay below the hooks: React needs the same hooks in the same order in each render, also
  // when isInvited changes.
  if (!isInvited) return null;

  // Serves both the button and the closing of the popup, so the event is sent whichever way the
  // user leaves it.
  function endReview(): void {
    services.FacebookManager.event('Palmoraregcomplete');
    end();
  }
  return (
    <>
      {!isDecided && outcome !== 'reject' && (
        <TrivonaView style={styles.card}>
          <TrivonaText style={styles.title}>
            {translate(outcome ? 'challenge.join.reivew.text' : 'palmora.banner.title')}
          </TrivonaText>
          {!outcome && (
            <BtnWithAccessory
              text={translate('global.message.start')}
              containerStyle={styles.button}
              onPress={() => setJoining(true)}
            />
          )}
        </TrivonaView>
      )}
      <JoinQuestions
        isOpen={isJoining}
        close={() => setJoining(false)}
        onStart={() => {
          // The card keeps its state while the questions are open, so without this the join popup
          // would still be open on the way back.
          setJoining(false);
          navigation.navigate('PalmoraChallengeQuestions');
        }}
      />
      <SpecialUserApplicationReviewPopup
        show={isDue && outcome === 'accept'}
        togglePopup={endReview}
        onPress={endReview}
      />
      <SpecialUserRejectionPopup show={isDue && outcome === 'reject'} togglePopup={end} onPress={end} />
    </>
  );
});
