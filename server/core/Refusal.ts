import { ErrorCode } from '@game/common/proto';

/** Thrown by a handler to say no: the player is shown the message. */
export class Refusal extends Error {
  constructor(
    message: string,
    readonly code: number = ErrorCode.USER_DEF_ERROR,
  ) {
    super(message);
  }
}
