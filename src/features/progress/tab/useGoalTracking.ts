import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { sendWaiting } from '../../../services/waiting';
import { hideRedDot } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { PHOTOS, TABS } from './tabs';

/** The state of the progress screen. `onTaken` is called once `activeTab` has been opened. */
export function useGoalTracking(activeTab?: number, onTaken?: () => void) {
  const [isMember] = useState(State.isPremiumUser);
  const [selected, select] = useState(activeTab !== undefined && activeTab in TABS ? activeTab : 0);
  const [refetch, setRefetch] = useState(0);
  const refresh = () => setRefetch((count) => count + 1);

  const photos = useSelector(({ appState }: RootState) => appState.progressImages);
  const showsHint = useSelector(({ appState }: RootState) => appState.showRefreshTooltip ?? true);

  useEffect(() => void root.dispatch(hideRedDot()), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once at first, and for each change of the photos
  useEffect(refresh, [photos]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a requested tab changes the selection
  useEffect(() => {
    if (activeTab === undefined) return;
    if (activeTab in TABS) select(activeTab);
    onTaken?.();
  }, [activeTab]);

  const photoCount = State.getUserProgressImages().length;
  const hasContent = selected !== PHOTOS || photoCount > 0;
  return {
    isMember,
    selected,
    select,
    refetch,
    refresh() {
      void sendWaiting();
      refresh();
    },
    photoCount,
    canRefresh: isMember && hasContent,
    showsHint: isMember && hasContent && showsHint,
  };
}
