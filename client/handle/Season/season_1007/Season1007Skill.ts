/*
 * Draws one row of the hero's skills. Season1007Sky fills the row through initSkillInfo, which
 * keeps the skill and hands its parts to the setters. During a fight the same parent sets CdTime
 * from round to round, finding the right cooldown by SkillID, and after a successful training it
 * calls playUpgrade on the matching row.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import type { Award, SeasonJsjctSkill } from '@game/common/proto';
import { bind, Label, Node, Skeleton, Sprite } from '@game/engine';
import { getSkillInfoByID } from './Season1007Data';

/** One of the hero's skills: its level, what the next one costs, and the rounds until it is ready. */
export class Season1007Skill extends ResourceKeepComponent {
  skillIcon = bind(Sprite);
  /** The name as a picture. */
  skillNameSp = bind(Sprite);
  skillLv = bind(Label);
  cdMask = bind(Node);
  cdTime = bind(Label);
  upLvNode = bind(Node);
  upCost = bind(AwardIconComponent);
  skillDesc = bind(Label);
  skillNameLab = bind(Label);
  descNode = bind(Node);
  fullLvNode = bind(Node);

  private _skillLv = 1;
  private _descState = false;
  private _data: SeasonJsjctSkill | null = null;

  set SkillIcon(id: number) {
    this.showPicture(getSkillInfoByID(id).icon, this.skillIcon);
  }

  set SkillNameSp(id: number) {
    this.showPicture(getSkillInfoByID(id).namePath, this.skillNameSp);
  }

  set SkillNameLab(id: number) {
    this.skillNameLab.string = `${getSkillInfoByID(id).skillName}Lv.${this._skillLv}`;
  }

  set SkillDesc(text: string) {
    this.skillDesc.string = text;
  }

  set SkillLv(level: number) {
    this._skillLv = level;
    this.skillLv.string = String(level);
  }

  set UpCost({ id, count }: Award) {
    this.upCost.setIconCustomCountPrefix(id, count, { prefix: 'x' });
  }

  set CdTime(rounds: number) {
    // A skill with 3 rounds to wait shows the mask and "3"; at 0 the mask goes and the text is
    // emptied.
    this.cdMask.active = rounds > 0;
    this.cdTime.string = rounds > 0 ? String(rounds) : '';
  }

  get UpLvNode(): Node {
    return this.upLvNode;
  }

  /**
   * Is -1 until initSkillInfo has run.
   */
  get SkillID(): number {
    return this._data?.id ?? -1;
  }

  clickBtnCb(): void {
    this._descState = !this._descState;
    this.descNode.active = this._descState;
  }

  initSkillInfo(skill: SeasonJsjctSkill): void {
    const { id, level, desc, cost } = skill;
    this._data = skill;
    // The level goes first because SkillNameLab writes _skillLv into its text; set later, the name
    // would carry the level drawn before.
    this.SkillLv = level;
    this.SkillIcon = this.SkillNameSp = this.SkillNameLab = id;
    this.SkillDesc = desc;
    // A skill without a cost has no next level to buy, so the full-level mark replaces the button
    // and UpCost is left untouched.
    this.upLvNode.active = Boolean(cost);
    this.fullLvNode.active = !cost;
    if (cost) this.UpCost = cost;
  }

  async playUpgrade(): Promise<void> {
    const effect = this.node.get('eff', Skeleton);
    effect.node.active = true;
    await effect.perform('animation');
    effect.node.active = false;
  }

  private showPicture(path: string, sprite: Sprite): void {
    if (path) void this.loadSpriteFrame(path, sprite);
  }
}
