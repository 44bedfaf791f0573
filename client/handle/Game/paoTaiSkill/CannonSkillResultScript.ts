/*
 * Shows the sum a skill has earned, then closes the view that holds it. setData must come before
 * onLoad, which decides from the stage's bonus whether the star path runs. Without a star the
 * label rolls once over the full sum; with one, playStarEff shows the bare score first and adds
 * the bonus after the flight.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { addComma } from '@game/client/util/math/amounts';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, Animation, bind, bindOptional, Label, Node } from '@game/engine';

/** Counts a skill's score up. A stage's bonus flies in as a star and is counted on top. */
export class CannonSkillResultScript extends ResourceKeepComponent {
  lb_num = bind(Label);
  stageScore = bindOptional(Label);
  stageUpStarNode = bindOptional(Node);
  star = bindOptional(Node);
  ani_score_time = 3.6;

  private score = 0;
  private _stageScore = 0;
  private _isHaveUpStar = false;

  /**
   * Zero, a negative value or an absent label leaves the bonus text as it is.
   */
  set StageScore(value: number) {
    if (this.stageScore && value > 0) this.stageScore.string = addComma(value);
  }

  setData(score: number, stageScore: number): void {
    this.score = score;
    this._stageScore = stageScore;
  }

  override async onLoad(): Promise<void> {
    const { stageUpStarNode: panel, star } = this;
    // Set before the clip starts, because playAniFont reads it and must stay idle when the star
    // path drives the label.
    this._isHaveUpStar = Boolean(panel && star) && this._stageScore > 0;
    const clip = this.node.component(Animation).perform();
    // The clip runs in both cases, but with a star it is the star's sequence that decides when the
    // view closes.
    await (panel && star && this._isHaveUpStar ? this.playStarEff(panel, star) : clip);
    if (this.isValid) PopDataLayer.of(this).close();
  }

  playAniFont(): void {
    if (!this._isHaveUpStar) playLabelRolling(this.lb_num, 0, this.score + this._stageScore, this.ani_score_time);
  }

  private async playStarEff(panel: Node, star: Node): Promise<void> {
    panel.active = true;
    this.StageScore = this._stageScore;
    this.lb_num.string = String(this.score);
    await this.wait(1);
    await panel.perform(act.fadeOut(1));
    star.active = true;
    await star.perform(act.moveTo(0.25, { x: 0, y: 185 }));
    star.active = false;
    // The third argument is the amount to add, not the target: a score of 1000 with a bonus of 200
    // rolls from 1000 to 1200. The roll takes 1.25 of the 3.75 seconds waited below, so the sum
    // stands still for 2.5.
    playLabelRolling(this.lb_num, this.score, this._stageScore, 1.25);
    await this.wait(3.75);
  }
}
