import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { sendWaiting } from '../../../services/waiting';
import { hideRedDot } from '../../../store/actions';
import { root } from '../../../store/root';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { PHOTOS, TABS } from './tabs';

/** The state of the progress screen. `onTaken` is called once `activeTab` has been opened. */
export function useGoalTracking(activeTab?: number, onTaken?: () => void) {
  const isMember = useSelector(() => State.isPremiumUser());
  const [selected, setSelected] = useState(activeTab !== undefined && activeTab in TABS ? activeTab : 0);
  const scroll = useRef<ScrollView>(null);
  const [screenfuls, setScreenfuls] = useState(1);
  const [refetch, setRefetch] = useState(0);
  const refresh = () => setRefetch((count) => count + 1);

  function select(tab: number): void {
    if (tab === selected) return;
    setSelected(tab);
    setScreenfuls(1);
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: each tab begins at its top, and so does the locked page
  useLayoutEffect(() => scroll.current?.scrollTo({ y: 0, animated: false }), [selected, isMember]);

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
    scroll,
    screenfuls,
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { contentOffset, layoutMeasurement } = nativeEvent;
      const reached = Math.ceil(contentOffset.y / layoutMeasurement.height) + 1;
      setScreenfuls((known) => Math.max(known, reached));
    },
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
