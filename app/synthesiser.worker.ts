import './newerMethods';
import { synthesise } from '@game/engine/audio/synthesise';
import { scores } from './scores';

/** Is sent a sound's path, and not its notes: writing out and copying those of a tune would cost the page frames. */
self.onmessage = ({ data: path }: MessageEvent<string>) => {
  const samples = synthesise(scores.get(path)!);
  self.postMessage(samples, { transfer: [samples.buffer] });
};
