import type { Sound } from './audio';

export type { Sound } from './audio';

/** Long enough for a picture, short enough for the sounds that the touch itself leads to. */
const AFTER_TOUCH = 100;

let context: AudioContext | undefined;

/**
 * A page may make a noise only after its first touch. One that is unlocked then may play at any time, which
 * single audio elements may not on every phone.
 */
export async function prepareAudio(): Promise<void> {
  const unlock = () => {
    context ??= new AudioContext();
    if (context.state !== 'running') context.resume().catch(() => undefined);
  };
  // The page stands still while the device answers: first it shows what the touch has done. Browsers count a touch
  // for a second. A finger that scrolls makes no click.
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
