/**
 * The line may break between a draw and its answer. The play is paid then, and its prize lies in the backpack, but no view
 * knows of it. So the player is told as soon as the server shows the backpack again.
 */
import { isAskedAgain } from '@game/client/net/commandLists';
import { userItemInfoMap } from '@game/client/util/backpack/holdings';
import { GameUtil } from '@game/client/util/GameUtil';
import { ANSWERS_LOST } from '@game/client/util/playerAsked';
import { sessionState } from '@game/client/util/sessionState';
import { score } from '@game/common/data/props';
import { events } from '@game/engine';

/** The score that the player had as an answer was lost, until the backpack comes. */
const loss = sessionState(() => ({ score: null as number | null }));

events.on(ANSWERS_LOST, commands => {
  if (!commands.every(isAskedAgain)) loss.score ??= GameUtil.userInfo.serverScore;
});

/** Call it with what the server says that the player owns, before that replaces what the client has been told. */
export function tellUntoldGains(owned: readonly [id: number, count: number][]): void {
  if (loss.score === null) return;
  // In a room, the score also counts the shots whose end the loss has hidden.
  const beans = GameUtil.getIsRoomScene() ? 0 : GameUtil.userInfo.serverScore - loss.score;
  loss.score = null;
  // The backpack's view empties it before it asks.
  if (userItemInfoMap.size === 0) return;
  const props = owned.map(([id, count]) => ({ id, count: count - (userItemInfoMap.get(id)?.nCnt ?? 0) }));
  GameUtil.tellAwards([score(beans), ...props].filter(({ count }) => count > 0));
}
