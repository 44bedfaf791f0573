/*
 * Sells the investment tiers and their appends, and claims what they pay. The page from the server
 * fills `stepList`, and `showTier` draws the tier chosen by `tier`, anew after each page and each
 * change of tab. Clicks in the rows come back as a global event that starts `claim`, which alters
 * the one row in place when it is paid and asks for the whole page when no answer comes. Names and
 * prices come from `INVESTMENT_TIERS`, which shares its index with the tabs and the steps.
 */
import { awardCountText } from '@game/client/util/amountText';
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { SPECIALSHOPICONPATH } from '@game/client/util/constants/shopIcons';
import { GameUtil } from '@game/client/util/GameUtil';
import type { BuyBtnData } from '@game/client/util/gameutil/purchase';
import { MathUtil } from '@game/client/util/MathUtil';
import { closeViews, tell } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { INVESTMENT_TIERS } from '@game/common/data/investment';
import { PropId } from '@game/common/data/props';
import { buildProto, CmdCode, type InvestPlanPageResp, type InvestPlanStep } from '@game/common/proto';
import { bind, bindAll, Button, events, Label, Node, Prefab } from '@game/engine';
import { buyPack } from '../buyPack';
import { InvestmentPlanItemView, RowState } from './InvestmentPlanItemView';

const img = SPECIALSHOPICONPATH.touzijihua;

/** Tiers that are bought once and pay level by level. A tier whose price the client doesn't know has no tab. */
export class InvestmentPlanScript extends WebsocketComponent {
  tabs = bindAll(Button);
  rows = bind(Node);
  rowPre = bind(Prefab);
  buyGroup = bind(Node);
  buyBtn = bind(Button);
  appendGroup = bind(Node);
  appendBtn = bind(Node);
  appendLevel = bind(Label);
  appendCells = bindAll(Node);
  appendExp = bind(Label);
  appendPrice = bind(Label);
  appendBeans = bind(Label);

  /**
   * Undefined until the first page, which is also how `takePage` knows that it has to choose the
   * tier.
   */
  private stepList?: InvestPlanStep[];
  private tier = 0;

  override onLoad(): void {
    events.on(ConstantVals.INVESTMENTPLANREFRESHINFO, level => void this.claim(level), this);
    // The listener stands before the request goes out, so the reply can't come too early for it.
    this.listen(CmdCode.INVEST_TREE_PAGE, buildProto.InvestPlanPageResp, this.takePage);
    this.sendLoginMsg(CmdCode.INVEST_TREE_PAGE);
  }

  override start(): void {
    PlatformAPI.instance.fixUIOnStart(ViewConstantVals.INVESTMENTPLANVIEW.name, this);
  }

  onClickTab(_event: unknown, tier: string): void {
    this.tier = Number(tier);
    this.showTier();
  }

  onClickBuy(): void {
    if (!this.step) return;
    const { name, money } = INVESTMENT_TIERS[this.tier];
    void GameUtil.onDealBtnStatus(this.buyBtn);
    this.buy(this.step.liBaoId, `${name}投资`, money);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.INVESTMENTPLANVIEW);
  }

  /**
   * Undefined before the page is there and for a tab beyond its list, which is why the callers
   * check it.
   */
  private get step(): InvestPlanStep | undefined {
    return this.stepList?.at(this.tier);
  }

  private takePage({ stepList }: InvestPlanPageResp): void {
    // `onClickBuy` and `append` read `INVESTMENT_TIERS` by the same index without a check, so no
    // step may go beyond it.
    const steps = stepList.slice(0, INVESTMENT_TIERS.length);
    const isDue = ({ item }: InvestPlanStep) => item.some(row => row.btnStatusIndex === RowState.klq);
    // The first page opens the last tier with something to claim: if tiers 0 and 2 are due, it is
    // 2. With none due, -1 is raised to 0. Later pages leave the player on his tab.
    if (!this.stepList) this.tier = Math.max(0, steps.findLastIndex(isDue));
    this.stepList = steps;
    this.showTier();
  }

  private showTier(): void {
    const { step } = this;
    // Done before the check, so the tabs follow the clicks even while there is no page.
    this.tabs.forEach((tab, tier) => (tab.interactable = tier !== this.tier));
    if (!step) return;
    this.rows.destroyAllChildren();
    for (const item of step.item) {
      const row = this.rows.addChild(this.rowPre.instantiate());
      // `claim` finds the row again by this name.
      row.name = String(item.level);
      row.component(InvestmentPlanItemView).show(item);
    }
    this.buyGroup.active = step.buy === 0;
    this.appendGroup.active = step.append === 0;
    // Both are bought at most once, so a count of 1 from the server means sold out.
    const once = { maxBuyCnt: 1, img };
    offer(this.buyBtn.node, {
      ...once,
      dj: step.liBaoId,
      currentBuyCnt: step.buy,
      priceNameExt: '投资',
      call: () => this.onClickBuy(),
    });
    offer(this.appendBtn, {
      ...once,
      dj: step.appendLiBaoId,
      currentBuyCnt: step.append,
      // This step and `this.tier`, by which `append` looks up the price, belong together, because
      // each change of tier sets the call anew.
      call: () => this.append(step),
    });
    this.showAppend(step);
  }

  private showAppend({ level, appendAwards, exp, appendLiBaoId }: InvestPlanStep): void {
    this.appendLevel.string = `${level}级`;
    this.appendExp.string = MathUtil.getNumStrKeepPointTwo(exp);
    GameUtil.setAwardIconComponent(this.appendCells, appendAwards);
    const pack = GameUtil.getGiftPackPropInfo(appendLiBaoId);
    if (!pack) return;
    this.appendPrice.string = String(GameUtil.getPriceInMoney(pack));
    // Only the first award is told, as beans, so they have to lead the list. An empty list gives
    // 0.
    this.appendBeans.string = `${awardCountText(PropId.SCORE, appendAwards.at(0)?.count ?? 0)}幸运豆`;
  }

  /**
   * The append stays visible before the tier is bought, and then explains itself instead of
   * selling.
   */
  private append({ buy, appendLiBaoId }: InvestPlanStep): void {
    const { name, appendMoney } = INVESTMENT_TIERS[this.tier];
    if (buy === 0) tell(`请先购买${name}投资，购买之后方可进行追加投资！`);
    else this.buy(appendLiBaoId, `${name}追加投资`, appendMoney);
  }

  private buy(cid: string, propName: string, money: number): void {
    buyPack(ViewConstantVals.INVESTMENTPLANVIEW, { cid, propName, money, title: `${money}元商品`, image: img });
  }

  private async claim(level: number): Promise<void> {
    // Held before the wait, because `step` gives another list once the player changes the tab or a
    // new page comes.
    const items = this.step?.item ?? [];
    const paid = await this.askLoginData(
      CmdCode.INVEST_TREE_AWARD,
      buildProto.InvestPlanAwardResp,
      buildProto.InvestPlanAwardReq,
      { level, stepId: this.tier },
    );
    // No answer doesn't mean no payment, so nothing is credited here by guess.
    if (!paid) return this.readAgain();
    GameUtil.onShowAwardLayer([{ id: paid.propId, cnt: paid.propCount }]);
    BackpackManager.addBackPackCountAndRefresh(paid.propId, paid.propCount);
    const item = items.find(row => row.level === paid.level);
    const row = this.rows.child(String(paid.level));
    // The award is shown and credited by now. A row that is gone loses only its redrawing.
    if (!item || !row) return;
    // The item is the one in `stepList`, so the tier still shows the level as claimed when the
    // player comes back to its tab.
    item.btnStatusIndex = RowState.ylq;
    row.component(InvestmentPlanItemView).show(item);
    // Moves the row behind those still open, and keeps the claimed ones in order of level: among
    // 10 rows, level 1 gets 11 and level 5 gets 15.
    row.zIndex = items.length + item.level;
  }

  /** A claim whose reply is lost may have been paid all the same. */
  private readAgain(): void {
    this.sendLoginMsg(CmdCode.INVEST_TREE_PAGE);
    GameUtil.sendQueryThinPackInfo();
    GameUtil.queryUserScore();
  }
}

/**
 * A pack that the client has no data for leaves its button as it is: neither switched on nor
 * filled.
 */
function offer(button: Node, data: BuyBtnData & { dj: string }): void {
  if (!GameUtil.getGiftPackPropInfo(data.dj)) return;
  button.active = true;
  button.getComponent(BuyBtn)?.setData(data);
}
