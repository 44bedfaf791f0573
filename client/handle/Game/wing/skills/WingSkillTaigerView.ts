import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, bind, distance, events, Node, type Point } from '@game/engine';
import { BulletCollisionData } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { WingCommonConfig } from '../WingConstanVals';
import { baseOf, WingShow } from './WingShow';

const _bulletSpeed = 1000;
const OVERRUN = 300;

/** A tiger runs in the place of a bullet. The player's own reports each fish that it crosses, once. */
export class WingSkillTaigerView extends WingShow<'wingTaigerSkill'> {
  p_taigerNode = bind(Node);

  protected readonly pieces = ['wingTaigerSkill'] as const;
  protected readonly poolSize = 10;

  private readonly hunts = new Map<Node, { bulletId: number; reported: Set<number> }>();

  override onLoad(): void {
    events.on(WingCommonConfig.notifyWingTaigerPlay, this.notifyWingTaigerPlay, this);
  }

  async notifyWingTaigerPlay(
    chairId: number,
    start: Point,
    target: Point,
    angle: number,
    bulletId: number,
  ): Promise<void> {
    const radians = ((angle + ConstantVals.BULLETANGLOFFSET) * Math.PI) / 180;
    const end = { x: target.x + OVERRUN * Math.cos(radians), y: target.y + OVERRUN * Math.sin(radians) };
    const from = { ...start };
    if (!(await this.init())) return;
    this.sound('tiger');
    await this.stage('wingTaigerSkill', this.p_taigerNode, from, async tiger => {
      tiger.angle = angle;
      if (GameUtil.isMyChair(chairId)) this.hunts.set(tiger, { bulletId, reported: new Set() });
      await tiger.perform(act.moveTo(distance(baseOf(chairId), end) / _bulletSpeed, end));
      this.hunts.delete(tiger);
    });
  }

  override update(): void {
    const layer = this.hunts.size > 0 && layers.fish();
    if (!layer) return;
    const { chairId } = GameUtil.userInfo;
    const claws = {
      chairId,
      bulletRadius: ConstantVals.BulletRadius[2],
      bulletCollisionType: BulletCollisionData.getCurrentType(chairId),
    };
    for (const [tiger, { bulletId, reported }] of this.hunts) {
      const touched: Fish[] = [];
      layer.getFishHitTestList(touched, { ...claws, bulletId }, tiger.position);
      const fresh = touched.filter(({ fishId }) => !reported.has(fishId));
      for (const { fishId } of fresh) reported.add(fishId);
      layer.pushCatch(bulletId, fresh, chairId, ConstantVals.SPECIALBULLETTYPE.WingTaiger);
    }
  }
}
