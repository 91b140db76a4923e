import { settings } from '../api/settings';

/** The addresses of the recordings that the audio coach plays in one workout. */
export interface VoicePromptSet {
  warmup1: string;
  main1: string;
  main4: string;
  mainLast: string;
  cool1: string;
  /** A random one for each rest. */
  rest(): string;
}

type Moment = 'warmup_1' | 'main_1' | 'main_4' | 'main_last' | 'cool_1' | 'rest';

interface Voice {
  folder: string;
  /** How many recordings there are of each moment, numbered from 1. */
  counts: Record<Moment, number>;
  /** A number in between that was never recorded. */
  missing?: { moment: Moment; recording: number };
}

const MALE: Voice = {
  folder: 'male',
  counts: { warmup_1: 7, main_1: 15, main_4: 8, main_last: 15, cool_1: 5, rest: 6 },
};
const EGYPTIAN: Voice = {
  folder: 'female/egyptian',
  counts: { warmup_1: 25, main_1: 25, main_4: 16, main_last: 19, cool_1: 13, rest: 21 },
};
const GULF: Voice = {
  folder: 'female/khaligy',
  counts: { warmup_1: 28, main_1: 24, main_4: 32, main_last: 25, cool_1: 16, rest: 30 },
  missing: { moment: 'main_4', recording: 16 },
};

function voiceOf(gender?: string, locale = 'eg'): Voice {
  if (gender === 'male') return MALE;
  return locale === 'eg' ? EGYPTIAN : GULF;
}

function recordings({ folder, counts, missing }: Voice, moment: Moment): string[] {
  const ending = moment === 'rest' ? 'mp3' : 'wav';
  return Array.from({ length: counts[moment] }, (_, index) => index + 1)
    .filter((recording) => missing?.moment !== moment || missing.recording !== recording)
    .map((recording) => {
      const name = folder === 'male' ? recording : `a (${recording})`;
      return `${settings.content}audiocoaching/${folder}/${moment}/${name}.${ending}`;
    });
}

/** Chooses random recordings for one workout. The voice depends on the user's gender and on `Dict.getLocale()`. */
export function randomCoachingSounds(gender?: string, locale?: string): VoicePromptSet {
  const voice = voiceOf(gender, locale);
  const draw = (moment: Moment): string => {
    const all = recordings(voice, moment);
    return all[Math.floor(Math.random() * all.length)];
  };
  return {
    warmup1: draw('warmup_1'),
    main1: draw('main_1'),
    main4: draw('main_4'),
    mainLast: draw('main_last'),
    cool1: draw('cool_1'),
    rest: () => draw('rest'),
  };
}

/** All recordings of the voice for rests, to be downloaded in advance. */
export const staticRestSounds = (gender?: string, locale?: string): string[] =>
  recordings(voiceOf(gender, locale), 'rest');
