import { useEffect, useState } from 'react';
import { keyValueStore } from '../../../platform/keyValueStore';
import { notificationPermission } from '../../../services/deviceInfo';

/**
 * Some cards ask the phone whether to appear as soon as they are mounted. It answers in order: once this last question
 * is answered, the list is complete and nothing in it jumps any more.
 */
export function usePhoneAnswers(hasCards: boolean): boolean {
  const [isAnswered, setAnswered] = useState(false);
  useEffect(() => {
    if (!hasCards) return undefined;
    let isOver = false;
    void Promise.allSettled([keyValueStore.get(''), notificationPermission()]).then(
      () => !isOver && setAnswered(true),
    );
    return () => {
      isOver = true;
    };
  }, [hasCards]);
  return isAnswered;
}
