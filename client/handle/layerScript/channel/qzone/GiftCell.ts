/*
 * Draws one prop as an icon and a count. Both fields must be filled between instantiation and
 * load, because the load hook reads them just once; a later change to them isn't drawn.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { bind, Label, Sprite } from '@game/engine';
import { shownCount } from '../../Activity/awardText';

/** One prop of a gift, with its count. Both are written before it loads. */
export class GiftCell extends ResourceKeepComponent {
  p_sp = bind(Sprite);
  p_lb = bind(Label);
  iconId = 0;
  count = 0;
  /** Stands before the count. */
  protected readonly prefix: string = '';

  override onLoad(): void {
    this.p_lb.string = `${this.prefix}${shownCount({ id: this.iconId, count: this.count })}`;
    void BackpackManager.setSpriteFrameForItemId(this, this.iconId, this.p_sp);
  }
}

export class EveryGiftItemViewScript extends GiftCell {}
export class ScoreGiftItemViewScript extends GiftCell {}
export class WalletGiftItemViewScript extends GiftCell {}
export class QzoneVipGiftItemScript extends GiftCell {}

export class CollectionItemViewScript extends GiftCell {
  /**
   * With this prefix, a count that shownCount gives as 5 reads x5.
   */
  protected override readonly prefix = 'x';
}
