/*
 * Rolls a digit by repeating one step: up and out, a jump below, the next digit, and back to rest.
 * `digit` changes with each step, so a roll that interrupts another counts on from the digit
 * reached. `restore` ends a roll and puts the node back in the place kept by `onBuilt`.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { act, bind, Label, Node, type Point } from '@game/engine';

const HALF_STEP_SECONDS = 0.075;

/** One digit of a prize pool. It rolls upwards only, from 9 on to 0. */
export class AwardScore extends ResourceKeepComponent {
  score = bind(Node);

  private digit = 0;
  private rest: Point = { x: 0, y: 0 };

  set Score(digit: number) {
    if (digit === this.digit) return;
    this.digit = digit;
    this.score.getOrAddComponent(Label).string = String(digit);
  }

  override onBuilt(): void {
    this.rest = this.score.position;
  }

  setScoreUseOverTurn(digit = 0): void {
    if (digit === this.digit) this.restore();
    else this.overTurn(digit);
  }

  restore(): void {
    this.score.stopAllActions();
    this.unscheduleAll();
    this.score.position = this.rest;
  }

  overTurn(target: number): void {
    this.restore();
    const { height } = this.node;
    const step = act.sequence(
      act.moveBy(HALF_STEP_SECONDS, { x: 0, y: height }),
      act.place({ x: 0, y: -2 * height }),
      act.call(() => (this.Score = (this.digit + 1) % 10)),
      act.moveTo(HALF_STEP_SECONDS, this.rest),
    );
    // From 8 to 1 it takes (1 - 8 + 10) % 10 = 3 steps: 9, 0, 1. An equal digit would give 0,
    // which becomes a full turn of 10.
    const steps = (target - this.digit + 10) % 10 || 10;
    this.scheduleOnce(() => this.score.run(act.repeat(step, steps)));
  }
}
