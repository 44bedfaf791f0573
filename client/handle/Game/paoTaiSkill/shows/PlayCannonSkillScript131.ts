import { ZePiShenShou } from './effects';
import { SkillShow } from './SkillShow';

/** A ship that claims with each of its volleys. */
export class PlayCannonSkillScript131 extends SkillShow {
  protected _skillId = 131;

  protected play(): Promise<void> {
    return this.place()
      .component(ZePiShenShou)
      .playAnima(() => this.animCall());
  }
}
