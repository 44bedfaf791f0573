/*
 * Draws the logged-in player's record from GameUtil.userInfo onto the hall's labels, sprites and
 * buttons. showPlayer redraws the whole card, while the smaller functions redraw one part for
 * callers that changed only that. The module keeps no state, so whoever alters the record has to
 * call the matching function afterwards.
 */
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { isOn } from '@game/client/util/shorthands';
import type { HallPrefabNodes } from './HallPrefabNodes';

const FACE_SCALE = 0.78;
const BORDER_SCALE = 0.67;
const QZONE_FACE_SIDE = 90;

export const publicId = (): string => `${ConstantVals.SERVERDES}.${GameUtil.userInfo.dwGameID}`;

export function showPlayer(screen: HallPrefabNodes): void {
  const player = GameUtil.userInfo;
  screen.nickName.string = player.szNickName;
  screen.userID.string = publicId();
  screen.level.string = `LV${player.level}`;
  // The bar takes a fraction: 50 experience of 200 fills it to 0.25. A nextExp of 0 would mean a
  // division by zero, so the bar is empty then.
  screen.lvPro.progress = player.nextExp > 0 ? player.dwExperience / player.nextExp : 0;
  GameUtil.newLoadHead(screen, screen.userFace);
  screen.userFace.node.scale = FACE_SCALE;
  showHeadBorder(screen);
  screen.vipLevel.node.active = isOn('feature_vipEnterance');
  void screen.loadSpriteFrame(`/fish/common2/vip_new/${player.newUserMemberOrder}`, screen.vipLevel);
  showBalances(screen);
  showRealNameButton(screen, isOn('feature_isShow_user_aut_card'));
  RedPointManager.setNodeVisibleByKey(screen.firstRechargeFlag.node.name, !player.firstChargeDone);
}

export function showHeadBorder(screen: HallPrefabNodes): void {
  GameUtil.setHeadBorder(screen, screen.headBorder, BORDER_SCALE);
}

/**
 * A caller that leaves out isOffered skips the feature switch, which showPlayer does pass in.
 */
export function showRealNameButton({ realNameBtn, maBtn }: HallPrefabNodes, isOffered = true): void {
  realNameBtn.node.active = isOffered && !GameUtil.userInfo.bRealNameAuth;
  if (!realNameBtn.node.active) maBtn.node.position = realNameBtn.node.position;
}

export function showPhoto(screen: HallPrefabNodes): void {
  if (!GameUtil.userInfo.faceIcon) return;
  GameUtil.newLoadHead(screen, screen.userFace);
  if (MySdk.ins.getIsQzone()) screen.userFace.node.setSize(QZONE_FACE_SIDE, QZONE_FACE_SIDE);
}

function showBalances(screen: HallPrefabNodes): void {
  const { lUserScore, giftCount, greenDiamond, Spar } = GameUtil.userInfo;
  const showsTickets = GameUtil.getTicketIsOpen();
  // A negative score leaves the label with the text it already had.
  if (lUserScore >= 0) screen.userScore.string = MathUtil.addComma(lUserScore);
  if (showsTickets) screen.p_greenDiamonIcon.spriteFrame = screen.p_giftIconSpriteFrame;
  // Tickets and green diamonds share this one label and its icon.
  screen.userGreenDia.string = `${showsTickets ? giftCount : greenDiamond}`;
  screen.crystalLb.string = MathUtil.addComma(Spar);
  const pill = screen.p_greenDiamonIcon.node.parent;
  if (pill) pill.active = true;
}
