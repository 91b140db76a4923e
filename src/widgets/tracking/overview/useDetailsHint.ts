import { useEffect, useState } from 'react';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

/** Points users who aren't members to the details, until they have opened the card once. */
export function useDetailsHint() {
  const key = userKey('seenGoalTrackingTooltip', State.getUser().id);
  // Undefined until the phone's storage has answered, so that the hint doesn't appear for a moment only.
  const [isSeen, setSeen] = useState<boolean>();
  useEffect(() => {
    setSeen(undefined);
    getDataFromLocalStorage(key).then(
      (value) => setSeen((pressed) => pressed ?? value === true),
      () => undefined,
    );
  }, [key]);
  return {
    isShown: isSeen === false && !State.isPremiumUser(),
    finish(): void {
      if (isSeen) return;
      setSeen(true);
      setDataToLocalStorage(key, true).catch(() => undefined);
    },
  };
}
