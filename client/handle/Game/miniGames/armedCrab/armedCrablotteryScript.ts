/*
 * Moves a row of cannon pictures leftwards in a loop, brakes once the chosen one wraps round, and
 * destroys its own node at the end. Time in onLoad sets the first phases, while update does the
 * moving, and the two meet in the phase field. The result must be set before the seeking phase,
 * because braking starts on it.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { CrabCannon } from '@game/common/data/catchPlays';
import { Animation, bind, bindAll, events, Node } from '@game/engine';
import { playSound } from '../playSound';

const STEP_SECONDS = 1 / 60;
/** In units for each step. */
const FULL_SPEED = 10;
const EDGE = { left: -220, right: 442 };
/**
 * Brings the speed from 10 to 0 over about half of the right edge's distance: 100 / 442 is some
 * 0.226 a step, so about 44 steps and 221 units.
 */
const BRAKING = FULL_SPEED ** 2 / EDGE.right;
const FULL_SPEED_SECONDS = 1.5;

/** A strip of cannons that scrolls, and stops on the one that the server has chosen. */
export class armedCrablotteryScript extends ResourceKeepComponent {
  p_anim = bind(Animation);
  /** The power cannon, then the free one. */
  p_cannonAry = bindAll(Node);
  p_blinkLight = bind(Animation);
  p_flyLight = bind(Animation);
  p_binkLightMask = bind(Node);
  resultCannonType: number = CrabCannon.FREE;
  chairId = 0;
  /** Called when the wheel has gone, for whatever reason. */
  callBakc: (() => void) | null = null;

  private phase: 'resting' | 'scrolling' | 'seeking' | 'slowing' = 'resting';
  private speed = FULL_SPEED;
  private owedSeconds = 0;

  private get target(): Node {
    return this.p_cannonAry[Number(this.resultCannonType === CrabCannon.FREE)];
  }

  override async onLoad(): Promise<void> {
    events.on(ConstantVals.ARMEDCRAB_NOTIFY_TIME_OVER, chair => chair === this.chairId && this.node.destroy(), this);
    await this.p_anim.perform();
    this.phase = 'scrolling';
    if (GameUtil.isMyChair(this.chairId)) playSound('strip');
    await this.wait(FULL_SPEED_SECONDS);
    this.phase = 'seeking';
  }

  override update(dt: number): void {
    // Speed and braking count per step, so steps are fixed: a frame of 0.04 s makes two, and the
    // rest is carried over.
    for (this.owedSeconds += dt; this.owedSeconds >= STEP_SECONDS; this.owedSeconds -= STEP_SECONDS) {
      if (this.phase === 'slowing') this.slowDown();
      // Reads the phase again, because slowDown may just have set it to resting.
      if (this.phase !== 'resting') this.move();
    }
  }

  override onDestroy(): void {
    this.callBakc?.();
  }

  private slowDown(): void {
    const stopSpeed = this.resultCannonType === CrabCannon.FREE ? 2 : 0;
    if (this.speed > stopSpeed) this.speed -= BRAKING;
    else void this.stop();
  }

  private move(): void {
    for (const item of this.p_cannonAry) {
      item.x -= this.speed;
      if (item.x >= EDGE.left) continue;
      // Drops the overshoot, so that braking starts from exactly 442 and the resting place stays
      // the same.
      item.x = EDGE.right;
      if (this.phase === 'seeking' && item === this.target) this.phase = 'slowing';
    }
  }

  private async stop(): Promise<void> {
    this.phase = 'resting';
    if (GameUtil.isMyChair(this.chairId)) {
      this.p_blinkLight.node.position = this.p_binkLightMask.position = this.target.position;
      this.p_binkLightMask.active = true;
      playSound('armed');
      await this.p_blinkLight.perform();
      this.p_flyLight.node.active = true;
      await this.p_flyLight.perform();
    }
    this.node.destroy();
  }
}
