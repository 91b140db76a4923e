import { useEffect, useState } from 'react';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

/** Points a user who isn't a member to the details, until the card was pressed once. */
export function useDetailsHint() {
  const key = userKey('seenGoalTrackingTooltip', State.getUser().id);
  // Open until the phone has answered, so that the hint never flashes.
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
