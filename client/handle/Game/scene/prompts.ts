import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals, POPVIEW_MESSAGE_LIST_ENUM } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { inTurn } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { GAINED } from '@game/client/util/views/turns';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type DuoBaoPushOctopusDeadResp, type RoomRecommendAlertMsg } from '@game/common/proto';
import { act, events } from '@game/engine';
import type { GameSceneHandle } from '../GameSceneHandle';
import { layers } from '../layers';
import { endUnseen, isOver, settleAgain } from '../miniGames/match3/settlement';
import { playInView } from '../playInView';

/** The fish that starts a play dies first. */
const SEASON_PLAY_DELAY = 1;
const OCTOPUS_DELAY = 1.3;

const HOP = act.sequence(act.moveBy(0.2, { x: 0, y: 20 }), act.moveBy(0.2, { x: 0, y: -20 }), act.delay(0.1));
const HOP_SECONDS = 0.5;

const BIND_PHONE_TEXT =
  '<color=#FFFFFF>        由于与渠道方暂停合作，为了您的账号安全，请尽快绑定手机，以防止账号丢失等情况！';

/** The views and tips that the server asks the room to show. */
export function listenForPrompts(scene: GameSceneHandle): void {
  scene.listen(CmdCode.GAME_SERVER_RED_PACK_SEND_REQ, buildProto.GameServerRedPackRuleResp, rule => {
    const open = () => PopLayerManger.popView(ViewConstantVals.GAMESENDREDPACKET, rule);
    // A player who pays in a contest has earned this, too, and sees it in the next scene.
    GameUtil.pushViewToList(POPVIEW_MESSAGE_LIST_ENUM.REDPACK, open, false);
  });
  scene.listen(CmdCode.HIGH_LEVEL_ROOM_RECOMMEND, buildProto.RoomRecommendAlertMsg, advice =>
    adviseRoom(scene, advice),
  );
  scene.listen(CmdCode.JU_BAO_PEN_RAFFLEING, buildProto.JuBaoPenRafflingMsg, ({ disappearDelay }) =>
    showRaffleTip(scene, disappearDelay),
  );
  scene.listen(CmdCode.DUO_BAO_OCTOPUS_DEAD, buildProto.DuoBaoPushOctopusDeadResp, resp => openPalace(scene, resp));
  scene.listen(CmdCode.DUO_BAO_OPPOSITE_PLAY, null, () => layers.effects()?.showOtherDragonTreasure());
  scene.listen(CmdCode.LIN_CHONG_PAGE_DATA, buildProto.SnLinChongPageResp, game =>
    isOver(game)
      ? settleAgain(scene)
      : playSeason(scene, () => playInView(ViewConstantVals.SEASON_1_MATCH3MAIN, game, () => endUnseen(scene))),
  );
  scene.listen(CmdCode.SEASON_ROOM_LZS_SCORE, buildProto.LzsScoreInfoResp, beads =>
    playSeason(scene, () =>
      playInView(ViewConstantVals.SEASON_1_LZSPLAY, beads, async () => {
        scene.sendGameMsg(CmdCode.SEASON_ROOM_LZS_AWARD);
        return [score(beads.score)];
      }),
    ),
  );
  events.on(ConstantVals.NEED_CLOSE_SPECIAL_POPVIEW, closeSpecialViews, scene);
}

/** A season's play, which goes on after a lost line. */
async function playSeason(scene: GameSceneHandle, show: () => Promise<unknown>): Promise<void> {
  const noteEnd = awaitEnd(false);
  await scene.wait(SEASON_PLAY_DELAY);
  await show();
  noteEnd();
}

/**
 * Opens the dragon treasure if the server lists free draws under the room's key. Each new seat asks anew, since the
 * draws that the hall has heard of may be used up. A lost line closes the view, and so does a while in another app.
 */
export function offerFreeDraws(scene: GameSceneHandle, roomKey: number): void {
  scene.listen(CmdCode.DUO_BAO_FREE_COUNT_INFO, buildProto.DuoBaoGetFreeCountInfoResp, ({ roomFreeCountInfos }) => {
    const offer = roomFreeCountInfos.find(({ roomType }) => parseInt(roomType, 10) === roomKey);
    if (!offer) return;
    GameUtil.globalDataInfo.nShowGameDragonTreasureLv = offer.level;
    void PopLayerManger.popView(ViewConstantVals.DRAGONTREASURE, { freeCnt: offer.freeCount, lv: offer.level });
  });
  for (const event of [ConstantVals.GAME_USER_ME_SITE_DOWN, ConstantVals.DRAWSPUTAWAY] as const)
    events.on(event, () => scene.sendLoginMsg(CmdCode.DUO_BAO_FREE_COUNT_INFO), scene);
}

/** An account that a channel has handed over is lost with the device unless it has a phone. */
export function queueBindPhonePrompt(): void {
  if (MySdk.ins.getThirdToOfficial()) inTurn(POPVIEW_MESSAGE_LIST_ENUM.BINDPHONE, askToBindPhone);
}

async function askToBindPhone(): Promise<void> {
  const isDue =
    GameUtil.getFeatureShow(ConstantVals.room_bindPhone) && !GameUtil.userInfo.mobilePhone && GameUtil.getKlBindPhone();
  if (!isDue) return;
  const okCall = () => PopLayerManger.popView(ViewConstantVals.BINDINGPHONE, { isAdComing: true });
  await ResourceLoadUtil.openMessageBlueBox({ str: BIND_PHONE_TEXT, okCall });
}

/** Advice to save beans in a cheaper room lapses if the player buys something before its turn comes. */
function adviseRoom(scene: GameSceneHandle, advice: RoomRecommendAlertMsg): void {
  const { bNewPlayerGuide, siteDownRespInfo } = GameUtil.globalDataInfo;
  if (bNewPlayerGuide) return;
  PopLayerManger.closeView(ViewConstantVals.SENIORROOMTIPSVIEW);
  const leastShot = siteDownRespInfo.get(GameUtil.userInfo.chairId)?.minCanoon ?? 0;
  const isCheaper = (GameUtil.getRoomInfoForName(advice.newRoomName)?.multiple ?? leastShot) < leastShot;
  let isDue = true;
  if (isCheaper) events.on(GAINED, by => (isDue &&= by !== undefined), scene);
  const show = () => isDue && PopLayerManger.popView(ViewConstantVals.SENIORROOMTIPSVIEW, advice);
  inTurn(POPVIEW_MESSAGE_LIST_ENUM.REDPACK, show);
}

/** The other player is drawing from his prize pool: the tip's characters hop in turn until its last second. */
async function showRaffleTip(scene: GameSceneHandle, seconds: number): Promise<void> {
  const { prizePoolTipNode: tip, prizePoolTipArr: labels } = scene;
  tip.active = true;
  scene.scheduleOnce(() => (tip.active = false), seconds);
  for (let hops = 0; hops * HOP_SECONDS < seconds - 1; hops++) {
    const { node } = labels[hops % labels.length];
    // A second tip may catch a character in the air.
    node.stopAllActions();
    node.y = 0;
    await node.perform(HOP);
  }
}

async function openPalace(scene: GameSceneHandle, { freeCount, level }: DuoBaoPushOctopusDeadResp): Promise<void> {
  if (freeCount <= 0) return;
  let isDue = true;
  // After a lost line the new seat offers the draws by itself.
  events.once(ConstantVals.GAME_USER_ME_SITE_DOWN, () => (isDue = false), scene);
  await scene.wait(OCTOPUS_DELAY);
  const enter = async () => {
    if (!isDue) return;
    events.emit(ConstantVals.JUMP_MODULEGUIDE, true);
    GameUtil.globalDataInfo.nShowGameDragonTreasureLv = level;
    await PopLayerManger.popView(ViewConstantVals.DRAGONTREASUREANI);
    events.emit(ConstantVals.JUMP_MODULEGUIDE, false);
  };
  inTurn(POPVIEW_MESSAGE_LIST_ENUM.UNLOCK, enter, true);
}

/** Views that the player can't leave by himself would outlive the connection that they wait on. */
function closeSpecialViews(): void {
  const special = GameUtil.globalDataInfo._sCurrLayerName.filter(view => view.banEscKey);
  // Not the net-cut view: each of its attempts closes the game session, and it must stay to make the next.
  for (const view of special) if (view.name !== ViewConstantVals.LOGINNETCUTVIEW.name) PopLayerManger.closeView(view);
}
