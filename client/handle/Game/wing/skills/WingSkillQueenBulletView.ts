/*
 * Plays the ice and fire kills on top of WingKillShow as a chain of awaited steps: a strike falls
 * from above the screen to the fish, the queen plays where the fish then is, and only after that
 * is the catch result released. The kill type picks the element once in run, and that choice goes
 * on to the banner, the sound and the children shown in both pieces.
 */
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { act, Animation, bind, distance, events, Node, type Point } from '@game/engine';
import type { Fish } from '../../fish/Fish';
import { WingCommonConfig, type WingKill } from '../WingConstanVals';
import { type Execution, WingKillShow } from './WingKillShow';

const { oneShotKillType, wingTextAnimIce, wingTextAnimFire } = WingCommonConfig;
const _moveSpeed = 800;

/** Both pieces have a child for ice, then one for fire. Shows one of them, and gives it. */
function dress({ children: [ice, fire] }: Node, isIce: boolean): Node {
  // Sets both flags, because a recycled piece still has the child of its former use switched on.
  [ice.active, fire.active] = [isIce, !isIce];
  return isIce ? ice : fire;
}

/** A strike falls on the fish, and the queen of ice or of fire rises from it. */
export class WingSkillQueenBulletView extends WingKillShow {
  p_tipsNode = bind(Node);
  p_skillNode = bind(Node);

  private readonly _skillTipsPoll = this.poolOf('wingIceFireBullet', 4);
  private readonly _skillNodePoll = this.poolOf('wingIceFireQueen', 4);
  protected readonly _oneKillType = [oneShotKillType.queenIce, oneShotKillType.queenFire];

  override onLoad(): void {
    // The lotus view listens to the same event; execute lets through only the types in
    // _oneKillType, so each view answers just its own kills.
    events.on(WingCommonConfig.notifyWingoOneKillPlay, this.notifyWingoOneKillPlay, this);
  }

  notifyWingoOneKillPlay(chairId: number, fish: Fish, kill: WingKill): void {
    void this.execute(chairId, fish, kill);
  }

  protected stopsFishOf(): boolean {
    return true;
  }

  protected async run({ chairId, type, place, release }: Execution): Promise<void> {
    const isIce = type === oneShotKillType.queenIce;
    const element = isIce ? wingTextAnimIce : wingTextAnimFire;
    if (GameUtil.isMyChair(chairId)) events.emit(WingCommonConfig.notifyPlayWingShowTextAnim, chairId, element);
    await this.getTipsNode(place(), isIce);
    this.sound(element);
    await this.getBulletNode(place(), isIce);
    release();
  }

  /** Plays the falling strike. */
  private getTipsNode(target: Point, isIce: boolean): Promise<void> {
    const above = { x: target.x, y: ConstantVals.SCREENHEIGHT + 50 };
    return this._skillTipsPoll.stage(this.p_tipsNode, above, strike => {
      dress(strike, isIce);
      // The strike drops straight down, so its time grows with the height: 400 units take 400 /
      // 800 = 0.5 s.
      return strike.perform(act.moveTo(distance(above, target) / _moveSpeed, target));
    });
  }

  /** Plays the queen. */
  private getBulletNode(at: Point, isIce: boolean): Promise<void> {
    return this._skillNodePoll.stage(this.p_skillNode, at, queen => dress(queen, isIce).component(Animation).perform());
  }
}
