import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { DESIGN, events, WORLD_CENTRE } from '@game/engine';
import { BulletCollisionData } from '../../fish/collision/CollisionData';
import type { Fish } from '../../fish/Fish';
import { layers } from '../../layers';
import { nothing } from './payouts';
import { dying } from './SpeciesFish';
import { aboveCentre, copies } from './staging';

const SWEEP_SPEED = 693;
/** Where the second and the third sweep begin. */
const BLADE_TIP_X = 693;
const WIND_UP_SECONDS = 0.45;
const FLASHES = ['b1', 'b3'];

/** His blade sweeps to the right three times, and every fish in its way flashes. It is only a show: nothing is caught. */
export class Fish134 extends dying({
  place: fish => fish.resetPosCenter(aboveCentre(100)),
  clips: copies(3, 'fish134die'),
  other: nothing,
}) {
  private readonly _virtualCollect = { ...WORLD_CENTRE };
  private _isCheck = false;
  private readonly _fishIdAry: Fish[] = [];

  private get _fishLayer() {
    return layers.fish();
  }

  override die(chairId: number): void {
    super.die(chairId);
    this.runCollect();
  }

  /** Arms the next sweep, in which every fish may flash again. */
  runCollect(delay = WIND_UP_SECONDS): void {
    this.scheduleOnce(() => (this._isCheck = true), delay);
    this.clearMarks();
  }

  override update(dt: number): void {
    if (!this._isCheck) return;
    const point = this._virtualCollect;
    if (point.x > DESIGN.width) {
      point.x = BLADE_TIP_X;
      this._isCheck = false;
      return;
    }
    point.x += SWEEP_SPEED * dt;
    for (const fish of this.touched().toReversed()) if (fish.isValid && !fish.isSpecialCollect) this.flash(fish);
  }

  /** A mark that stayed on a fish would spare it in the first sweep of the next catch. */
  override onDestroy(): void {
    super.onDestroy();
    this.clearMarks();
  }

  protected override onRound(_round: number, isLast: boolean): void {
    if (!isLast) this.runCollect();
  }

  /** Each player sees the sweep as if it were his own. */
  private touched(): Fish[] {
    const { chairId } = GameUtil.userInfo;
    const strike = {
      chairId,
      bulletId: ConstantVals.SPECIALBULLETID.knife,
      bulletRadius: ConstantVals.BulletRadius[2],
      bulletCollisionType: BulletCollisionData.getCurrentType(chairId),
    };
    const list: Fish[] = [];
    this._fishLayer?.getFishHitTestList(list, strike, this._virtualCollect);
    return list;
  }

  private flash(fish: Fish): void {
    this._fishIdAry.push(fish);
    fish.isSpecialCollect = true;
    for (const name of FLASHES)
      events.emit(ConstantVals.NOTIFY_SHOW_CUSTOMBULELIGHTEFFECT, name, fish.getPostion(), GameUtil.userInfo.chairId);
  }

  private clearMarks(): void {
    for (const fish of this._fishIdAry.splice(0)) fish.isSpecialCollect = false;
  }
}
