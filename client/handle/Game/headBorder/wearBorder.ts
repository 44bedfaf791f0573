import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BorderOpt } from '@game/common/data/profile';
import { buildProto, CmdCode } from '@game/common/proto';

/** Puts a head border on. If the answer is lost it asks once more, which does no harm. */
export function wearBorder(owner: WebsocketComponent, borderId: number, refresh: () => void): void {
  const body = { opt: BorderOpt.WEAR, borderId };
  const again = () => owner.sendLoginMsg(CmdCode.HEAD_BORDER_OPT, buildProto.HeadBorderOpt, body);
  const noContent = buildProto.HeadBorderEqChangeResp;
  void playTurn(owner, request(CmdCode.HEAD_BORDER_OPT, noContent, buildProto.HeadBorderOpt, body), {
    onLost: again,
    refresh,
  });
}
