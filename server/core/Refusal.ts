import { ErrorCode } from '@game/common/proto';

/** Thrown by a handler to say no: the player is shown the message. */
export class Refusal extends Error {
  /** For a request that the game itself never sends. */
  static readonly INVALID = '操作失败，请重试';
  /** For an award that isn't reached yet, or is claimed already. */
  static readonly NOT_DUE = '现在还不能领取';
  /** Like `NOT_DUE`, where unclaimed awards are mailed: the player may have pressed at that very moment. */
  static readonly NOT_DUE_OR_MAILED = '现在不能领取，到期未领的奖励已发至邮箱';
  /** For goods that would be of no use to their buyer. */
  static readonly OWNED = '已永久拥有，如未激活请到背包中使用';

  constructor(
    message: string,
    readonly code: number = ErrorCode.USER_DEF_ERROR,
  ) {
    super(message);
  }
}

/** Does the deed. Returns the text of its refusal, if there is one. */
export function refusalOf(deed: () => void): string | undefined {
  try {
    deed();
    return undefined;
  } catch (error) {
    if (error instanceof Refusal) return error.message;
    throw error;
  }
}
