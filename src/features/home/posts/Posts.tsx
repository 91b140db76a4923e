/*
 * Connects the post slider to the store: it picks the videos to show and passes them on with the
 * articles and the home's function for playing a video.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { State } from '../../../store/state';
import type { RootState } from '../../../store/types';
import { useHome } from '../home';
import { ArticlesSlider } from './ArticlesSlider';
import { ArticlesSliderPlaceHolder } from './ArticlesSliderPlaceHolder';
import { getSilderVideos, getVideoTag } from './sliderVideos';

export function Posts() {
  const { showVideo } = useHome();
  const articles = useSelector(({ appState }: RootState) => appState.articles);
  const videos = useSelector(({ appState }: RootState) => appState.videos);
  const seenVideos = useSelector(({ appState }: RootState) => appState.seenVideos);
  // The user type and the tag aren't passed to getSilderVideos. They are read here so that a
  // change in either makes the choice again.
  const userType = useSelector(() => State.userType());
  const tag = useSelector(getVideoTag);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the choice reads the last two itself
  const videosList = useMemo(
    () => getSilderVideos({ videos, seenVideos }),
    [videos, seenVideos, userType, tag],
  );
  // Only missing articles bring up the placeholder; an empty list counts as loaded.
  if (!articles) return <ArticlesSliderPlaceHolder />;
  return <ArticlesSlider articlesList={articles} videosList={videosList} showVideo={showVideo} />;
}
