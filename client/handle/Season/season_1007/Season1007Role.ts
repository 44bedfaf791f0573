/*
 * Keeps a fighter's hit points and shows them as a label and a bar, with clips for hits and raised
 * attributes. `TotalHp` has to be set before `CurHp`: only the setter of `CurHp` redraws, and it
 * reads the total for both label and bar.
 */
import { Animation, bind, bindAll, bindOptional, Component, Label, ProgressBar } from '@game/engine';
import { Season1007FightEnum, Season1007SkillEnum } from './Season1007Data';

const HIT_CLIPS: Partial<Record<Season1007FightEnum, string>> = {
  [Season1007FightEnum.NORMAL]: 'normalDamage',
  [Season1007FightEnum.CRIT]: 'critDamage',
  [Season1007FightEnum.CONT]: 'contDamage',
  [Season1007FightEnum.KILL]: 'kill',
};
/**
 * RYBF is left out, as it raises no attribute.
 */
const BUFF_CLIPS: Partial<Record<Season1007SkillEnum, string>> = {
  [Season1007SkillEnum.WLXT]: 'defense',
  [Season1007SkillEnum.TYJW]: 'speed',
};

/** A fighter's hit points, and the numbers that rise from it. Its node has a clip for each kind of hit. */
export class Season1007Role extends Component {
  hpPro = bind(ProgressBar);
  hpLab = bind(Label);
  damageLabs = bindAll(Label);
  /** Has a clip for each skill that raises an attribute. */
  skillState = bindOptional(Animation);
  skillLabs = bindAll(Label);

  private _totalHp = 0;
  private _curHp = 0;

  set SkillValue(value: number) {
    for (const label of this.skillLabs) label.string = `+${value}`;
  }

  set Damage(damage: number) {
    for (const label of this.damageLabs) label.string = `-${damage}`;
  }

  get TotalHp(): number {
    return this._totalHp;
  }

  set TotalHp(hp: number) {
    this._totalHp = hp;
  }

  get CurHp(): number {
    return this._curHp;
  }

  set CurHp(hp: number) {
    this._curHp = hp;
    this.hpLab.string = `${hp}/${this._totalHp}`;
    // A total of 0 gives an empty bar instead of a division by zero.
    this.hpPro.progress = this._totalHp && hp / this._totalHp;
  }

  setAttackInfo(damage: number, result: Season1007FightEnum): void {
    this.Damage = damage;
    // Stops at 0: a damage of 50 against 30 hit points leaves 0, though the labels still read -50.
    this.CurHp = Math.max(0, this._curHp - damage);
    const clip = HIT_CLIPS[result];
    if (clip) this.node.component(Animation).play(clip);
  }

  setSkillInfo(skill: Season1007SkillEnum, value: number): void {
    this.SkillValue = value;
    const clip = BUFF_CLIPS[skill];
    // `skillState` is optional, so a fighter without it gets the number but plays no clip.
    if (clip) this.skillState?.play(clip);
  }
}
