import { type HeroKind, PLACES, ROAD_HEROES } from '@game/common/data/kingRoad';
import { range } from '@game/common/range';
import type { Dice } from '../../../core/Dice';
import { duel } from '../../../families/duel';

export interface Strength {
  attack: number;
  defence: number;
  life: number;
}

export interface Fighter extends Strength {
  id: number;
  lv: number;
  pos: number;
  hp: number;
}

/** The strength of each kind at the first level. */
const BODIES: Record<HeroKind, Strength> = {
  TANK: { attack: 210, defence: 50, life: 900 },
  WARRIOR: { attack: 280, defence: 35, life: 700 },
  SHOOTER: { attack: 340, defence: 20, life: 560 },
};
const LUCK = [0.9, 1.1] as const;
const SYMBOLS = range(1, 7);
/** The factor of a blow, by how many of the three symbols are alike. The usual blow shows none. */
const CRITICALS = [0, 0, 2, 3];
/** What the reels add to the player's blows on average. */
const REELS = 1.4;

export function strengthOf(id: number, scale: number): Strength {
  const { attack, defence, life } = BODIES[ROAD_HEROES[id - 1][1]];
  return { attack: Math.round(attack * scale), defence: Math.round(defence * scale), life: Math.round(life * scale) };
}

export function fighter(id: number, lv: number, pos: number, scale: number): Fighter {
  const strength = strengthOf(id, scale);
  return { id, lv, pos, hp: strength.life, ...strength };
}

/** An army lasts by its life and wins by its blows. Armies of equal power have equal chances. */
export function powerOf(army: readonly Fighter[], isPlayers: boolean): number {
  const sum = (key: keyof Strength) => army.reduce((total, member) => total + member[key], 0);
  if (army.length === 0) return 0;
  const blow = (sum('attack') / army.length) * (isPlayers ? REELS : 1);
  return Math.round(Math.sqrt(sum('life') * blow) * (1 + sum('defence') / sum('life')));
}

function spin(dice: Dice) {
  const slot = PLACES.slice(0, 3).map(() => dice.pick(SYMBOLS));
  const alike = Math.max(...slot.map(symbol => slot.filter(other => other === symbol).length));
  return { slot, critical: CRITICALS[alike] };
}

/** Before each blow of the player, three reels turn. Equal symbols multiply the blow. */
export function fight(dice: Dice, self: readonly Fighter[], enemy: readonly Fighter[]) {
  return duel(dice, [self, enemy], ({ attack }, { defence }, isSelf) => {
    const reels = isSelf ? spin(dice) : { slot: [], critical: 0 };
    const blow = attack * dice.between(...LUCK) * Math.max(1, reels.critical);
    return { ...reels, damage: Math.max(1, Math.round(blow - defence)) };
  });
}
