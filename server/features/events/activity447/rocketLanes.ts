/*
 * Sets up a play in which rockets buy weighted draws from one of three lanes, priced at 1, 5 and
 * 20 rockets. One number from the client names both the lane and the launches. The launch takes
 * the whole price first, then throws the dice once for each launch and pays the merged awards in
 * one go.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { chances } from '../../../families/chances';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

const rockets = amountOf(props.ROCKET.id);
const SERIES = 10;

/** Seven lanterns to a lane. The dearer the lane, the better. */
const LANES = [
  {
    cost: 1,
    lanterns: chances(
      [150, score(500)],
      [120, locks(1)],
      [80, score(1000)],
      [60, diamonds(2)],
      [80, freezes(2)],
      [8, score(8000)],
      [6, brassMissiles(1)],
    ),
  },
  {
    cost: 5,
    lanterns: chances(
      [150, score(3000)],
      [100, diamonds(8)],
      [80, score(6000)],
      [100, lamps(3)],
      [40, brassMissiles(1)],
      [8, score(30_000)],
      [4, silverMissiles(1)],
    ),
  },
  {
    cost: 20,
    lanterns: chances(
      [150, score(15_000)],
      [100, diamonds(40)],
      [60, score(25_000)],
      [60, brassMissiles(3)],
      [30, silverMissiles(2)],
      [5, score(100_000)],
      [3, goldMissiles(2)],
    ),
  },
];

/** Three lanes of lanterns, along which the player sends rockets. */
export function rocketLanes({ page, world }: EventKit): Play {
  const held = (player: Player) => player.wallet.count(props.ROCKET.id);

  /** `order` is the lane, from 1, times a hundred and the launches: one, ten, or 0 for all that he can pay for. */
  function launch(player: Player, order: number): Award[] {
    // Order 210 means ten launches in lane 2, and 300 as many as possible in lane 3. An order
    // below 100 finds no lane and is refused.
    const lane = LANES[Math.floor(order / 100) - 1];
    // A remainder of 0 becomes Infinity, which the minimum below cuts down to what the player can
    // pay for.
    const wanted = order % 100 || Infinity;
    if (!lane || ![1, SERIES, Infinity].includes(wanted)) throw new Refusal(Refusal.INVALID);
    // With 23 rockets in the lane that costs 5, order 200 gives 4 launches for 20 rockets. Ten
    // launches also shrink to what is affordable. The floor of 1 makes a player who can't pay face
    // the price of one launch, not of none.
    const times = Math.max(1, Math.min(wanted, Math.floor(held(player) / lane.cost)));
    player.wallet.take(rockets(lane.cost * times));
    const won = merged(Array.from({ length: times }, () => world.dice.weighted(lane.lanterns)));
    player.wallet.give(...won);
    return won;
  }

  page(CmdCode.DRAGON_FIRE_PAGE, buildProto.DragonNewYearFirePageRes, player => ({
    have: rockets(held(player)),
    items: LANES.map(({ cost, lanterns }) => ({
      cost: rockets(cost),
      award: lanterns.map(({ id, count }, index) => ({ pos: index + 1, award: { id, count } })),
    })),
  }));

  // One rocket is enough to be due, because the first lane costs just one.
  return { isDue: (player: Player) => held(player) > 0, turns: { [Option.FIRE]: launch } };
}
