/*
 * Draws the page of spending chests, paid boxes and keys, and turns taps on them into operations
 * on the feedback tab. Each drawing hands the buttons their own index as a string, and the click
 * handlers use it to find the entry in the current page again. The handlers repeat the checks that
 * decide how a button looks, so a tap on something that can't be had sends nothing.
 */
import { operationRequest } from '@game/client/handle/layerScript/award/propUse';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { converMinTime } from '@game/client/util/math/time';
import { open, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { score } from '@game/common/data/props';
import { type Award, buildProto, CmdCode, type XiLeHuiCharge, type XiLeHuiHuiKuPage } from '@game/common/proto';
import { bind, Button, type ClickEvent, Label, Node, ProgressBar, scenes } from '@game/engine';
import { EventPage } from '../../kit/EventPage';
import { YXXLHSubContentIndex, YXXLHSubMsgMap } from '../Activity_342_data';
import { Operation, operation, playOnTab } from '../operations';
import { showOnly } from '@game/client/util/Components/showOnly';

export const FeedbackButton = { MALL: '1', RULE: '2', OPEN_BOX: '3' } as const;

const TAB = YXXLHSubContentIndex.FEEDBACK;
/**
 * The badge still shows 99 as it is, and turns to 99+ from 100 on.
 */
const MOST_ON_BADGE = 99;

/** Gives something back: chests for spent tickets, boxes for payments, and keys that hold awards. */
export class Yxxlh_feedback extends EventPage<XiLeHuiHuiKuPage> {
  actTime = bind(Label);
  tickProgress = bind(ProgressBar);
  tickContent = bind(Label);
  boxsLayout = bind(Node);
  leftBox = bind(Label);
  boxPrice = bind(Label);
  bxCount = bind(Node);
  keyLayout = bind(Node);

  protected page = YXXLHSubMsgMap[TAB];

  clickOpenBox(_event: ClickEvent, slot: string): void {
    // The slot is the index that showChest gave the button. An index past the end of the list
    // gives undefined, and the tap is dropped.
    const chest = this.data?.chargeList.at(Number(slot));
    if (!chest) return;
    // One tap has two meanings: a chest that is due is claimed, by its ticket goal, and one that
    // isn't shows its first award instead.
    if (this.isClaimable(chest)) void playOnTab(this, TAB, operation(Operation.CLAIM_SPENDING, chest.costTickets));
    else if (scenes.current && chest.awards.length > 0)
      void GameUtil.addPropInfoPanel(this, scenes.current, chest.awards[0].id);
  }

  clickUseKeyCb(_event: ClickEvent, slot: string): void {
    const key = this.data?.keys.at(Number(slot));
    if (key && key.count > 0) this.useKey(key.id);
  }

  clickBtnCb({ target }: ClickEvent, button: string): void {
    if (!this.data) return;
    if (button === FeedbackButton.OPEN_BOX) {
      // The button can be tapped whichever face it shows, so the count is checked here before
      // anything is sent.
      if (this.data.leftBoxes > 0) void playOnTab(this, TAB, operation(Operation.OPEN_BOX));
      return;
    }
    GameUtil.unMadClick(target);
    if (button === FeedbackButton.MALL) GameUtil.openMall();
    if (button === FeedbackButton.RULE) open(ViewConstantVals.ACTIVITY_342_RULE, { str: this.data.playRule });
  }

  protected initView(page: XiLeHuiHuiKuPage): void {
    const { nowCostTickets, maxCostTickets, nowCharge, boxPrice, leftBoxes } = page;
    const chests = this.boxsLayout.children;
    const keys = this.keyLayout.children;
    // Entries beyond the slots in the layout are dropped, because showChest would otherwise be
    // given an undefined node.
    page.chargeList.slice(0, chests.length).forEach((chest, index) => this.showChest(chests[index], chest, index));
    page.keys.slice(0, keys.length).forEach((key, index) => this.showKey(keys[index], key, index));
    this.leftBox.string = `${nowCharge}i${boxPrice}`;
    this.boxPrice.string = String(boxPrice);
    showOnly(this.node.get('bx_cout/get_btn'), leftBoxes > 0 ? 'get' : 'un_get');
    this.bxCount.active = leftBoxes > 0;
    this.bxCount.get('num', Label).string = leftBoxes > MOST_ON_BADGE ? `${MOST_ON_BADGE}+` : String(leftBoxes);
    // The seconds are cut to whole minutes before formatting, so 150 seconds count as 2 minutes.
    this.actTime.string = `剩余时间:${converMinTime(Math.floor(page.actLeftSeconds / 60))}`;
    this.tickContent.string = `${nowCostTickets}/${maxCostTickets}`;
    // A goal of 0 would make this 0 / 0, which is NaN, so the bar is set to empty instead.
    this.tickProgress.progress = maxCostTickets > 0 ? nowCostTickets / maxCostTickets : 0;
  }

  private isClaimable({ awardDone, costTickets }: XiLeHuiCharge): boolean {
    // The spent tickets are read from the stored page and not from an argument, so the stored page
    // must be the new one by the time initView draws the chests. With 100 spent, goals of 80 and
    // 100 are due and one of 120 isn't.
    return awardDone === 0 && (this.data?.nowCostTickets ?? 0) >= costTickets;
  }

  private showChest(slot: Node, chest: XiLeHuiCharge, index: number): void {
    // A chest stands for its first award here, so the list must not be empty.
    const { id } = chest.awards[0];
    const cell = slot.get('award', AwardIconComponent);
    // A tap on the icon is meant for the chest, so the icon doesn't describe its award.
    cell.setIconNoLimit({ id });
    cell.AwardName = BackpackManager.getPropNameForId(id);
    slot.get('goal/need', Label).string = String(chest.costTickets);
    GameUtil.setButtonClickEvent<Yxxlh_feedback>(slot.get('award/icon', Button), this, 'clickOpenBox', `${index}`);
    slot.get('state/state2').active = this.isClaimable(chest);
    slot.get('mask').active = chest.awardDone === 1;
  }

  private showKey(slot: Node, { id, count }: Award, index: number): void {
    slot.get('award', AwardIconComponent).setIcon(id, count);
    // A key that has run out keeps its click handler below. It is clickUseKeyCb that ignores the
    // tap when the count is 0.
    showOnly(slot.get('state'), count > 0 ? 'open' : 'un_open');
    GameUtil.setButtonClickEvent<Yxxlh_feedback>(slot.get('state', Button), this, 'clickUseKeyCb', `${index}`);
  }

  /** Takes only the reply to this page's own use: the award pop-up books the others. */
  private useKey(id: number): void {
    const use = request(
      CmdCode.LOGIN_PACK_ITEM_OPT,
      buildProto.LoginServerPackageResp,
      buildProto.LoginServerPackageReq,
      operationRequest(id, 1),
      {
        // Replies to this command may concern other items, so only one with the id used here
        // counts as the answer.
        isOwn: ({ itemid }) => itemid === id,
        // Score comes as a number of its own and is put in front of the items as an award. An
        // addScore of 500 with two items gives three awards, and 0 adds none.
        awardsOf: ({ addScore, items }) => [
          ...(addScore > 0 ? [score(addScore)] : []),
          ...items.map(item => ({ id: item.id, count: item.count })),
        ],
      },
    );
    void playOnTab(this, TAB, use, {
      // A use that yields no award still gets a short message, so the player sees that it worked.
      present: awards => (awards.length > 0 ? GameUtil.showAward(awards) : tell('使用道具成功')),
    });
  }
}
