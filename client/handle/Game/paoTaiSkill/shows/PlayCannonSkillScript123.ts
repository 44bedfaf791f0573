/*
 * Claims once at the start of a bell's clip, then lets coins rain. The two forms differ in when
 * the coins are scheduled: before the clip in the first, after it in the second.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { beats, perform, within } from './SkillShow';

/** The great bell. */
export class PlayCannonSkillScript123 extends PlayCannonSkillStageScript {
  protected _skillId = 123;

  protected async play1StageAnimation(): Promise<void> {
    this.animCall();
    // Counted from the start of the show, so these five lots, from 2.5 to 4.5 seconds, don't
    // depend on the clip's length.
    this.coins(beats(2.5, 0.5, 5), () => within(500, 220));
    MusicManger.playEffectById(Effect.DHTYZHONG);
    GameUtil.playSoundEffectByID(Effect.DHTY_STAGE_1, 1.2);
    await perform(this.place({ x: 568, y: -30 }));
    await this.wait(2.5);
  }

  protected async play2StageAnimation(): Promise<void> {
    const bells = await this.stagePicture('donghuangtaiyi/dhty2');
    this.animCall();
    GameUtil.playSoundEffectByID(Effect.DHTY_STAGE_2, 1.8);
    await perform(bells);
    // Scheduled after the clip, so the ten lots run from 0 to 2.7 seconds after its end, and the
    // wait leaves 1.8 more.
    this.coins(beats(0, 0.3, 10), () => within(500, 220));
    await this.wait(4.5);
  }
}
