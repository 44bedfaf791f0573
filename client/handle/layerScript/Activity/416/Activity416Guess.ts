/*
 * Shows how many of each piece the player holds, and opens the views where a joker is composed or
 * fragments are exchanged. Nothing is composed or exchanged here: the opened view gets its data
 * from the last page and sends the turn itself. When a reply to such a turn arrives, this page
 * asks for fresh data, and initView draws the slots again.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { CmdCode, type YuRenJieClownPageRes } from '@game/common/proto';
import { bind, bindAll, Button, Label, Node, RichText, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity416SubMsgMap, Activity416SubViewConfig, Activity416ViewEnum } from './Activity416Data';

export const GuessButton = { COMPOSE: '1', EXCHANGE: '2' };

/** The pieces that a joker is made of. */
export class Activity416Guess extends EventPage<YuRenJieClownPageRes> {
  rule1 = bind(RichText);
  rule2 = bind(RichText);
  rule3 = bind(RichText);
  /** A slot for each piece. */
  jokerNode = bind(Node);
  jokerCount = bindAll(Label);
  heCheng = bind(Button);

  protected page = Activity416SubMsgMap[Activity416ViewEnum.GUESS];

  /** The views above this page play the turns, so it follows their replies. */
  override onLoad(): void {
    super.onLoad();
    // Only the arrival of the reply matters, as its content isn't used. While the page is inactive
    // it doesn't ask.
    this.listen(CmdCode.YRJ_OPT, null, () => {
      if (this.node.active) this.askFor([CmdCode.YRJ_CLOWN_PAGE, CmdCode.YRJ_MAIN_PAGE]);
    });
  }

  clickBtnCb(_event: unknown, button: string): void {
    // Before the first page there is nothing to hand to either view, so a click does nothing.
    if (!this.data) return;
    if (button === GuessButton.COMPOSE) open(Activity416SubViewConfig.JOKER_SELECT, this.data.clownAwardShow);
    else open(Activity416SubViewConfig.CHIP_EXCHANGE, this.data);
  }

  protected initView({ itemInfo, rule, rule2, rule3 }: YuRenJieClownPageRes): void {
    this.rule1.string = GameUtil.onGetRichText(rule);
    this.rule2.string = GameUtil.onGetRichText(rule2);
    this.rule3.string = GameUtil.onGetRichText(rule3);
    this.jokerNode.children.forEach((slot, index) => {
      const piece = itemInfo.at(index);
      // Slots without a piece are hidden, and the rest of the step is skipped for them.
      slot.active = piece !== undefined;
      if (!piece) return;
      const icon = slot.get('icon');
      icon.component(Button).interactable = piece.myCount >= piece.count;
      void BackpackManager.setSpriteFrameForItemId(this, piece.id, icon.component(Sprite));
      this.jokerCount[index].string = [piece.myCount, piece.count]
        .map(count => awardCountText(piece.id, count))
        .join('/');
    });
    // One piece that falls short is enough to lock the button: holdings of 2/1, 1/1 and 0/1 leave
    // it off.
    this.heCheng.interactable = itemInfo.every(({ myCount, count }) => myCount >= count);
  }
}
