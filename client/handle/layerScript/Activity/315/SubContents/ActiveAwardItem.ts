/*
 * Draws one stage of the points track and turns a touch on it into a global event. `setInfo` sets
 * the look from the stage's status; the event then carries either a claim or a request to look
 * inside. The box doesn't unfold itself: `FreeRewardLayer` hears the event and switches the bubble
 * and the panel of its boxes, finding them by `activity`.
 */
import { awardCountText } from '@game/client/util/amountText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals, GameTaskCommonState } from '@game/client/util/ConstantVals';
import type { Award, ShangJinStage } from '@game/common/proto';
import { bind, bindAll, events, Label, Node, Prefab, Sprite, SpriteFrame } from '@game/engine';
import type { BoxClick } from './boxClick';

/** A box on the track of activity points. A special prop in it shows in a bubble, anything else in a panel. */
export class ActiveAwardItem extends ResourceKeepComponent {
  boxStatusSp = bind(Sprite);
  /** Ordinary, and claimable. */
  boxStateSpfArr = bindAll(SpriteFrame);
  countLab = bind(Label);
  klqNode = bind(Node);
  klqAniNode = bind(Node);
  ylqNode = bind(Node);
  qiPaoNode = bind(Node);
  normalAwardNode = bind(Node);
  boxLayNode = bind(Node);
  boxAwardPre = bind(Prefab);

  activity = 0;
  private _propID = 0;

  setInfo({ activity, status, probItemId, awards }: ShangJinStage, _index: number, isLast: boolean): void {
    const isClaimable = status === GameTaskCommonState.KLJ;
    this.activity = activity;
    this._propID = probItemId;
    this.countLab.string = `${activity}`;
    this.countLab.node.active = !isClaimable;
    this.ylqNode.active = status === GameTaskCommonState.YLJ;
    this.boxStatusSp.spriteFrame = this.boxStateSpfArr[Number(isClaimable)];
    this.klqNode.active = this.klqAniNode.active = isClaimable;
    // Until the player has chosen a box, just the last one shows its bubble, and only if it has a
    // special prop.
    this.qiPaoNode.active = isLast && probItemId > 0;
    if (probItemId > 0)
      void BackpackManager.setSpriteFrameForItemId(this, probItemId, this.qiPaoNode.get('icon', Sprite));
    this.normalAwardNode.active = false;
    this.boxLayNode.destroyAllChildren();
    for (const award of awards) this.addCell(award);
  }

  onClickBox(): void {
    events.emit(ConstantVals.ACT315_ACTIVE_CLICK, this.click);
  }

  get isUnfolded(): boolean {
    return this.qiPaoNode.active || this.normalAwardNode.active;
  }

  /**
   * A claimable box asks for its claim, whatever is in it. Otherwise a box at 40 points gives `{
   * count: 40 }` with a special prop, which means the bubble, and adds `bShowBox: true` without
   * one.
   */
  private get click(): BoxClick {
    if (this.klqNode.active) return { activeCnt: this.activity };
    return this._propID > 0 ? { count: this.activity } : { count: this.activity, bShowBox: true };
  }

  private addCell({ id, count }: Award): void {
    const cell = this.boxLayNode.addChild(this.boxAwardPre.instantiate());
    void BackpackManager.setSpriteFrameForItemId(this, id, cell.get('icon', Sprite));
    cell.get('count', Label).string = awardCountText(id, count, true);
  }
}
