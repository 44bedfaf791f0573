import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { showLateAwards } from '@game/client/util/Components/turn/playTurn';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { sessionState } from '@game/client/util/sessionState';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { Match3Award } from '@game/common/match3';
import { type Award, buildProto, CmdCode, type SnLinChongAwardResp, type SnLinChongPageResp } from '@game/common/proto';

/** The last game that was over here. */
const last = sessionState(() => ({ board: '', isSettled: false }));

export function noteEnd({ mapData }: SnLinChongPageResp): void {
  Object.assign(last, { board: mapData, isSettled: false });
}

/** The server shows a game again if a lost line has kept its end from it. */
export const isOver = ({ mapData }: SnLinChongPageResp): boolean => mapData === last.board;

/** If the end is claimed twice, the first claim may still hear the answer to the second. */
export function settle({ totalScore, catchFishScore, awards }: SnLinChongAwardResp): void {
  if (last.isSettled) return;
  last.isSettled = true;
  BackpackManager.refreshHallAllScore(totalScore);
  open(ViewConstantVals.SEASON_1_LCSETTLEMENT, PropmultManager.convertNumberByMultRate(catchFishScore));
  showLateAwards(awards);
}

const claimEnd = (room: WebsocketComponent): Promise<SnLinChongAwardResp> =>
  room.fetchGameData(CmdCode.LIN_CHONG_AWARD, buildProto.SnLinChongAwardResp, buildProto.SnLingChongAwardReq, {
    awardType: Match3Award.PLAY_OVER,
  });

export async function settleAgain(room: WebsocketComponent): Promise<void> {
  settle(await claimEnd(room));
}

/** Ends a game whose view has not come. */
export async function endUnseen(room: WebsocketComponent): Promise<Award[]> {
  const { catchFishScore, awards } = await claimEnd(room);
  return [score(catchFishScore), ...awards];
}
