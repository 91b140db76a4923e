import { useCallback, useEffect, useState } from 'react';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

/** The hint that says when the next weight can be logged. Once closed, it never comes back. */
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
