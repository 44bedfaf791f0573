import { CmdCode } from '@game/common/proto';
import { gameState } from '@game/client/util/gameutil/gameState';
import { clock } from '@game/engine';
import { MOMENTARY_COMMANDS, SEAT_COMMANDS } from './commandLists';

/** The room's clock gets an answer every six seconds, so after such a silence the page or its line has stood still. */
const SILENCE_MS = 9000;
/** The clock asks again at once, and is answered before the server fills the sea anew. */
const PATIENCE_MS = 3000;

let heardAt = 0;
let isLateUntil = 0;

/**
 * Call it with every frame that arrives. True for fish that were pushed during such a silence. They swam on for the
 * server, which takes them for missed. Shown from the start of their way, they would cost shots that can win nothing.
 */
export function isLateFish(cmd: number): boolean {
  const now = clock.elapsed();
  const isSilenceOver = now - heardAt > SILENCE_MS && gameState.globalDataInfo.timerSyncer?.node.activeInHierarchy;
  if (isSilenceOver) isLateUntil = now + PATIENCE_MS;
  heardAt = now;
  if (cmd === CmdCode.TIME_SYN || SEAT_COMMANDS.has(cmd)) isLateUntil = 0;
  return now < isLateUntil && MOMENTARY_COMMANDS.has(cmd);
}
