/*
 * Drives one fighter: its skeleton's clips, and through `Season1007Role` its hit points.
 * `RoleInfo` has to be set before `RoleState`, since it holds the clip names; the arena does so as
 * soon as a fighter has loaded.
 */
import { FighterId } from '@game/common/data/skyClimb';
import { bind, Component, Skeleton } from '@game/engine';
import { type RoleInfo, type Season1007FightEnum, Season1007RoleState, Season1007SkillEnum } from './Season1007Data';
import { Season1007Role } from './Season1007Role';

const SKILL_CLIPS: Record<Season1007SkillEnum, string> = {
  [Season1007SkillEnum.RYBF]: 'skill1',
  [Season1007SkillEnum.WLXT]: 'skill2',
  [Season1007SkillEnum.TYJW]: 'skill3',
};

/** A fighter of the climb. Whatever it does once, it then stands idle again. */
export class Season1007RoleControl extends Component {
  role = bind(Skeleton);
  roleState = bind(Season1007Role);

  private _roleInfo: RoleInfo | null = null;

  get RoleInfo(): RoleInfo | null {
    return this._roleInfo;
  }

  set RoleInfo(info: RoleInfo | null) {
    this._roleInfo = info;
  }

  set RoleState(state: Season1007RoleState) {
    // Without a `RoleInfo` the state is dropped, not kept for later.
    if (!this._roleInfo) return;
    const { idle, attack, hit } = this._roleInfo;
    if (state === Season1007RoleState.IDLE) this.role.setAnimation(0, idle, true);
    else this.playOnce(state === Season1007RoleState.ATTACK ? attack : hit);
  }

  initRoleHp(hp: number): void {
    // The total goes first, because setting `CurHp` draws both numbers.
    this.roleState.TotalHp = hp;
    this.roleState.CurHp = hp;
  }

  setRoundInfo(damage: number, result: Season1007FightEnum): void {
    this.roleState.setAttackInfo(damage, result);
  }

  /** The guardians have no skills. */
  setSkillState(skill: Season1007SkillEnum, value: number): void {
    const clip = SKILL_CLIPS[skill];
    if (!clip || !this._roleInfo || this._roleInfo.id > FighterId.RIVAL) return;
    // A skeleton without the clip keeps its present animation, but the raised attribute is shown
    // all the same.
    if (this.role.hasAnimation(clip)) this.playOnce(clip);
    if (skill !== Season1007SkillEnum.RYBF) this.roleState.setSkillInfo(skill, value);
  }

  private playOnce(clip: string): void {
    this.role.setAnimation(0, clip);
    // Queued on the same track, so idling begins when the clip ends. Without it the fighter would
    // not return to its idle loop.
    this.role.addAnimation(0, this._roleInfo?.idle ?? '', true);
  }
}
