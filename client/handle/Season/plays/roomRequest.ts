import { type Reading, request } from '@game/client/util/Components/turn/request';
import type { Draft, MessageType } from '@game/common/proto';

/** A turn's request to the server of the season's room. */
export const roomRequest = <Reply, Body = never>(
  cmd: number,
  reply: MessageType<Reply>,
  bodyType?: MessageType<Body> | null,
  body?: NoInfer<Draft<Body>>,
  reading: Reading<NoInfer<Reply>> = {},
) => request<Reply, Body>(cmd, reply, bodyType, body, { ...reading, onGameChannel: true });
