/*
 * Spreads a number over the children of a node, one digit to each. `showBeans` converts the score
 * and asks for one text per child, and `setPoolScore` passes each digit on to its cell. Unless
 * `animate` is false, `changType` decides whether the digits are set or roll in one after another.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { getNumberStrByLength } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { log } from '@game/engine';
import { AwardScore } from './AwardScore';

export enum TurnType {
  SET = 0,
  TURN = 1,
}

const STAGGER_SECONDS = 0.03;

/** A prize pool: each child is an `AwardScore`, the most significant first. */
export class AwardPool extends ResourceKeepComponent {
  changType = TurnType.SET;

  get ChangeType(): TurnType {
    return this.changType;
  }

  set ChangType(type: TurnType) {
    this.changType = type;
  }

  /** Beans, in the server's units. */
  showBeans(serverScore: number, animate?: boolean): void {
    const shown = PropmultManager.convertNumberByMultRate(serverScore);
    this.setPoolScore(getNumberStrByLength(shown, this.node.children.length), animate);
  }

  /** One text for each child, as `getNumberStrByLength` makes them. */
  setPoolScore(digits: readonly string[], animate = true): void {
    const { children } = this.node;
    if (digits.length !== children.length) return log.error('奖池分数设置错误');
    // Drops what an earlier call still has waiting, which would otherwise overwrite the new
    // digits.
    this.unscheduleAll();
    children.forEach((child, place) => {
      const cell = child.getOrAddComponent(AwardScore);
      // A text that is no number counts as 0.
      const digit = Number(digits[place]) % 10 || 0;
      // A roll that still runs would count on from the new digit, so `restore` ends it first.
      const set = () => {
        cell.restore();
        cell.Score = digit;
      };
      if (!animate) set();
      else if (this.changType === TurnType.SET) this.scheduleOnce(set);
      else this.scheduleOnce(() => cell.setScoreUseOverTurn(digit), STAGGER_SECONDS * place);
    });
  }
}
