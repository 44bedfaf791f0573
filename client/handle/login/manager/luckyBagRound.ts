/** A lucky-bag hook game that a lost line or a closed page cut short: the server doesn't know its result yet. */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { serverNow } from '@game/client/util/math/serverTime';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { type LuckyBagState, newLuckyBagState } from '@game/client/util/records/sessionShapes';
import { sessionState } from '@game/client/util/sessionState';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type ToolItem } from '@game/common/proto';
import { clock, type TimerHandle } from '@game/engine';
import { push } from './push';

const claim = sessionState(() => ({ isMade: false, timer: null as TimerHandle | null }));

const storageKey = () => `LUCKYBAGROUND${GameUtil.userInfo.dwUserID}`;

/**
 * Call it whenever the fish has eaten. Until the round is paid only this client knows of it, and the page may close.
 */
export function saveLuckyBagRound(): void {
  LocalDataManager.setValueByKey(storageKey(), { round: GameUtil.globalDataInfo._qmfdInfo, savedAt: serverNow() });
}

function recallRound(session: typeof GameUtil.globalDataInfo): void {
  const saved = LocalDataManager.getValueByKey<{ round: LuckyBagState; savedAt: number }>(storageKey());
  if (!saved || session._qmfdInfo.life !== -1) return;
  const leftTime = saved.round.leftTime - (serverNow() - saved.savedAt) / 1000;
  session._qmfdInfo = { ...saved.round, leftTime };
}

export const isLuckyBagRoundOn = (): boolean => GameUtil.globalDataInfo._qmfdInfo.leftTime > 0;

/**
 * Keeps the round for the player's return, wherever he is meanwhile. When its time is over, what it holds is claimed.
 */
export function keepLuckyBagRound(): void {
  const session = GameUtil.globalDataInfo;
  recallRound(session);
  claim.timer ??= clock.setTimeout(
    () => session === GameUtil.globalDataInfo && settleLuckyBagRound(),
    1000 * session._qmfdInfo.leftTime,
  );
}

export function stopClaimTimer(): void {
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

/** Claims what the last round still holds, before the next begins. The server pays each round once, at any time. */
export function settleLuckyBagRound(): void {
  stopClaimTimer();
  const { id } = GameUtil.globalDataInfo._qmfdInfo;
  const { normalGetScore, vipBuffGetScore, allGetScore, propGetList } = luckyBagWinnings();
  GameUtil.globalDataInfo._qmfdInfo = newLuckyBagState();
  if (allGetScore === 0 && propGetList.length === 0) return;
  claim.isMade = true;
  const body = { originScore: normalGetScore, additionScore: vipBuffGetScore, itemList: propGetList, round: id };
  WebSocketUtil.sendLoginMsg(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitReq.encode(body));
}

/** Tells what a claimed round has paid. A round that is played to its end tells its sum itself. */
export const luckyBagPaid = push(CmdCode.FU_DAI_COMMIT, buildProto.FuDaiCommitResp, ({ totalGetScore, itemList }) => {
  if (claim.isMade) GameUtil.tellAwards([score(totalGetScore), ...itemList]);
  claim.isMade = false;
  LocalDataManager.removeValueByKey(storageKey());
});
