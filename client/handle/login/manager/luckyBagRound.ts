/** A round of the lucky-bag hook game that its player has left, or lost with the line. The server is still to hear of it. */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { newLuckyBagState } from '@game/client/util/records/sessionShapes';
import { sessionState } from '@game/client/util/sessionState';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type ToolItem } from '@game/common/proto';
import { clock, type TimerHandle } from '@game/engine';
import { push } from './push';

const claim = sessionState(() => ({ isMade: false, timer: null as TimerHandle | null }));

/** The player may come back until the round's time is over, wherever he is meanwhile. Then what it holds is claimed. */
export function keepLuckyBagRound(): void {
  const session = GameUtil.globalDataInfo;
  claim.timer ??= clock.setTimeout(
    () => session === GameUtil.globalDataInfo && forgetLuckyBagRound(),
    1000 * session._qmfdInfo.leftTime,
  );
}

export function resumeLuckyBagRound(): void {
  claim.timer?.cancel();
  claim.timer = null;
}

/** What the fish has eaten: the beans in the server's units, the finest props first. */
export function luckyBagWinnings() {
  const { normalGetScore, vipBuffGetScore, allGetScore, propGetList } = GameUtil.globalDataInfo._qmfdInfo.data;
  const inServerUnits = (shown: number) => Math.floor(shown / PropmultManager.MultRate);
  return {
    normalGetScore: inServerUnits(normalGetScore),
    vipBuffGetScore: inServerUnits(vipBuffGetScore),
    allGetScore: inServerUnits(allGetScore),
    propGetList: Object.entries(propGetList)
      .sort(([, a], [, b]) => b.quality - a.quality)
      .map(([id, { count }]): ToolItem => ({ id: Number(id), count })),
  };
}

/** Makes room for the next round. What the last one still holds is claimed: the server pays each round once, at any time. */
export function forgetLuckyBagRound(): void {
  resumeLuckyBagRound();
  const { normalGetScore, vipBuffGetScore, allGetScore, propGetList } = luckyBagWinnings();
  GameUtil.globalDataInfo._qmfdInfo = newLuckyBagState();
  if (allGetScore === 0 && propGetList.length === 0) return;
  claim.isMade = true;
  const body = { originScore: normalGetScore, additionScore: vipBuffGetScore, itemList: propGetList };
  WebSocketUtil.sendLoginMsg(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitReq.encode(body));
}

/** A round that is played to its end tells its sum itself. */
export const luckyBagPaid = push(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitResp, ({ totalGetScore, itemList }) => {
  if (claim.isMade) GameUtil.tellAwards([score(totalGetScore), ...itemList].filter(({ count }) => count > 0));
  claim.isMade = false;
});
