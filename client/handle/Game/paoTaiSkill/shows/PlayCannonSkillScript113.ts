/*
 * Sends up to two suns from the cannon along angles given in the skill's parameter, with claims
 * that follow their bodies. Each sun moves by itself in cannonSkillMove, while the show ends by
 * the skill's end time. The higher stages claim the whole sea under a bird's clip and scatter
 * bursts after it.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { angleToHd, getCLength } from '@game/client/util/math/geometry';
import { getCannonSkillTargetPoint } from '@game/client/util/math/border';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { entriesOf } from '@game/common/data/cannonSkillAims';
import { act, type Node, type Point } from '@game/engine';
import { bodyOf } from './bodies';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, playAndRemove, within } from './SkillShow';

const _bodyR = 150;
const _itemCount = 2;
/** The legs of a sun's way, and its units in a second. */
const _itemNum = 8;
const _speedNum = 300;

/** Two suns that bounce through the room; at the higher stages, their bird. */
export class PlayCannonSkillScript113 extends PlayCannonSkillStageScript {
  protected _skillId = 113;

  protected play1StageAnimation(): Promise<void> {
    const suns = entriesOf(this._parmData, 1)
      .slice(0, _itemCount)
      .map(([degrees]) => {
        const sun = this.place(this.getUserPos());
        // Not awaited, so both suns fly at once. The angle is mirrored for the other player: 30
        // degrees gives 210 for the own player and 150 for the other.
        void this.cannonSkillMove(sun, 180 + (this._isMe ? degrees : -degrees));
        return bodyOf(sun);
      });
    this.tickAround(suns, _bodyR);
    return this.untilEndTime();
  }

  protected async play2StageAnimation(): Promise<void> {
    const bird = await this.stagePicture('juwuzhili/jwzl_2');
    for (const delay of [0.3, 0.7]) GameUtil.playSoundEffectByID(Effect.JWZL_STAGE_2, delay);
    this.claimWholeSea();
    await playAndRemove(bird);
    // Scheduled only after the bird is gone, so these times count from the end of its clip: five
    // bursts from 0 to 1 second.
    this.at(beats(0, 0.25, 5), () => this.flourish('juwuzhili/jwzl_bomb', within(450, 150)));
    await this.wait(3);
  }

  private getUserPos(): Point {
    return this.seen(ConstantVals.CANNON_BASEPOS);
  }

  private async cannonSkillMove(sun: Node, degrees: number): Promise<void> {
    MusicManger.playEffectById(Effect.JUWUZHILI);
    // A list of one, so that getCannonSkillTargetPoint can put the heading after the bounce into
    // it. With a plain number, each leg would keep the first heading.
    const heading = [angleToHd(degrees)];
    for (let leg = 0; leg < _itemNum; leg++) {
      const end = getCannonSkillTargetPoint(sun.position, _bodyR, heading[0], heading);
      // Dividing the leg's length by the speed keeps the pace even: 600 units take 2 seconds, 150
      // take half of one.
      await sun.perform(act.moveTo(getCLength(sun.position, end) / _speedNum, end));
    }
    sun.destroy();
  }
}
