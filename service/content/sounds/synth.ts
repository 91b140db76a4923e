export interface Note {
  /** Seconds from the start. */
  at: number;
  /** Half tones above the A of 220 Hz. */
  pitch: number;
  length: number;
  volume?: number;
  /** Half tones by which the note slides until its end. */
  slide?: number;
}

export const SAMPLE_RATE = 22050;

/** Sounds like struck wood: frequency factor and strength of each overtone. The higher ones fade faster. */
const OVERTONES = [
  [1, 1],
  [2, 0.28],
  [3.9, 0.16],
] as const;

function addNote(samples: Float32Array, { at, pitch, length, volume = 0.5, slide = 0 }: Note): void {
  const start = Math.round(at * SAMPLE_RATE);
  const count = Math.round(length * SAMPLE_RATE);
  let phase = 0;
  for (let i = 0; i < count && start + i < samples.length; i++) {
    const share = i / count;
    phase += (2 * Math.PI * 220 * 2 ** ((pitch + slide * share) / 12)) / SAMPLE_RATE;
    const attack = Math.min(1, i / 90);
    const release = Math.min(1, (count - i) / 400);
    let value = 0;
    for (const [tone, strength] of OVERTONES)
      value += strength * Math.sin(phase * tone) * Math.exp(-share * 4 * Math.sqrt(tone));
    samples[start + i] += value * volume * attack * release * 0.6;
  }
}

/** The notes as a WAV file: one channel of 16 bits. */
export function toWav(notes: readonly Note[]): Buffer {
  const seconds = Math.max(...notes.map(({ at, length }) => at + length)) + 0.05;
  const samples = new Float32Array(Math.ceil(seconds * SAMPLE_RATE));
  for (const note of notes) addNote(samples, note);
  const size = samples.length * 2;
  const file = Buffer.alloc(44 + size);
  file.write('RIFF', 0);
  file.writeUInt32LE(36 + size, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(SAMPLE_RATE, 24);
  file.writeUInt32LE(SAMPLE_RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(size, 40);
  samples.forEach((value, i) => {
    file.writeInt16LE(Math.round(Math.max(-1, Math.min(1, value)) * 32767), 44 + i * 2);
  });
  return file;
}
