import { createAudioPlayer, setAudioModeAsync } from 'expo-audio';

/** A short sound, loaded and ready. It gives its memory back when it ends or is stopped. */
export interface Sound {
  /** The volume goes from 0 to 1. */
  play(volume?: number): void;
  stop(): void;
}

/** Sounds are heard in silent mode too, and beside what other apps play. */
export const prepareAudio = (): Promise<void> =>
  setAudioModeAsync({ playsInSilentMode: true, interruptionMode: 'mixWithOthers' });

/** Loads a file of the phone, or a sound built into the app. */
export const loadSound = (source: string | number): Promise<Sound> =>
  new Promise((resolve, reject) => {
    const player = createAudioPlayer(source);
    let isFree = false;
    const free = () => {
      if (isFree) return;
      isFree = true;
      player.remove();
    };
    const sound: Sound = {
      play(volume = 1) {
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
