/*
 * Sets up a play in which crackers buy draws from one prize pool. The super and normal awards are
 * kept apart for the page but joined for the draw, so both views come from the same lists. The
 * turn accepts two values of its parameter, for a single roll and for rolling repeatedly, and
 * merges what was won into one list.
 */
import { Option } from '@game/common/data/activity447';
import { amountOf, type Award, score } from '@game/common/data/props';
import { Times } from '@game/common/data/times';
import { props } from '@game/common/props/activity447';
import { buildProto, CmdCode } from '@game/common/proto';
import type { Player } from '../../../accounts/Player';
import { merged } from '../../../families/awards';
import { chances } from '../../../families/chances';
import { draw } from '../../../families/draw';
import type { EventKit } from '../../../families/event';
import { brassMissiles, diamonds, freezes, goldMissiles, lamps, locks, silverMissiles } from '../../../families/goods';
import { Refusal } from '../../../feature';
import type { Play } from './Play';

/**
 * These weights add up to 8 and those of NORMAL to 870, so a roll from the joint pool brings a
 * super award 8 times in 878, a little under 1 in 100.
 */
const SUPER = chances([1, goldMissiles(1)], [3, silverMissiles(1)], [4, score(20_000)]);
const NORMAL = chances(
  [10, brassMissiles(1)],
  [40, score(3000)],
  [120, score(1500)],
  [200, score(800)],
  [60, diamonds(5)],
  [160, locks(2)],
  [160, freezes(2)],
  [120, lamps(1)],
);

/** Drumming calls the dragon, who brings what is drawn. */
export function drumDraw(kit: EventKit): Play {
  const drums = draw(kit, { cost: amountOf(props.CRACKER.id)(1), pool: [...SUPER, ...NORMAL] });
  const held = (player: Player) => player.wallet.count(props.CRACKER.id);

  /** Draws once, or with 0 as often as the player can pay for. */
  function beat(player: Player, times: number): Award[] {
    // The check comes before any roll, so a request for 5 draws is refused and not taken for a
    // single one.
    if (times !== Times.ALL && times !== Times.ONCE) throw new Refusal(Refusal.INVALID);
    return merged(times === Times.ALL ? drums.rollAll(player) : drums.roll(player));
  }

  kit.page(CmdCode.DRAGON_ATTACK_PAGE, buildProto.DragonNewYearAttackPageRes, player => ({
    awardShow: { superAward: SUPER, normalAward: NORMAL },
    cost: { id: props.CRACKER.id, count: 1, myCount: held(player) },
  }));

  return { isDue: (player: Player) => held(player) > 0, turns: { [Option.AttackLottery]: beat } };
}
