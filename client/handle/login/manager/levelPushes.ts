import { BackpackManager } from '@game/client/util/BackpackManager';
import { countsOf, inTurn } from '@game/client/util/shorthands';
import { readableTip } from '@game/client/util/tips/briefTip';
import { events } from '@game/engine';
import {
  buildProto,
  CmdCode,
  type LoginServerPlayInfoResp,
  type ModuleUnlockResp,
  type PushLevelUpMsg,
} from '@game/common/proto';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM, UNLOCK_NEW_MODEL_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { advanceGuideToLevel, offerNewsOfLevel } from './guidePushes';
import { push, type Push } from './push';

const { ROOM_BAI, ROOM_QIAN, ROOM_WAN, ROOM_MATCH, ROOM_CLUB, ROOM_PRIVATE } = UNLOCK_NEW_MODEL_ENUM;
const CANNON_ROOMS = [ROOM_BAI, ROOM_QIAN, ROOM_WAN];
const HIGHER_MULTIPLE = '升级后炮倍提高了：每炮用豆更多，捕到鱼奖励也更多\n点“-”可以调低';
/** Modules that are announced one at a time, each with the test of whether the player can see it. */
const OTHER_MODULES: Partial<Record<number, () => unknown>> = {
  [ROOM_MATCH]: () => true,
  [ROOM_CLUB]: () => GameUtil.getFeatureShow(ConstantVals.room_isShow_club) && GameUtil.userInfo.isClubMember,
  [ROOM_PRIVATE]: () => GameUtil.getFeatureShow(ConstantVals.room_privateroom_btn),
};

/** Experience, levels, and what they unlock. */
export const levelPushes: Push[] = [
  push(CmdCode.PUSH_LEVEL_UP, buildProto.PushLevelUpMsg, onLevelUp),
  push(CmdCode.MODULE_UNLOCK_INFO_PUSH, buildProto.ModuleUnlockResp, announceUnlocks),
  push(CmdCode.PUSH_EXP_OTHERPLAYER, buildProto.PushExpResp, ({ userID, experience }) => {
    const { dwUserID, chairId, chairIdOther } = GameUtil.userInfo;
    if (userID === dwUserID) GameUtil.userInfo.experience = experience;
    const seat = userID === dwUserID ? { chairId } : { exp: experience, chairId: chairIdOther };
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, seat);
  }),
  push(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp, takePlayerInfo),
];

function takePlayerInfo({ level, nextexp, exp: inLevel, mobilephone }: LoginServerPlayInfoResp): void {
  // The reply counts experience from the start of the level, a seat from the very start.
  const passed = GameUtil.getLevelArray().slice(0, level);
  const exp = passed.reduce((sum, { xp }) => sum + Number(xp), inLevel);
  Object.assign(GameUtil.userInfo, { nextExp: nextexp, experience: exp, mobilePhone: mobilephone });
  events.emit(ConstantVals.UPDATEUSERINFO);
  events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { exp, chairId: GameUtil.userInfo.chairId });
}

const ownSeat = () => GameUtil.globalDataInfo.siteDownRespInfo.get(GameUtil.userInfo.chairId);

/** At the largest multiple, a step up would lead round to the smallest. */
function hasLargestMultiple(): boolean {
  const seat = ownSeat();
  return seat !== undefined && seat.nowCannoon >= (seat.cannonMulti.at(-1) ?? seat.maxCanoon);
}

/**
 * Tells a newcomer of his first higher multiple, since each shot costs more from then on. The seat may refuse it, as
 * while an armed crab fires.
 */
function tellOfRise(): void {
  const before = ownSeat()?.nowCannoon ?? Infinity;
  const hasRisen = () => (ownSeat()?.nowCannoon ?? 0) > before;
  inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => hasRisen() && readableTip(HIGHER_MULTIPLE), true);
}

/** Raises the cannon's multiple with the level. At level 2 the guide has the player do it. */
export function checkCannonMultiple(level: number): void {
  const table = ConstantVals.LEVEL_LIMIT_MIN_CANNON_MULTIPLE;
  const isListed = level <= table.limitLevel && level in table;
  const { bNewPlayerGuide: isGuided } = GameUtil.globalDataInfo;
  if (isListed && level === 2 && isGuided) return;
  if (hasLargestMultiple()) return;
  if (level === (isGuided ? 3 : 2)) tellOfRise();
  events.emit(ConstantVals.CALL_ADD_OR_REDUCE_MULTIPLE, {
    addORReduce: true,
    ...(!isListed && { levelUpChangeCannon: true }),
  });
}

function onLevelUp(message: PushLevelUpMsg): void {
  const { newLevel } = message;
  GameUtil.userInfo.level = newLevel;
  if (message.awards) {
    countProps(message);
    GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.LEVELUP, () => showLevelAwards(message));
  } else {
    applyLevel(newLevel);
    offerNewsOfLevel(newLevel);
  }
  if (newLevel >= ConstantVals.UNLOCK_PRIZE_POOL_LEVEL) events.emit(ConstantVals.LOCKJBP);
  advanceGuideToLevel(newLevel);
  events.emit(ConstantVals.REFRESH_ROOM_EVENT);
}

/** Counts the props now, since the celebration may have to wait. Outside a room the counts are asked for anew. */
function countProps({ awards }: PushLevelUpMsg): void {
  if (!GameUtil.getIsRoomScene()) return;
  for (const [id, count] of countsOf(awards)) BackpackManager.addBackPackCountAndRefresh(id, count);
}

function showLevelAwards({ newLevel, awards, gold }: PushLevelUpMsg): void {
  const list = countsOf(awards).map(([itemId, count]) => ({ itemId, count }));
  if (gold !== 0) list.unshift({ itemId: ConstantVals.PROPDATA_LUCKYSCORE, count: gold });
  // What the level opens is told of afterwards.
  void PopLayerManger.popView(ViewConstantVals.LEVELUPVIEW, { lv: newLevel, awards: list }).then(() =>
    offerNewsOfLevel(newLevel),
  );
  applyLevel(newLevel);
}

function applyLevel(level: number): void {
  checkCannonMultiple(level);
  events.emit(ConstantVals.UPDATEUSERINFO);
  events.emit(ConstantVals.REFRESH_ROOM_EVENT);
}

function announceUnlocks({ moduleIdList }: ModuleUnlockResp): void {
  if (GameUtil.globalDataInfo.bNewPlayerGuide) return;
  const announced: number[] = [];
  for (const id of moduleIdList) {
    const isCannonRoom = CANNON_ROOMS.includes(id);
    if (!isCannonRoom && !OTHER_MODULES[id]?.()) continue;
    if (isCannonRoom || announced.length === 0) announced.push(id);
    else GameUtil.globalDataInfo.pushUnlockPool(id);
  }
  if (announced.length === 0) return;
  GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, () => {
    GameUtil.queryGameRoomReCommend();
    void PopLayerManger.popView(ViewConstantVals.UNLOCKMODULEVIEW, announced);
  });
}
