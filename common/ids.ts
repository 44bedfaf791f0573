/** The kind of play in a room, as the room login names it. */
export const GAME_TYPES = {
  GAME_TYPE_NORMAL: 0,
  GAME_TYPE_ARENA: 1,
  GAME_TYPE_MATCH: 2,
  GAME_TYPE_BOSS_WAR: 3,
  GAME_TYPE_WORLD_BOSS: 4,
  GAME_TYPE_CLUB_FISHERIES: 5,
  GAME_TYPE_PRIVATE_HOUSE: 6,
  GAME_TYPE_SEASON: 7,
  GAME_TYPE_NORTHSEAMONSTER: 8,
  GAME_TYPE_FOURSYMBOLS: 9,
  GAME_TYPE_BOSSPLAY: 10,
  GAME_TYPE_GODWAR: 11,
  GAME_TYPE_MECHA: 12,
};

/** The skills that use up props. The skills of cannon skins take 112 to 164. */
export const SKILL_IDS = {
  SKILL_LOCKFISH: 201,
  SKILL_LOCKSCREEN: 202,
  SKILL_QUICKBULLET: 203,
  SKILL_ATTACKDOUBLE: 204,
  SKILL_ATTACKFURY: 205,
  SKILL_DOUBLEPOWERFUL: 206,
  SKILL_FOURPOWERFUL: 207,
  SKILL_NORMALLAMP: 208,
  SKILL_ADVANCEDLAMP: 209,
  SKILL_BRASSMISSILE: 221,
  SKILL_SILVERMISSILE: 222,
  SKILL_GOLDMISSILE: 223,
  SKILL_PLATINUMMISSILE: 224,
  SKILL_NUCLEARMISSILE: 225,
  SKILL_ROSEFINCHMISSILE: 226,
};

/** Where the skill bar puts a skill's button. */
export const SKILL_GROUPS = {
  SKILL_GROUP_OTHER: 0,
  SKILL_GROUP_MISSILE: 1,
  SKILL_GROUP_LAMP: 2,
  SKILL_GROUP_POWERFUL: 3,
};

/** A laser's lock says so; that of the lock-on skill names no kind. */
export const SKILL_LOCKINGTYPE = { powerful: 1 };

/** How long `SKILL_LOCKSCREEN` holds the sea. */
export const FREEZE_SECONDS = 10;

/** The prop that one use of a skill takes. */
export const SKILL_PROPS: ReadonlyMap<number, number> = new Map([
  [SKILL_IDS.SKILL_LOCKFISH, 100202],
  [SKILL_IDS.SKILL_LOCKSCREEN, 100203],
  [SKILL_IDS.SKILL_QUICKBULLET, 100204],
  [SKILL_IDS.SKILL_NORMALLAMP, 100205],
  [SKILL_IDS.SKILL_ADVANCEDLAMP, 100206],
  [SKILL_IDS.SKILL_BRASSMISSILE, 100265],
  [SKILL_IDS.SKILL_SILVERMISSILE, 100266],
  [SKILL_IDS.SKILL_GOLDMISSILE, 100267],
  [SKILL_IDS.SKILL_PLATINUMMISSILE, 100268],
  [SKILL_IDS.SKILL_NUCLEARMISSILE, 100269],
  [SKILL_IDS.SKILL_ROSEFINCHMISSILE, 100678],
  [SKILL_IDS.SKILL_DOUBLEPOWERFUL, 100846],
  [SKILL_IDS.SKILL_FOURPOWERFUL, 100847],
]);

/** Bullet ids of catches that no shot made. A skill's catch carries its negated id, so these keep clear of those. */
export const SPECIALBULLETID = { blackHole: -1001, knife: -1002, drillingBit: -1003 };

/** Props that the code knows by name. */
export const PROP_IDS = {
  /** The room score, which has no record in the catalogue. */
  PROPDATA_LUCKYSCORE: -1,
  UNKNOWN_PROP_DATA_ID: 0,
  /** Green diamonds. */
  PROPDATA_DIMAONDID: 20000,
  /** Gift coupons. */
  PROPDATA_GIFTID: 20001,
  /** Crystal vouchers. */
  PROPDATA_SJLQ: 100082,
  /** Spar, under the names that the backpack and the room's drops know it by. */
  SPAR_ID: 100557,
  PROPDATA_JINGSHI: 100557,
  PROPDATA_HAMMER: 30001,
  PROPDATA_TREASURECARD: 30002,
  PROPDATA_HOUSECARD: 30003,
  PROPDATA_THUNDER: 100678,
  PROPDATA_JINGHUOLIBAO: 30005,
  PROPDATA_SEAGODTICKGIFT: 30006,
  PROPDATA_SHANHAIEXP: 30007,
  PROPDATA_SHANHAISTRENGTH: 30008,
};

/** What the id of a pack holds when it sells score, props or gift coupons. */
export const PACK_PREFIXES = {
  CHARGE_SCORE_PREFIX: 'SC_',
  CHARGE_DJ_PREFIX: 'DJ_',
  CHARGE_GIFT_PREFIX: 'ticket_',
};

/**
 * The lowest cannon multiple of a beginner, by level, in rooms whose own minimum is below `limitRoomMultiple`; past
 * `limitLevel` it is `limitMultiple`. Every such room must offer each of these multiples.
 */
export const LEVEL_LIMIT_MIN_CANNON_MULTIPLE: {
  limitLevel: number;
  limitMultiple: number;
  limitRoomMultiple: number;
  [level: number]: number | undefined;
} = { limitLevel: 3, limitMultiple: 10, limitRoomMultiple: 100, 1: 10, 2: 10, 3: 10 };
