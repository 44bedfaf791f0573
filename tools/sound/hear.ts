/**
 * `npm run hear -- <word> …`: what a phone makes of the sounds whose paths contain one of the words. Writes each as a file
 * to listen to, and one picture with their frequencies over time, each above its loudness.
 */
import { basename } from 'node:path';
import type { scores } from '@game/app/scores';
import { loudestMoment, loudnessOf, onAPhone } from '@game/engine/audio/loudness';
import { SAMPLE_RATE } from '@game/engine/audio/Score';
import { synthesise } from '@game/engine/audio/synthesise';
import { shareBetween } from '@game/tests/sound/spectrum';
import { Resvg } from '@resvg/resvg-js';
import { writeWhole } from '../art/files';
import { loadModule } from '../site/loadModule';
import { drawSpectrum } from './spectrum';

const WIDTH = 1500;
const [CAPTION, SPECTRUM, CURVE] = [20, 180, 70];
const ROW = CAPTION + SPECTRUM + CURVE;
const PICTURE = 'shots/sounds.png';
/** The bottom and the height of the curve, in LUFS. */
const [QUIETEST, RANGE] = [-50, 40];

const words = process.argv.slice(2);
const sounds = await loadModule<{ scores: typeof scores }>('/app/scores.ts');
/**
 * One matching word is enough, and case counts. Without words nothing is chosen, so the script
 * ends with its usage line.
 */
const chosen = [...sounds.scores].filter(([path]) => words.some(word => path.includes(word)));

/** One channel of 16-bit samples. */
function waveFile(samples: Float32Array): Buffer {
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  // This size leaves out the first eight bytes: 44 of head less 8 is 36, plus two bytes a sample.
  head.writeUInt32LE(36 + samples.length * 2, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  // Uncompressed PCM, then one channel; the byte rate and block size below follow from two bytes a
  // sample.
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(1, 22);
  head.writeUInt32LE(SAMPLE_RATE, 24);
  head.writeUInt32LE(SAMPLE_RATE * 2, 28);
  head.writeUInt16LE(2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(samples.length * 2, 40);
  return Buffer.concat([head, Buffer.from(Int16Array.from(samples, sample => sample * 32_767).buffer)]);
}

/**
 * Cuts the sound into equal spans and puts a point at the middle of each, as high above `bottom`
 * as the span is loud. An incomplete span at the end gets no point.
 */
function curveOf(samples: Float32Array, bottom: number): string {
  // No span is shorter than a twentieth of a second: 30 seconds give 300 spans of 0.1, but 3
  // seconds give 60 of 0.05.
  const span = Math.max(SAMPLE_RATE / 20, Math.round(samples.length / 300));
  const points = Array.from({ length: Math.floor(samples.length / span) }, (_, index) => {
    const loudness = loudnessOf(samples.subarray(index * span, (index + 1) * span), SAMPLE_RATE);
    // -30 LUFS gives 20 / 40 of 70, so 35 pixels; -50 and anything quieter lie on the bottom line.
    const height = Math.max(0, (loudness - QUIETEST) / RANGE) * CURVE;
    return `${(((index + 0.5) * span) / samples.length) * WIDTH},${bottom - height}`;
  });
  return `<polyline points="${points.join(' ')}" fill="none" stroke="#7cf"/>`;
}

/**
 * `top` is the row's upper edge in the whole picture: the spectrum starts 20 pixels below it, and
 * the curve rises from 270 below.
 */
async function rowOf(path: string, samples: Float32Array, top: number): Promise<string> {
  const picture = await drawSpectrum(samples, SAMPLE_RATE, WIDTH, SPECTRUM);
  return (
    `<text x="4" y="${top + 15}" font-size="13" fill="#fff">${path}</text>` +
    `<image y="${top + CAPTION}" width="${WIDTH}" height="${SPECTRUM}" href="data:image/png;base64,${picture.toString('base64')}"/>` +
    curveOf(samples, top + ROW)
  );
}

const rows: string[] = [];
const table: Record<string, Record<string, number>> = {};
for (const [path, score] of chosen) {
  const samples = synthesise(score);
  // Only the two shares of frequencies are measured on this; the file, the picture and both
  // loudness figures are given the samples as synthesised.
  const heard = onAPhone(samples, SAMPLE_RATE);
  const percent = (from: number, to: number) => Math.round(100 * shareBetween(heard, SAMPLE_RATE, from, to));
  table[path] = {
    seconds: Number(score.seconds.toFixed(2)),
    LUFS: Number(loudnessOf(samples, SAMPLE_RATE).toFixed(1)),
    'loudest moment': Number(loudestMoment(samples, SAMPLE_RATE).toFixed(1)),
    '% 400 to 1000 Hz': percent(400, 1000),
    '% above 4 kHz': percent(4000, SAMPLE_RATE / 2),
  };
  writeWhole(`shots/${basename(path)}.wav`, waveFile(samples));
  // The count is read before the push, so the rows start at 0, 270, 540 and so on.
  rows.push(await rowOf(path, samples, rows.length * ROW));
}
// Stops before a picture of no height is drawn.
if (rows.length === 0) {
  console.error('npm run hear -- <part of a sound’s path> …');
  process.exit(2);
}
const frame = `xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${rows.length * ROW}"`;
const svg = `<svg ${frame}><rect width="100%" height="100%" fill="#111"/>${rows.join('')}</svg>`;
writeWhole(PICTURE, new Resvg(svg).render().asPng());
console.table(table);
console.log(PICTURE);
process.exit();
