export const WINDOW = 1024;

/** Power by frequency, from 0 to half the rate, of the samples around a place. */
export function powersAt(samples: Float32Array, start: number): Float64Array {
  const [real, imaginary] = [new Float64Array(WINDOW), new Float64Array(WINDOW)];
  for (let i = 0, mirrored = 0; i < WINDOW; i++) {
    real[mirrored] = (samples[start + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / WINDOW));
    // Counts up with the bits in reverse order, as the transform wants its input.
    for (let bit = WINDOW >> 1; (mirrored ^= bit) < bit; bit >>= 1);
  }
  for (let half = 1; half < WINDOW; half *= 2) {
    for (let k = 0; k < half; k++) {
      const [cos, sin] = [Math.cos((Math.PI * k) / half), -Math.sin((Math.PI * k) / half)];
      for (let a = k; a < WINDOW; a += 2 * half) {
        const b = a + half;
        const [x, y] = [real[b] * cos - imaginary[b] * sin, real[b] * sin + imaginary[b] * cos];
        [real[b], imaginary[b]] = [real[a] - x, imaginary[a] - y];
        real[a] += x;
        imaginary[a] += y;
      }
    }
  }
  return Float64Array.from({ length: WINDOW / 2 }, (_, bin) => (real[bin] ** 2 + imaginary[bin] ** 2) / WINDOW ** 2);
}

/** The share of the power that lies between two frequencies. */
export function shareBetween(samples: Float32Array, rate: number, fromHz: number, toHz: number): number {
  let [within, whole] = [0, 0];
  for (let start = 0; start < samples.length; start += WINDOW / 2) {
    powersAt(samples, start).forEach((power, bin) => {
      const hz = (bin * rate) / WINDOW;
      whole += power;
      if (hz >= fromHz && hz < toHz) within += power;
    });
  }
  return whole && within / whole;
}
