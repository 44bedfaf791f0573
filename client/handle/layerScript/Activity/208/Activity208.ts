/*
 * Shows the progress towards one goal, lists its goods and claims them together. The awards are
 * stored by fill and drawn by start, so fill has to run first. After a claim the button changes at
 * once, without waiting for a new fill.
 */
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { GameUtil } from '@game/client/util/GameUtil';
import { Allow } from '@game/common/data/centre';
import type { ActivityAwardRow } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab, SpriteFrame } from '@game/engine';
import { addRow } from '../centre/addRow';
import { type ActivityReply, DatedPage } from '../centre/CentrePage';
import { goodsOf, stageClaim } from '../stages/stageClaims';

/** One goal, and one claim for all of its goods. */
export class Activity208 extends DatedPage {
  proLab = bind(Label);
  getAwardBtn = bind(Button);
  claimedSpf = bind(SpriteFrame);
  less5Lay = bind(Node);
  awardItemPre = bind(Prefab);

  private _awardArray: ActivityAwardRow[] = [];

  /**
   * Joins the goods of all award rows into one list, which serves both the display and the claim.
   */
  private get goods() {
    return this._awardArray.flatMap(goodsOf);
  }

  override fill(reply: ActivityReply): void {
    super.fill(reply);
    // Progress reads as reached over needed: 3 of 5 gives 3/5.
    this.proLab.string = `${reply.longVal}/${reply.totalVal}`;
    this._awardArray = reply.award;
  }

  override start(): void {
    this.timeLab.node.angle = 2;
    // The first row's state stands for the whole page; with no rows the button is claimable.
    this.showButton(this._awardArray.at(0)?.allow ?? Allow.CLAIMABLE);
    for (const { id, count } of this.goods) {
      const cell = addRow(this.less5Lay, this.awardItemPre, AwardIconComponent);
      cell.setIcon(id, count);
      cell.node.get('name', Label).string = BackpackManager.getPropNameForId(id);
    }
  }

  onClickGetAward(): void {
    // The claim carries the first row's stage, or 0 without rows, and takes the goods of all rows
    // along for the award display.
    void playTurn(this, stageClaim({ activeid: this.actID, stage: this._awardArray.at(0)?.stage ?? 0 }, this.goods), {
      show: () => this.showButton(Allow.CLAIMED),
      present: GameUtil.GetReward,
      refresh: () => GameUtil.sendNewRedPointReq(this.actType),
    });
  }

  private showButton(allow: number): void {
    // The claimed picture is set before the button is disabled, since it is the disabled look; an
    // unreached goal keeps the default one.
    if (allow === Allow.CLAIMED) this.getAwardBtn.disabledSprite = this.claimedSpf;
    this.getAwardBtn.interactable = allow === Allow.CLAIMABLE;
  }
}
