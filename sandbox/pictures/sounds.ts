/**
 * Synthesises sounds as 16-bit mono WAV files. `makeSound` turns an id into a length and a list of
 * notes, `pluck` adds each note into one shared float buffer, and `wave` clips and encodes the
 * sum. This rate both spaces the samples and goes into the header, so the two agree on pitch.
 */
const RATE = 22050;
/** Frequencies of the five-tone scale. */
const scale = [262, 294, 330, 392, 440, 523, 587, 659, 784, 880];

interface Note {
  at: number;
  pitch: number;
  seconds: number;
  loud: number;
}

/** A plucked string. */
function pluck(samples: Float32Array, { at, pitch, seconds, loud }: Note): void {
  const start = Math.floor(at * RATE);
  // A note that outlasts the buffer is cut off at its end.
  for (let i = 0; i < seconds * RATE && start + i < samples.length; i++) {
    const time = i / RATE;
    const tone = Math.sin(2 * Math.PI * pitch * time) + 0.4 * Math.sin(4 * Math.PI * pitch * time) + 0.15 * Math.sin(6 * Math.PI * pitch * time);
    // Adds, so that overlapping notes mix. The volume falls to e^-4, about 2%, by the end of the
    // note, and the first 60 samples ramp up to avoid a click.
    samples[start + i]! += tone * loud * Math.exp((-4 * time) / seconds) * Math.min(1, i / 60);
  }
}

/** A slow melody that ends as it begins, so that it can go on for ever. */
function* melody(seed: number, steps: number, beat: number): Generator<Note> {
  let tone = 4;
  for (let i = 0; i < steps; i++) {
    // Moves by -2 to 2 places and stays within the scale: seed 12001 goes from 4 to 3, 4, 2, 2, 4.
    tone = Math.max(0, Math.min(scale.length - 1, tone + ((seed * (i + 3) * 7) % 5) - 2));
    yield { at: i * beat, pitch: scale[tone]!, seconds: beat * 3, loud: 0.2 };
    if (i % 4 === 0) yield { at: i * beat, pitch: scale[tone % 5]! / 2, seconds: beat * 5, loud: 0.16 };
  }
}

/**
 * The length must cover the last note: in 1003 that one ends at 0.33 + 0.55 = 0.88 of 0.9 seconds.
 */
const effects: Record<string, [seconds: number, notes: Note[]]> = {
  1001: [0.16, [{ at: 0, pitch: 880, seconds: 0.15, loud: 0.35 }]],
  1002: [0.2, [{ at: 0, pitch: 659, seconds: 0.2, loud: 0.35 }]],
  1003: [0.9, [523, 659, 784, 1047].map((pitch, i) => ({ at: i * 0.11, pitch, seconds: 0.55, loud: 0.26 }))],
  1004: [1, [392, 330, 262].map((pitch, i) => ({ at: i * 0.2, pitch, seconds: 0.6, loud: 0.26 }))],
  2001: [0.4, [147, 110].map((pitch, i) => ({ at: 0.2 + i * 0.03, pitch, seconds: 0.14, loud: 0.3 }))],
  2002: [0.5, [784, 1047, 1319].map((pitch, i) => ({ at: 0.1 + i * 0.05, pitch, seconds: 0.25, loud: 0.12 }))],
  2003: [0.8, [98, 73, 65].map((pitch, i) => ({ at: 0.3 + i * 0.04, pitch, seconds: 0.4, loud: 0.3 }))],
  1007: [0.7, [523, 659, 880].map((pitch, i) => ({ at: i * 0.12, pitch, seconds: 0.4, loud: 0.3 }))],
};
const music: Record<string, [steps: number, beat: number]> = { 12000: [48, 0.5], 12001: [64, 0.26] };

/** A sound by its id: a short tone, or music for the ids of the map and of battles. */
export function makeSound(id: string): Buffer {
  const [steps, beat] = music[id] ?? [0, 0];
  // An id in neither table gets one tone by its last digit: 1005 gives 523.
  const [seconds, notes] = steps
    ? [steps * beat, [...melody(Number(id), steps, beat)]]
    : (effects[id] ?? [0.3, [{ at: 0, pitch: scale[Number(id) % 10] ?? 440, seconds: 0.3, loud: 0.3 }]]);
  const samples = new Float32Array(Math.ceil(seconds * RATE));
  for (const note of notes) pluck(samples, note);
  return wave(samples);
}

function wave(samples: Float32Array): Buffer {
  const file = Buffer.alloc(44 + samples.length * 2);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(RATE * 2, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(samples.length * 2, 40);
  // Clamped first, because `writeInt16LE` throws outside the 16-bit range and loud mixes can
  // exceed 1.
  samples.forEach((sample, i) => file.writeInt16LE(Math.max(-1, Math.min(1, sample)) * 32000, 44 + i * 2));
  return file;
}
