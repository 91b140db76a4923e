import type { Post } from '../../../api/records';
import type { HomeVideo } from '../home';

export interface ArticlesSliderProps {
  articlesList: Post[];
  videosList: Post[];
  showVideo: (video: HomeVideo) => void;
}

/** Not built yet: its place under today's tasks is kept. */
export const ArticlesSlider = (_inputs: ArticlesSliderProps) => null;

/** Not built yet: stands there until the posts have come. */
export const ArticlesSliderPlaceHolder = () => null;
