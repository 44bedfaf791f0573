import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager, REG_SCORE_AFX, withoutMarks } from '@game/client/util/PropmultManager';
import { conv2RichText } from '@game/client/util/pure/richText';
import type { SeasonTaskInfo } from '@game/common/proto';

const SEASON_JUMP = -3;
const WORDS = '#8b582a';
const COUNTS = '#c54a0e';

/** Such as "3/10", and as amounts where the description speaks of beans. */
export function countsOf({ name, doneCount, needCount }: SeasonTaskInfo): string {
  const factor = name.includes(REG_SCORE_AFX) ? PropmultManager.MultRate : 1;
  return [doneCount, needCount].map(count => getNumStrKeepPointTwo(count * factor)).join('/');
}

/** The description with the progress in the place of its last number. */
export function richProgressOf(task: SeasonTaskInfo): string {
  const text = withoutMarks(task.name);
  const goal = text.match(/\d+(\.\d+)?/g)?.at(-1);
  if (!goal) return conv2RichText(text, WORDS);
  const [before, after] = text.split(goal);
  return (
    conv2RichText(`${before} `, WORDS) +
    conv2RichText(countsOf(task), COUNTS) +
    (after && conv2RichText(` ${after}`, WORDS))
  );
}

/** Sends the player where a task is done. Only the jump to the season's own pages has a second code. */
export function goTo({ roomId, subRoomId }: Pick<SeasonTaskInfo, 'roomId' | 'subRoomId'>): void {
  GameUtil.gotoRoom(roomId, roomId === SEASON_JUMP ? subRoomId : undefined);
}
