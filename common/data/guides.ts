/** The id under which a guide shows a club's contribution points. */
export const CONTRIBUTION = -2;

/** The skin that the guide to changing cannons puts on. */
export const GUIDE_SKIN = 'PT02';

/** What the button of a prop guide's panel does. */
export const PanelKind = { acknowledge: 1, toRoom: 2, toHall: 3 };

/** The server chooses one of two new-player guides for each player. */
export const GuideKind = { mainList: 1, itemList: 2 };
