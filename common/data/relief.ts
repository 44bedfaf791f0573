/** A player who owns this much, the bank included, is not poor. In the server's units. */
const ENOUGH_TO_PLAY = 5000;

/** Whether a player who has run out is sent to his bank, and gets no relief. */
export const canLiveOnBank = (score: number, bank: number): boolean => bank > 0 && score + bank >= ENOUGH_TO_PLAY;

/** What sharing has brought. */
export const ShareResult = { nothing: 0, gold: 1 } as const;
