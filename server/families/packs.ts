import type { Award } from '@game/common/data/props';
import type { Player } from '../accounts/Player';
import type { Kit } from '../feature';
import { type Family, merged, periodOf } from './awards';
import { checkUse } from './ofUse';

/** A pack that its page names by number. The number of an event's own pack is the event's type and two digits. */
export interface NumberedPack {
  id: number;
  name: string;
  /** In tickets. */
  price: number;
  awards: readonly Award[];
  /** How often a player may buy it; once, unless said. */
  limit?: number;
  /** The event sells the pack by a command of its own. */
  hasOwnCommand?: boolean;
  /** Throws a `Refusal` when the player may not buy it. */
  check?(player: Player): void;
}

/** Limited packs. Their rows serve as `CmLibao`s and as `LibaoInfo`s. */
export function packs(kit: Kit, { per, list }: Pick<Family, 'per'> & { list: readonly NumberedPack[] }) {
  for (const { id, limit = 1, ...pack } of list)
    kit.offer({ ...pack, cid: String(id), limit: { times: limit, per: periodOf(kit, per) } });

  return {
    rows: (player: Player) =>
      list.map(({ id, limit = 1 }) => {
        const remain = kit.world.mall.left(player, String(id));
        return { libaoId: id, limit, bought: limit - remain, id, total: limit, remain };
      }),

    /** Sells a pack with one more award, which the player has chosen. He must have a use for that, too. */
    sellWithChoice(player: Player, id: number, choice: Award): Award[] {
      checkUse(kit.world, player, [choice]);
      const awards = kit.world.mall.sell(player, String(id), 1);
      player.wallet.give(choice);
      return merged([...awards, choice]);
    },
  };
}
