/*
 * Derives a player's noble rank from the honour medals that he has gained over his life, and from
 * the rank his weekly awards and his list of privileges. No rank is stored: every call counts the
 * medals in the tally again and looks the sum up in `RANKS`, where the index of a row is the rank
 * itself. That index is the `lv` which the welfare and privilege functions take.
 */
import {
  HonourNobleEnum,
  HonourNoblePrivilegeEnum as Kind,
  NO_HEAD,
  NOBLE_HEADS,
  NoticeReach,
  UNLIMITED,
} from '@game/common/data/nobles';
import type { Award } from '@game/common/data/props';
import { amountOf, awardsToText, score } from '@game/common/data/props';
import { props as couponProps } from '@game/common/props/coupons';
import { props } from '@game/common/props/nobles';
import type { Player } from '../accounts/Player';
import type { World } from '../core/World';
import { brassMissiles, diamonds, locks } from './goods';

export const medals = amountOf(props.HONOUR_MEDAL.id);
export const points = amountOf(props.NOBLE_SCORE.id);
export const doubleCards = amountOf(couponProps.DOUBLE_CARD.id);

const { ROOM, GAME } = NoticeReach;

/** By rank: the medals that must have been gained, the rebate in per cent, and a month's seat locks and double cards. */
export const RANKS = [
  { need: 0, rebate: 0, seatLocks: 0, cards: 0, reach: '' },
  { need: 100, rebate: 5, seatLocks: 3, cards: 0, reach: '' },
  { need: 500, rebate: 8, seatLocks: 5, cards: 1, reach: ROOM },
  { need: 2000, rebate: 10, seatLocks: 10, cards: 2, reach: ROOM },
  { need: 6000, rebate: 15, seatLocks: 20, cards: 3, reach: GAME },
  { need: 20_000, rebate: 20, seatLocks: UNLIMITED, cards: 5, reach: GAME },
  { need: 60_000, rebate: 30, seatLocks: UNLIMITED, cards: 8, reach: GAME },
];

/** Medals count when they are gained, so spending them costs no rank. */
export const nobleExpOf = ({ tally }: World, player: Player): number =>
  tally.count(player, 'life', 'gained', { kinds: [props.HONOUR_MEDAL.id] });

export function nobleRankOf(world: World, player: Player): HonourNobleEnum {
  const exp = nobleExpOf(world, player);
  // Needs the rows in rising order of `need`. With 600 medals the rows for 0, 100 and 500 fit, so
  // the last index, 2, is the rank. The first row needs 0, which keeps a player without medals
  // from getting -1.
  return RANKS.findLastIndex(({ need }) => need <= exp);
}

/** The rank of the player with that id. Made-up players have no medals, and so no rank. */
export function nobleRankWithId(world: World, userId: number): HonourNobleEnum {
  const player = world.accounts.withId(userId);
  return player ? nobleRankOf(world, player) : HonourNobleEnum.CIVILIAN;
}

export function weeklyWelfareOf(lv: number): Award[] {
  const awards = [score(50_000 * lv ** 2), diamonds(10 * lv), locks(10 * lv), brassMissiles(lv)];
  // Higher ranks get more kinds of awards, not just larger counts: two at ranks 1 and 2, three
  // from rank 3, all four at rank 6. Rank 3 gets 450,000 beans, 30 diamonds and 30 locks. At 0,
  // `lv &&` makes the slice empty instead of two awards that count nothing.
  return awards.slice(0, lv && 2 + Math.floor(lv / 3));
}

export function privilegesOf(lv: number) {
  if (lv === HonourNobleEnum.CIVILIAN) return [];
  const { rebate, seatLocks, cards, reach } = RANKS[lv];
  // Each condition is a comparison, so an entry that doesn't apply is exactly `false`, which the
  // filter drops. A bare `reach &&` would leave an empty string in the list. Rank 1, with no reach
  // and no cards, gets neither `NOTIFY` nor `DOUBLE_BEAN`.
  return [
    { type: Kind.SCORE, params: '' },
    { type: Kind.GIFT_REBATE, params: `${rebate}` },
    { type: Kind.WEEK_WELFARE, params: awardsToText(weeklyWelfareOf(lv)) },
    { type: Kind.PRIVITE_ROOM, params: `${seatLocks}` },
    { type: Kind.RANK, params: '' },
    NOBLE_HEADS[lv] !== NO_HEAD && { type: Kind.HEAD, params: `${NOBLE_HEADS[lv]}` },
    reach !== '' && { type: Kind.NOTIFY, params: reach },
    cards > 0 && { type: Kind.DOUBLE_BEAN, params: `${cards}` },
  ].filter(privilege => privilege !== false);
}
