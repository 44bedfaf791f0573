/*
 * Turns samples into a PNG: each column takes the powers around one moment, each row looks up one
 * frequency among them, and its decibels become a colour.
 */
import { powersAt, WINDOW } from '@game/tests/sound/spectrum';
import sharp from 'sharp';

const LOWEST_HZ = 100;
const HIGHEST_HZ = 14_000;
const QUIETEST = -90;
/** From silence to the loudest. */
const COLOURS = [
  [4, 3, 20],
  [72, 12, 95],
  [183, 46, 90],
  [249, 134, 47],
  [252, 253, 191],
];

function colourOf(decibels: number): number[] {
  // -90 and less give the first colour, -45 the third; 0.999 keeps the index after `place` inside
  // the list.
  const place = Math.min(0.999, Math.max(0, 1 - decibels / QUIETEST)) * (COLOURS.length - 1);
  const [from, to] = [COLOURS[Math.floor(place)], COLOURS[Math.floor(place) + 1]];
  return from.map((part, index) => Math.round(part + (to[index] - part) * (place % 1)));
}

/** A picture of the frequencies over time: low ones at the bottom, each octave as high as the next. */
export function drawSpectrum(samples: Float32Array, rate: number, width: number, height: number): Promise<Buffer> {
  const pixels = Buffer.alloc(width * height * 3);
  for (let x = 0; x < width; x++) {
    const powers = powersAt(samples, Math.round((x / width) * samples.length) - WINDOW / 2);
    for (let y = 0; y < height; y++) {
      // The top row is 14,000 Hz, the middle one about 1183.
      const hz = LOWEST_HZ * (HIGHEST_HZ / LOWEST_HZ) ** (1 - y / height);
      const power = powers[Math.round((hz / rate) * WINDOW)] * 8;
      // The tiny addend makes silence -120 instead of minus infinity.
      pixels.set(colourOf(10 * Math.log10(power + 1e-12)), (y * width + x) * 3);
    }
  }
  return sharp(pixels, { raw: { width, height, channels: 3 } })
    .png()
    .toBuffer();
}
