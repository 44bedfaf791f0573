/*
 * Plays out a battle between two armies blow by blow, using copies of the cards, and returns both
 * final line-ups with a report of each blow.
 */
import type { Draft, SeasonSgldReport } from '@game/common/proto';
import type { Dice } from '../core/Dice';

export interface Fighter {
  id: number;
  lv: number;
}

const healthAt = (level: number) => 800 + 120 * level;
const strengthAt = (level: number) => 170 + 24 * level;
const LUCK = [0.8, 1.2] as const;

/** Both sides strike in turn, until one of them has nobody left. */
export function fight(dice: Dice, ...armies: [self: readonly Fighter[], enemy: readonly Fighter[]]) {
  const [self, enemy] = armies.map(army =>
    army.map((card, place) => ({ ...card, type: place + 1, hp: healthAt(card.lv), left: healthAt(card.lv) })),
  );
  const reports: Draft<SeasonSgldReport>[] = [];
  const standing = (side: typeof self) => side.filter(({ left }) => left > 0);
  let dealt = 0;
  for (let turn = 0; standing(self).length > 0 && standing(enemy).length > 0; turn++) {
    const isSelf = turn % 2 === 0;
    const [ours, theirs] = (isSelf ? [self, enemy] : [enemy, self]).map(standing);
    // The turn passes along those still standing: turn 4 is the first army's third blow, and with
    // two left, 2 % 2 picks the first of them.
    const attacker = ours[Math.floor(turn / 2) % ours.length];
    const target = dice.pick(theirs);
    const damage = Math.round(strengthAt(attacker.lv) * dice.between(...LUCK));
    // Overkill doesn't count: 300 damage against 120 left adds 120, though the report keeps 300.
    if (isSelf) dealt += Math.min(damage, target.left);
    target.left = Math.max(0, target.left - damage);
    reports.push({ self: isSelf, pos: attacker.type, targetPos: target.type, damage, targetRemainHp: target.left });
  }
  return { self, enemy, reports, success: standing(self).length > 0, dealt };
}
