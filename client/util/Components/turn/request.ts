import type { Award, Draft, MessageType } from '@game/common/proto';

/** How a reply is read, where it isn't simply the next frame of its command with a list called `awards`. */
export interface Reading<Reply> {
  /** Tells this request's reply from others, where several pages share the command. */
  isOwn?(reply: Reply): boolean;
  awardsOf?(reply: Reply): readonly Award[];
  /** The request goes to the room's server. */
  onGameChannel?: boolean;
}

/** What a turn sends, and how its answer is read. */
export interface Request<Reply = unknown> extends Reading<Reply> {
  cmd: number;
  reply: MessageType<Reply>;
  body: Uint8Array | null;
}

/** Takes its arguments in the order of `askLoginData`. */
export function request<Reply, Body = never>(
  cmd: number,
  reply: MessageType<Reply>,
  bodyType?: MessageType<Body> | null,
  body: NoInfer<Draft<Body>> = {} as Draft<Body>,
  reading: Reading<NoInfer<Reply>> = {},
): Request<Reply> {
  return { cmd, reply, body: bodyType?.encode(body) ?? null, ...reading };
}
