/*
 * Shows one prize with its picture, amount, frame and flag. The treasure view calls show and then
 * dress for each prize of a page, and does so again on the same cells when the ring is renewed. A
 * tap opens the information on the prize shown last.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Label, Node, Sprite } from '@game/engine';
import { describe, type Prize } from './prizes';

export const PICTURES = '/fish/DragonTreasure/res2/';

/** One of the sixteen prizes of a ring. Its own sprite is its frame. */
export class RingCell extends ResourceKeepComponent {
  propNode = bind(Node);
  iconName = bind(Sprite);
  cnt = bind(Label);
  aniNode = bind(Node);
  flagSp = bind(Sprite);

  /**
   * Unset until the first show, and a tap does nothing until then.
   */
  private prize?: Prize;

  show(prize: Prize, isRare = false): void {
    this.prize = prize;
    void BackpackManager.setSpriteFrameForItemId(this, prize.itemId, this.iconName);
    this.cnt.string = `${describe(prize)} `;
    // Both cases set every property, because the cell may have held a prize of the other kind
    // before.
    this.cnt.outlineWidth = isRare ? 3 : 0;
    Object.assign(this.cnt.node, isRare ? { color: '#ff3200', opacity: 255 } : { color: '#ffffff', opacity: 220 });
    this.aniNode.active = isRare;
  }

  dress(frame: string, flag?: string): void {
    void this.loadSpriteFrame(PICTURES + frame, this.node.component(Sprite));
    // Without a flag the sprite is hidden, or the flag of an earlier prize would stay visible.
    this.flagSp.node.active = flag !== undefined;
    if (flag) void this.loadSpriteFrame(PICTURES + flag, this.flagSp);
  }

  onClickCell(): void {
    if (this.prize) void GameUtil.addPropInfoPanel(this, PopDataLayer.of(this).node, this.prize.itemId);
  }
}
