/*
 * Tells the server that the player goes on as a guest and, outside the login scene, shows him a
 * notice; the enter types let the real-name view decide whether closing it leads here.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { CmdCode } from '@game/common/proto';

/** Why the real-name view is open, which decides what closing it means. */
export const EnterType = { advised: 'tip1', required: 'tip2' } as const;

const GUEST_TEXT =
  '您未进行实名认证或实名认证失败，接下来会以游客身份进行游戏；为了您的账号安全，请尽快进行实名认证；祝您游戏开心，生活愉快！';

export function goOnAsGuest(): void {
  WebSocketUtil.sendLoginMsg(CmdCode.REALNAME_ENTER_GUEST);
  if (GameUtil.getIsLoginScene()) return;
  void PopLayerManger.popView(ViewConstantVals.ANTIADDICTIONTIP, { code: -1, msg: GUEST_TEXT, countDown: 5 });
}
