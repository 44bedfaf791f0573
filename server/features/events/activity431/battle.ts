import { CRITICAL_BONUS, TEAM_SIZE } from '@game/common/data/crickets';
import type { Draft, JqczChallengeInfoPush, JqczDuel, JqczQuQuInfo, JqczStrike } from '@game/common/proto';
import type { Dice } from '../../../core/Dice';

type Team = readonly JqczQuQuInfo[];

/** By how much harder the crickets fight with every bout, so that each duel finds its end. */
const RAGE = 0.15;

/** Fights until one of the two can't go on. The last strike decides. */
function duel(dice: Dice, me: JqczQuQuInfo, he: JqczQuQuInfo) {
  const fighters = [me, he];
  const blood = [me.blood, he.blood];
  const rounds: { fights: JqczStrike[] }[] = [];
  const isOver = () => Math.min(...blood) < 1;
  let side = Number(!dice.chance(me.vigour / (me.vigour + he.vigour)));

  function strike(from: number): JqczStrike {
    const [striker, target] = [fighters[from], fighters[1 - from]];
    const critical = dice.chance(striker.criticalProb / 100);
    const blocked = dice.chance(target.blockProb / 100) ? 1 - target.blockDel / 100 : 1;
    const force = striker.attack * (striker.strength / target.strength) * dice.between(0.85, 1.15);
    const hurt = Math.ceil(force * blocked * (critical ? 1 + CRITICAL_BONUS / 100 : 1) * (1 + RAGE * rounds.length));
    blood[1 - from] -= hurt;
    return { gid: from === 0 ? 1 : 0, hurt, counter: 0, critical };
  }

  for (; !isOver(); side = 1 - side) {
    const fights = [strike(side)];
    if (!isOver() && dice.chance(fighters[1 - side].counterProb / 100)) {
      fights[0].counter = 1;
      fights.push(strike(1 - side));
    }
    rounds.push({ fights });
  }
  return { record: { me, he, rounds } satisfies Draft<JqczDuel>, isWon: blood[0] > 0 };
}

/** Both teams meet slot by slot. The team that wins two duels has won. */
export function battle(dice: Dice, nick: string[], left: Team, right: Team) {
  const duels = Array.from({ length: TEAM_SIZE }, (_, slot) => duel(dice, left[slot], right[slot]));
  const [r1, r2, r3] = duels.map(({ isWon }) => Number(isWon));
  const [c1, c2, c3] = duels.map(({ record }) => record);
  return { nick, c1, c2, c3, r1, r2, r3, win: Number(r1 + r2 + r3 >= 2) } satisfies Draft<JqczChallengeInfoPush>;
}
