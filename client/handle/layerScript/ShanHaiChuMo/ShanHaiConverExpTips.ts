/*
 * Fills in the prize's name and the count once, on load, from the data given at opening, and
 * closes on a click.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, RichText } from '@game/engine';
import { ShanHaiRichLabelTips, ShanHaiViewConstantVals } from './ShanHaiConstanVals';

/** Tells of a prize that the player had already, and that became experience. */
export class ShanHaiConverExpTips extends ResourceKeepComponent {
  p_tips = bind(RichText);
  p_countLb = bind(Label);

  override onLoad(): void {
    const { name, count } = PopDataLayer.of(this, ShanHaiViewConstantVals.ConverExpTips).data;
    this.p_tips.string = ShanHaiRichLabelTips.converExpTips(name);
    this.p_countLb.string = `${count}`;
  }

  override onDestroy(): void {
    // Unlocks the list of pop-ups on destruction and not in onClick, so that it also happens when
    // the view is removed in another way.
    GameUtil.setPopViewListUnLock();
  }

  onClick(): void {
    PopDataLayer.of(this).close();
  }
}
