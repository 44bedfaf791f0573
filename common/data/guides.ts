/** The id under which a guide shows a club's contribution points. */
export const CONTRIBUTION = -2;

/** The skin that the guide to changing cannons puts on. */
export const GUIDE_SKIN = 'PT02';

/** What the button of a prop guide's panel does. */
export const PanelKind = { acknowledge: 1, toRoom: 2, toHall: 3 };
