/** A fish that is worth this much or more is a prize fish: its catch feeds the prize pool. */
export const PRIZE_FISH_WORTH = 30;

export const STAGE_NUMERALS = ['一', '二', '三', '四', '五'];

/** Every stage has a prize for each card. */
export const CARD_COUNT = 6;
