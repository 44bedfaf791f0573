/*
 * Serves both storage views: `compose` sends an order and deals with its reply, and `showMaterial`
 * draws a prop's icon and, if asked, its name. The order is made by `request` and handed to
 * `playTurn` along with the steps for showing and refreshing.
 */
import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Label, Sprite } from '@game/engine';
import type { RoseFinchComposeType } from './RoseFinchConstanVals';

/** One composition: shows what it made, or else calls `onFailure`, and asks for the storage's page again. */
export function compose(
  view: WebsocketComponent,
  composeType: RoseFinchComposeType,
  reqCount: number,
  onFailure?: () => void,
): void {
  // A reply counts as this order's only if its type matches, so that a bomb's result is not taken
  // for a thunder's.
  const order = request(
    CmdCode.ZHU_QUE_COMPOSE,
    buildProto.ZhuQueComposeBombResp,
    buildProto.ZhuQueComposeReq,
    { composeType, reqCount },
    { onGameChannel: true, isOwn: reply => reply.composeType === composeType },
  );
  void playTurn(view, order, {
    // A count of 0 means that nothing was made. A caller without `onFailure`, such as the bomb
    // view, then shows nothing.
    present: (_, { getItemId: id, getItemCount: count }) =>
      count > 0 ? GameUtil.GetReward([{ id, count }]) : onFailure?.(),
    refresh: () => view.sendGameMsg(CmdCode.ZHU_QUE_WU_KU_PAGE),
  });
}

/** A tap on the icon describes the prop. */
export function showMaterial(view: WebsocketComponent, propId: number, icon: Sprite, name?: Label): void {
  // The icon is not waited for, so the name can stand there before it.
  void BackpackManager.setSpriteFrameForItemId(view, propId, icon, true);
  if (name) name.string = BackpackManager.getPropNameForId(propId);
}
