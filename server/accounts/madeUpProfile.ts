import { HEADS } from '@game/common/data/heads';
import { NO_HEAD, NOBLE_HEADS } from '@game/common/data/nobles';

/** Everybody may wear the heads before these, so a player who puts on another head can go back. */
const FIRST_RANKED_HEAD = Math.min(...NOBLE_HEADS.filter(id => id !== NO_HEAD));
const FREE_HEADS = FIRST_RANKED_HEAD - 1;
/** The lists of moods and heads have lengths without a common factor, so every pair comes up before one repeats. */
const MOODS = ['快乐', '幸运', '勇敢', '机灵', '淡定', '威风', '好奇', '悠闲', '神气', '呆萌'];

/** A head and a name to go with it, such as "幸运的海豚". No two serial numbers get the same name. */
export function madeUpProfile(serial: number): { nickname: string; faceId: number } {
  const faceId = 1 + (serial % FREE_HEADS);
  const [, creature] = HEADS[faceId];
  const round = Math.floor(serial / (MOODS.length * FREE_HEADS));
  return { faceId, nickname: `${MOODS[serial % MOODS.length]}的${creature}${round || ''}` };
}
