/** The view of the race, at the top of its page. */
export const SCENE_SIZE = [744, 196] as const;

/** Where in it the boat lies. */
export const BOAT_AT = [-70, 6] as const;

/** How far the ripples go before they repeat. */
export const RIPPLE = 124;

export const FLAG_PITCH = 44;
/** How far the flags on the bank go before they repeat. */
export const FLAGS = 3 * FLAG_PITCH;
