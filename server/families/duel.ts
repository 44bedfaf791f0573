import type { Dice } from '../core/Dice';

interface Duellist {
  readonly pos: number;
  readonly hp: number;
}

/** The members of both sides strike in turn, until one side has nobody left. `strike` says how hard. */
export function duel<Fighter extends Duellist, Blow extends { damage: number }>(
  dice: Dice,
  armies: readonly [self: readonly Fighter[], enemy: readonly Fighter[]],
  strike: (attacker: Fighter, target: Fighter, isSelf: boolean) => Blow,
) {
  const [self, enemy] = armies.map(army => army.map(fighter => ({ fighter, left: fighter.hp })));
  const standing = (side: typeof self) => side.filter(({ left }) => left > 0);
  const reports = [];
  for (let turn = 0; standing(self).length > 0 && standing(enemy).length > 0; turn++) {
    const isSelf = turn % 2 === 0;
    const [ours, theirs] = (isSelf ? [self, enemy] : [enemy, self]).map(standing);
    const { fighter } = ours[Math.floor(turn / 2) % ours.length];
    const target = dice.pick(theirs);
    const blow = strike(fighter, target.fighter, isSelf);
    target.left = Math.max(0, target.left - blow.damage);
    const [pos, targetPos] = [fighter.pos, target.fighter.pos];
    reports.push({ ...blow, self: isSelf, pos, targetPos, targetRemainHp: target.left });
  }
  return { reports, success: standing(self).length > 0 };
}
