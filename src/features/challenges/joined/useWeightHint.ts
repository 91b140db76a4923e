import { useCallback, useEffect, useState } from 'react';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

/** Whether the user is told the day of the next weight: until he or she closes it, for good. */
export function useWeightHint() {
  const [key] = useState(() => userKey('hideWeightUpdateHintTooltip', State.getUser().id));
  const [isHidden, setHidden] = useState(true);

  useEffect(() => {
    getDataFromLocalStorage(key).then(
      (wasHidden) => setHidden(Boolean(wasHidden)),
      () => undefined,
    );
  }, [key]);

  const hideHint = useCallback(() => {
    setHidden(true);
    setDataToLocalStorage(key, true).catch(() => undefined);
  }, [key]);
  return { hasHint: !isHidden, hideHint };
}
