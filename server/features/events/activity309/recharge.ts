/*
 * Rewards the money charged during the event and sells one special offer to VIP players. The tally
 * supplies the total, and `steps` turns it into claimable rewards by price. The offer's contents
 * are decided in two stages: the pack itself holds the certain minimum, and the `buying` hook adds
 * the random rest at purchase. `OFFER_CONTENTS` drives the pack, the hook and the page, so the
 * shown ranges follow the same numbers.
 */
import { type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity309';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { claims } from '../../../families/claims';
import type { EventKit } from '../../../families/event';
import { diamonds, goldMissiles, silverMissiles } from '../../../families/goods';
import { costing } from '../../../families/prices';
import { Refusal } from '../../../feature';
import { leaves, tickets } from './goods';

/**
 * The total is cumulative, so the steps don't compete: a player who has charged 100 has reached 6,
 * 30 and 98.
 */
const CHARGES: [price: number, ...awards: Award[]][] = [
  [6, leaves(10), score(10_000), tickets(1)],
  [30, leaves(20), score(50_000), tickets(3)],
  [98, leaves(40), score(150_000), silverMissiles(1)],
  [198, tickets(10), score(300_000), silverMissiles(3)],
  [328, tickets(15), score(500_000), goldMissiles(2)],
  [648, tickets(30), score(1_000_000), goldMissiles(5)],
];

/** What the special offer holds: at least `min` of each award. An award that isn't certain may be missing. */
const OFFER_CONTENTS = [
  { award: silverMissiles, min: 15, max: 18, isCertain: true },
  { award: diamonds, min: 200, max: 300, isCertain: true },
  { award: goldMissiles, min: 1, max: 2, isCertain: false },
];
const UNCERTAIN_CHANCE = 0.5;

/** Rewards for money charged, and the VIP players' offer. Tells whether a player has something to claim. */
export function recharge(kit: EventKit) {
  const { tally, mall, dice } = kit.world;
  const charged = (player: Player) => tally.count(player, kit.occasion, 'money');
  // The price serves as both id and goal, which is why the client claims a step by its price. Two
  // steps with the same price couldn't be told apart.
  const steps = claims(kit, {
    key: 'charges',
    goals: CHARGES.map(([price, ...awards]) => ({ id: price, need: price, awards })),
    progress: charged,
  });
  const cid = 'DJ_30901';
  // Only the certain parts are listed, at their minimum: 15 silver missiles and 200 diamonds. The
  // limit of one purchase applies to this event and not to the player's whole history.
  kit.offer({
    cid,
    name: props.OFFER.fullname,
    ...costing(30),
    awards: OFFER_CONTENTS.filter(({ isCertain }) => isCertain).map(({ award, min }) => award(min)),
    limit: { times: 1, per: kit.occasion },
    check({ record }) {
      if (record.vip === 0) throw new Refusal('成为VIP玩家后才能购买');
    },
  });
  /** How many of an award a purchase brings on top of its certain least. */
  const extraOf = ({ min, max, isCertain }: (typeof OFFER_CONTENTS)[number]) => {
    // The pack has already given the minimum here, so only the difference is rolled: 15 silver
    // missiles plus 0 to 3 more.
    if (isCertain) return dice.integer(0, max - min);
    // An uncertain part isn't in the pack at all, so its full amount is rolled here, or nothing in
    // the other half of the cases.
    return dice.chance(UNCERTAIN_CHANCE) ? dice.integer(min, max) : 0;
  };
  // The hook hears of other packs too, hence the test on `cid`. It adds to the array it was
  // handed, because assigning a new array would leave the purchase unchanged. Parts that rolled
  // zero are left out, so no empty award appears.
  kit.when('buying', (_, { pack, awards }) => {
    if (pack.cid !== cid) return;
    awards.push(...OFFER_CONTENTS.map(part => part.award(extraOf(part))).filter(({ count }) => count > 0));
  });

  // `probable` is 1 for a part that may be missing. The id of each part is read from a sample
  // award of one piece.
  kit.page(CmdCode.DKH_CUMULATIVE_RECHARGE_PAGE_INFO, buildProto.DkhChargePageResp, player => ({
    teHuiPropId: props.OFFER.id,
    teHuiStatus: mall.bought(player, cid) > 0,
    teHuiPropCode: cid,
    teHuiAwardList: OFFER_CONTENTS.map(({ award, min, max, isCertain }) => ({
      propId: award(1).id,
      minCount: min,
      maxCount: max,
      probable: Number(!isCertain),
    })),
    totalCharge: charged(player),
    chargeList: steps.rows(player).map(({ id, status, awards }) => ({ price: id, status, awards })),
  }));
  const messages = { request: buildProto.DkhChargeAwardReq, reply: buildProto.DkhChargeAwardResp };
  kit.onPlayer(CmdCode.DKH_DAILY_CHARGE_AWARD, messages, ({ player, request, reply }) => {
    // The reply carries no awards, so what `claim` returns isn't used.
    steps.claim(player, request.price);
    reply({});
  });
  return steps.isDue;
}
