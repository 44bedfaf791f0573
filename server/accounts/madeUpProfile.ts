import { HEADS, LAST_HEAD } from '@game/common/data/heads';

/** Their number shares no factor with that of the heads, so every pair comes up before any comes twice. */
const MOODS = ['快乐', '幸运', '勇敢', '机灵', '淡定', '威风', '好奇', '悠闲', '神气', '呆萌', '豪爽'];

/** A head and a name to go with it, such as "幸运的海豚". No two serial numbers get the same name. */
export function madeUpProfile(serial: number): { nickname: string; faceId: number } {
  const faceId = 1 + (serial % LAST_HEAD);
  const [, creature] = HEADS[faceId];
  const round = Math.floor(serial / (MOODS.length * LAST_HEAD));
  return { faceId, nickname: `${MOODS[serial % MOODS.length]}的${creature}${round || ''}` };
}
