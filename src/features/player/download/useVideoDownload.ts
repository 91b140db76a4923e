import { useCallback, useEffect, useRef, useState } from 'react';
import { dayVideos } from '../../../helpers/plan/dayVideos';
import type { ScreenProps } from '../../../runtime/routes';
import { State } from '../../../store/state';
import { useIsInFront } from '../../../ui';
import { CacheManager } from '../../../ui/CacheManager';
import { batchPercentage } from '../../../ui/mediaCache/batchPercentage';
import { goBack } from '../../../widgets/screen';

/** An instance of its own, so that cancelling another download doesn't stop this one. */
const cache = new CacheManager();

/** Downloads the videos of the day and then opens the player, unless the user has already opened it. */
export function useVideoDownload({ navigation, route: { params } }: ScreenProps<'LoadingVideos'>) {
  const [percentage, setPercentage] = useState(0);
  const [isDone, setDone] = useState(false);
  const isInFront = useIsInFront();
  const isOpened = useRef(false);

  const goToElementScreen = useCallback(() => {
    isOpened.current = true;
    // Makes the way back from the player skip this screen.
    State.resetStateValue('previous_screen', 'downloadvideo');
    navigation.navigate('Element', { ...params, fromLoadingVideos: true });
  }, [navigation, params]);

  useEffect(
    () =>
      navigation.addListener('focus', () => {
        if (!isOpened.current) return;
        // The user has turned back before the player had loaded. The player itself skips this screen.
        State.resetStateValue('previous_screen', '');
        goBack(navigation);
      }),
    [navigation],
  );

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
    // Goes on after this screen has closed. The player uses what has been downloaded.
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
