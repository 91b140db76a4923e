import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '../../../store/types';
import { useHome } from '../home';
import { ArticlesSlider } from './ArticlesSlider';
import { ArticlesSliderPlaceHolder } from './ArticlesSliderPlaceHolder';
import { getSilderVideos } from './sliderVideos';

/** The service's videos and articles, once they have come. */
export function Posts() {
  const { showVideo } = useHome();
  const articles = useSelector(({ appState }: RootState) => appState.articles);
  const videos = useSelector(({ appState }: RootState) => appState.videos);
  const seenVideos = useSelector(({ appState }: RootState) => appState.seenVideos);
  const videosList = useMemo(() => getSilderVideos({ videos, seenVideos }), [videos, seenVideos]);
  if (!articles) return <ArticlesSliderPlaceHolder />;
  return <ArticlesSlider articlesList={articles} videosList={videosList} showVideo={showVideo} />;
}
