import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, Animation, bind, distance, events, Node } from '@game/engine';
import { WingCommonConfig } from '../WingConstanVals';
import { type Execution, WingKillShow } from './WingKillShow';

const { oneShotKillType, wingTextAnimIce, wingTextAnimFire } = WingCommonConfig;
const _moveSpeed = 800;

/** A strike falls on the fish, and the queen of ice or of fire rises from it. */
export class WingSkillQueenBulletView extends WingKillShow<'wingIceFireBullet' | 'wingIceFireQueen'> {
  p_tipsNode = bind(Node);
  p_skillNode = bind(Node);

  protected readonly pieces = ['wingIceFireBullet', 'wingIceFireQueen'] as const;
  protected readonly _oneKillType = [oneShotKillType.queenIce, oneShotKillType.queenFire];

  protected stopsFishOf(): boolean {
    return true;
  }

  protected async run({ chairId, type, place, release }: Execution): Promise<void> {
    const isIce = type === oneShotKillType.queenIce;
    const element = isIce ? wingTextAnimIce : wingTextAnimFire;
    /** Both pieces have a child for ice, then one for fire. */
    const dress = ({ children: [ice, fire] }: Node) => {
      [ice.active, fire.active] = [isIce, !isIce];
      return isIce ? ice : fire;
    };
    if (GameUtil.isMyChair(chairId)) events.emit(WingCommonConfig.notifyPlayWingShowTextAnim, chairId, element);

    const target = place();
    const above = { x: target.x, y: ConstantVals.SCREENHEIGHT + 50 };
    await this.stage('wingIceFireBullet', this.p_tipsNode, above, strike => {
      dress(strike);
      return strike.perform(act.moveTo(distance(above, target) / _moveSpeed, target));
    });
    this.sound(element);
    await this.stage('wingIceFireQueen', this.p_skillNode, place(), queen =>
      dress(queen).component(Animation).perform(),
    );
    release();
  }
}
