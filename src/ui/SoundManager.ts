import plucky from '../../assets/sounds/plucky.mp3';
import { Dict } from '../i18n';
import { loadSound, prepareAudio, type Sound } from '../platform/audio';
import { provide } from '../runtime/services';
import { State } from '../store/state';
import { cacheManager } from './CacheManager';

/** `file` is on the built-in content host, even if the user's own content comes from another one. */
const SOUNDS = {
  new_message: { resource: plucky },
  gran_end: { file: 'end.mp3' },
  delete: { file: 'delete.mp3' },
  notification: { file: 'notification.mp3' },
  celebration: { file: 'Celebration.mp3' },
} as const;

export type SoundName = keyof typeof SOUNDS;

const QUIET = 0.3;
/**
 * The longest loading time of `gran_end`, the warning at the end of a countdown: later, it would sound in the next
 * exercise.
 */
const WARNING_MS = 1000;

async function loadRemote(address: string): Promise<Sound> {
  await cacheManager.cachingFile(address);
  return loadSound(cacheManager.getPathOfCachedFile(encodeURI(address)));
}

class SoundPlayer {
  /** The coach's voice line that was loaded last. */
  private currentSound?: Sound;
  /** Changes when the coach leaves. */
  private visit = {};

  constructor() {
    prepareAudio().catch(() => undefined);
  }

  /** Sounds may overlap: each call plays its own. */
  async playNotification(name: SoundName): Promise<void> {
    const entry = Object.hasOwn(SOUNDS, name) ? SOUNDS[name] : undefined;
    if (!entry) return;
    const askedAt = Date.now();
    try {
      const isBuiltIn = 'resource' in entry;
      const sound = await (isBuiltIn
        ? loadSound(entry.resource)
        : loadRemote(`${State.getCDNUrl(false)}sounds/${entry.file}`));
      if (name === 'gran_end' && Date.now() - askedAt > WARNING_MS) sound.stop();
      else sound.play(isBuiltIn ? 1 : QUIET);
    } catch {
      // A sound that can't be loaded is skipped; the next call tries again.
    }
  }

  /** Plays a voice line of the coach. The previous one goes on until this one is loaded. */
  async playSoundFromURL(address: string): Promise<void> {
    const { visit } = this;
    try {
      const sound = await loadRemote(Dict.Image(address));
      if (visit !== this.visit) return sound.stop();
      this.currentSound?.stop();
      this.currentSound = sound;
      sound.play();
    } catch {
      // A voice line that can't be loaded is skipped.
    }
  }

  /** Skips the voice lines that are still loading: on a slow connection they would begin after the workout. */
  skipLoadingLines(): void {
    this.visit = {};
  }
}

export const SoundManager = new SoundPlayer();

provide({ SoundManager });
