/*
 * Takes the player from a finished login to the hall's first pop-ups. Unless the session or the
 * screen has gone, passGate ends in refuse, which opens the anti-addiction tip, in
 * onSendRealNameReq, which asks for the server's alert or resumes the guide, or in startPopFrame,
 * which goes straight to the pop-ups. newPlayerGiftResp stands apart: it shows a newcomer's gift
 * and leaves the rest to the login manager.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { liftHallBlock } from '@game/client/handle/login/manager/guideDispatch';
import { onceThere } from '@game/client/handle/login/manager/playPushes';
import { HttpUtil } from '@game/client/net/HttpUtil';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { settings } from '@game/client/settings';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { md5, md5Upper } from '@game/common/md5';
import { parseJson } from '@game/common/parseJson';
import { CmdCode, type NewUserTreasure } from '@game/common/proto';
import type { Component } from '@game/engine';
import { ask, isOn, open } from '@game/client/util/shorthands';

/**
 * The values are unknown because they are read through Number(): 1 and "1" mean the same.
 */
interface Verdict {
  can_game?: unknown;
  game_req?: unknown;
  msg?: string;
}

const NO_ALERT_YET = -2;
const UNKNOWN_AGE = 120;
const GAME_CODES: Partial<Record<string, string>> = { B: 'nq2', C: 'tp' };

/** After a login: the channel's age check, if it has one, and then the login manager's first pop-ups. */
export async function passGate(screen: Component): Promise<void> {
  if (!isOn('feature_third_realname')) return onSendRealNameReq();
  const session = GameUtil.globalDataInfo;
  const hostText = await MySdk.ins.getThirdRealNameStr();
  if (hostText.includes('official')) return onSendRealNameReq();
  const verdict = await askAgeService(hostText);
  // Compared by reference: if globalDataInfo was replaced by another object during the request,
  // the verdict belongs to an earlier session and is dropped.
  if (session !== GameUtil.globalDataInfo) return;
  // A player whom the service refuses may be in a room by now.
  if (verdict?.can_game !== undefined && Number(verdict.can_game) !== 1) return onceThere(() => refuse(verdict));
  if (!screen.isValid) return;
  if (verdict) ResourceLoadUtil.closeLoadLayer();
  if (verdict?.can_game === undefined) return startPopFrame();
  if (Number(verdict.game_req) === 1) onSendRealNameReq();
  else startPopFrame();
}

export function newPlayerGiftResp({ todayAward, tomorrowAward, gameRoom }: NewUserTreasure): void {
  // Called without its object, so startPlayerGuideOrPopSign must work without `this`.
  const goOn = LoginManger.startPlayerGuideOrPopSign;
  if (todayAward.length === 0) goOn();
  // The gift's view goes on by itself, or sends the player into the room.
  else if (tomorrowAward.length > 0) open(ViewConstantVals.NEWUSERGIFT, { todayAward, tomorrowAward, gameRoom });
  else void PopLayerManger.popView(ViewConstantVals.TOMORROWLOGINAWARD).then(goOn);
  // Runs in all three cases, and doesn't wait for the award view's promise.
  liftHallBlock();
}

function onSendRealNameReq(): void {
  if (GameUtil.globalDataInfo.nRealNameOpenCode === NO_ALERT_YET) ask(CmdCode.REALNAME_ALERT);
  else LoginManger.startPlayerGuideOrPopSign();
}

/**
 * No REALNAME_ALERT is sent on this path. The reply is marked as received, with null for its
 * content, before startFirstPop runs.
 */
function startPopFrame(): void {
  GameUtil.globalDataInfo._realNameAlertResp = null;
  LoginManger._bOnGetRealNameAlertResp = true;
  LoginManger.startFirstPop();
}

/**
 * Closes the load layer itself, since passGate returns before its own call of closeLoadLayer.
 */
function refuse({ msg }: Verdict): void {
  ResourceLoadUtil.closeLoadLayer();
  open(ViewConstantVals.ANTIADDICTIONTIP, { code: 4, msg, countDown: 5, errCode: 1 });
}

async function askAgeService(hostText: string): Promise<Verdict | null> {
  // SERVERDES 'B' gives 'nq2' and 'C' gives 'tp'; any other value falls back to 'nq1'. The same
  // code goes into the query and into the signature.
  const game = GAME_CODES[ConstantVals.SERVERDES] ?? 'nq1';
  const userId = GameUtil.userInfo.dwUserID;
  const text = await HttpUtil.sendAsyncGet(`${GameUtil.getValForKey(ConstantVals.REALAUTHURL)}/realname?`, {
    code: 'uiczwge',
    game,
    channel: ConstantVals.channelId,
    version: ConstantVals.version,
    userId,
    ext_params: hostText,
    sign: md5(`${game}${userId}${md5Upper(game + settings.realAuthSalt)}`),
    age: parseJson<{ age?: number }>(hostText)?.age ?? UNKNOWN_AGE,
  });
  return parseJson<Verdict>(text);
}
