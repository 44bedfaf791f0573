/*
 * Gives the lock of LockSkill the look of a laser, with one Beam for each seat, loaded at that
 * seat's first use and kept for the later ones. LockSkill feeds draw with the line to the fish,
 * and the quick-bullet skill switches the beam's loop. Until a beam has loaded, calls for it do
 * nothing.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { CmdCode } from '@game/common/proto';
import { bindAll, Node } from '@game/engine';
import { LASERS } from '../skill/skillIcons';
import { followSkills } from '../skill/skillPushes';
import { Beam } from './Beam';
import { LockSkill, type Sightline } from './LockSkill';

const PARTS = ['fish/skill/skillPowerFuLight', 'fish/skill/skillPowerFuLightT'];

/** The lasers: a lock whose seat needs no bullets, shown as a beam. */
export class SkillPowerful extends LockSkill {
  /** The holders of the own beam and of the other seat's. */
  p_animNode = bindAll(Node);

  protected readonly skillIds = LASERS;
  protected readonly otherLockCommand = CmdCode.GAMESERVER_FISHLOCK2FISHOTHER;
  protected override readonly lockType = ConstantVals.SKILL_LOCKINGTYPE.powerful;

  /** By whether it is the own seat's. */
  private readonly beams = new Map<boolean, Beam>();

  override onLoad(): void {
    super.onLoad();
    followSkills(this, [ConstantVals.SKILL_QUICKBULLET], {
      begin: isOwn => this.beams.get(isOwn)?.checkQuickBulletAndSetSk(true),
      end: isOwn => this.beams.get(isOwn)?.checkQuickBulletAndSetSk(false),
    });
  }

  protected override onBegin(isOwn: boolean): void {
    if (!this.beams.has(isOwn)) void this.loadPowerLight(isOwn);
  }

  protected override onEndPush(isOwn: boolean): void {
    // unLockFish has hidden the ray just before; playing the end shows it again, without the glow.
    void this.beams.get(isOwn)?.setPowerFulSk('end');
  }

  protected draw(isOwn: boolean, line: Sightline): boolean {
    this.beams.get(isOwn)?.setPowerLightAngleInfo(line);
    return this.beams.has(isOwn);
  }

  protected hide(isOwn: boolean): void {
    this.beams.get(isOwn)?.hidePowerLightNode();
  }

  private async loadPowerLight(isOwn: boolean): Promise<void> {
    const parent = this.p_animNode[isOwn ? 0 : 1];
    // Hidden until the first line is drawn, which gives them their place and angle.
    const setup = (node: Node) => (node.active = false);
    const [ray, glow] = await Promise.all(
      PARTS.map((path, zIndex) => this.spawn(path, { parent, zIndex, setup, sameName: 'replace' })),
    );
    // If one part fails to load, no beam is stored, and the seat's next use loads both again.
    if (ray && glow) this.beams.set(isOwn, new Beam(ray, glow, isOwn));
  }
}
