import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** A loaded sound, to be played once: its memory is freed when it ends or is stopped. */
export interface Sound {
  /** The volume goes from 0 to 1. */
  play(volume?: number): void;
  stop(): void;
}

/** Lets sounds play in silent mode, too, and together with those of other apps. */
export const prepareAudio = (): Promise<void> =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' });

/** `source` is a file on the phone, or a sound that is built into the app. */
export const loadSound = (source: string | number): Promise<Sound> =>
  new Promise((resolve, reject) => {
    const player = createAudioPlayer(source);
    let isFree = false;
    const free = () => {
      if (isFree) return;
      isFree = true;
      // `remove` alone would leave the sound playing until the garbage collector finds the player.
      player.remove();
      player.release();
    };
    const sound: Sound = {
      play(volume = 1) {
        if (isFree) return;
        player.volume = volume;
        player.play();
      },
      stop: free,
    };
    player.addListener('playbackStatusUpdate', ({ isLoaded, didJustFinish, error }) => {
      if (error) {
        free();
        reject(new Error(error));
      } else if (didJustFinish) free();
      else if (isLoaded) resolve(sound);
    });
    if (player.isLoaded) resolve(sound);
  });
