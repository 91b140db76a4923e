import type { Note } from './synth';

const steps = (pitches: number[], pause: number, length: number, volume = 0.5): Note[] =>
  pitches.map((pitch, i) => ({ at: i * pause, pitch, length, volume }));

export const NAMED_SOUNDS = {
  /** Played when three seconds of a countdown are left. */
  end: [...steps([12, 12, 12], 1, 0.35), { at: 3, pitch: 24, length: 0.8, volume: 0.6 }],
  delete: [{ at: 0, pitch: 17, length: 0.28, slide: -14 }],
  notification: steps([19, 24], 0.14, 0.7),
  Celebration: [
    ...steps([7, 12, 16, 19], 0.13, 0.5),
    ...[12, 16, 19, 24].map((pitch) => ({ at: 0.62, pitch, length: 1.6, volume: 0.32 })),
  ],
} satisfies Record<string, Note[]>;

export const COACH_VOICES = { male: -5, 'female/egyptian': 4, 'female/khaligy': 2 } as const;
export type CoachVoice = keyof typeof COACH_VOICES;

/** One short signal for each moment at which the audio coach speaks. */
export const COACH_TUNES = {
  warmup_1: [0, 4, 7],
  main_1: [0, 7, 12, 12],
  main_4: [7, 9, 12],
  main_last: [12, 12, 14, 16],
  cool_1: [12, 9, 5, 0],
  rest: [7, 4, 0],
} as const;
export type CoachMoment = keyof typeof COACH_TUNES;

/** The recordings of a moment differ in their last note. */
export const coachTune = (voice: CoachVoice, moment: CoachMoment, recording: number): Note[] =>
  steps(
    [...COACH_TUNES[moment], COACH_TUNES[moment][0] + [12, 7, 16][recording % 3]].map(
      (pitch) => pitch + COACH_VOICES[voice] + 5,
    ),
    0.2,
    0.55,
  );
