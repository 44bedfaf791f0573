import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { rankArray, rnd } from '@game/client/util/math/draws';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { act, Animation, bindAll, Sprite, SpriteFrame } from '@game/engine';
import { HongFuConstanVals } from './HongFuConstanVals';

/** Five tokens jump out of the bowl, and three of them show the level that was won. */
export class HongFuLottery extends ResourceKeepComponent {
  /** By level. */
  p_awardSpfAry = bindAll(SpriteFrame);
  p_awardSpAry = bindAll(Sprite);

  /** The height of the bowl's mouth. */
  private _jPos = 68;
  private _jumpConfig = { time: 0.8, height: 180, jumps: 1 };

  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, HongFuConstanVals.LOTTERY);
    const won = this.p_awardSpfAry[view.data.index];
    const others = this.p_awardSpfAry.filter(token => token !== won);
    const anyOther = () => others[rnd(0, others.length - 1)];
    const tokens = rankArray([won, anyOther(), won, won, anyOther()]);
    this.p_awardSpAry.forEach((slot, index) => {
      slot.spriteFrame = tokens[index];
      slot.node.active = false;
    });
    await this.node.component(Animation).perform();
    view.close();
  }

  /** An event of its clip. */
  animCall(slot: number): void {
    const { node } = this.p_awardSpAry[slot];
    const { time, height, jumps } = this._jumpConfig;
    const place = { x: node.x, y: node.y };
    node.setPosition(0, this._jPos);
    node.active = true;
    node.run(act.jumpTo(time, place, height, jumps));
  }
}
