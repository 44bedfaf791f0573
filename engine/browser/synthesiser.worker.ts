/*
 * Turns a score into samples off the page's thread; the buffer is moved, not copied.
 */
import type { Score } from '../audio/Score';
import { synthesise } from '../audio/synthesise';

self.onmessage = ({ data: score }: MessageEvent<Score>) => {
  const samples = synthesise(score);
  self.postMessage(samples, { transfer: [samples.buffer] });
};
