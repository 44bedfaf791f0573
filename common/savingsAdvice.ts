/** Ends the refusal of a price that the player's savings would pay. Clients then open the bank. */
export const SAVINGS_ADVICE = '您的银行存款足够，请先取出';
