/** What client and server both know of the sea-god road. */

/** The state of a stop of the voyage: failed, locked, under way, claimable or completed. */
export const SeaGodTaskStatusType = { FAILED: -1, NONE: 0, GOING: 1, CANGET: 2, GONE: 3 } as const;

/** What is done about a treasure hunt. To hurry is to end it at once. */
export const HuntOption = { BEGIN: 1, HURRY: 2, CLAIM: 3 } as const;
/** The seconds left where no fleet is out. */
export const NO_HUNT = -1;

export const WishOption = { HEARTS: 1, DIAMONDS: 2, BOX: 3 } as const;
/** How many wishes a request for hearts is about. */
export const HeartWishes = { ONE: 1, TEN: 2 } as const;
