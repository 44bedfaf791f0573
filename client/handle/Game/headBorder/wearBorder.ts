import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { BorderOpt } from '@game/common/data/profile';
import { buildProto, CmdCode } from '@game/common/proto';

/** Puts a head border on. If the answer is lost it asks once more, which does no harm. */
export function wearBorder(owner: WebsocketComponent, borderId: number, refresh: () => void): void {
  const { HEAD_BORDER_OPT: cmd } = CmdCode;
  const [noContent, bodyType, body] = [
    buildProto.HeadBorderEqChangeResp,
    buildProto.HeadBorderOpt,
    { opt: BorderOpt.WEAR, borderId },
  ];
  void playTurn(owner, request(cmd, noContent, bodyType, body), {
    onLost: () => owner.sendLoginMsg(cmd, bodyType, body),
    refresh,
  });
}
