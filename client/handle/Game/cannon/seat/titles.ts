/*
 * Asks the server for the title of the bottom seat's player and hands what it pushes to the seat's
 * title node. Query and answer share one command, and no query goes out while a title is shown.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, type ChengJiuPushTitleResp, CmdCode } from '@game/common/proto';
import type { Cannon } from '../Cannon';

/** Shows the titles that the server names for the seat's player. */
export function followTitles(seat: Cannon): void {
  seat.hear(ConstantVals.SHOW_CANNON_SKIN_BUFF, () => sendQueryChengJiuChengHao(seat, 0));
  seat.listen(CmdCode.CHENG_JIU_PUSH_TITLE, buildProto.ChengJiuPushTitleResp, it => reciveChengJiuPushTitle(seat, it));
}

export function sendQueryChengJiuChengHao(seat: Cannon, delaySeconds: number): void {
  if (seat.bIsTop || seat.p_chenghaoNode?.hasTitle) return;
  seat.scheduleOnce(() => seat.sendGameMsg(CmdCode.CHENG_JIU_PUSH_TITLE), delaySeconds);
}

function reciveChengJiuPushTitle(
  seat: Cannon,
  { chairId, nickname, titleId, hisTitleId }: ChengJiuPushTitleResp,
): void {
  const { bIsTop, p_chenghaoNode: title } = seat;
  // The top seat is matched by nickname, the bottom one by chair.
  const isNamed = bIsTop ? nickname === seat.enterRoomResp.gameserver?.szNickName : chairId === seat.chairId;
  // At the top seat a historic title takes precedence, even when titleId is 0.
  if (bIsTop && hisTitleId > 0) void title?.setTitleId(titleId, false, hisTitleId);
  else if (isNamed && titleId > 0) void title?.setTitleId(titleId, !bIsTop);
}
