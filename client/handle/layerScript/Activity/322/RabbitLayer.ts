/*
 * Runs the rabbit's page on one watched record, pageData: replies and the tick write to it, and
 * the watchers set up in onLoad carry the changes to labels, bars and the list. Protecting asks
 * for the page again after its turn, while training applies the gains from its own reply where it
 * can. Searching keeps two names, the one asked for and the one on show, so that a refresh doesn't
 * replace found rows with the ranks. A rob leads to the hall, where its scene opens with data from
 * the server.
 */
import { enterRecommendedRoom } from '@game/client/handle/Game/miniGames/enterRecommendedRoom';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { amountText } from '@game/client/util/amountText';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { TwoWayBindingData } from '@game/client/util/Components/data/TwoWayBindingData';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { waitText } from '@game/client/util/math/time';
import { transferTimeInSecToDayHourMinSecend } from '@game/client/util/pure/durations';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { closeViews, isInHall, open } from '@game/client/util/shorthands';
import { briefTip } from '@game/client/util/tips/briefTip';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { Times } from '@game/common/data/times';
import {
  buildProto,
  CmdCode,
  type DefendRabbitDoTrainResp,
  type DefendRabbitPageResp,
  type DefendRabbitRankRow,
  type DefendRabbitRobPage,
} from '@game/common/proto';
import { Animation, bind, bindAll, EditBox, events, Label, List, Node, ProgressBar, RichText } from '@game/engine';
import { ink, purple, RabbitEvent, RabbitViewConstants, red, type Robber } from './RabbitConfig';
import { RabbitRankItem } from './RabbitRankItem';
import { RabbitSecUpdater } from './RabbitTimer';

const RED_POINT = 'ACT_322';
/**
 * Compared with the server's error message as a whole, so it must match that wording to the
 * letter.
 */
const OVER_TEXT = '玉兔保卫战 活动未开启或已结束';
/**
 * The reply code that starts a rob. With any other code the reply's robPageInfo is ignored.
 */
const ROB_BEGINS = 200;

const newPage = () => ({
  rankData: [] as DefendRabbitRankRow[],
  producted: 0,
  limited: false,
  minProduct: 0,
  maxProduct: 0,
  productTimeInSec: 0,
  /** Shields, and carrots. */
  item1Count: 0,
  item2Count: 0,
  robLimit: 0,
  level: 0,
  expHas: 0,
  expNeed: 0,
  hpHas: 0,
  hpNeed: 0,
  freeRobPrice: 0,
  /** Empty while the list shows the ranks. */
  searchName: '',
  protectTime: 0,
  carrotCost: 0,
});

const askPlayer = (str: string, confirm: () => unknown) => open(RabbitViewConstants.Tips, { str, confirm });

/** A rob is played in the hall, and the way there destroys the page. */
function beginRob(page: DefendRabbitRobPage): void {
  // Holds on to the page data alone and not to the component, which may be gone by the time this
  // runs.
  const begin = () => open(RabbitViewConstants.RobScene, page);
  if (isInHall()) return begin();
  // Registered before the way back starts, and without an owner, so that it doesn't hang on the
  // page.
  events.once(ConstantVals.SCENE_LOADED + ConstantVals.HALLSCENENAME, begin);
  GameUtil.gameBackHall();
}

/** The jade rabbit's main page: the own rabbit, and the list of those that can be robbed. */
export class RabbitLayer extends WebsocketComponent implements Robber {
  productLabel = bind(RichText);
  infoLabel = bind(RichText);
  levelLabel = bind(Label);
  hpLabel = bind(Label);
  expLabel = bind(Label);
  talkLabel = bind(Label);
  item1CountLabel = bind(Label);
  item2CountLabel = bind(Label);
  robLimitLabel = bind(Label);
  protectTimeLabel = bind(Label);
  ruleNode = bind(Node);
  ruleLabel = bind(RichText);
  rasingSelectNode = bind(Node);
  protectSelectNode = bind(Node);
  rankList = bind(List);
  hpProgress = bind(ProgressBar);
  expProgress = bind(ProgressBar);
  searchEditBox = bind(EditBox);
  levelUpAni = bind(Animation);
  protectedAni = bind(Animation);
  hpAni = bind(Animation);
  expAni = bind(Animation);
  p_rpNodeList = bindAll(Node);

  readonly pageData = new TwoWayBindingData(newPage());
  /**
   * Set by the watchers in watchRabbit. Only when this and isMaxHp are both true does raise ask
   * before it trains.
   */
  private isMaxLevel = false;
  private isMaxHp = false;
  /**
   * True while a rob is being asked for; further calls of rob are dropped meanwhile.
   */
  private fetchRob = false;
  /** The name that was searched last. */
  private asked = '';

  private get page() {
    return this.pageData.data;
  }

  override onLoad(): void {
    // The outer red dot goes out while the page is open. onDestroy lights it again if something on
    // the page is still due.
    RedPointManager.setNodeVisibleByKey(RED_POINT, false);
    this.listen(CmdCode.DEFEND_RABBIT_PAGE_INFO, buildProto.DefendRabbitPageResp, page => {
      // The ranks in the reply are taken over only while no search result is on show.
      this.setData(page, this.page.searchName === '');
      // Found rows aren't part of the page reply, so the search is sent again to bring them up to
      // date.
      if (this.asked) this.search(this.asked);
    });
    this.listen(CmdCode.DEFEND_RABBIT_SEARCH, buildProto.DefendRabbitLevelRankSearchResp, ({ ranks }) =>
      this.showFound(ranks),
    );
    this.listen(
      CmdCode.GAMEROOM_RECOMMEND,
      buildProto.RecommendRoomResp,
      room => enterRecommendedRoom(room) && this.cClose(),
    );
    // The watchers come before the first request, so that its reply finds them in place.
    this.watchRabbit();
    this.watchProduction();
    this.watchHoldings();
    this.fetchPageData();
    events.on(RabbitEvent.BackFromRobScene, this.fetchPageData, this);
    // With this message the server says that the event is over, and the page closes itself. Other
    // errors leave it open.
    events.on(ConstantVals.SERVER_ERROR, ({ msg }) => msg === OVER_TEXT && this.cClose(), this);
    this.levelUpAni.setCompleteListener(() => (this.levelUpAni.node.active = false));
    RabbitSecUpdater.put(this.tick, this);
  }

  override onDestroy(): void {
    if (this.p_rpNodeList.some(dot => dot.active)) RedPointManager.setNodeVisibleByKey(RED_POINT, true);
  }

  fetchPageData(): void {
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_PAGE_INFO);
  }

  /**
   * Spreads a page reply over the record. Values that are shown together are written as a group,
   * so that their watcher gets them as a pair. With showsRanks false the rows on show stay as they
   * are.
   */
  setData(reply: DefendRabbitPageResp, showsRanks: boolean): void {
    const { pageData, page } = this;
    this.talkLabel.string = reply.tips;
    pageData.setGroupData({ hpHas: reply.currentBlood, hpNeed: reply.maxBlood });
    pageData.setGroupData({ expHas: reply.currentExp, expNeed: reply.maxExp });
    pageData.setGroupData({ limited: reply.produceScore >= reply.produceScoreLimit, producted: reply.produceScore });
    this.setNextProduction(reply);
    page.level = reply.currentLevel;
    page.item1Count = reply.umbrellaCount;
    page.item2Count = reply.carrotCount;
    page.robLimit = reply.canRobCount;
    page.freeRobPrice = reply.freeRobPrice;
    page.protectTime = reply.protectLeftSec;
    page.carrotCost = reply.carrotCost;
    if (showsRanks) page.rankData = reply.ranks;
    this.ruleLabel.string = GameUtil.onGetRichText(reply.rules);
    // A dot for which the reply has no entry is switched off.
    this.p_rpNodeList.forEach((dot, index) => (dot.active = Boolean(reply.rpList[index])));
  }

  renderEvent(row: Node, index: number): void {
    row.component(RabbitRankItem).setData(this.page.rankData[index], this);
  }

  /**
   * Starts a rob from a row or a side view. Without robs left it offers the way to more of them
   * and doesn't call the callback; a refusal by the server does call it, with the seconds of
   * protection.
   */
  rob(userId: number, robFailedCallback: (protectedSeconds: number) => void): void {
    if (this.fetchRob) return;
    if (this.page.robLimit <= 0) return this.offerRobs();
    GameUtil.leaveFor(() => void this.askForRob(userId, robFailedCallback));
  }

  cClose(): void {
    closeViews(ViewConstantVals.ACTIVITY_322);
  }

  cRank(): void {
    open(RabbitViewConstants.InfoLayer, this);
  }

  cTask(): void {
    open(RabbitViewConstants.TaskLayer, this);
  }

  cGift(): void {
    open(RabbitViewConstants.GiftLayer, this);
  }

  cRule(): void {
    this.ruleNode.active = true;
  }

  cCloseRule(): void {
    this.ruleNode.active = false;
  }

  cProtect(): void {
    this.protectSelectNode.active = true;
  }

  cHideProtectTips(): void {
    this.protectSelectNode.active = false;
  }

  cProtectOnce(): void {
    this.protect(Times.ONCE);
  }

  cProtectAll(): void {
    this.protect(Times.ALL);
  }

  cRaising(): void {
    this.rasingSelectNode.active = true;
  }

  cHideRaisingTips(): void {
    this.rasingSelectNode.active = false;
  }

  cRasingOnce(): void {
    this.raise(Times.ONCE);
  }

  cRasingAll(): void {
    this.raise(Times.ALL);
  }

  cSearch(): void {
    this.search(this.searchEditBox.string);
  }

  cAddRobTimes(): void {
    // The info view may lie over the page, so both are closed before the mall opens.
    closeViews(ViewConstantVals.ACTIVITY_322, RabbitViewConstants.InfoLayer);
    GameUtil.openMall();
  }

  /**
   * Asks for the rob and, if no answer comes, for a rob that is already running. Either one leads
   * to the rob scene; otherwise the caller is told that it failed.
   */
  private async askForRob(userId: number, robFailedCallback: (protectedSeconds: number) => void): Promise<void> {
    this.fetchRob = true;
    const reply = await this.askLoginData(
      CmdCode.DEFEND_RABBIT_DO_ROB,
      buildProto.DefendRabbitRobPageResp,
      buildProto.DefendRabbitRobReq,
      { userId },
    );
    // The answer may have been lost, and the rob is under way.
    const running = reply
      ? null
      : await this.askLoginData(CmdCode.DEFEND_RABBIT_ROBING_INFO, buildProto.DefendRabbitRobingPageResp);
    this.fetchRob = false;
    // An answer with another code counts as a refusal. The running rob is looked up only when
    // there was no answer at all.
    const page = reply?.code === ROB_BEGINS ? reply.robPageInfo : running?.pageInfo;
    if (page) return beginRob(page);
    // Without protection the server's own message gives the reason. With protection the callback
    // gets the seconds and can tell it, as tellProtection does.
    if (reply?.protectLeftSec === 0) briefTip(reply.msg);
    // 0 stands for no protection and also for no answer.
    robFailedCallback(reply?.protectLeftSec ?? 0);
  }

  private watchRabbit(): void {
    const { pageData } = this;
    pageData.watch('level', level => (this.levelLabel.string = String(level)));
    // With 30 of 100 points the bar stands at 0.3 and the label says that 70 are lacking.
    pageData.watchGroup(['expHas', 'expNeed'], ({ expHas, expNeed }) => {
      this.expProgress.progress = expHas / expNeed;
      this.expLabel.string = `还需${expNeed - expHas}经验值升级`;
      // Equal counts are taken as the highest level; below it, some experience is still lacking.
      this.isMaxLevel = expHas === expNeed;
    });
    pageData.watchGroup(['hpHas', 'hpNeed'], ({ hpHas, hpNeed }) => {
      this.hpProgress.progress = hpHas / hpNeed;
      this.hpLabel.string = `${hpHas}/${hpNeed}`;
      this.isMaxHp = hpHas === hpNeed;
    });
    pageData.watch('protectTime', seconds => {
      // Both the shield's animation and its label vanish when the countdown reaches 0.
      this.protectedAni.node.active = this.protectTimeLabel.node.active = seconds > 0;
      this.protectTimeLabel.string = `${transferTimeInSecToDayHourMinSecend(seconds).display}后到期`;
    });
  }

  private watchProduction(): void {
    this.pageData.watchGroup(['limited', 'producted'], ({ limited, producted }) => {
      const limit = limited ? ink('#6c00ff', 14)('(今日已上限)') : '';
      this.productLabel.string = ink('#684707')('本日已产出: ') + ink('#6c00ff')(`${amountText(producted)} `) + limit;
    });
    this.pageData.watchGroup(['productTimeInSec', 'minProduct', 'maxProduct'], page => {
      const range = `${amountText(page.minProduct)}-${amountText(page.maxProduct)}幸运豆`;
      this.infoLabel.string =
        red(`${waitText(page.productTimeInSec)} `) + ink('#924747')('后产出 ') + ink('#9b01e3')(range);
    });
  }

  private watchHoldings(): void {
    const { pageData } = this;
    pageData.watch('item1Count', count => (this.item1CountLabel.string = `x${count}`));
    pageData.watch('item2Count', count => {
      this.item2CountLabel.string = `x${count}`;
      // Without carrots there is nothing to choose from, so the menu for raising closes.
      if (count === 0) this.cHideRaisingTips();
    });
    pageData.watch('robLimit', count => (this.robLimitLabel.string = `剩余:${count}次`));
    // The rows are drawn from rankData by index in renderEvent, so the length is all that the list
    // needs.
    pageData.watch('rankData', rows => (this.rankList.numItems = rows.length));
    pageData.watch('searchName', name => (this.searchEditBox.string = name));
  }

  /**
   * Counts the page's timers down by one second per call, so that they run on without a request.
   */
  private tick(): void {
    if (this.page.protectTime > 0) this.page.protectTime--;
    // Changes the rows in place and stops at 0, so that a protection that ran out doesn't turn
    // negative.
    for (const row of this.page.rankData) row.leftSec = Math.max(0, row.leftSec - 1);
    // At 0 the production is due and the server is asked for the new figures. This repeats at each
    // tick until a reply sets a new countdown, also before the first reply, as the record starts
    // with 0.
    if (this.page.productTimeInSec === 0) this.fetchPageData();
    else this.page.productTimeInSec--;
  }

  /**
   * Both kinds of reply carry the next production in the same fields, so training can update it
   * without a page request.
   */
  private setNextProduction(reply: DefendRabbitPageResp | DefendRabbitDoTrainResp): void {
    const { nextProduceLeftSec, nextProduceMinScore: minProduct, nextProduceMaxScore: maxProduct } = reply;
    this.pageData.setGroupData({ productTimeInSec: nextProduceLeftSec, minProduct, maxProduct });
  }

  private search(nickname: string): void {
    // Noted before the answer comes; showFound makes it the shown name once there are rows.
    this.asked = nickname;
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_SEARCH, buildProto.DefendRabbitLevelRankSearchReq, { nickname });
  }

  private showFound(ranks: DefendRabbitRankRow[]): void {
    if (ranks.length === 0) {
      // The rows on show stay, so the name goes back to theirs. After a search for A that found
      // rows and one for B that found none, the next refresh asks for A again.
      this.asked = this.page.searchName;
      return void ResourceLoadUtil.openTipsSml('查无此人', { time: 2, isShielding: true });
    }
    // Writing it fills the edit box, in which the player may be typing the next name.
    if (this.page.searchName !== this.asked) this.page.searchName = this.asked;
    this.page.rankData = ranks;
  }

  private offerGifts(lacking: string): void {
    askPlayer(purple('当前') + red(lacking) + purple('数量不足，是否前往补充?'), () => this.cGift());
  }

  private offerRobs(): void {
    const price = purple('当前掠夺次数不足，累计消耗每满') + red(` ${this.page.freeRobPrice} `);
    askPlayer(price + purple('点券即可获得') + red(' 1 ') + purple('次哦~'), () => this.cAddRobTimes());
  }

  private protect(times: number): void {
    // Checked here to spare a request that couldn't succeed; the player is offered the gifts
    // instead.
    if (this.page.item1Count === 0) return this.offerGifts('【月宫神罩】');
    const asked = request(
      CmdCode.DEFEND_RABBIT_DO_PROTECT,
      buildProto.DefendRabbitDoProtectResp,
      buildProto.DefendRabbitDoProtectReq,
      { times },
    );
    // The reply itself isn't used: the shields and the time left come with the page that is asked
    // for afterwards.
    void playTurn(this, asked, { refresh: () => this.fetchPageData() });
  }

  private raise(times: number): void {
    // Raising once and raising with all need the price of one training at least. At a cost of 10,
    // 9 carrots lead to the gifts and 10 go on.
    if (this.page.item2Count < this.page.carrotCost) return this.offerGifts('【天山金笋】');
    const train = () => void this.train(times);
    // While either experience or health can still grow, training starts without a question.
    if (!this.isMaxLevel || !this.isMaxHp) return train();
    askPlayer(purple('您的玉兔已达最大等级，继续培养将无法增加血量和经验，是否继续？'), train);
  }

  private async train(times: number): Promise<void> {
    const asked = request(
      CmdCode.DEFEND_RABBIT_DO_TRAIN,
      buildProto.DefendRabbitDoTrainResp,
      buildProto.DefendRabbitDoTrainReq,
      { times },
    );
    const reply = await playTurn(this, asked);
    // Nothing is known about a turn that failed, so the page is asked for again.
    if (!reply) return this.fetchPageData();
    // A new level changes the limits for health and experience, which this reply isn't used for;
    // celebrateLevel fetches them. A training without gains also fetches the page. In the
    // remaining case the gains can be added to the old figures.
    if (reply.afterLevel !== this.page.level) this.celebrateLevel();
    else if (reply.incBlood === 0 && reply.incExp === 0) this.fetchPageData();
    else this.addGains(reply);
    if (reply.incBlood > 0) this.hpAni.play();
    if (reply.incExp > 0) this.expAni.play();
  }

  private celebrateLevel(): void {
    // The node is switched off again when the animation completes, so it must be active before
    // each play.
    this.levelUpAni.node.active = true;
    this.levelUpAni.play();
    this.fetchPageData();
  }

  /**
   * Adds the gains within one level, with no need for another page request.
   */
  private addGains(reply: DefendRabbitDoTrainResp): void {
    const { page } = this;
    page.item2Count = reply.leftCarrotCount;
    // Capped at the limit: 90 of 100 and a gain of 20 give 100, which also lets the watcher
    // recognise full health.
    page.hpHas = Math.min(page.hpHas + reply.incBlood, page.hpNeed);
    page.expHas = Math.min(page.expHas + reply.incExp, page.expNeed);
    this.setNextProduction(reply);
  }
}
