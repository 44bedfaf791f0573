/*
 * Sends the request to use a prop and books what the reply brings. The request takes the game's or
 * the login connection, depending on the scene, and its promise is not handed back. Booking is a
 * separate call that takes the reply, updates score and counts, and answers a list of gains fit
 * for showing. Around these stand a check for props that need a bound phone and the wearing of a
 * newly granted cannon skin.
 */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { USE_OPERATION } from '@game/common/data/props';
import { buildProto, CmdCode, type LoginServerPackageResp } from '@game/common/proto';
import { events } from '@game/engine';
import type { Gain } from './awardLists';

const REQUEST_VERSION = 9;
const AWARD_TAGS = ['DOVA#20160101'];

/**
 * The defaults describe a plain use with the award tags. Note that requestUse passes its own tags,
 * which are empty unless its caller gives some.
 */
export function operationRequest(itemid: number, count: number, operation = USE_OPERATION, kv = AWARD_TAGS) {
  return { itemid, operation, count, selfid: String(GameUtil.userInfo.dwUserID), version: REQUEST_VERSION, kv };
}

/**
 * The setting is read as runs of digits, whatever stands between them, and whole ids are compared:
 * "12,305" holds back 12 and 305, but not 30. A setting without digits holds back nothing.
 */
export function needsBoundPhone(propId: number): boolean {
  const gatedIds: string[] = GameUtil.globalDataInfo.usePropByBindPhone.match(/\d+/g) ?? [];
  return !GameUtil.userInfo.mobilePhone && gatedIds.includes(String(propId));
}

/** The award pop-up's use, which the rest of the game hears of. */
export function sendUse(sender: WebsocketComponent, gain: Gain): void {
  // Emitted before the request goes out, so it says that a use was asked for, not that it
  // succeeded.
  events.emit(ConstantVals.OPENITEMUSE, { cnt: gain.cnt });
  requestUse(sender, gain, AWARD_TAGS);
}

/** Uses the whole count, behind the wait layer. */
export function requestUse(sender: WebsocketComponent, { id, cnt }: Gain, kv: string[] = []): void {
  const request = operationRequest(id, cnt, USE_OPERATION, kv);
  const ask = GameUtil.getIsRoomScene() ? 'askGameData' : 'askLoginData';
  void sender[ask](
    CmdCode.LOGIN_PACK_ITEM_OPT,
    buildProto.LoginServerPackageResp,
    buildProto.LoginServerPackageReq,
    request,
  );
}

/** Books what a use brought, and answers the gains. Without `refreshesScore` the shown score stays as it is. */
export function bookUse(reply: LoginServerPackageResp, refreshesScore: boolean): Gain[] {
  const { addScore, items, score } = reply;
  // Read before the counting and written back after it, so that whatever the counting does to the
  // score is undone when the shown score has to stay.
  const scoreBefore = GameUtil.userInfo.serverScore;
  if (refreshesScore) BackpackManager.refreshHallAllScore(score);
  // An open backpack keeps its own counts.
  if (!PopLayerManger.getPopView(ViewConstantVals.BAG)) bookCounts(reply);
  if (!refreshesScore) BackpackManager.refreshHallAllScore(scoreBefore);
  // Only items matter here: a use that brought nothing but score emits this too.
  if (items.length === 0) events.emit(ConstantVals.HASOPENAWARDPANEL, { bUse: false });
  const gains = items.map(({ id, count }) => ({ id, cnt: count }));
  // The score leads the list as a gain of its own. With an addScore of 500 and one item the answer
  // has two entries; with zero or a negative addScore it has the item alone.
  return addScore > 0 ? [{ id: ConstantVals.PROPDATA_LUCKYSCORE, cnt: addScore }, ...gains] : gains;
}

/**
 * Exactly one of three cases applies. A treasure update takes the place of counting the items one
 * by one, and a use that only cost score has nothing to count, so it just gets a tip.
 */
function bookCounts({ treasureUpdate, items, addScore }: LoginServerPackageResp): void {
  if (treasureUpdate) BackpackManager.refreshTreasureUpdate(treasureUpdate);
  else if (items.length === 0 && addScore < 0) void ResourceLoadUtil.openTips({ str: '使用道具成功' });
  else for (const { id, count } of items) BackpackManager.addBackPackCountAndRefresh(id, count);
}

/** In a room, a prop that grants a cannon skin puts it on. */
export function wearGrantedSkin(sender: WebsocketComponent, propId: number): void {
  // The skin list holds its item ids as text, hence the conversion. Without a list, or with a prop
  // that belongs to no skin, nothing is sent.
  const skin = GameUtil.cannonSkinList?.items.find(({ itemIds }) => itemIds.includes(String(propId)));
  if (!skin || !GameUtil.getIsRoomScene()) return;
  sender.sendGameMsg(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinReq, { skinId: skin.skinId });
}

declare module '@game/engine' {
  interface GlobalEvents {
    OPENITEMUSE: [{ cnt: number }];
    HASOPENAWARDPANEL: [{ bUse: boolean }];
  }
}
