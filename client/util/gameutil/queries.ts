import { waitForAnswer } from '@game/client/net/waitForAnswer';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import { getTicketIsOpen } from './config';
import { gameState } from './gameState';
import { getIsRoomScene } from './scene';
import { tellGameServer, tellLoginServer } from './send';

const MALL_WITH_COUPONS = 0;
const MALL_WITHOUT_COUPONS = 100;

/** In a room the game server tells the carried score, with the bank's. It doesn't answer a player who is leaving. */
export function queryUserScore(): void {
  if (getIsRoomScene() && !WebSocketUtil.getWebSocketUil().isLeaving) refreshGameBankScore();
  else tellLoginServer(CmdCode.QUERY_USER_SCORE);
}

/** Carried score and bank score, from the login server. */
export function queryLoginScore(): void {
  tellLoginServer(CmdCode.BANK_QUERY, buildProto.BankQueryReq, { userID: gameState.userInfo.dwUserID });
}

/** In a room the reply opens the bank, unless the query is silent. */
export function queryBankScore(silent = false): void {
  if (!getIsRoomScene()) queryLoginScore();
  else if (silent) refreshGameBankScore();
  else tellGameServer(CmdCode.GAMESERVER_BANK_QUERY);
}

export function refreshGameBankScore(): void {
  gameState.globalDataInfo.openScoreQueries++;
  tellGameServer(CmdCode.GAMESERVER_BANK_QUERY);
}

export function sendQueryThinPackInfo(): void {
  tellLoginServer(CmdCode.LOGIN_THIN_PACK_INFO);
}

/** Counts and validity of these props; of all that are owned when none is named. */
export function sendQueryPropInfo(propIds: readonly number[] = []): void {
  tellLoginServer(CmdCode.QUERY_PROP_INFO, buildProto.UserPackPropInfoReq, { propIds });
}

export function sendQueryTicketMall(): void {
  const queryType = getTicketIsOpen() ? MALL_WITH_COUPONS : MALL_WITHOUT_COUPONS;
  tellLoginServer(CmdCode.TICKET_MALL_QUERY_ARR, buildProto.TicketMallQueryGoodsReq, { queryType });
}

/** With `enter`, the reply takes the player into the room, behind the wait layer. */
export function queryGameRoomReCommend(enter = false): void {
  if (enter) waitForAnswer(CmdCode.GAMEROOM_RECOMMEND);
  gameState._goToRoom = enter;
  tellLoginServer(CmdCode.GAMEROOM_RECOMMEND);
}

export function sendServerLog(tag: number | string, content: string): void {
  tellLoginServer(CmdCode.CLIENT_SAVE_LOG, buildProto.ClientLog, { tag: String(tag), content });
}
