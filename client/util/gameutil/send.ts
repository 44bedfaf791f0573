/*
 * Encodes a request with its message type and passes it to the login or the game socket; without a
 * type, no body goes along.
 */
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import type { Draft, MessageType } from '@game/common/proto';

export function tellLoginServer<Req>(cmd: number, type?: MessageType<Req>, record: NoInfer<Draft<Req>> = {}): void {
  WebSocketUtil.sendLoginMsg(cmd, type?.encode(record));
}

export function tellGameServer<Req>(cmd: number, type?: MessageType<Req>, record: NoInfer<Draft<Req>> = {}): void {
  WebSocketUtil.sendGameMsg(cmd, type?.encode(record));
}
