import { SkillShow } from './SkillShow';

/** A skill with a show for each stage of its cannon. Stage 3 plays the show of stage 2 unless it has its own. */
export abstract class PlayCannonSkillStageScript extends SkillShow {
  protected abstract play1StageAnimation(): Promise<unknown>;
  protected abstract play2StageAnimation(): Promise<unknown>;

  protected play3StageAnimation(): Promise<unknown> {
    return this.play2StageAnimation();
  }

  protected play(): Promise<unknown> {
    const stage = this.getCannonStage();
    if (stage < 2) return this.play1StageAnimation();
    return stage === 2 ? this.play2StageAnimation() : this.play3StageAnimation();
  }
}
