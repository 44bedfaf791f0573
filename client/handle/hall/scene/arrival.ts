/*
 * Does the hall's work on arrival: puts away the last scene's leavings, sends the queries, and
 * sets the global state to that of the hall. Some of that state consists of flags that are good
 * for one arrival: they are read, acted on and then cleared, so clearing one earlier would drop
 * the step that hangs on it. Other flags last beyond the scene and keep a step from being repeated
 * on the next visit.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { keepLuckyBagRound } from '@game/client/handle/login/manager/luckyBagRound';
import { GuideGlobalData } from '@game/client/handle/NewPlayerGuide/GuideGlobalData';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { Preload } from '@game/client/Preload/Preload';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals, CURRROMMTYPE } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { clock, scenes } from '@game/engine';
import type { HallSceneHandle } from '../HallSceneHandle';
import { ask, open } from '@game/client/util/shorthands';

const RESOURCE_VERSION = { key: 'resver', value: '31000001' };
const SYSTEM_CONFIGS = ['cannon_wing_config', 'cannon_wing_mall_config', 'fragment_mall2'];

/** Puts away what the scene before has left behind. */
export function forgetLastScene(): void {
  WebSocketUtil.getWebSocketUil().clearErrorNetMessage();
  GameUtil.clearViewList();
  GameUtil.gameType = ConstantVals.GAME_TYPE_NORMAL;
  GuideGlobalData.ins.beginScene();
  LoginManger.isFirstLogin = false;
  keepLuckyBagRound();
}

export function sendLoadQueries(hall: HallSceneHandle): void {
  GameUtil.sendQueryThinPackInfo();
  hall.sendLoginMsg(CmdCode.SYSTEM_RESOURCE_VERSION, buildProto.CannonSkinVersionReq, { versions: [RESOURCE_VERSION] });
  ask(CmdCode.MODULE_GUIDES_QUERY);
  hall.querySystemConfig();
  if (GameUtil.globalDataInfo.isLoginGoHall) ask(CmdCode.ACCOUNT_MERGE_CHECK);
  // Cleared last, since the merge check above and `querySystemConfig` below send only while it is
  // set. Later arrivals skip both until something sets it again.
  GameUtil.globalDataInfo.isLoginGoHall = false;
}

export function querySystemConfig(hall: HallSceneHandle): void {
  if (!GameUtil.globalDataInfo.isLoginGoHall) return;
  for (const name of SYSTEM_CONFIGS) {
    hall.sendLoginMsg(CmdCode.GET_SYSTEM_CONFIG, buildProto.SystemConfigReq, { nameList: [name] });
  }
}

/** Some hosts want a new player to keep a picture of his account. */
export function offerAccountCard(hall: HallSceneHandle): void {
  MySdk.ins.getIsPopAccountSaveImg(card => {
    // The answer comes through a callback, and the player may have left the hall by then.
    if (!card || !hall.isValid) return;
    const pos = { x: ConstantVals.SCREENWIDTH / 2, y: ConstantVals.SCREENHEIGHT / 2 };
    void PopLayerManger.popView(ViewConstantVals.AccountSaveImgView, { ...card, pos }, scenes.current);
  });
}

export function settleIn(): void {
  const state = GameUtil.globalDataInfo;
  GameUtil._currRoomType = CURRROMMTYPE.HALL;
  GameUtil._gameRoomName = null;
  state.bShowModuleGuideLayer = false;
  if (state.hallBackLogin) ask(CmdCode.HAS_POPED_PAY_OK_WIN);
  ask(CmdCode.MODULE_UNLOCK_INFO_QUERY);
  GameUtil.queryGameRoomReCommend();
  ask(CmdCode.SEASON_ROOM_INFO, CmdCode.GOD_FIGHT_ROOM_INFO);
  void MySdk.ins.getShareRoomID();
  if (state.bShowHallDragonTreasure) open(ViewConstantVals.DRAGONTREASURE);
  // Cleared after the check, so the treasure opens on this arrival and not again on the next.
  state.bShowHallDragonTreasure = false;
  Preload.preloadOnHall();
  reportArrival();
}

function reportArrival(): void {
  if (!GameUtil._bSendALDData)
    MySdk.ins.aldSendEvent('hallScene', 'hallSceneTime', `${Math.floor(clock.now() / 1000)}`);
  // Kept on `GameUtil` and not on the scene, so later arrivals skip the event above, while the log
  // below goes out each time. The event carries whole seconds: a clock reading of 12,345 is sent
  // as '12'.
  GameUtil._bSendALDData = true;
  LoginManger.sendRecoderLog(ConstantVals.RECODERPOINT_TYPE.HALL);
}
