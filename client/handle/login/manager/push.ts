import type { MessageType } from '@game/common/proto';
import type { FrameExt } from '@game/client/mesgutil/FBMessage';
import type { LoginManger } from '../LoginManger';

export type FrameExtra = FrameExt | null;
type Handler<T> = (message: T, manager: LoginManger, ext: FrameExtra) => unknown;

/** A command that the login manager listens to for the whole run. */
export interface Push {
  cmd: number;
  handle: Handler<Uint8Array | null>;
}

export function push<T>(cmd: number, type: MessageType<T>, handle: Handler<T>): Push {
  return { cmd, handle: (body, manager, ext) => handle(type.decode(body), manager, ext) };
}

/** A command whose body is not decoded. */
export function signal(cmd: number, handle: Push['handle']): Push {
  return { cmd, handle };
}
