/*
 * Opens whirlpools one after another at points from the skill's parameter, and claims around those
 * already open until the skill's end time. The higher stages claim the whole sea once and play the
 * ghosts' clip twice, with coins and sounds set by the clock.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { entriesOf } from '@game/common/data/cannonSkillAims';
import type { Node } from '@game/engine';
import { bodyOf } from './bodies';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, within } from './SkillShow';

const _bodyR = 100;
const _itemCount = 4;

/** Four whirlpools at random points; at the higher stages, a night of ghosts. */
export class PlayCannonSkillScript114 extends PlayCannonSkillStageScript {
  protected _skillId = 114;

  protected play1StageAnimation(): Promise<void> {
    // The parameter is read as pairs of x and y. Fewer than four pairs simply give fewer
    // whirlpools.
    const points = entriesOf(this._parmData, 2)
      .slice(0, _itemCount)
      .map(([x, y]) => this.seen({ x, y }));
    // Shared with tickAround, which gets it while it is still empty. Each whirlpool adds its body
    // when it is placed, so it can't claim before it is seen.
    const bodies: Node[] = [];
    MusicManger.playEffectById(Effect.HAIGUYOUHUN);
    // Four points open at 0, 0.5, 1 and 1.5 seconds; the index of the beat picks the point.
    this.at(beats(0, 0.5, points.length), index => bodies.push(bodyOf(this.place(points[index]))));
    this.tickAround(bodies, _bodyR);
    return this.untilEndTime();
  }

  protected async play2StageAnimation(): Promise<void> {
    const ghosts = await this.stagePicture('haiguyouhun/hgyh2');
    this.claimWholeSea();
    // A time given twice drops two lots of coins at that moment, each at its own place.
    this.coins([2, 2, 2.5, 2.5, 8, 8, 8.5, 8.5], () => within(450, 150, 100));
    for (const delay of [3.2, 7.5]) GameUtil.playSoundEffectByID(Effect.HGYH_STAGE_2, delay);
    await perform(ghosts);
    await perform(ghosts);
  }
}
