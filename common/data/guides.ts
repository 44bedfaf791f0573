/** The id under which a guide shows a club's contribution points. */
export const CONTRIBUTION = -2;

/** The skin that the guide to changing cannons puts on. */
export const GUIDE_SKIN = 'PT02';

/** What the button of a prop guide's panel does. */
export const PanelKind = { acknowledge: 1, toRoom: 2, toHall: 3 };

/** The server chooses one of two new-player guides for each player. */
export const GuideKind = { mainList: 1, itemList: 2 };

/** Groups of the module guides. */
export enum MODULEGUIDE_LIST {
  OpenJubaoPen = 101,
  OpenPackage = 102,
  GiftShop = 103,
  OpenEveryDayTask = 104,
  OpenBindPhone = 105,
  BeforeJoinClub = 106,
  OpenArena = 107,
  OpenPrivateRoom = 108,
  OnlineAward = 109,
  ChangeCannon = 110,
  OpenDuoBao = 111,
  OpenBomb = 112,
  OpenLamp = 113,
  OpenHighLam = 114,
  AfterJoinClub = 115,
  OpenQMFD = 116,
}

/** The groups that teach the fight against the world's boss and the club's. */
export const BossGuide = { WORLD: 117, CLUB: 118 } as const;
