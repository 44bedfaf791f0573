/*
 * Builds and removes seats from the server's chair messages. A message that seats somebody goes
 * through addCannon, which fills a new Cannon, files the reply under its chair in siteDownRespInfo
 * and hands the seat to the layer; fillPanel then sends the player's details on as an event. That
 * map is shared state: a later arrival is compared with it, a skin change writes to it, and a
 * departure deletes from it. The other chair's number is set here through showOtherChair, so that
 * the waiting node changes along with it.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import {
  buildProto,
  CmdCode,
  type GameServerEnterRoomResp,
  type GameServerUserInfo,
  type OtherUseCannonSkinResp,
} from '@game/common/proto';
import { events } from '@game/engine';
import { banOwnFire } from '../../fishKinds/banOwnFire';
import { Cannon } from '../Cannon';
import { CannonData, CannonStateEnum } from '../CannonData';
import type { CannonLayer } from '../CannonLayer';
import type { PanelInfo } from '../seatEvents';
import { creatCannonEnterRoomEff } from './entranceEffect';

type SeatReply = GameServerEnterRoomResp;

const NO_CHAIR = -1;
const IN_BOSS_INSTANCE = 1;

/** Who sits where: builds and removes the two seats as the server tells. */
export class Seating {
  constructor(private readonly layer: CannonLayer) {}

  listen(): void {
    const { layer } = this;
    // A reply without gameserver is dropped here, so the handlers below can count on a player.
    const onSeat = (cmd: number, seat: (reply: SeatReply, player: GameServerUserInfo) => void) =>
      layer.listen(cmd, buildProto.GameServerEnterRoomResp, reply => reply.gameserver && seat(reply, reply.gameserver));

    for (const cmd of [CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, CmdCode.GAME_SERVER_MATCH_SIT_DOWN]) {
      onSeat(cmd, (reply, player) => this.reciveMySiteDown(reply, player));
    }
    for (const cmd of [CmdCode.GAMESERVER_CHAIRREQ, CmdCode.GAME_USER_INFO]) {
      onSeat(cmd, (reply, player) => this.createOtherCannon(reply, player));
    }
    // Of the messages that seat the other player, this one alone plays the entrance; the two above
    // just put the seat there.
    onSeat(CmdCode.GAMESERVER_OTHERENTERROOM, (reply, player) => {
      void creatCannonEnterRoomEff(layer, this.createOtherCannon(reply, player));
    });
    for (const cmd of [CmdCode.GAMESERVER_OTHERSTANDUP, CmdCode.GAMESERVER_LIVEROMM]) {
      layer.listen(cmd, buildProto.GameServerStandUpResp, ({ chairid }) => this.otherPlayerStandUp(chairid));
    }
    layer.listen(CmdCode.GAMESERVER_OTHER_CHANGE_CANNON_SKIN, buildProto.OtherUseCannonSkinResp, changeOtherSkin);
    // The skin message serves for wings too, so skinId carries a wing here.
    layer.listen(CmdCode.CANNON_WING_CHANGE, buildProto.OtherUseCannonSkinResp, ({ skinId }) => {
      events.emit(ConstantVals.CALL_WING_CHANGE_WING, { type: skinId, chairId: GameUtil.userInfo.chairIdOther });
    });
  }

  private reciveMySiteDown(reply: SeatReply, player: GameServerUserInfo): void {
    const { layer } = this;
    const { userInfo } = GameUtil;
    userInfo.chairId = player.wChairID;
    userInfo.lUserScore = player.lScore;
    userInfo.headIconBorder = { id: player.headBorderId, stage: player.headBorderStage };
    // The larger figure wins, so a reply can't take back experience already counted: 500 here and
    // 480 in the reply stay 500.
    userInfo.experience = Math.max(userInfo.experience, player.dwExperience);
    // What an earlier stay or connection left behind.
    layer.bankRuptcy = false;
    events.emit(ConstantVals.NOTIFY_BANKRUPTCY, false);
    // The other player's reply may have come first. His seat then stands already, and resetting
    // the chair would bring the waiting node back beside him.
    if (!layer.m_pTopCannon) this.showOtherChair(NO_CHAIR);

    const seat = this.addCannon(reply, player, false);
    if (reply.fishScene !== 0) waitForFormation();
    layer.skillButton.addCannonSkillBtn(seat.nCannonType);
    layer.sendGameMsg(CmdCode.GET_FISH_WORDS);
    events.emit(ConstantVals.GAME_USER_ME_SITE_DOWN);
    fillPanel(player, player.cbMemberOrder);
    void creatCannonEnterRoomEff(layer, seat);
    layer.reqNobleLockInfo();
    layer.reqOtherPlayerMsg();
    // The first shot steps a kept multiple down to one that the score pays for.
    if (player.lScore < reply.minCanoon) seat.showBankRuptcyNode(true);
  }

  private createOtherCannon(reply: SeatReply, player: GameServerUserInfo): Cannon {
    // Read before addCannon, which overwrites the entry of this chair with the new reply.
    const former = GameUtil.globalDataInfo.siteDownRespInfo.get(player.wChairID)?.gameserver;
    this.showOtherChair(player.wChairID);
    // Somebody else has left while the line was down, and nothing of his may pass for this player's.
    if (former && former.dwUserID !== player.dwUserID) events.emit(ConstantVals.OTHER_CHAIR_FREE, { value: true });
    const seat = this.addCannon(reply, player, true);
    this.layer.setNobleLockView(false);
    // Two member orders can come with the other player and the higher one counts: 3 and 5 show as
    // 5. The own panel takes cbMemberOrder alone.
    fillPanel(player, Math.max(player.cbMemberOrder, player.newCbMemberOrder));
    // Has to follow the event above that may have called the chair free, or the chair would still
    // count as free with the new player on it.
    events.emit(ConstantVals.OTHER_CHAIR_FREE, { value: false });
    if (reply.userStatus === IN_BOSS_INSTANCE) this.layer.setCannonState(CannonStateEnum.HAOSHAN_EXTRA, false);
    return seat;
  }

  private addCannon(reply: SeatReply, { wChairID }: GameServerUserInfo, isTop: boolean): Cannon {
    const { layer } = this;
    const seat = layer.cannon.instantiate().component(Cannon);
    seat.bIsTop = isTop;
    seat.chairId = wChairID;
    // Only the top seat can be marked so; the own seat stays false whatever the reply says.
    seat.isAndroid = isTop && reply.isandroid;
    seat.nCannonType = GameUtil.subCannonId(reply.cannonSkin);
    seat.nCannonStage = reply.cannonStage;
    seat.nWingType = GameUtil.subWingId(reply.wing);
    seat.enterRoomResp = reply;
    GameUtil.globalDataInfo.siteDownRespInfo.set(wChairID, reply);
    // The seat is complete and its reply filed before the layer gets it, so nothing that the layer
    // reads from it is still a default.
    layer.putSeat(seat);
    return seat;
  }

  private otherPlayerStandUp(leftChair: number): void {
    // Both are read first, because showOtherChair sets chairIdOther to -1 at the end while the
    // events still have to name the chair being cleared.
    const { chairId, chairIdOther } = GameUtil.userInfo;
    events.emit(ConstantVals.SKILL_CLEAR_OTHER_LOCKING);
    events.emit(ConstantVals.SKILL_CLEAR_OTHER_DURATION);
    events.emit(ConstantVals.CALL_CANNON_DESTORY, { chairId: chairIdOther });
    events.emit(ConstantVals.OTHER_CHAIR_FREE, { value: true });
    events.emit(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS);
    events.emit(ConstantVals.CONTINUEMISSILE_NOTIFY_OTHER_STANDUP, chairIdOther);
    GameUtil.clearOtherPeopleScoreAnimList(chairId);
    GameUtil.globalDataInfo.siteDownRespInfo.delete(leftChair);
    this.showOtherChair(NO_CHAIR);
    this.layer.reqNobleLockInfo();
  }

  /**
   * NO_CHAIR brings up the waiting node and clears the state of the other side. A real chair hides
   * the node and leaves the state alone.
   */
  private showOtherChair(chairId: number): void {
    const { layer } = this;
    GameUtil.userInfo.chairIdOther = chairId;
    if (layer.waitingNode) layer.waitingNode.active = chairId === NO_CHAIR;
    if (chairId === NO_CHAIR) layer.setCannonState(CannonStateEnum.NONE, false);
  }
}

/**
 * The caller works out vip, since the own and the other player get it by different rules.
 */
function fillPanel(player: GameServerUserInfo, vip: number): void {
  events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, {
    chairId: player.wChairID,
    head: player.wFaceID,
    faceIcon: player.customFaceIcon,
    nickName: player.szNickName,
    score: player.lScore,
    exp: player.dwExperience,
    iconBorderType: player.iconBorderType,
    vip,
  } satisfies PanelInfo);
}

/** The player came in during a formation that he can't see. The fish layer ends the wait. */
function waitForFormation(): void {
  GameUtil.globalDataInfo.bFishArrayIng = true;
  banOwnFire('wave', true);
  open(ViewConstantVals.INFISHARRAYVIEW);
}

/**
 * addCannon gave the seat the same reply object that the map holds, so customSkins written here
 * shows in both. It is written before the event, so that handlers building the new cannon find the
 * new parts.
 */
function changeOtherSkin({ skinId, cannonStage, skins }: OtherUseCannonSkinResp): void {
  const chairId = GameUtil.userInfo.chairIdOther;
  const type = GameUtil.subCannonId(skinId);
  const reply = GameUtil.globalDataInfo.siteDownRespInfo.get(chairId);
  if (reply && CannonData.instance.getCannonIsCustomBuild(type)) reply.customSkins = skins;
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { type, cannonStage, chairId });
}
