/** Where each cannon and wing comes from, and what the shop says about it. */

import { CUSTOM_CANNONS } from '@game/common/data/cannonParts';
import { CANNON_SKINS, type CannonSkin, skinIdOf } from '@game/common/data/cannons';
import { FOR_GOOD, MATERIAL_SOURCE } from '@game/common/data/gear';
import { GearTag, GetFrom } from '@game/common/data/gearCodes';
import { lotteryOf } from '@game/common/data/lotteryCannons';
import { amountOf, type Award, PropId } from '@game/common/data/props';
import { SEASONS } from '@game/common/data/seasons';
import { wingIdOf, WINGS } from '@game/common/data/wings';
import { props } from '@game/common/props/gear';
import { VIP_WINGS } from './wardrobe';

/**
 * Builds the lists of cannons and wings that the shop shows, each entry joined with the way a
 * player comes by it. A cannon finds its `Source` through a chain of checks on its skin, a wing
 * through the VIP table and then a fixed table by id. Small helpers make the sources, so that
 * texts, flags and price steps are written once. The lists are computed when the module loads and
 * then handed out by tag, and no payment happens here.
 */
const Flag = { NEW: 1, HOT: 2, RARE: 3 };

export interface Offer {
  days: number;
  price: Award;
}

interface Source {
  getFrom: number;
  getFromDesc: string;
  offers?: readonly Offer[];
  unlockVip?: number;
  /** The type of the activity that gives the cannon or wing. */
  jumpId?: number;
  /**
   * One of the `Flag` values, or undefined for an entry without a flag.
   */
  newTag?: number;
}

export interface Stock extends Source {
  id: string;
  name: string;
  /** Its kind. */
  image: number;
}

/** While the advanced form is worn, it takes the place of its base form in the list. */
export const ADVANCED_FORM = { id: 'PT30', advanceId: 'PT31' };
export const PASS_WING = 'CB09';

/**
 * Each of these takes a count and returns an `Award`, so `tickets(20)` reads as a price.
 */
const [tickets, diamonds, plumes] = [PropId.TICKET, PropId.DIAMOND, props.PLUME.id].map(amountOf);

const onSale = (offers: Offer[], newTag?: number): Source => ({
  getFrom: GetFrom.BUY,
  getFromDesc: '商店购买',
  offers,
  newTag,
});
const forVip = (vip: number): Source => ({ getFrom: GetFrom.VIP, getFromDesc: `VIP${vip}专属`, unlockVip: vip });
const fromActivity = (jumpId: number, getFromDesc: string): Source => ({
  getFrom: GetFrom.ACTIVITY,
  getFromDesc,
  jumpId,
  newTag: Flag.RARE,
});
/** The wings that a season's exchange sells, each in one season only. */
export const SEASON_WINGS = { CB22: 1006, CB29: 6 };
/**
 * The id must be one of `SEASONS`, since the text is built from the name found there.
 */
const fromSeason = (id: number): Source => ({
  getFrom: GetFrom.PLAY,
  getFromDesc: `赛季“${SEASONS.find(season => season.id === id)?.name}”兑换商城获得`,
});
const FROM_PASS = fromActivity(407, '通行证获得');

/**
 * The first match wins, so a skin with both `play` and `level` is shown by its `play` text. A
 * level or VIP of 0 counts as unset. What matches nothing is sold for tickets.
 */
function cannonSource({ kind, level, vip, play }: CannonSkin): Source {
  if (play) return { getFrom: GetFrom.PLAY, getFromDesc: play, newTag: Flag.RARE };
  if (level) return { getFrom: GetFrom.PLAY, getFromDesc: `${level}级解锁` };
  if (vip) return forVip(vip);
  if (CUSTOM_CANNONS.includes(kind)) return fromActivity(445, '活动组装');
  if (skinIdOf(kind) === ADVANCED_FORM.advanceId) return FROM_PASS;
  const lottery = lotteryOf(kind);
  if (lottery) return fromActivity(lottery, '幸运大奖活动抽取');
  // The price rises with every ten kinds: kind 23 costs 20 + 10 * 2 = 40 tickets a day, and 30 *
  // 40 = 1200 for good.
  const perDay = 20 + 10 * Math.floor(kind / 10);
  const offers = [
    { days: 1, price: tickets(perDay) },
    { days: FOR_GOOD, price: tickets(30 * perDay) },
  ];
  return onSale(offers, kind > 44 ? Flag.NEW : undefined);
}

/**
 * Longer terms cost less per day: at 60 a week, 30 days cost 180 and the wing for good 600.
 */
const wingOffers = (pay: (count: number) => Award, perWeek: number): Offer[] => [
  { days: 7, price: pay(perWeek) },
  { days: 30, price: pay(3 * perWeek) },
  { days: FOR_GOOD, price: pay(10 * perWeek) },
];

const forPlumes = (perWeek: number): Source => ({
  getFrom: GetFrom.EXCHANGE,
  getFromDesc: `幻羽兑换，幻羽由${MATERIAL_SOURCE}`,
  offers: wingOffers(plumes, perWeek),
});

const WING_SOURCES: Record<string, Source> = {
  CB01: onSale(wingOffers(diamonds, 30)),
  CB32: onSale(wingOffers(tickets, 60), Flag.HOT),
  CB33: onSale(wingOffers(tickets, 120)),
  CB07: onSale(wingOffers(tickets, 180), Flag.NEW),
  CB06: forPlumes(10),
  CB08: { ...forPlumes(30), newTag: Flag.HOT },
  CB05: forPlumes(20),
  [PASS_WING]: FROM_PASS,
  CB22: fromSeason(SEASON_WINGS.CB22),
  CB29: fromSeason(SEASON_WINGS.CB29),
  CB25: fromActivity(440, '流觞战令获得'),
};

export const CANNON_STOCK: readonly Stock[] = CANNON_SKINS.map(skin => ({
  id: skinIdOf(skin.kind),
  name: skin.name,
  image: skin.kind,
  ...cannonSource(skin),
}));

export const WING_STOCK: readonly Stock[] = WINGS.map(({ kind, name }) => {
  const id = wingIdOf(kind);
  const vip = VIP_WINGS[id];
  // The VIP table goes first, so a wing in both tables is shown as a VIP one. A wing in neither
  // gets no source fields, as spreading undefined adds nothing.
  return { id, name, image: kind, ...(vip ? forVip(vip) : WING_SOURCES[id]) };
});

/**
 * The exchange list holds the same objects as the wing list, so a change to an entry would show in
 * both.
 */
export const STOCK_BY_TAG: Partial<Record<number, readonly Stock[]>> = {
  [GearTag.CANNON]: CANNON_STOCK,
  [GearTag.WING]: WING_STOCK,
  [GearTag.EXCHANGE]: WING_STOCK.filter(({ getFrom }) => getFrom === GetFrom.EXCHANGE),
};
