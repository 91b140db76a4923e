import { useEffect, useRef, useState } from 'react';
import { cacheVideo } from '../../helpers/cacheVideo';
import { Dict } from '../../i18n';
import { mobileLog } from '../../store/actions';
import { root } from '../../store/root';
import type { VideoPanelProps } from './VideoPanel';

/** The picture in place of the video, the video standing still, the video playing. */
export const VIDEO_STATES = { THUMBNAIL: 0, READY: 1, PLAYING: 2 } as const;
const { THUMBNAIL, READY, PLAYING } = VIDEO_STATES;

type VideoState = (typeof VIDEO_STATES)[keyof typeof VIDEO_STATES];

function firstState({ video, thumb, auto_play, init_state = THUMBNAIL }: VideoPanelProps): VideoState {
  if (!video) return THUMBNAIL;
  return thumb && !auto_play ? init_state : READY;
}

/** From where a panel plays its video, and whether it does. */
export function useVideoPanel(props: VideoPanelProps) {
  const { video, thumb, paused = false } = props;
  const [state, setState] = useState(() => firstState(props));
  /** Where the video can be played from, once that is known. */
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

  // Let go by the host, such as by a popup that has closed: without this it takes two touches to go on.
  const wasPaused = useRef(paused);
  useEffect(() => {
    if (wasPaused.current && !paused && latest.current.auto_play)
      setState((now) => (now === READY ? PLAYING : now));
    wasPaused.current = paused;
  }, [paused]);

  const isLoading = video ? found?.video !== video : !thumb;
  const isPlaying = state === PLAYING && !paused;
  /** Nobody has wanted to see it move: most videos of a list stay so. */
  const [isStill, setStill] = useState(!props.auto_play);
  if (isStill && isPlaying) setStill(false);

  /** A touch of the picture. */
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
  /** The copy on the phone may be broken. */
  const playFromAfar = (error: object) => {
    const own = video && Dict.Image(video);
    if (own && found?.path !== own) setFound({ video, path: own });
    else props.onFail?.();
    root.dispatch(mobileLog({ type: 'VideoPlayerError', desc: JSON.stringify(error) }));
  };
  return { state, path: found?.path, isLoading, isPlaying, isStill, toggle, play, resume, playFromAfar };
}
