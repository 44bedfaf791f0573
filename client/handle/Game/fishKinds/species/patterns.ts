/** Ways to live and die that several species share, and that take more than a row. */

import { GameUtil } from '@game/client/util/GameUtil';
import { bind, type Point, Prefab, scenes, Skeleton } from '@game/engine';
import { Fish } from '../../fish/Fish';
import { nothing } from './payouts';
import { type Death, halt, SpeciesFish } from './SpeciesFish';
import { aboveCentre, anywhereWithin } from './staging';

const SWIFT_SECONDS = 1;
const HIDDEN_SECONDS = 3;
const STRIKES = 5;

/** It dies as every fish does. */
export class BaseDeath extends Fish {
  override die(chairId: number): void {
    halt(this, GameUtil.isMyChair(chairId));
    super.die(chairId);
  }
}

/** It has no death clip, and plays on for a moment. */
export class SwiftDeath extends SpeciesFish {
  protected override readonly death: Death = { place: ({ node }) => (node.scale = 1) };

  protected override present(finish: () => void): void {
    this.scheduleOnce(finish, SWIFT_SECONDS);
  }
}

/** It appears in the middle of the room and stays there. */
export class Apparition extends SpeciesFish {
  protected override readonly death: Death = { other: nothing, isDeferred: true };
  protected readonly lift: number = 0;

  override onLoad(): void {
    super.onLoad();
    if (this.follower) this.follower.enabled = false;
    this.node.opacity = 0;
    this.oldResetPosCenter(aboveCentre(this.lift));
    this.scheduleOnce(this.showFish, HIDDEN_SECONDS);
  }

  override onEnable(): void {}

  showFish(): void {
    this.node.opacity = 255;
    this.play([`fish${this.fishType}appear`], () => this.p_sk?.setAnimation(0, `fish${this.fishType}run`, true));
  }

  /** It can be caught before it shows, and its entrance must not break into its death. */
  override die(chairId: number): void {
    this.unschedule(this.showFish);
    this.node.opacity = 255;
    super.die(chairId);
  }
}

/** It dies in front of the whole room, and goes on reporting the place of its catch. */
export class OverTheRoom extends SpeciesFish {
  private caughtAt: Point | null = null;

  override getPostion(): Point {
    return this.caughtAt ?? super.getPostion();
  }

  override die(chairId: number): void {
    this.caughtAt = this.node.position;
    const { canvas } = scenes;
    canvas?.addChild(this.node);
    this.resetPosCenter(canvas ? { x: 0, y: 0 } : undefined);
    super.die(chairId);
    // Views are its siblings now, and one that opens meanwhile belongs in front.
    this.node.zIndex = 0;
  }
}

/** Its death calls down strikes that burst into coins. */
export abstract class Bombardier extends SpeciesFish {
  dieEff = bind(Prefab);

  protected abstract readonly strike: { secondsToImpact: number; bursts: number };

  async showDieEff(): Promise<void> {
    const at = anywhereWithin(500, 100);
    const effect = this.node.addChild(this.dieEff.instantiate());
    effect.position = at;
    void effect
      .component(Skeleton)
      .perform('animation')
      .then(() => effect.destroy());
    await this.wait(this.strike.secondsToImpact);
    for (let i = 0; i < this.strike.bursts; i++) void GameUtil.showCoinEff(this, this.node, at);
  }

  protected bombard(firstAt: number, interval: number): void {
    for (let i = 0; i < STRIKES; i++) this.scheduleOnce(() => this.showDieEff(), firstAt + i * interval);
  }
}
