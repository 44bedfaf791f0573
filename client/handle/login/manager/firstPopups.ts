/*
 * Leads the player through the popups of the lobby, where each server answer or closed view starts
 * the next step. A real-name alert that demands nothing, or the result of a check, starts the
 * chain by asking about the returning player. That answer leads to the welcome view or straight to
 * the gift check, and without an open gift the guide or the sign-in follows. The latest alert and
 * its code are kept in the global data and decide whether a later demand is shown.
 */
import { ask, closeViews, isInHall } from '@game/client/util/shorthands';
import { events } from '@game/engine';
import { parseJson } from '@game/common/parseJson';
import { buildProto, CmdCode, type RealNameAlertResp } from '@game/common/proto';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { LoginManger } from '../LoginManger';
import { checkHallGuide, liftHallBlock, startNewPlayerGuide } from './guideDispatch';
import { push, type Push } from './push';

const Alert = { verified: -1, none: 0, playRefused: 1, mustVerify: 2, advised: 3, checked: 4 };
const Check = { passed: 1, failed: 2 };

/** The chain that starts the lobby: real name → returning player → new player's gift → guide or sign-in. */
export const firstPopupReplies: Push[] = [
  push(CmdCode.REALNAME_ALERT, buildProto.RealNameAlertResp, onRealNameAlert),
  push(CmdCode.OLD_USER_RETURN_OPEN_PAGE, buildProto.ActCanPopResp, ({ canPop }) => {
    if (canPop !== 1) return onCheckNewPlayerGift();
    // The later steps that lift the block wait until the view closes, so it has to go before the
    // view opens.
    liftHallBlock();
    void welcomeBack();
  }),
];

/** The chain goes on when the view closes, however it does, unless the player is off to a room. */
async function welcomeBack(): Promise<void> {
  const goesFishing = await PopLayerManger.popView(ViewConstantVals.PLAYERRETURN);
  // The player may have left the hall while the view was open, hence the second condition.
  if (!goesFishing && isInHall()) onCheckNewPlayerGift();
}

export function startFirstPop(manager: LoginManger): void {
  // Set before the question goes out, so a check result that comes later does not start the chain
  // again.
  manager.bShowFirstPop = true;
  ask(CmdCode.OLD_USER_RETURN_OPEN_PAGE);
}

export function onCheckNewPlayerGift(): void {
  if (isNewPlayerGiftOpen()) ask(CmdCode.NEW_USER_TREASURE);
  else startPlayerGuideOrPopSign();
}

export function startPlayerGuideOrPopSign(): void {
  // This path needs no lifting of the block here, since startNewPlayerGuide does it.
  if (GameUtil.globalDataInfo.bNewPlayerGuide && checkHallGuide()) return startNewPlayerGuide();
  events.emit(ConstantVals.POPSIGNORAD);
  liftHallBlock();
}

/**
 * Without a readable rule the gift is open. With channel "a1,b2" and default 1, channel a1 is
 * refused and c3 gets the gift; with any default other than 1 nobody does.
 */
function isNewPlayerGiftOpen(): boolean {
  const rule = parseJson<{ channel?: unknown; default?: unknown }>(GameUtil.getValForKey('new_user_open'));
  if (!rule) return true;
  const excludedChannels: string[] = String(rule.channel ?? '').match(/\w+/g) ?? [];
  return String(rule.default) === '1' && !excludedChannels.includes(ConstantVals.channelId);
}

function onRealNameAlert(alert: RealNameAlertResp, manager: LoginManger): void {
  const state = GameUtil.globalDataInfo;
  ResourceLoadUtil.closeLoadLayer();
  ResourceLoadUtil.closeResLoadLayer();
  state._realNameAlertResp1 = alert;
  // The view has only asked what verifying brings.
  if (state._realNameAlertSpecialQuery) return;
  state._realNameAlertResp = alert;

  closeViews(ViewConstantVals.CUSTOMSERVICE800VIEW, ViewConstantVals.PAYWEBVIEW, ViewConstantVals.WENJUANCHECKVIEW);
  const asksToVerify = alert.code === Alert.mustVerify || alert.code === Alert.advised;
  // Once verifying is mandatory, a repeated or milder demand leaves the tip as it is, and the kept
  // code stays mandatory. A mandatory demand after mere advice does get through.
  if (asksToVerify && state.nRealNameOpenCode === Alert.mustVerify) return;
  actOn(alert, manager);

  manager._bOnGetRealNameAlertResp = true;
  // Kept only after actOn, so the test above compares each alert with the one before it.
  state.nRealNameOpenCode = codeToKeep(alert);
  // The first configuration that isn't empty stays; later alerts don't replace it.
  state.sAuthConfigStr ||= alert.authConfig;
}

function actOn(alert: RealNameAlertResp, manager: LoginManger): void {
  const { code, msg } = alert;
  switch (code) {
    case Alert.none:
    case Alert.verified:
      GameUtil.globalDataInfo._realNameAlertResp = null;
      return manager.startFirstPop();
    case Alert.playRefused:
      return void PopLayerManger.popView(ViewConstantVals.ANTIADDICTIONTIP, { code, msg, countDown: 5 });
    case Alert.mustVerify:
    case Alert.advised:
      GameUtil.globalDataInfo.realNameAwardInfo = alert.authAwardDesc;
      closeViews(ViewConstantVals.REALNAMETIP, ViewConstantVals.REALNAME);
      return void PopLayerManger.popView(ViewConstantVals.REALNAMETIP, { msg, code, countDown: alert.countdown });
    case Alert.checked:
      GameUtil.globalDataInfo._realNameAlertResp = null;
      if (!manager.bShowFirstPop) manager.startFirstPop();
      // Closed before the result is told, because the tip of a failed check opens this view anew.
      closeViews(ViewConstantVals.REALNAME);
      return tellCheckResult(alert);
  }
}

function tellCheckResult({ userStatus, msg }: RealNameAlertResp): void {
  if (userStatus === Check.passed) {
    void ResourceLoadUtil.openTips({ str: msg });
    GameUtil.userInfo.bRealNameAuth = true;
    events.emit(ConstantVals.REALNAMEAUTHEVENT);
  } else if (userStatus === Check.failed) {
    ask(CmdCode.REALNAME_ENTER_GUEST);
    void ResourceLoadUtil.openTips({ str: msg, okCall: () => void PopLayerManger.popView(ViewConstantVals.REALNAME) });
  }
}

/**
 * A check result is kept as the state it leads to: code 4 with status 1 becomes -1, with any other
 * status 0. Neither equals 2, so a later demand to verify is shown again.
 */
function codeToKeep({ code, userStatus }: RealNameAlertResp): number {
  if (code !== Alert.checked) return code;
  return userStatus === Check.passed ? Alert.verified : Alert.none;
}
