/** The codes of what is said of cannons and wings. */

export const EquipType = { CANNON: 1, WING: 2 } as const;
export const EquipOption = { PUT_ON: 1, TAKE_OFF: 2 } as const;

/** The shop's pages that list what can be had. */
export const GearTag = { CANNON: 1, WING: 2, EXCHANGE: 3 } as const;
/** Where it can be had. What a level or a play gives can't be bought at all. */
export const GetFrom = { BUY: 1, EXCHANGE: 2, ACTIVITY: 3, VIP: 4, PLAY: 8 } as const;
/** The player's hold on an entry of the shop. */
export const UserStatus = { LACKING: 0, WORN: 1, OWNED: 2 } as const;

/** The same in the room's list of skins. */
export const SkinStatus = { WORN: -1, LOCKED: 0, OWNED: 1 } as const;
/** Where that list leads a player to for a skin that he lacks. */
export enum SrcType {
  VIP = 1,
  ACT_TYPE = 2,
}

/** What is said of a wing's skill with each shot. */
export const WingStatus = { ON_THIS_SHOT: 1, ON_NEXT_SHOT: 2 } as const;
/** The wings' skills that catch at one blow. */
export const OneShotKill = { LOTUS: 1, ICE: 2, FIRE: 3 } as const;
