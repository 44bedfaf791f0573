/**
 * Numbers the event's two requests, `TURN` and `SIGN`, from 1.
 */
export const Option = { TURN: 1, SIGN: 2 } as const;
