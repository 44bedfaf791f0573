import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { followSkills } from '../skill/skillPushes';

/** How many shots a single one costs and counts for, by the skill that makes it stronger. */
const POWERS = new Map([
  [ConstantVals.SKILL_ATTACKDOUBLE, 2],
  [ConstantVals.SKILL_ATTACKFURY, 3],
]);

/** How much stronger than an ordinary one a shot looks: the strongest skill of its seat holds. */
export class ShotPower {
  private readonly own = new Set<number>();
  private readonly other = new Set<number>();

  constructor(layer: WebsocketComponent) {
    for (const [skill, power] of POWERS) {
      followSkills(layer, [skill], {
        begin: isOwn => this.of(isOwn).add(power),
        end: isOwn => this.of(isOwn).delete(power),
        stop: () => this.own.delete(power),
      });
    }
  }

  now(isOwn: boolean): number {
    return Math.max(1, ...this.of(isOwn));
  }

  private of(isOwn: boolean): Set<number> {
    return isOwn ? this.own : this.other;
  }
}
