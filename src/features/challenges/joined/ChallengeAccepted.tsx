/*
 * Puts together the home page of a joined challenge: a timeline with a header, buttons that stay
 * over the cover, and the popups. The page owns the state that these parts share, namely which
 * popup is open and how far a scan has come. The header and the buttons ask for a popup by name,
 * and `JoinedPopups` shows it and hands a weight or a photo back. A photo leads on to the upload
 * page, which calls back into this one when it has finished.
 */
import { useCallback, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isValidInBody_Fn, statusOf } from '../../../helpers/challenges';
import { translate } from '../../../i18n';
import type { EventName } from '../../../runtime/events';
import type { Routes, ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { getAllChallenges, subscribeChallenge } from '../../../store/actions';
import { root } from '../../../store/root';
import { COLORS, SuccessPopup, TrivonaView } from '../../../ui';
import { goBack } from '../../../widgets/screen';
import { useCalendarDay } from '../../../widgets/useCalendarDay';
import { CoverButton, FadingHeader, MissingChallenge, TermsAndOptions } from '../frame';
import { isValidInBody } from '../inbody/isValidInBody';
import type { RankedLeaderBoard } from '../ranks/rankRows';
import { Timeline } from '../timeline/Timeline';
import { JoinedHeader } from './JoinedHeader';
import { type JoinedPopup, JoinedPopups } from './JoinedPopups';
import { useStanding } from './useStanding';
import { useWeighIn } from './useWeighIn';
import { useWeightHint } from './useWeightHint';

/** Scroll position at which the cover has passed the buttons. */
const COVER_END = 213;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: COLORS.primary.white } });

/**
 * One constant object, so that the memoized header doesn't get a new prop at each render.
 */
const NO_RANKING: RankedLeaderBoard = {};

/**
 * The route's parameters with the challenge made certain. The outer component checks for it, so
 * the hooks below can rely on it.
 */
interface JoinedChallengeProps extends NonNullable<Routes['ChallengeAccepted']> {
  navigation: ScreenProps<'ChallengeAccepted'>['navigation'];
}

function JoinedChallenge({ navigation, challengeDetails, ...given }: JoinedChallengeProps) {
  const { id, info } = challengeDetails;
  // Created once by the initializer. The timeline moves this value and the fading header reads it,
  // so both need the same instance.
  const [scroll] = useState(() => new Animated.Value(0));
  // Holds a single name, so opening one popup closes another.
  const [popup, setPopup] = useState<JoinedPopup>();
  // Undefined until a scan is uploaded from here, then "uploaded" while the success message shows,
  // then "told". Either value hides the request for a scan, but only the first shows the message.
  const [scan, setScan] = useState<'uploaded' | 'told'>();
  const { ranking, progress } = useStanding(challengeDetails, given.progress);
  const { isBusy, weighIn } = useWeighIn();
  const { hasHint, hideHint } = useWeightHint();
  // Redraws at midnight, when the challenge may end or a scan may fall due.
  useCalendarDay();
  // The selector depends on the date as well as on the store. Being a new function at each render,
  // it is evaluated again when the calendar day changes, even if the store hasn't.
  const isOver = useSelector(() => statusOf(challengeDetails) === 'expired');
  // True if nothing has to be uploaded: the challenge wants no scans, one was uploaded since the
  // app started, or the helper finds the last one still valid for this frequency.
  const hasScan = useSelector(
    () => !info?.inbody_frequency || isValidInBody() || isValidInBody_Fn(id, info.inbody_frequency),
  );

  /**
   * A scan is part of the membership, so the user joins again after an upload. That adds the challenge to the lists a
   * second time, so they are reloaded.
   */
  const joinAgain = useCallback(
    () =>
      void root.dispatch(subscribeChallenge(challengeDetails, () => void root.dispatch(getAllChallenges()))),
    [challengeDetails],
  );
  const record = (event: EventName) => services.FacebookManager.event(event);

  return (
    <TrivonaView style={styles.page}>
      <Timeline
        challengeDetails={challengeDetails}
        newFeed={given.newFeed}
        success={given.success}
        scroll={scroll}
        header={
          <JoinedHeader
            challenge={challengeDetails}
            isOver={isOver}
            ranking={ranking === null ? NO_RANKING : ranking}
            progress={progress}
            isWeighing={isBusy}
            hasHint={hasHint}
            hideHint={hideHint}
            needsScan={!scan && !hasScan}
            open={setPopup}
          />
        }
      >
        <FadingHeader
          scroll={scroll}
          from={COVER_END}
          start={
            <CoverButton
              icon="ChallengeCloseIcon"
              label="screen.close"
              onPress={() => {
                record('challenge_close');
                goBack(navigation);
              }}
            />
          }
          end={
            <TermsAndOptions
              onTerms={() => {
                record('challenge_policies');
                setPopup('terms');
              }}
              onOptions={() => setPopup('options')}
            />
          }
        />
      </Timeline>
      <JoinedPopups
        challenge={challengeDetails}
        navigation={navigation}
        isOver={isOver}
        popup={popup}
        open={setPopup}
        weighIn={weighIn}
        uploadScan={(image) =>
          navigation.navigate('PrepareInBody', {
            image,
            joinChallenge: joinAgain,
            // Runs after the upload page has gone back, so the success message appears on this
            // page.
            setInBodyUploaded: (isUploaded) => setScan(isUploaded ? 'uploaded' : undefined),
          })
        }
      />
      {scan === 'uploaded' && (
        <SuccessPopup
          messageText={translate('Inbody.uploaded.successfully')}
          onSuccessFinish={() => setScan('told')}
        />
      )}
    </TrivonaView>
  );
}

/** The home page of a challenge, for its members. */
export function ChallengeAccepted({ navigation, route }: ScreenProps<'ChallengeAccepted'>) {
  const { challengeDetails, ...params } = route.params ?? {};
  // The key gives each challenge its own state. Without it, an open popup or the "told" mark of
  // one challenge would carry over to the next one shown by the same route.
  if (challengeDetails)
    return (
      <JoinedChallenge
        key={challengeDetails.id}
        navigation={navigation}
        challengeDetails={challengeDetails}
        {...params}
      />
    );
  // Only links open this page without a challenge.
  return <MissingChallenge navigation={navigation} />;
}
