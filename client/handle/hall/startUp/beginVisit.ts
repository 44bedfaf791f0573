/*
 * Sends the requests and opens the views that belong to a visit to the hall, to a new day and to
 * the start of the offers. Requests made through ask aren't awaited here; listeners such as those
 * in hearReplies handle the answers, so they must be registered first. beginVisit and beginDay
 * share showOffersOfToday, so what depends on the date is asked for again at midnight.
 */
import { CombatPowerConstantVals } from '@game/client/handle/layerScript/CombatPower/CombatPowerConstantVals';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import type { HallPrefabHandle } from '../HallPrefabHandle';
import { ask, askActivityIcons, open } from '@game/client/util/shorthands';
import { passGate } from './gate';
import { greetQzonePlayer } from './qzoneGifts';

const { queryType, viewType } = CombatPowerConstantVals;
const OWN_COMBAT_POWER = { type: queryType.player, viewType: viewType.hallPlayer, parm: '' };

/** What every visit to the hall asks and opens first. */
export function beginVisit(screen: HallPrefabHandle): void {
  ask(CmdCode.LOGIN_SERVER_MAIL_LIST, CmdCode.QUERY_REALNAME_AUTH_STATUS, CmdCode.NOBLE_QUERY_INFO);
  showOffersOfToday();
  greetQzonePlayer(screen);
  if (GameUtil._inDOVA === 1) open(ViewConstantVals.DRAGONTREASURE);
}

/** Midnight passes while the player is in the hall. */
export function beginDay(): void {
  showOffersOfToday();
  // Another season may have begun, and the day's invitations are paid.
  ask(CmdCode.SEASON_ROOM_INFO, CmdCode.PROMOTION_RED_POINT);
  GameUtil.sendNewRedPointReq();
}

function showOffersOfToday(): void {
  askActivityIcons();
  ask(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS);
  // Share gifts are asked for only in the WeChat app and on QQ zone.
  if (GameUtil.bWXApp() || MySdk.ins.getIsQzone()) ask(CmdCode.SHARING_GIFTS_INFO);
  // The mark shows while isReceived is exactly 0; a missing value hides it.
  RedPointManager.setNodeVisibleByKey('RD_ROOM_DailyRegister', GameUtil.userInfo.isReceived === 0);
}

/** Sets off the chain that ends in the hall's pop-ups. */
export function beginOffers(screen: HallPrefabHandle): void {
  const state = GameUtil.globalDataInfo;
  ask(CmdCode.PROMOTION_RED_POINT);
  state.usePropByBindPhone = GameUtil.getValForKey('usePropByBindPhone');
  if (ConstantVals.SERVERDES === 'C') ask(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO);
  // After a login the gate comes first; on other visits the guide or the sign-in pop-up starts
  // directly.
  if (state.hallBackLogin) {
    // Not awaited, so the rest of the hall is set up while the gate may still be waiting for an
    // answer.
    void passGate(screen);
    GameUtil.sendQueryPropInfo();
  } else LoginManger.startPlayerGuideOrPopSign();
  PlatformAPI.instance.fixUIOnStart(ConstantVals.HALLSCENENAME, screen);
  const enterType = state.sShowRealNameLayerEnterType;
  // The stored enter type asks for the real-name view and is handed on to it; without one nothing
  // opens.
  if (enterType) open(ViewConstantVals.REALNAME, { enterType });
  void GameUtil.addCombatPowerInfoView(screen, { childNode: screen.p_allNode, ...OWN_COMBAT_POWER });
}
