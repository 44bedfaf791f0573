/*
 * Connects the hall to the server's replies and pushes, and turns them into changes of the shared
 * record, red points and nodes. Handlers that redraw from the record write to it first, because
 * the drawing functions take their values from there and not from the reply. Some messages only
 * set off another request: a mail notice asks for the list, and a real-name status asks for the
 * player info, whose reply then redraws the whole card.
 */
import { HonourNobleUtil } from '@game/client/handle/layerScript/HonourNoble/HonourNobleData';
import { isAtEntry, startOver } from '@game/client/handle/layerScript/club/entry/startOver';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Recharge } from '@game/common/data/offers';
import { buildProto, CmdCode, wasSent } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { events, Sprite } from '@game/engine';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, isOn, open, tell } from '@game/client/util/shorthands';
import type { HallPrefabNodes } from './HallPrefabNodes';
import { showHeadBorder, showPlayer } from './playerCard';

const ShareGift = { off: -1, open: 0, taken: 1 };
const _newYearRdPos = { old: { x: 73.4, y: 29.5 }, new: { x: 67.8, y: 49.1 } };

/** The replies and pushes that keep the player's record and the marks on the buttons up to date. */
export function hearReplies(screen: HallPrefabNodes): void {
  // Ties each message type to the parameter of its handler, so a mismatched pair fails to compile.
  // The screen goes along as a second argument, which lets the handlers stand outside this
  // closure; those that draw nothing leave it out.
  function on<Resp>(cmd: number, type: Proto.MessageType<Resp>, handle: (resp: Resp, on: HallPrefabNodes) => void) {
    screen.listen(cmd, type, resp => handle(resp, screen));
  }
  on(CmdCode.NOBLE_QUERY_INFO, buildProto.NobleInfoRes, nobleInfoResp);
  on(CmdCode.LOGIN_SERVER_MAIL_LIST, buildProto.LoginServerMailListResp, mailListResp);
  const askForMail = () => ask(CmdCode.LOGIN_SERVER_MAIL_LIST);
  // Only the arrival of this push matters, so it has no message type: the unread mark is worked
  // out from the full list that is asked for next.
  screen.listen(CmdCode.LOGIN_SERVER_ADVISE_CLIENT_MAIL, null, askForMail);
  // The server doesn't repeat what came while the line was down.
  events.on(ConstantVals.CONNECTION_LOGINSUCESS, askForMail, screen);
  on(CmdCode.QUERY_REALNAME_AUTH_STATUS, buildProto.RealNameAuthResp, realNameStatusResp);
  on(CmdCode.LOGIN_FETCH_PLAYER_INFO, buildProto.LoginServerPlayInfoResp, playerInfoResp);
  on(CmdCode.LOGIN_SERVER_DOUBLE_RECHARGE_STATUS, buildProto.LoginServerDoubleRechargeStatusResp, rechargeStatusResp);
  on(CmdCode.HEAD_BORDER_CHANGE, buildProto.HeadBorderEqChangeResp, headBorderResp);
  on(CmdCode.LABOUR_UNION_CHECK_RESULT, buildProto.LabourUnionApplyRefuseJoinResp, clubJoinInResp);
  on(CmdCode.LABOUR_UNION_KICK_PUSH, buildProto.LabourUnionKickResp, removeClubMemberResp);
  on(CmdCode.SHARING_GIFTS_INFO, buildProto.SharingGiftsInfoResp, shareGiftInfoResp);
  on(CmdCode.PROMOTION_RED_POINT, buildProto.PromotionRedPointResp, inviteGiftRPResp);
  on(CmdCode.NEW_USER_SEVEN_DAY_PAGE_INFO, buildProto.NewUserAwardsResp, newUserSevenDayGiftResp);
}

/** The new-year red packet on the mall's button keeps clear of the first-recharge badge. */
export function showMallRedPack({ newYearRDNode }: HallPrefabNodes, isShown: boolean): void {
  newYearRDNode.active = isShown;
  // The place is chosen anew on each call, also when the node is being hidden. A changed
  // firstChargeDone therefore moves the packet at the next call, not by itself.
  newYearRDNode.position = GameUtil.userInfo.firstChargeDone ? _newYearRdPos.old : _newYearRdPos.new;
}

function nobleInfoResp({ show, lv, rp }: Proto.NobleInfoRes, screen: HallPrefabNodes): void {
  const { icon } = HonourNobleUtil.getNobleInfoByLv(lv);
  // One assignment sets both the node and the shared entrance state, so the two can't drift apart
  // here.
  screen.nobleNode.active = HonourNobleUtil.NobleEntranceState = show;
  RedPointManager.setNodeVisibleByKey('nobleRp', rp);
  if (show && icon) void screen.loadSpriteFrame(icon, screen.nobleNode.get('icon', Sprite));
}

function mailListResp({ maildesc }: Proto.LoginServerMailListResp): void {
  // An empty list has no unread mail, so it clears the mark.
  const hasUnread = maildesc.some(({ read }) => !read);
  RedPointManager.setNodeVisibleByKey('RD_ROOM_Mail', hasUnread);
}

function realNameStatusResp({ flag, authAwardDesc }: Proto.RealNameAuthResp): void {
  GameUtil.globalDataInfo.realNameAwardInfo = authAwardDesc;
  // The flag has to be in the record before the player info is asked for: playerInfoResp reads it
  // for the red point, and showPlayer for the real-name button.
  GameUtil.userInfo.bRealNameAuth = flag;
  ask(CmdCode.LOGIN_FETCH_PLAYER_INFO);
}

function playerInfoResp({ mobilephone, level, exp, nextexp }: Proto.LoginServerPlayInfoResp, screen: HallPrefabNodes) {
  // The reply's exp and nextexp are stored under the names that showPlayer reads, so this must
  // come before the redraw below.
  Object.assign(GameUtil.userInfo, { level, dwExperience: exp, nextExp: nextexp });
  const [asksPhone, asksName] = [isOn('room_bindPhone'), isOn('feature_isShow_user_aut_card')];
  // One finished way is enough. With both switches on, a player with a confirmed real name but no
  // phone counts as secured and gets no mark. With both switches off there is nothing to ask for,
  // so the mark stays hidden as well.
  const isSecured = (asksPhone && mobilephone !== '') || (asksName && GameUtil.userInfo.bRealNameAuth);
  RedPointManager.setNodeVisibleByKey('RD_ROOM_UserCenter', (asksPhone || asksName) && !isSecured);
  showPlayer(screen);
}

function rechargeStatusResp({ inProcess }: Proto.LoginServerDoubleRechargeStatusResp, screen: HallPrefabNodes): void {
  // During a triple recharge the packet is left as it is, neither shown nor hidden.
  if (inProcess !== Recharge.triple) showMallRedPack(screen, GameUtil.globalDataInfo.newYearRD);
}

function headBorderResp({ borderId, stage }: Proto.HeadBorderEqChangeResp, screen: HallPrefabNodes): void {
  // showHeadBorder receives only the screen, so the new border must be in the record before the
  // call.
  GameUtil.userInfo.headIconBorder = { id: borderId, stage };
  showHeadBorder(screen);
}

function clubJoinInResp({ result, labourUnionName }: Proto.LabourUnionApplyRefuseJoinResp): void {
  // The result is the index into the pair: 0 is a refusal, 1 an acceptance. Any other number finds
  // no text and falls back to an empty one.
  tell([`您的申请被${labourUnionName}拒绝`, `您申请加入${labourUnionName}已通过`][result] ?? '');
  // A member can't join what the open view offers.
  if (result === 1 && isAtEntry()) startOver();
}

function removeClubMemberResp({ chairmanName }: Proto.LabourUnionKickResp): void {
  open(ViewConstantVals.CLUBJOINFASTTIP, { type: 'bremove', clubName: chairmanName });
}

function shareGiftInfoResp(gift: Proto.SharingGiftsInfoResp): void {
  const state = GameUtil.globalDataInfo;
  // Only the three known states touch the flag: 0 sets it, -1 and 1 clear it, and an unknown
  // status leaves the earlier value.
  if (Object.values(ShareGift).includes(gift.status)) state.bShowShareGiftLayer = gift.status === ShareGift.open;
  // This comes after the flag is cleared, so a switched-off gift is still recorded as off. A taken
  // gift goes on, and its award and share texts are stored.
  if (gift.status === ShareGift.off) return;
  if (!wasSent(gift, 'itemId') || !wasSent(gift, 'itemCount')) return tell('分享有礼数据为空');
  state._shareGiftAward.push({ id: gift.itemId, cnt: gift.itemCount });
  state.shareGiftTitleStr = gift.titleArr;
  state.shareGiftUrlStr = gift.urlArr;
}

function inviteGiftRPResp({ show }: Proto.PromotionRedPointResp, screen: HallPrefabNodes): void {
  // One of them shows while the panel with the other is folded.
  for (const dot of [screen.inviteGiftRP, screen.p_freeIconNode.get('freeRp')]) dot.active = show > 0;
}

function newUserSevenDayGiftResp({ days }: Proto.NewUserAwardsResp): void {
  GameUtil.globalDataInfo.nSevenDayGiftIndex = days;
}
