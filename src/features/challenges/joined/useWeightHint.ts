import { useCallback, useEffect, useState } from 'react';
import { getDataFromLocalStorage, setDataToLocalStorage, userKey } from '../../../store/localStorage';
import { State } from '../../../store/state';

const quietly = (work: Promise<unknown>) => void work.catch(() => undefined);

/** Whether the user is told the day of the next weight: from the first one in a challenge on, until he or she closes it. */
export function useWeightHint() {
  const [{ armed, hidden }] = useState(() => {
    const { id } = State.getUser();
    return {
      armed: userKey('displayWeightUpdatedHintTooltip', id),
      hidden: userKey('hideWeightUpdateHintTooltip', id),
    };
  });
  const [isArmed, setArmed] = useState(false);
  const [isHidden, setHidden] = useState(true);

  useEffect(() => {
    quietly(
      Promise.all([getDataFromLocalStorage(armed), getDataFromLocalStorage(hidden)]).then(
        ([wasArmed, wasHidden]) => {
          if (wasArmed) setArmed(true);
          setHidden(Boolean(wasHidden));
        },
      ),
    );
  }, [armed, hidden]);

  /** For the next visits. */
  const keepArmed = useCallback(() => quietly(setDataToLocalStorage(armed, true)), [armed]);
  const arm = useCallback(() => {
    setArmed(true);
    keepArmed();
  }, [keepArmed]);
  const hide = useCallback(() => {
    setHidden(true);
    quietly(setDataToLocalStorage(hidden, true));
  }, [hidden]);
  return { hasHint: isArmed && !isHidden, arm, keepArmed, hide };
}
