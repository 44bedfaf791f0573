/*
 * Shows one award of the voyage as an icon with its count and a mark when it is taken, and opens
 * the item's information on a tap.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, Label, Node, scenes, Sprite } from '@game/engine';
import { countTextOf } from '../../Activity/awardText';

/** A reward of the voyage. */
export class SeaGodTaskRwardItem extends ResourceKeepComponent {
  spr_icon = bind(Sprite);
  lb_count = bind(Label);
  spr_gone = bind(Node);

  private _iconid = 0;

  /** Without an award it keeps what it shows. */
  setData(award: Award | undefined, isGone: boolean): void {
    if (!award) return;
    // Kept for a later tap. It is 0 until an award has been set, and a tap then does nothing.
    this._iconid = award.id;
    void BackpackManager.setSpriteFrameForItemId(this, award.id, this.spr_icon);
    this.lb_count.string = countTextOf(award);
    this.spr_gone.active = isGone;
  }

  btnClickItem(): void {
    if (this._iconid && scenes.current) void GameUtil.addPropInfoPanel(this, scenes.current, this._iconid);
  }
}
