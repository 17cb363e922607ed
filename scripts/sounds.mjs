/** Makes the sounds that production plays. Change one here, then: node scripts/sounds.mjs */
import {mkdirSync, writeFileSync} from 'node:fs';

const RATE = 22050;
const E5 = 659;
const G5 = 784;
const C6 = 1047;
const E6 = 1319;

/** Notes as [frequency, start, length], in hertz and seconds. Workshops are loud: high notes carry. */
const sounds = {
  // Output is registered: two steps up.
  scan_ov_success: [
    [G5, 0, 0.16],
    [C6, 0.11, 0.32],
  ],
  // A task is received: one note, twice.
  proc_rece_success: [
    [C6, 0, 0.12],
    [C6, 0.15, 0.25],
  ],
  // New tasks have come: a chime that is heard from the machine.
  task_new: [
    [E5, 0, 0.3],
    [G5, 0.16, 0.3],
    [C6, 0.32, 0.3],
    [E6, 0.48, 0.6],
  ],
};

/** Like a small bell: it sets in at once and dies away, with an overtone that makes it clear. */
function strike([frequency, start, length], time) {
  const age = time - start;
  if (age < 0 || age > length) return 0;
  const turn = 2 * Math.PI * frequency * age;
  const loudness =
    Math.min(1, age / 0.005) * Math.exp((-4 * age) / length) * Math.min(1, (length - age) / 0.02);
  return loudness * (0.8 * Math.sin(turn) + 0.2 * Math.sin(2 * turn));
}

function toSamples(notes) {
  const duration = Math.max(...notes.map(([, start, length]) => start + length));
  return Array.from({length: Math.ceil(duration * RATE)}, (_, index) =>
    notes.reduce((sum, note) => sum + strike(note, index / RATE), 0),
  );
}

/** A WAV file with one channel of 16 bits. */
function toWav(samples) {
  const peak = Math.max(...samples.map(Math.abs));
  const file = Buffer.alloc(44 + 2 * samples.length);
  file.write('RIFF', 0);
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  file.writeUInt32LE(16, 16);
  file.writeUInt16LE(1, 20);
  file.writeUInt16LE(1, 22);
  file.writeUInt32LE(RATE, 24);
  file.writeUInt32LE(2 * RATE, 28);
  file.writeUInt16LE(2, 32);
  file.writeUInt16LE(16, 34);
  file.write('data', 36);
  file.writeUInt32LE(2 * samples.length, 40);
  samples.forEach((sample, index) =>
    file.writeInt16LE(Math.round((sample / peak) * 0.9 * 32767), 44 + 2 * index),
  );
  return file;
}

const folder = 'src/assets/sounds';
mkdirSync(folder, {recursive: true});
for (const [name, notes] of Object.entries(sounds))
  writeFileSync(`${folder}/${name}.wav`, toWav(toSamples(notes)));
