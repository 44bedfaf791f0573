import { beats, perform, SkillShow } from './SkillShow';

const _baseCatchFishTime = 3;

/** A show of one clip in the middle of the room, which claims every fish at a fixed interval. */
export abstract class PlayCannonSkillScript extends SkillShow {
  protected _skillId = -1;

  override setSkillID(skillId: number): void {
    this._skillId = skillId;
  }

  override start(): void {
    if (this._skillId > 0) this.schedule(this.animCall, Math.max(this._timeSpace, _baseCatchFishTime));
  }

  protected abstract addOnEff(): void;

  protected play(): Promise<void> {
    return this.play1StageAnimate();
  }

  private play1StageAnimate(): Promise<void> {
    const clip = perform(this.place());
    this.addOnEff();
    return clip;
  }
}

export class PlayCannonSkillScript163 extends PlayCannonSkillScript {
  protected addOnEff(): void {
    this.coins(beats(4, 1.2, 8));
  }
}
