/*
 * Carries server replies that concern the whole room to the state or the layer that must react. A
 * recommended room is stored, and entered only while a move is wanted. Wing and cannon changes
 * share one handler, which puts the player's own chair into the event it emits.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type RecommendRoomResp, type UseCannonSkinResp } from '@game/common/proto';
import { events } from '@game/engine';
import { CannonData } from '../cannon/CannonData';
import type { GameSceneHandle } from '../GameSceneHandle';
import { WingCommonConfig } from '../wing/WingConstanVals';

/** Replies that concern the whole room rather than one of its layers. */
export function listenForRoomPushes(scene: GameSceneHandle): void {
  scene.listen(CmdCode.LOGIN_SERVER_CHARGE_TOOL_AWARD, null, () => LoginManger.queryLeftActList());
  scene.listen(CmdCode.GAMEROOM_RECOMMEND, buildProto.RecommendRoomResp, followRecommendation);
  scene.listen(CmdCode.CANNON_WING_ONOFF, buildProto.UseCannonSkinResp, changeEquipment);
  // The room takes this answer itself: after a lost line it comes late, and the list that asked may be closed.
  scene.listen(CmdCode.CANNON_SKIN_USE, buildProto.UseCannonSkinResp, reply =>
    changeEquipment({ ...reply, equipType: WingCommonConfig.cannon }),
  );
}

function followRecommendation(resp: RecommendRoomResp): void {
  // Stored before the check below, so the recommendation is kept even when no move is wanted.
  GameUtil.globalDataInfo.commendRoomResp = resp;
  if (!GameUtil._goToRoom) return;
  if (GameUtil.sitsIn(resp.h5RoomName)) {
    return void ResourceLoadUtil.openTips({ str: '您当前已在房间内!', closeLoading: true });
  }
  const room = GameUtil.getRoomInfoForName(resp.h5RoomName);
  // A name that matches no known room ends here quietly, with no login and no tip.
  if (room) LoginManger.sendGameLgin(room.gameServerId, ConstantVals.GAME_TYPE_NORMAL, room.roomName);
}

function changeEquipment({ equipType, skinId, cannonStage, skins }: UseCannonSkinResp): void {
  const { chairId } = GameUtil.userInfo;
  if (equipType === WingCommonConfig.wing) events.emit(ConstantVals.CALL_WING_CHANGE_WING, { type: skinId, chairId });
  // A cannon answer without a skin id changes nothing, whereas the wing event above goes out even
  // for id 0.
  if (equipType !== WingCommonConfig.cannon || !skinId) return;
  const seat = GameUtil.globalDataInfo.siteDownRespInfo.get(chairId);
  // The custom parts are put on the seat before the event goes out, so its listeners can already
  // read them there. A missing seat skips only this step.
  if (seat && CannonData.instance.getCannonIsCustomBuild(GameUtil.subCannonId(skinId))) seat.customSkins = skins;
  events.emit(ConstantVals.CALL_CANNON_CHANGE_CANNON, { type: skinId, cannonStage, chairId });
}
