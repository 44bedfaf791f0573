/*
 * Plays the node's clip, lingers half a second, then destroys the node and emits the event that
 * hands over to the next stage. The card values come in separately through the setter, which
 * paints the bound sprites and labels by position.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Animation, bind, bindAll, events, Font, Label, Sprite, SpriteFrame } from '@game/engine';

const LINGER_SECONDS = 0.5;

/** The card game's second stage: every card face up. */
export class FishPokerZhanShiScript extends ResourceKeepComponent {
  spr_card_list = bindAll(Sprite);
  lb_card_list = bindAll(Label);
  font_add = bind(Font);
  font_sub = bind(Font);
  spr_add = bind(SpriteFrame);
  spr_sub = bind(SpriteFrame);
  spr_zero = bind(SpriteFrame);

  override async onLoad(): Promise<void> {
    await this.node.component(Animation).perform();
    await this.wait(LINGER_SECONDS);
    this.node.destroy();
    events.emit(ConstantVals.FISHFOKERFENSAN);
  }

  setCardList(cardList: readonly string[]): void {
    this.spr_card_list.forEach((card, i) => {
      // A missing or non-numeric entry becomes 0, which gets the zero face and no label.
      const value = Number(cardList[i]) || 0;
      const label = this.lb_card_list[i];
      const [face, font] = value < 0 ? [this.spr_sub, this.font_sub] : [this.spr_add, this.font_add];
      card.spriteFrame = value === 0 ? this.spr_zero : face;
      label.node.active = value !== 0;
      label.font = font;
      // Face and font follow the raw value's sign; the conversion touches the text alone.
      label.string = String(PropmultManager.convertNumberByMultRate(value));
    });
  }
}
