/*
 * Turns server messages about the account into client state. Entries made by push name a message
 * type to decode, and those made by signal name none. The handlers write to BackpackManager,
 * RedPointManager or GameUtil's shared data, and several then emit an event or open a view. A
 * settlement makes the client ask in turn: askBelongings sends its queries, and the bank's reply
 * comes back through the BANK_QUERY entry.
 */
import { closeViews, countsOf } from '@game/client/util/shorthands';
import { events, scenes } from '@game/engine';
import { Recharge } from '@game/common/data/offers';
import { buildProto, CmdCode, type LoginServerPackThinResp, type RedPointItem } from '@game/common/proto';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { reached } from '@game/client/handle/layerScript/achievement/reached';
import { AccountManger } from '../AccountManger';
import { push, signal, type Push } from './push';
import { tellUntoldGains } from './untoldGains';

const SETTLEMENT_SECONDS = 0.5;
const ARENA_UNLOCKED = 2;

/** What the player owns, and the state of the arena and of the play rooms. */
export const accountPushes: Push[] = [
  push(CmdCode.QUERY_USER_SCORE, buildProto.UserScoreInfoResp, ({ score }) =>
    BackpackManager.refreshHallAllScore(score),
  ),
  push(CmdCode.BANK_TAKE, buildProto.BankTakeScoreResp, reply => setScores(reply.SourceScore, reply.SourceInsureScore)),
  push(CmdCode.BANK_QUERY, buildProto.BankQueryResp, ({ score, insureScore }) => setScores(score, insureScore)),
  signal(CmdCode.GAME_SETTLEMENT_DONE, (_, manager) => manager.scheduleOnce(askBelongings, SETTLEMENT_SECONDS)),

  push(CmdCode.LOGIN_THIN_PACK_INFO, buildProto.LoginServerPackThinResp, replaceBackpack),
  push(CmdCode.QUERY_PROP_INFO, buildProto.UserPackPropInfoResp, ({ propList }) => {
    // Only the listed props change here, whereas replaceBackpack clears everything first.
    for (const { propId, propCount, timeMillis, expireDays } of propList) {
      BackpackManager.setUserItemInfo(propId, propCount);
      const prop = BackpackManager.getItemInfoForID(propId);
      prop.tGetTimeStr = `${timeMillis}`;
      prop.nValidData = expireDays;
    }
  }),

  push(CmdCode.LOGIN_SERVER_RED_POINT, buildProto.RedPointResp, ({ redpoints }) =>
    redpoints.filter(({ type }) => !type.startsWith('ACT_')).forEach(setRedPoint),
  ),
  push(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS, buildProto.LoginServerDoubleRechargeStatusResp, ({ inProcess }) => {
    GameUtil.noteDoubleRecharge(inProcess === Recharge.double);
    // A mark that outlived the offer would promise beans that nobody pays.
    RedPointManager.setNodeVisibleByKey('payDouble', inProcess === Recharge.double);
    // One status sets both marks, so a value that is neither double nor triple clears the two of
    // them.
    RedPointManager.setNodeVisibleByKey('payThree', inProcess === Recharge.triple);
  }),
  push(CmdCode.CHENG_JIU_COMPLETE, buildProto.ChengJiuTaskCompleteResp, ({ tasks }) => reached.untold.push(...tasks)),
  push(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, ({ borderId, stage, userId }) => {
    // In a room the other player's change comes too.
    if (!userId || userId === GameUtil.userInfo.dwUserID) GameUtil.userInfo.headIconBorder = { id: borderId, stage };
  }),
  push(CmdCode.USERINFO_UPDATE_COMMONINFO, buildProto.UpdateUserCommonInfoResp, ({ userNickName }, { account }) => {
    // Until an account has been noted there is no saved entry to rename.
    if (account !== null) AccountManger.rename(account, userNickName);
  }),
  push(CmdCode.ACCOUNT_MERGE_CHECK, buildProto.AccountMergeCheckResp, ({ status, accounts }) => {
    if (status === 1) void PopLayerManger.popView(ViewConstantVals.ACCOUNTMERGEVIEW, accounts, scenes.current);
  }),

  push(
    CmdCode.LOGIN_ARENA_FUNC_STATUS,
    buildProto.LoginArenaStatusResp,
    reply => (GameUtil.globalDataInfo.arenaInfo = reply),
  ),
  push(CmdCode.LOGIN_ARENA_UNLOCK_CHECK, buildProto.ArenaUnlockCheckResp, resp =>
    PopLayerManger.popView(ViewConstantVals.ARENAUNLOCKTIPSVIEW, { resp, type: resp.flag === 1 ? 1 : 2 }),
  ),
  signal(CmdCode.LOGIN_ARENA_UNLOCK, () => {
    // The unlock may arrive before any arena status has, so an empty status is created to hold the
    // flag.
    (GameUtil.globalDataInfo.arenaInfo ??= buildProto.LoginArenaStatusResp.create()).on = ARENA_UNLOCKED;
    // Emitted after the flag is set, so that a listener reading arenaInfo finds the arena
    // unlocked.
    events.emit(ConstantVals.ARENA_UNLOCK_RESFRESH);
    closeViews(ViewConstantVals.ARENAUNLOCKTIPSVIEW);
  }),

  push(CmdCode.KUANG_HUAN_ROOM_INFO, buildProto.KuangHuanRoomInfoResp, reply => {
    // Stored before the event goes out, so listeners may use either the event's reply or the
    // shared one.
    GameUtil.globalDataInfo.bossPlayerInfo = reply;
    events.emit(ConstantVals.NOTIFY_BOSSPLAYREFRESH, reply);
  }),
  push(CmdCode.SEASON_ROOM_INFO, buildProto.SeasonRoomInfoResp, reply => {
    GameUtil.globalDataInfo.seasonResp = reply;
    events.emit(ConstantVals.SEASON_NOTIFYROOMREFRESHINFO, reply);
  }),
  push(
    CmdCode.GOD_FIGHT_ROOM_INFO,
    buildProto.GodFightRoomInfoResp,
    reply => (GameUtil.globalDataInfo.godWarRoomInfoResp = reply),
  ),
  push(CmdCode.ZHUI_JI_ZHAN_AWARD_POOL, buildProto.ZhuiJiZhanAwardPoolResp, ({ awardPool }) => {
    GameUtil.globalDataInfo.AwardPoolScore = awardPool;
  }),
];

function setScores(carried: number, banked: number): void {
  // The banked amount is written first, so it is already current when the refresh runs. Callers
  // must keep the order of carried, then banked: swapping them would raise no type error.
  GameUtil.userInfo.lUserInsure = banked;
  BackpackManager.refreshHallAllScore(carried);
}

function askBelongings(): void {
  WebSocketUtil.sendLoginMsg(
    CmdCode.BANK_QUERY,
    buildProto.BankQueryReq.encode({ userID: GameUtil.userInfo.dwUserID }),
  );
  GameUtil.sendQueryThinPackInfo();
}

function replaceBackpack({ props }: LoginServerPackThinResp): void {
  const owned = countsOf(props);
  // Called while the backpack still holds the old counts. It isn't awaited, so whatever it does
  // after a wait of its own sees the new ones.
  void tellUntoldGains(owned);
  // The reply is the whole backpack, and a prop it leaves out is gone. With 5 of A and 2 of B
  // held, a reply of 4 A must leave 4 A and no B; without the clearing, B would stay at 2.
  BackpackManager.clearAllUserItemInfo();
  for (const [id, count] of owned) BackpackManager.setUserItemInfo(id, count);

  // Called without its class from here on, so getUserItemCount must not come to depend on `this`.
  const countOf = BackpackManager.getUserItemCount;
  GameUtil.userInfo.giftCount = countOf(ConstantVals.PROPDATA_GIFTID);
  GameUtil.userInfo.Spar = countOf(ConstantVals.SPAR_ID);
  BackpackManager.refreshCrystalMatchCardGreenDiamond();
  GameUtil.userInfo.greenDiamond = countOf(ConstantVals.PROPDATA_DIMAONDID);
  // The events come last, when the backpack and the counts copied into userInfo agree.
  events.emit(ConstantVals.UPDATEUSERINFO);
  events.emit(ConstantVals.SKILL_REFRESH_COUNT);
  events.emit(ConstantVals.SKILL_REFRESH_LEFT_COUNT);
}

/**
 * Types that start with "ACT_" are filtered out before this. The special types also reach the last
 * line, so "room_red_env" with red false still marks the packets as open while its dot is hidden.
 */
function setRedPoint({ type, red }: RedPointItem): void {
  if (type === 'NEW_YEAR_RED_PACK') {
    GameUtil.globalDataInfo.newYearRD = red;
    events.emit(ConstantVals.HALLMALLREDPACKFLAGEVENT, { visible: red });
  }
  // The server names this type only where the room's red packets are open.
  if (type === 'room_red_env') GameUtil.globalDataInfo.bGameJDRPOpen = true;
  RedPointManager.setNodeVisibleByKey(type, red);
}
