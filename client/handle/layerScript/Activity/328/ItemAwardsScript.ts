/*
 * Shows one supply with its time, first award and claim button, and claims it. The owner hands
 * over the item before the row starts, and `start` draws it once. A claim doesn't redraw the row:
 * it asks for the page again, whose answer makes `Activity328Script` replace all rows. The red
 * point is asked for at the same time.
 */
import { shownCount } from '@game/client/handle/layerScript/Activity/awardText';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNum2Str } from '@game/client/util/math/amounts';
import { ask } from '@game/client/util/shorthands';
import { SupplyStatus } from '@game/common/data/activity328';
import { type BuJiZhanItem, buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, Button, Label, Sprite, SpriteFrame } from '@game/engine';

/** The request names no supply: the server knows which one is due. */
const claim = request(CmdCode.HANG_HAI_BU_JI_ZHAN_AWARD, buildProto.TreasureUpdate, null, undefined, {
  awardsOf: ({ toolsChange }) => toolsChange,
});
const TYPE = 328;

/** One of the day's supplies. */
export class ItemAwardsScript extends ResourceKeepComponent {
  timeLabel = bind(Label);
  /** The claim button, and its pictures for what is to come and for what is over. */
  lq = bind(Button);
  lqSpriteFrame = bindAll(SpriteFrame);
  awardLabel = bind(Label);
  awardIcon = bind(Sprite);

  private item?: BuJiZhanItem;

  /** The row fills itself when it starts. */
  setItemAward(item: BuJiZhanItem): void {
    this.item = item;
  }

  override start(): void {
    // A row without an item stays as the prefab has it.
    if (!this.item) return;
    const { timeDesc, status, awards } = this.item;
    this.timeLabel.string = timeDesc;
    this.lq.interactable = status === SupplyStatus.DUE;
    // Picture 0 is for a supply to come, 1 for one that is over. A supply that is due gets 1 too,
    // but its button is enabled and doesn't show it.
    this.lq.disabledSprite = this.lqSpriteFrame[status === SupplyStatus.TO_COME ? 0 : 1];
    // Without awards the time and the button are still right, while icon and label are left alone.
    if (awards.length === 0) return;
    // The row has room for one award, so further ones aren't shown.
    const [{ id, count }] = awards;
    void BackpackManager.setSpriteFrameForItemId(this, id, this.awardIcon);
    this.awardLabel.string = `${BackpackManager.getPropNameForId(id)}x${getNum2Str(shownCount({ id, count }), 2)}`;
  }

  clickEvent(): void {
    void playTurn(this, claim, {
      // New statuses come from the server, not from a guess here.
      refresh: () => {
        ask(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE);
        GameUtil.sendNewRedPointReq(TYPE);
      },
    });
  }
}
