import { CAMPS } from '@game/common/data/provinces';
import type { World } from '../../../core/World';
import { campOfMadeUp } from '../../../families/camps';
import type { Campaign } from './Campaign';
import type { Call, Orders } from './Orders';

const TROOPS = { least: 20, most: 60 };
/** How often a camp that is under attack defends itself. */
const CAUTION = 0.4;
/** So many times as many players go where an army order calls them. */
const ZEAL = 4;
/** How many orders a camp has at a time. If its players were called everywhere, no order would count. */
const ENOUGH_ORDERS = 3;

interface Move {
  placeId: number;
  make(): void;
}

/** What a made-up player does next with some troops. */
export function nextMove({ dice }: World, war: Campaign, orders: Orders): Move | undefined {
  const camp = dice.pick(CAMPS);
  const held = war.heldBy(camp);
  // The more a camp holds, the thinner its troops are spread. Otherwise one camp would soon have everything.
  const troops = Math.ceil(dice.integer(TROOPS.least, TROOPS.most) / (1 + held.length / 4));
  const called = orders.runningFor(camp).map(({ placeId }) => placeId);
  const choose = (places: readonly number[]) =>
    dice.weighted(places.map(id => ({ id, weight: called.includes(id) ? ZEAL : 1 }))).id;

  const threatened = held.filter(id => war.attackersAt(id).length > 0);
  const targets = war.reachOf(camp).filter(id => !held.includes(id));
  if (threatened.length > 0 && (targets.length === 0 || dice.chance(CAUTION))) {
    const placeId = choose(threatened);
    return { placeId, make: () => war.pushBack(camp, placeId, troops, dice.pick(war.attackersAt(placeId))) };
  }
  if (targets.length === 0) return undefined;
  const placeId = choose(targets);
  return { placeId, make: () => war.attack(camp, placeId, troops) };
}

/** A made-up player's order for his camp. When there are enough orders, he repeats one of them. */
export function call({ dice, company }: World, war: Campaign, orders: Orders): Call {
  const camp = dice.pick(CAMPS);
  const running = orders.runningFor(camp);
  const goal = running.length < ENOUGH_ORDERS ? { placeId: dice.pick(war.reachOf(camp)) } : dice.pick(running);
  const { nickname } = dice.pick(company.all.filter(({ userId }) => campOfMadeUp(userId) === camp));
  return { ...goal, camp, nickname, attack: war.at(goal.placeId).owner !== camp };
}
