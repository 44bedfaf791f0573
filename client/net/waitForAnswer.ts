import { holdLoadLayer } from '@game/client/util/tips/waitLayers';
import { LONGEST_WAIT_SECONDS } from './longestWait';
import { onceSettled } from './unlessAnswered';

/** Blocks the screen until the command is answered or refused, whatever else comes meanwhile. Call it as it goes out. */
export function waitForAnswer(cmd: number, onTimeout = () => {}): void {
  const release = holdLoadLayer();
  onceSettled(cmd, LONGEST_WAIT_SECONDS, isAnswered => {
    release();
    if (!isAnswered) onTimeout();
  });
}
