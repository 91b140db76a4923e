import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { UserInfo } from '../../../api/records';
import type { ScreenProps } from '../../../runtime/routes';
import { services } from '../../../runtime/services';
import { updateUserInfoLocal, uploadInbody } from '../../../store/actions';
import { quietly } from '../../../store/actions/protocol';
import { root } from '../../../store/root';
import { usePassingTime } from '../../../widgets/gauges/usePassingTime';
import { goBack } from '../../../widgets/screen';
import { noteValidInBody } from './isValidInBody';

const STRIDES = [1, 2, 3, 4];
const LAST = 97;
/** Percent. However fast the service is, the progress is shown up to here. */
const ENOUGH = 96;

/** Called even if the user has left the page meanwhile. */
function accept({ last_updated_inbody }: UserInfo): void {
  quietly(() => root.dispatch(updateUserInfoLocal({ user: { info: { last_updated_inbody } } })));
  noteValidInBody();
}

/**
 * Uploads the photo that the page was opened with, or another one after a refusal. What the scan shows must not go to
 * analytics.
 */
export function useScanUpload({ navigation, route }: ScreenProps<'PrepareInBody'>) {
  const { image, joinChallenge, setInBodyUploaded } = route.params ?? {};
  const [outcome, setOutcome] = useState<'waiting' | 'accepted' | 'refused' | 'finished'>('waiting');
  const [turn, setTurn] = useState(0);
  const hasBegun = useRef(false);
  const isFocused = useIsFocused();
  const isPassing = Boolean(image) && (outcome === 'waiting' || outcome === 'accepted');
  const percentage = usePassingTime(STRIDES, LAST, isPassing ? turn : undefined);

  function send(photo: string): void {
    void uploadInbody(photo, ({ result, error }) => {
      if (error) {
        services.FacebookManager.event('challenge-upload-inbody-reject');
        setOutcome('refused');
        return;
      }
      accept(result ?? {});
      setOutcome('accepted');
    });
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once, even if React runs effects twice
  useEffect(() => {
    if (!image || hasBegun.current) return;
    hasBegun.current = true;
    send(image);
  }, []);

  useEffect(() => {
    if (outcome !== 'accepted' || percentage < ENOUGH || !isFocused) return;
    setOutcome('finished');
    services.FacebookManager.event('challenge-upload-inbody-success');
    joinChallenge?.();
    goBack(navigation);
    setInBodyUploaded?.(true);
    quietly(() => services.CloudMessagingManager.analyticsIdentify());
  }, [outcome, percentage, isFocused, joinChallenge, setInBodyUploaded, navigation]);

  return {
    hasPhoto: Boolean(image),
    percentage,
    isRefused: outcome === 'refused',
    sendAnother: (photo: string) => {
      setTurn((old) => old + 1);
      setOutcome('waiting');
      send(photo);
    },
  };
}
