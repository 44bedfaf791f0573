/*
 * Sets up a play in which brushes buy draws from one of two prize pools. Each pool goes with its
 * price to draw, which hands back the means to roll it once or repeatedly. The page shows the same
 * pool objects that are rolled, so a changed weight or award reaches both. The turn picks the pool
 * and the number of rolls from a single number.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, score } from '@game/common/data/props';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { type Chance, chances } from '../../../families/chances';
import { draw } from '../../../families/draw';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

interface Pool {
  superAward: Chance[];
  normalAward: Chance[];
}

/**
 * The weights here add up to 126, of which the super awards hold 9, about 7 in 100. In PLAIN they
 * hold 6 of 146, about 4 in 100.
 */
const LIFELIKE: Pool = {
  superAward: chances([1, goldMissiles(1)], [3, silverMissiles(1)], [5, score(20_000)]),
  normalAward: chances([12, brassMissiles(1)], [30, score(3000)], [30, score(1500)], [25, diamonds(6)], [20, lamps(2)]),
};
const PLAIN: Pool = {
  superAward: chances([2, silverMissiles(1)], [4, score(10_000)]),
  normalAward: chances([30, score(1500)], [35, score(800)], [25, diamonds(3)], [25, locks(2)], [25, freezes(2)]),
};
const SECONDS = 20;

/** A dragon is painted against the clock. The client judges how lifelike it is. */
export function drawing(kit: EventKit): Play {
  const cost = amountOf(props.BRUSH.id)(1);
  // Both groups go into one pool, so a roll brings either a super or a normal award, not one of
  // each.
  const poolOf = ({ superAward, normalAward }: Pool) => draw(kit, { cost, pool: [...superAward, ...normalAward] });
  const [lifelike, plain] = [poolOf(LIFELIKE), poolOf(PLAIN)];
  const held = (player: Player) => player.wallet.count(props.BRUSH.id);

  kit.page(CmdCode.DRAGON_DRAW_PAGE, buildProto.DragonNewYearDrawPageRes, player => ({
    limitTime: SECONDS,
    superShow: LIFELIKE,
    normalShow: PLAIN,
    cost: { ...cost, myCount: held(player) },
  }));

  return {
    isDue: player => held(player) > 0,
    turns: {
      /** 1 draws once, and 10 as often as the player can pay for. For a lifelike drawing, the number is doubled. */
      [Option.DRAW](player, result) {
        // 1 and 10 roll the plain pool, 2 and 20 the lifelike one. Any other number, such as 3,
        // falls through to the refusal.
        if (result === 1) return merged(plain.roll(player));
        if (result === 2) return merged(lifelike.roll(player));
        if (result === 10) return merged(plain.rollAll(player));
        if (result === 20) return merged(lifelike.rollAll(player));
        throw new Refusal(Refusal.INVALID);
      },
    },
  };
}
