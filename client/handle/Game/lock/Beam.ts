/*
 * Drives one seat's laser through its animations: start, then the normale or quick loop, then end,
 * from which the next line drawn starts it again. setPowerLightAngleInfo places both nodes for a
 * line and sets off the start, while setPowerFulSk alone changes the phase. Both nodes carry their
 * skeleton on the first child.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { type Node, Skeleton } from '@game/engine';
import type { Sightline } from './LockSkill';

/** The length of the ray's picture. */
export const _lineNum = 250;

export const _powerfulNameList = {
  own: { normale: 'b_laser1', quick: 'b_laser2', start: 'b_laser_start', end: 'b_laser_end', lightT: 'gx_bule' },
  other: { normale: 'p_laser1', quick: 'p_laser2', start: 'p_laser_start', end: 'p_laser_end', lightT: 'gx_purple' },
};

type Phase = 'start' | 'normale' | 'quick' | 'end';

/** One seat's laser: the ray, and its glow on the fish. */
export class Beam {
  private phase: Phase = 'end';
  /** The start or the end plays, and is not interrupted. */
  private isBusy = false;
  private readonly names;

  constructor(
    private readonly ray: Node,
    private readonly glow: Node,
    private readonly isOwn: boolean,
  ) {
    this.names = _powerfulNameList[isOwn ? 'own' : 'other'];
    this.setPowerFulTSk();
  }

  setPowerLightAngleInfo({ from, to, heading, length }: Sightline): void {
    const { ray, glow } = this;
    const angle = (heading * 180) / Math.PI - ConstantVals.BULLETANGLOFFSET;
    Object.assign(ray, { position: from, angle, active: true });
    Object.assign(glow, { position: to, angle });
    // A line of 500 stretches the picture of 250 to a scale of 2.
    ray.children[0].scaleY = length / _lineNum;
    // The phase is already 'start' when this call returns, as setPowerFulSk runs up to its first
    // await at once. While the end still plays the call is refused, and a later line tries again.
    if (this.phase === 'end') void this.setPowerFulSk('start');
    if (this.isOwn ? this.phase === 'normale' : this.phase !== 'start') glow.active = true;
  }

  hidePowerLightNode(): void {
    this.ray.active = this.glow.active = false;
  }

  checkQuickBulletAndSetSk(isQuick: boolean): void {
    // Swaps one loop for the other; during the start or the end nothing changes.
    if (this.phase === (isQuick ? 'normale' : 'quick')) void this.setPowerFulSk(isQuick ? 'quick' : 'normale');
  }

  private setPowerFulTSk(): void {
    this.glow.children[0].component(Skeleton).setAnimation(0, this.names.lightT, true);
  }

  async setPowerFulSk(phase: Phase): Promise<void> {
    if (this.isBusy) return;
    const skeleton = this.ray.children[0].component(Skeleton);
    this.phase = phase;
    if (phase === 'normale' || phase === 'quick') return skeleton.setAnimation(0, this.names[phase], true);
    this.isBusy = this.ray.active = true;
    await skeleton.perform(this.names[phase]);
    this.isBusy = false;
    if (phase === 'start' && this.ray.isValid) await this.setPowerFulSk('normale');
  }
}
