/*
 * Lets a warrior's script throw its axes while claims tick, until the skill's end time. The higher
 * stages bring in two giant axes and claim once, with coins and sound timed from that claim.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { ZSXTScript } from './effects';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, within } from './SkillShow';

/** Battle axes: one a second, or two giant ones from the bottom edge. */
export class PlayCannonSkillScript122 extends PlayCannonSkillStageScript {
  protected _skillId = 122;

  protected async play1StageAnimation(): Promise<void> {
    const warrior = this.place({ x: 568, y: this._isMe ? 290 : 280 }).component(ZSXTScript);
    const stopTicks = this.tickPrivately();
    await this.untilEndTime();
    stopTicks();
    // The warrior keeps timers of his own, apart from the claims, so both have to be stopped.
    warrior.unscheduleAll();
    await this.wait(0.5);
  }

  protected async play2StageAnimation(): Promise<void> {
    for (const x of [-100, 100]) {
      // Each picture is awaited in the loop, so the right axe starts only once its own has loaded.
      const axe = await this.stagePicture('zhanshenxingtian/zsxt2', { x, y: -320 });
      // Mirrors the left axe: x of -100 gives a scale of -1, x of 100 gives 1.
      axe.scaleX = Math.sign(x);
      void perform(axe);
    }
    this.animCall();
    // Six lots from 2 to 3.75 seconds, just inside the wait of 4.
    this.coins(beats(2, 0.35, 6), () => within(500, 220));
    GameUtil.playSoundEffectByID(Effect.ZSXT_STAGE_2, 0.75);
    await this.wait(4);
  }
}
