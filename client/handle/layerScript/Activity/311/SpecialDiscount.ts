/*
 * Shows the packs behind one price tag at a time and buys them with an item. A page reply fills
 * tags and itemCount, then selects the current tag again, which leads to showTag; that fills the
 * rows and gives each button its tag's price. A purchase ends by asking for the page anew, so the
 * item count and the packs' states come from the server and aren't worked out here.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { ask, closeViews } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import type { Award } from '@game/common/data/props';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type DaJieLiBuyResp, type DaJieLiPageResp, type DaJieLiTag } from '@game/common/proto';
import { bind, Label, Node, Prefab, RichText } from '@game/engine';
import { PropFrameNoolPoolUtil } from '../../bag/PropFrameNoolPoolUtil';
import { CentrePage } from '../centre/CentrePage';
import { SpecialDiscountRow } from './SpecialDiscountRow';

const askPage = () => ask(CmdCode.TE_HUI_DA_JIE_LI_PAGE);

/** Activity 311: a tag for each price, and behind it a chain of packs that unlock one another. */
export class SpecialDiscount extends CentrePage {
  tagList = bind(TagList);
  itemList = bind(Node);
  itemPrefab = bind(Prefab);
  ruleLabel = bind(RichText);
  ruleNode = bind(Node);
  tipsLabel = bind(Label);
  timeLimit = bind(Label);

  private tags: readonly DaJieLiTag[] = [];
  /**
   * Outlives a page reply, so the refresh after a purchase comes back to the tag that the player
   * was on.
   */
  private currentTag = 0;
  private buying = false;
  private itemCount = 0;

  override async onLoad(): Promise<void> {
    this.clickHideRule();
    // The rows take their award cells from this pool, so no page is asked for until it is ready.
    // The page may also have been destroyed during the wait.
    if (!(await PropFrameNoolPoolUtil.init()) || !this.isValid) return;
    this.tagList.setTagSelectEvent((_tag, index) => this.showTag(index), -1);
    this.listen(CmdCode.TE_HUI_DA_JIE_LI_PAGE, buildProto.DaJieLiPageResp, this.show);
    // A change in the pack may change how many items the player holds, and itemCount is set only
    // by a page reply.
    this.listen(CmdCode.LOGIN_PACK_ITEM_OPT, null, askPage);
    askPage();
  }

  async onClickBuy(_event: unknown, price: string): Promise<void> {
    const tagPrice = Number(price);
    // With 20 items a tag of 30 leads to the mall; with exactly 30 the order goes out.
    if (this.itemCount < tagPrice) return sendToMall();
    if (this.buying) return void ResourceLoadUtil.openTipsSml('正在购买中, 请稍后...');
    this.buying = true;
    const order = request(CmdCode.TE_HUI_DA_JIE_LI_BUY, buildProto.DaJieLiBuyResp, buildProto.DaJieLiBuyReq, {
      tagPrice,
    });
    // The flag stays up until the whole turn is over, so a further press gets the tip and sends no
    // second order.
    await playTurn(this, order, { present, refresh: askPage });
    this.buying = false;
  }

  clickRule(): void {
    this.ruleNode.active = true;
  }

  clickHideRule(): void {
    this.ruleNode.active = false;
  }

  private show({ leftItemCount, playRule, actTime, tips, tagList }: DaJieLiPageResp): void {
    this.tags = tagList;
    this.itemCount = leftItemCount;
    this.ruleLabel.string = GameUtil.onGetRichText(playRule);
    this.timeLimit.string = actTime;
    this.tipsLabel.string = tips;
    // The tag nodes are a fixed set. With three tags in the reply the first three get their
    // prices, and the others are hidden.
    this.tagList.getTagNodes().forEach((tag, index) => {
      tag.active = index < tagList.length;
      if (tag.active) tag.get('label', Label).string = String(tagList[index].tagPrice);
    });
    this.tagList.setTag(this.currentTag);
  }

  private showTag(index: number): void {
    this.currentTag = index;
    const { tagPrice = 0, awardList = [] } = this.tags.at(index) ?? {};
    const { itemList } = this;
    // Rows are added when needed and never removed. Going from a tag of five packs to one of three
    // hides the last two for later use.
    while (itemList.children.length < awardList.length) itemList.addChild(this.itemPrefab.instantiate());
    itemList.children.forEach((node, place) => {
      node.active = place < awardList.length;
      if (!node.active) return;
      const row = node.component(SpecialDiscountRow);
      // Bound again at each showing, since a reused row may still carry another tag's price. It
      // travels as text, which onClickBuy turns back into a number.
      row.taskStateButton.setClick<SpecialDiscount>(this, 'onClickBuy', String(tagPrice));
      row.show(awardList[place], tagPrice);
    });
  }
}

function sendToMall(): void {
  closeViews(ViewConstantVals.ACTIVITY);
  GameUtil.openMallFor(PropId.TICKET);
  void ResourceLoadUtil.openTipsSml('您的道具不足');
}

function present(awards: readonly Award[], { userTotalScore }: DaJieLiBuyResp): void {
  for (const { id, count } of awards) BackpackManager.addBackPackCountAndRefresh(id, count);
  const items = awards.map(({ id, count }) => ({ id, cnt: count }));
  GameUtil.onShowAwardLayer(items, null, true, true);
  BackpackManager.refreshHallAllScore(userTotalScore);
}
