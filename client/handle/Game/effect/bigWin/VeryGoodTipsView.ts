import { Animation, bind, Sprite } from '@game/engine';
import { BigWinView } from './BigWinView';

const CONGRATULATION = '/UI1/excellent/img/gxhd';

/** Praises a fine catch, or congratulates on a prize. */
export class VeryGoodTipsView extends BigWinView {
  p_anim = bind(Animation);
  p_titleSp = bind(Sprite);
  /** The shine over the title. */
  p_titleGxSp = bind(Sprite);
  /** Set before the view is added. */
  isShowCongratulation = false;

  protected splitNum = 2000;

  override async onLoad(): Promise<void> {
    void super.onLoad();
    if (this.isShowCongratulation) {
      await this.loadSpriteFrame(CONGRATULATION, this.p_titleSp);
      await this.loadSpriteFrame(`${CONGRATULATION}_gx`, this.p_titleGxSp);
    }
    this.p_titleSp.node.active = this.p_titleGxSp.node.active = true;
  }

  override playAnim(): void {
    super.playAnim();
    this.p_anim.play();
  }

  stopAnim(): void {
    this.p_anim.stop();
    this.node.name = 'excellenttrue';
    this.node.active = false;
    this.finish();
  }
}
