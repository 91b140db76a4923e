import { useEffect, useRef, useState } from 'react';
import { cacheVideo } from '../../helpers/cacheVideo';
import { Dict } from '../../i18n';
import { mobileLog } from '../../store/actions';
import { root } from '../../store/root';
import type { VideoPanelProps } from './VideoPanel';

/** The panel shows the picture, the paused video, or the playing video. */
export const VIDEO_STATES = { THUMBNAIL: 0, READY: 1, PLAYING: 2 } as const;
const { THUMBNAIL, READY, PLAYING } = VIDEO_STATES;

type VideoState = (typeof VIDEO_STATES)[keyof typeof VIDEO_STATES];

function firstState({ video, thumb, auto_play, init_state = THUMBNAIL }: VideoPanelProps): VideoState {
  if (!video) return THUMBNAIL;
  return thumb && !auto_play ? init_state : READY;
}

/** The state of a video panel, and the address from which its video is played. */
export function useVideoPanel(props: VideoPanelProps) {
  const { video, thumb, paused = false } = props;
  const [state, setState] = useState(() => firstState(props));
  /** Where the video is played from, on the phone or from its address, once that is known. */
  const [found, setFound] = useState<{ video: string; path: string }>();
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    if (!video) return undefined;
    let isAwaited = true;
    void cacheVideo(Dict.Image(video)).then((path) => {
      if (!isAwaited) return;
      setFound({ video, path });
      if (latest.current.auto_play) setState(PLAYING);
    });
    return () => {
      isAwaited = false;
    };
  }, [video]);

  // When the caller ends a pause, for example by closing a popup, the video goes on by itself. Otherwise the user would
  // have to touch it twice.
  const wasPaused = useRef(paused);
  useEffect(() => {
    if (wasPaused.current && !paused && latest.current.auto_play)
      setState((now) => (now === READY ? PLAYING : now));
    wasPaused.current = paused;
  }, [paused]);

  const isLoading = video ? found?.video !== video : !thumb;
  const isPlaying = state === PLAYING && !paused;
  /** True until the video has been played once. In a list, most videos never are. */
  const [isStill, setStill] = useState(!props.auto_play);
  if (isStill && isPlaying) setStill(false);

  /** Called for a touch on the video. */
  const toggle = () => {
    if (isPlaying) props.pauseTimer?.();
    setState(isPlaying ? READY : PLAYING);
    props.setDisplayPauseOverView?.(isPlaying);
    props.pauseOnPress?.();
  };
  const play = () => {
    setState(PLAYING);
    props.pauseOnPress?.();
  };
  const resume = () => {
    play();
    props.setDisplayPauseOverView?.(false);
    props.resumeTimer?.();
  };
  /** The copy on the phone may be broken: try the original address. */
  const playFromAfar = (error: object) => {
    const own = video && Dict.Image(video);
    if (own && found?.path !== own) setFound({ video, path: own });
    else props.onFail?.();
    root.dispatch(mobileLog({ type: 'VideoPlayerError', desc: JSON.stringify(error) }));
  };
  return { state, path: found?.path, isLoading, isPlaying, isStill, toggle, play, resume, playFromAfar };
}
