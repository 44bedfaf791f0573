/*
 * Plays the staff's clip while claims tick, or at the higher stages a picture of the king with a
 * single claim. Both shows last as long as their clip.
 */
import { PlayCannonSkillStageScript } from './PlayCannonSkillStageScript';
import { perform } from './SkillShow';

/** The monkey king's staff. */
export class PlayCannonSkillScript118 extends PlayCannonSkillStageScript {
  protected _skillId = 118;

  protected play1StageAnimation(): Promise<void> {
    this.tickPrivately();
    return perform(this.place());
  }

  protected play2StageAnimation(): Promise<void> {
    // Stage 3 has no method of its own in this class, so the stage is passed on to choose the
    // clip.
    return this.playStageCannonSkill(this.getCannonStage());
  }

  private async playStageCannonSkill(stage: number): Promise<void> {
    const king = await this.stagePicture('qitiandasheng/qitiandasheng2');
    this.animCall();
    // Stage 2 plays the first clip, any other stage the second.
    await perform(king, stage === 2 ? 'animation1' : 'animation2');
  }
}
