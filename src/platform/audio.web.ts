import type { Sound } from './audio';

export type { Sound } from './audio';

/** Milliseconds: long enough for the page to be drawn, short enough for the sounds that the touch causes. */
const AFTER_TOUCH = 100;

let context: AudioContext | undefined;

/**
 * A web page may play sounds only after the first touch. An audio context that is started then may play at any time; on
 * some phones, audio elements may not.
 */
export async function prepareAudio(): Promise<void> {
  const unlock = () => {
    context ??= new AudioContext();
    if (context.state !== 'running') context.resume().catch(() => undefined);
  };
  // Starting the audio device blocks the page, so the result of the touch is drawn first. Browsers accept that for a
  // second after the touch. Scrolling causes no click event.
  const unlockSoon = () => setTimeout(unlock, AFTER_TOUCH);
  for (const name of ['click', 'keyup'])
    document.addEventListener(name, unlockSoon, { capture: true, passive: true });
}

export async function loadSound(source: string | number): Promise<Sound> {
  const answer = await fetch(String(source));
  if (!answer.ok) throw new Error(`${source} answered ${answer.status}`);
  const bytes = await answer.arrayBuffer();
  if (context?.state !== 'running') return { play: () => undefined, stop: () => undefined };
  const node = context.createBufferSource();
  const volumeControl = context.createGain();
  node.buffer = await context.decodeAudioData(bytes);
  node.connect(volumeControl).connect(context.destination);
  let isPlaying = false;
  return {
    play(volume = 1) {
      volumeControl.gain.value = volume;
      node.start();
      isPlaying = true;
    },
    stop() {
      if (isPlaying) node.stop();
    },
  };
}
