/*
 * Hosts the lottery pages under their tabs, and carries out the draws they ask for. A page emits a
 * wish, and `sendLotteryCmd` either refuses it, offers a pack of tokens, or sends the draw and
 * lets `playTurn` run the page's lights and the awards. The latest counts from the server are kept
 * in `counts`, which decides whether a draw can be paid for, so they are asked for on opening and
 * again after a turn. The rules and the token pack open as panels in `p_popNode` and hide it when
 * they go.
 */
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { ActivityChilderList, ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { PropId } from '@game/common/data/props';
import { buildProto, type CannonSkinDrawMainPageInfoResp, type CannonSkinDrawPack, CmdCode } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, Node, Prefab } from '@game/engine';
import { BigAwardLotteryBaseComponent } from './BigAwardLotteryBaseComponent';
import { BigAwardLotteryBuyProp } from './BigAwardLotteryBuyProp';
import {
  BigAwardLotteryNotify,
  type BigAwardLotterySubContentIndex,
  BigAwardLotterySubContentNode,
  type LotteryWish,
} from './BigAwardLotteryConstanVals';
import { BigAwardLotteryRule } from './BigAwardLotteryRule';

/** By tab. */
const TYPES = Object.keys(ActivityChilderList).map(Number);
/**
 * Compared with the server's message as a whole, so a change of a single character there would
 * leave the view open.
 */
const OVER_TEXT = '该活动已结束!';

/** The lotteries of cannons, with a tab for each that is open, and what all of them are paid with. */
export class BigAwardLotteryMain extends WebsocketComponent {
  /** Its tabs are named after the lotteries' types. */
  p_tagList = bind(TagList);
  p_scoreCount = bind(Label);
  p_giftCount = bind(Label);
  p_seaGodCount = bind(Label);
  p_contentNode = bind(Node);
  /** Shown while it holds a panel. */
  p_popNode = bind(Node);
  p_buyPropPre = bind(Prefab);
  p_rulePre = bind(Prefab);

  /**
   * Empty until the first reply, and no draw is sent before that.
   */
  private counts?: CannonSkinDrawMainPageInfoResp;

  override onLoad(): void {
    // Runs before the tabs get their handler, because it hides the closed lotteries and finds the
    // tab to start on.
    const first = this.checkLeftTagList(PopDataLayer.of(this, ViewConstantVals.BIGAWARDLOTTERY).data?.type);
    for (const { type } of GameUtil.getActInfoByType(TYPES)) GameUtil.sendNewRedPointReq(type);
    // The listener must be in place before `askCounts`, which sends without waiting for a reply of
    // its own.
    this.listen(CmdCode.CANNON_SKIN_DRAW_MAIN_PAGE_INFO, buildProto.CannonSkinDrawMainPageInfoResp, this.takeCounts);
    this.p_tagList.setTagSelectEvent((_tab, index) => this.showTab(index), first);
    this.askCounts();
    events.on(BigAwardLotteryNotify.BIGAWARDLOTTERY_LOTTERY, this.sendLotteryCmd, this);
    events.on(BigAwardLotteryNotify.BIGAWARDLOTTERY_RULE, this.showRule, this);
    events.on(ConstantVals.SERVER_ERROR, ({ msg }) => msg === OVER_TEXT && this.onClickClose(), this);
  }

  override onDestroy(): void {
    // On leaving, one lottery with a red point left is enough to keep the activity's icon lit.
    lightActivityIcon(
      ConstantVals.ACTIVITYTYPE_BIGAWARDLOTTERY,
      TYPES.some(type => GameUtil.getActRedPoint(type)),
    );
  }

  /**
   * Each way out must call `failedCallBack`, since the page takes no further draw until it does.
   */
  sendLotteryCmd({ page, DJ, actType, ten, image, drawTimes, failedCallBack }: LotteryWish): void {
    if (!this.counts) {
      // Their reply was lost, or is still on its way.
      this.askCounts();
      return failedCallBack();
    }
    // With 7 tokens and a cost of 10 the pack is offered and the wish ends. It isn't remembered:
    // after buying, the player has to press again.
    if (this.counts.poseidonTokenCount < drawTimes) {
      this.createPropBuy(DJ, image, ten);
      return failedCallBack();
    }
    // Two things go by the name `drawTimes`. In the request it is the number of draws, 1 or 10,
    // while in the wish it is the cost in tokens that was checked above.
    const draw = request(
      CmdCode.CANNON_SKIN_DRAW_DO_DRAW,
      buildProto.CannonSkinDrawDoDrawResp,
      buildProto.CannonSkinDrawDoDrawReq,
      { drawTimes: ten ? 10 : 1, actType },
      { awardsOf: ({ awards }) => awards.map(({ itemId: id, itemCount: count }) => ({ id, count })) },
    );
    void playTurn(page, draw, {
      show: () => page.showDraw(ten),
      present: GameUtil.GetReward,
      refresh: () => this.askCounts(),
    }).then(failedCallBack);
  }

  showRule(ruleStr: string): void {
    const panel = this.p_rulePre.instantiate();
    // Filled in before `showPanel` adds the panel to the scene, because its `onLoad` reads
    // `ruleStr`.
    Object.assign(panel.component(BigAwardLotteryRule), { ruleStr, callBack: this.hidePanels });
    this.showPanel(panel);
  }

  createPropBuy(dj: CannonSkinDrawPack, image: string, ten: boolean): void {
    const panel = this.p_buyPropPre.instantiate();
    Object.assign(panel.component(BigAwardLotteryBuyProp), { dj, image, ten, callBack: this.hidePanels });
    this.showPanel(panel);
  }

  /** Writes the counts that are given. */
  refreshInfo({ score, ticket, seaGod }: { score?: number; ticket?: number; seaGod?: number }): void {
    // Tested against `undefined` and not for truth, so a count of 0 is written too, while one left
    // out keeps its old text.
    if (score !== undefined) this.p_scoreCount.string = MathUtil.addComma(score);
    if (ticket !== undefined) this.p_giftCount.string = MathUtil.addComma(ticket);
    if (seaGod !== undefined) this.p_seaGodCount.string = MathUtil.addComma(seaGod);
  }

  onClickScore({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    GameUtil.openMall();
  }

  onClickTicket({ target }: ClickEvent): void {
    sell(target, PropId.TICKET);
  }

  onClickSeaGod({ target }: ClickEvent): void {
    sell(target, ConstantVals.PROPDATA_SEAGODTICKGIFT);
  }

  onClickClose(): void {
    closeViews(ViewConstantVals.BIGAWARDLOTTERY);
  }

  /**
   * An arrow function, so that `this` still means the hub when a panel calls it. A panel may be
   * destroyed along with the hub, hence the check.
   */
  private readonly hidePanels = () => {
    if (this.isValid) this.p_popNode.active = false;
  };

  /** Shows the tabs of the lotteries that are open, and gives the one to begin with. */
  private checkLeftTagList(wanted?: number): number {
    const tabs = this.p_tagList.getTagNodes();
    const isOpen = ({ name }: Node) => GameUtil._activityIconList.some(({ type }) => type === Number(name));
    for (const tab of tabs) tab.active = isOpen(tab);
    // The index counts hidden tabs as well, so it still fits `TYPES` and the page table.
    const asked = tabs.findIndex(tab => tab.active && tab.name === `${wanted}`);
    // If the first of three tabs is closed but wanted, `asked` is -1 and the second is chosen.
    // With none open the result is 0, not -1.
    return Math.max(0, asked < 0 ? tabs.findIndex(tab => tab.active) : asked);
  }

  private showTab(index: BigAwardLotterySubContentIndex): void {
    // A page is made on the first visit to its tab and found by name afterwards, so it keeps its
    // state when the player switches.
    const shown = this.p_contentNode.child(`${index}`) ?? this.makePage(index);
    for (const page of this.p_contentNode.children) page.active = page === shown;
  }

  /** Its place is there at once, so that a page which arrives late stays behind the tab that is chosen by then. */
  private makePage(index: BigAwardLotterySubContentIndex): Node {
    const place = this.p_contentNode.addChild(new Node(`${index}`));
    void this.fillPage(place, index);
    return place;
  }

  private async fillPage(parent: Node, index: BigAwardLotterySubContentIndex): Promise<void> {
    const page = await this.spawnScript(BigAwardLotterySubContentNode[index], BigAwardLotteryBaseComponent, {
      parent,
      // `Object.keys` lists integer keys in rising order, so the tabs must stand in the order of
      // their types for a page to get the right one.
      setup: it => void Object.assign(it, { actType: TYPES[index], viewIndex: index }),
    });
    // The retry fills the same place, so no second node of that name appears. If the hub has gone
    // meanwhile, nothing is offered.
    if (!page && parent.isValid) ResourceLoadUtil.offerRetry(() => void this.fillPage(parent, index));
  }

  private takeCounts(counts: CannonSkinDrawMainPageInfoResp): void {
    this.counts = counts;
    const { currentScore: score, currentTicket: ticket, poseidonTokenCount: seaGod } = counts;
    // The score alone is scaled for display. `counts` keeps the server's figures, and the token
    // check relies on them.
    this.refreshInfo({ score: PropmultManager.convertNumberByMultRate(score), ticket, seaGod });
  }

  private askCounts(): void {
    this.sendLoginMsg(CmdCode.CANNON_SKIN_DRAW_MAIN_PAGE_INFO);
  }

  private showPanel(panel: Node): void {
    this.p_popNode.active = true;
    this.p_popNode.addChild(panel);
  }
}

function sell(button: Node, propId: number): void {
  GameUtil.unMadClick(button);
  GameUtil.openMallFor(propId);
}
