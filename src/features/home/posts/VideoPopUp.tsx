import type { HomeVideo } from '../home';

export interface VideoPopUpProps {
  video: HomeVideo;
  status: boolean;
  /** Called once the popup has slid away. */
  close: () => void;
  auto_play?: boolean;
  resizeMode?: string;
  /** 0: as high as the video's shape asks. */
  videoHeight?: number;
  /** The width as a multiple of the height; 1 is the full width. */
  ratio?: number;
}

/** Not built yet: the home's popups keep its place. */
export const VideoPopUp = (_inputs: VideoPopUpProps) => null;
