/*
 * Holds the names, views and command codes that the play's views share, together with their common
 * checks and actions. Checks such as checkActivityEnd and checkBindPhone take the action as a
 * callback and run it only if nothing stands in the way. Entering a room goes through
 * getRejectEnterReason first, and a refusal is left in the shared record for the view that
 * explains it. Scores and the activity's state are read from that record, while player and room
 * details come from GameUtil.
 */
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals as General } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';
import { host } from '@game/engine';
import { winRed100ExportData, winRedView } from './winRed100ExportData';
import { type RejectReason, winRed100SharedData as shared } from './winRed100SharedData';

export const ENDED = '活动已结束!';
export const BEANS = '幸运豆';
const NOT_OPEN = '未开启';
const BIND_PHONE =
  '<color=#FFFFFF>        为了您的账号安全，请尽快绑定手机。绑定后可获得<color=#00ff00>超值幸运豆</color>奖励</c>';

/**
 * The order of the keys matters: a room's position here is its index in enterRoom, in the unlock
 * levels and in the red-point keys. For example 百 is at index 1, so its key is room_red_env_2.
 */
const roomName = { xinshou: '新', baipao: '百', qianpao: '千', wanpao: '万' };
const roomIndexToSimple = Object.values(roomName);

export const ConstantVals = {
  enterButtonPrefabPath: 'fish/game/winRed100/winRed100ButtonPrefab',
  roomName,
  roomIndexToSimple,
  roomNameToRedPointIndex: Object.fromEntries(
    roomIndexToSimple.map((name, index) => [name, `room_red_env_${index + 1}`]),
  ),
  classicRoomRedPointName: 'room_red_env',
};

export const ViewConstantVals = {
  ...winRed100ExportData.ViewConstantVals,
  ruleLayer: winRed100ExportData.ViewConstantVals.ruleLayer as ViewDescriptor<{ closeCallback?(): void } | undefined>,
  exchangeTipsLayer: winRedView('winRedExchangeTipsLayer', 'exchangeTipsPrefab'),
  awardLayer: winRedView('winRedAwardLayer', 'awardLayerPrefab') as ViewDescriptor<number>,
  rejectEnterTipLayer: winRedView('winRedRejectEnterTipsLayer', 'rejectEnterTipsPrefab'),
};

/** The commands that the play's views send or listen to, all on the game channel. */
export const ProtoType = {
  sitResp: CmdCode.GAMESERVER_ENTERROOM_BYMOBILE,
  cannonChange: CmdCode.GAMESERVER_FISHCHANGECANNON,
  fireResp: CmdCode.GAMESERVER_FISHFIRE,
  draw: CmdCode.DRAW_REDENVELOPES,
  fetchExchangeLayerData: CmdCode.GET_USERROOM_REDENVELOPES_INFO,
  fetchExchangeData: CmdCode.GET_EXCHANGE_AWARD_LIST,
  exchangeItem: CmdCode.EXCHANGE_AWARD,
};

function levelNeededFor(room: string): number {
  const { bpUnlockLevel, qpUnlockLevel, wpUnlockLevel } = GameUtil.getRoomLevelLimit();
  // 千 is at index 2 and gets qpUnlockLevel. An unknown room gives -1, finds no entry and counts as
  // level 0.
  return [0, bpUnlockLevel, qpUnlockLevel, wpUnlockLevel][roomIndexToSimple.indexOf(room)] ?? 0;
}

/** What the views of the win-red-packet play share. */
export const Func = {
  openToast(text: string, time = 0): void {
    void ResourceLoadUtil.openTipsSml(text, { time, isCenter: true });
  },

  // 20 jiao gives "2", or "2.0" with one decimal; balances use the fixed form.
  jiaoToYuanString: (jiao: number, hasOneDecimal = false): string =>
    hasOneDecimal ? (jiao / 10).toFixed(1) : String(jiao / 10),

  /** At 0 or below the player may draw. A multiple that isn't known yet counts as 1. */
  getNeedFireToDraw(): number {
    const { needScore, nowScore, cannon } = shared.filled;
    // Rounded up because a partial shot can't be fired: with 1000 needed, 250 reached and a
    // multiple of 100, 7.5 becomes 8.
    return Math.ceil((needScore - nowScore) / (cannon || 1));
  },

  getChairId: (): number => GameUtil.userInfo.chairId,

  getVipLevel: (): number => GameUtil.userInfo.newUserMemberOrder,

  getCurrentRoomName: (): string => GameUtil._gameRoomName ?? '',

  checkActivityEnd(action: () => unknown): void {
    // An absent record doesn't count as ended, so the action runs.
    if (shared.data?.activityEnd) Func.openToast(ENDED);
    else action();
  },

  /** True once for each player on a device. */
  checkFirst(): boolean {
    const key = `${GameUtil.userInfo.dwUserID}_winRed100`;
    if (host.storage.getItem(key)) return false;
    host.storage.setItem(key, '1');
    return true;
  },

  checkBindPhone(action: () => unknown): void {
    // The action runs at once if the binding feature is off or a phone is known. Otherwise only
    // the message box opens, and the action isn't kept for later.
    if (!GameUtil.getFeatureShow(General.room_bindPhone) || GameUtil.userInfo.mobilePhone) return void action();
    const okCall = () => open(Views.BINDINGPHONE, { isAdComing: true });
    void ResourceLoadUtil.openMessageBlueBox({ str: BIND_PHONE, okCall });
  },

  // Null means the player may enter. A closed room is reported before too few beans, and beans
  // before the level, so only the first obstacle is named.
  getRejectEnterReason(name: string): RejectReason | null {
    const room = GameUtil.getRoomInfoForName(name);
    if (!room) return { type: NOT_OPEN, limit: 0, countDisplayName: '', suffixName: '' };
    const [least, level] = [room.holinglowScore, levelNeededFor(name)];
    if (GameUtil.userInfo.serverScore < least) {
      const shown = PropmultManager.convertNumberByMultRate(least);
      // Rounded up so that the text never understates the need: 12,500 shows as 2万, while exactly
      // 10,000 stays in digits.
      const countDisplayName = shown > 10_000 ? `${Math.ceil(shown / 10_000)}万` : String(shown);
      return { type: BEANS, limit: least, countDisplayName, suffixName: BEANS };
    }
    if (level <= GameUtil.userInfo.level) return null;
    return { type: '等级', limit: level, countDisplayName: String(level), suffixName: '级' };
  },

  enterRoom(index: number): void {
    const name = roomIndexToSimple[index];
    const [room, reason] = [GameUtil.getRoomInfoForName(name), Func.getRejectEnterReason(name)];
    if (!room) return Func.openToast('房间未开启!');
    if (reason) {
      // Stored before the tip view can open, because that view is opened without an argument.
      shared.rejectReason = reason;
      return GameUtil.offerBeans(room.holinglowScore, () => open(ViewConstantVals.rejectEnterTipLayer));
    }
    if (name === Func.getCurrentRoomName()) Func.openToast('已在该房间中!');
    else LoginManger.sendGameLgin(room.gameServerId, General.GAME_TYPE_NORMAL, name);
  },

  openChargeLayer(): void {
    if (GameUtil.userInfo.firstChargeDone) GameUtil.openMall();
    else GameUtil.popFirstChargeGiftView();
  },

  setRedPointOff(): void {
    const { roomNameToRedPointIndex: keys, classicRoomRedPointName } = ConstantVals;
    // Undefined outside the four listed rooms; then only the shared point is recomputed.
    const own = keys[Func.getCurrentRoomName()];
    if (own) RedPointManager.setNodeVisibleByKey(own, false);
    // Read after the room's own point is off, so the classic point stays lit only if another
    // room's is on.
    const isAnyOn = Object.values(keys).some(key => RedPointManager.getRedPointByKey(key));
    RedPointManager.setNodeVisibleByKey(classicRoomRedPointName, isAnyOn);
  },
};
