import type { Award } from '@game/common/data/props';
import type { Player } from '../../../accounts/Player';
import type { EventKit } from '../../../families/event';

/** The ids of bonuses that are won as awards. Their count is in hundredths of a per cent. */
const BONUSES = { [-2]: 'hurtAdd', [-3]: 'criticalAdd', [-4]: 'scoreAdd', [-5]: 'expAdd', [-6]: 'killAdd' } as const;
type Bonus = (typeof BONUSES)[keyof typeof BONUSES];

const bonusOf = ({ id }: Award): Bonus | undefined => (BONUSES as Partial<Record<number, Bonus>>)[id];
const wonAs =
  (id: keyof typeof BONUSES) =>
  (percent: number): Award => ({ id, count: 100 * percent });

export const [hurtBonus, criticalBonus, scoreBonus, expBonus, killBonus] = ([-2, -3, -4, -5, -6] as const).map(wonAs);

/** What a blow adds to the pass, before the player's bonus. */
const EXP_PER_BLOW = 100;

/** The bonuses that players have gained in this run for their fights with the bosses. */
export function strength(kit: EventKit) {
  const { tally } = kit.world;
  const [damage, exp] = [`${kit.name}.damage`, `${kit.name}.exp`] as const;
  const bonusesOf = kit.state(
    (): Record<Bonus, number> => ({ hurtAdd: 0, criticalAdd: 0, scoreAdd: 0, expAdd: 0, killAdd: 0 }),
    { key: 'bonuses' },
  );
  const raised = (player: Player, amount: number, bonus: Bonus) =>
    Math.floor(amount * (1 + bonusesOf(player)[bonus] / 10_000));

  return {
    bonusesOf,
    /** The amount with the player's bonus on it. */
    raised,

    /** Hands out awards. Bonuses count from now on, and never enter the wallet. */
    give(player: Player, awards: readonly Award[]): void {
      for (const award of awards) {
        const bonus = bonusOf(award);
        if (bonus) bonusesOf(player)[bonus] += award.count;
        else player.wallet.give(award);
      }
    },

    /** Counts a blow for the ranking and for the pass. */
    struck(player: Player, hurt: number): void {
      tally.add(player, damage, hurt);
      tally.add(player, exp, raised(player, EXP_PER_BLOW, 'expAdd'));
    },

    damage: (player: Player) => tally.count(player, kit.occasion, damage),
    exp: (player: Player) => tally.count(player, kit.occasion, exp),
  };
}

export type Strength = ReturnType<typeof strength>;
