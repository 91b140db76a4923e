import { useCallback, useEffect, useRef, useState } from 'react';
import { dayVideos } from '../../../helpers/plan/dayVideos';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { useBackKey, useIsInFront } from '../../../ui';
import { CacheManager } from '../../../ui/CacheManager';
import { batchPercentage } from '../../../ui/mediaCache/batchPercentage';
import { goBack } from '../../../widgets/screen';

/** Its own, so that nobody else's cancelled download stops this one. */
const cache = new CacheManager();

/** Fetches the videos of the day and then opens the player, unless the user has gone there before. */
export function useVideoDownload({ navigation, route: { params } }: ScreenProps<'LoadingVideos'>) {
  const [percentage, setPercentage] = useState(0);
  const [isDone, setDone] = useState(false);
  const isInFront = useIsInFront();
  const isOpened = useRef(false);

  const goToElementScreen = useCallback(() => {
    isOpened.current = true;
    // The player's way back skips this screen.
    State.resetStateValue('previous_screen', 'downloadvideo');
    navigation.navigate('Element', { ...params, fromLoadingVideos: true });
  }, [navigation, params]);

  // The overview has stopped its clock for the player, and opens no exercise while it stands.
  useBackKey(() => {
    params.resumeTimer?.();
    goBack(navigation);
    return true;
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: one download for each visit
  useEffect(() => {
    let isWatched = true;
    const finish = () => {
      const { active_day: day, active_week: week, isDemoDay } = params;
      if (day && week && !isDemoDay) State.setDownloadedDays({ day, week });
      setDone(true);
    };
    const videos = dayVideos(params.payload);
    if (!videos.length) finish();
    cache.abortStatus = false;
    const report = batchPercentage(setPercentage, finish);
    // It goes on without this screen: the player finds what has come.
    void cache.cachingMultipleVideos(videos, (...progress) => isWatched && report(...progress));
    return () => {
      isWatched = false;
    };
  }, []);

  useEffect(() => {
    if (isDone && isInFront && !isOpened.current) goToElementScreen();
  }, [isDone, isInFront, goToElementScreen]);

  return { percentage, skipDownloadingVideos: goToElementScreen };
}
