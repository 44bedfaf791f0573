/*
 * Shows rules, a rank list or draw records in one frame, as the data passed on opening decides.
 * start reads that data, shows the two tabs that belong to the view, sends the one request it
 * needs and opens the first tab. Replies for rank and records are kept, so changing tabs redraws
 * from them without asking again. Data and tab may arrive in either order, because both the
 * replies and the tab clicks end in showTab. The bullet draw is the exception: its log is drawn
 * directly and has one tab only.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { markedBeans } from '@game/common/markedBeans';
import { withoutMarks } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { RANK_PRIZES } from '@game/common/data/dragonTreasure';
import type { DuoBaoRankItem, DuoBaoRankResp, DuoBaoRecord, DuoBaoRecordResp } from '@game/common/proto';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Button, Label, Node, Prefab, RichText, Sprite } from '@game/engine';
import { listProbabilities } from '../smallGames/LotteryProbability';
import { describe } from './prizes';
import { PICTURES } from './RingCell';

/**
 * The view picks the pair of tabs. lottery and rule are read only for the rule view, and of layer
 * only its presence counts, not its text.
 */
export interface FrameData {
  view: 'rule' | 'rank' | 'record';
  lottery?: string;
  /** The bullet draw names itself here, and brings a rule of its own. */
  layer?: string;
  rule?: string;
}

export type FrameTab = 'rule' | 'lottery' | 'todayRank' | 'yesterdayRank' | 'todayRecord' | 'yesterdayRecord';

/**
 * Ranks 1 to 3 get a medal picture, later ones a number.
 */
const MEDALS = 3;
/**
 * Relies on the order of RANK_PRIZES: the first three entries are the single places and the fourth
 * covers ranks 4 to 10.
 */
const [FIRST, SECOND, THIRD, REST] = RANK_PRIZES.map(([, beans]) => `${markedBeans(beans)}幸运豆`);

/** The rules, the rank or the records of a ring of prizes, each under two tabs. */
export class DragonTreasureFrameLayer extends WebsocketComponent {
  ruleBtn = bind(Button);
  lotteryBtn = bind(Button);
  rankTodayBtn = bind(Button);
  rankYesterdayBtn = bind(Button);
  recordTodayBtn = bind(Button);
  recordYesterdayBtn = bind(Button);
  ruleNode = bind(Node);
  lotteryNode = bind(Node);
  rankNode = bind(Node);
  recordNode = bind(Node);
  dragonTreasureRuleScrollNode = bind(Node);
  newRule = bind(Label);
  bulletGoRuleScorllNode = bind(Node);
  bulletGoRuleRich = bind(RichText);
  lotteryLayNode = bind(Node);
  lotteryPre = bind(Prefab);
  contentPre = bind(Prefab);
  myRank = bind(Label);
  myName = bind(Label);
  myScore = bind(Label);
  rankLay = bind(Node);
  rankItemPre = bind(Prefab);
  recordLay = bind(Node);
  recordItemPre = bind(Prefab);
  noRecords = bind(Node);

  /**
   * Unset until the reply arrives; showTab leaves the lists alone until then.
   */
  private _rankInfoResp?: DuoBaoRankResp;
  private _recordInfoResp?: DuoBaoRecordResp;
  private _bBulletLayer = false;
  private tab: FrameTab = 'rule';

  /**
   * The order of the keys matters, since start opens the first tab of the view: rank begins with
   * todayRank.
   */
  private get tabs(): Record<FrameData['view'], Partial<Record<FrameTab, Button>>> {
    return {
      rule: { rule: this.ruleBtn, lottery: this.lotteryBtn },
      rank: { todayRank: this.rankTodayBtn, yesterdayRank: this.rankYesterdayBtn },
      record: { todayRecord: this.recordTodayBtn, yesterdayRecord: this.recordYesterdayBtn },
    };
  }

  override onLoad(): void {
    this.newRule.string = `第一名:${FIRST}   第二名:${SECOND}\n第三名:${THIRD}   第4-10名:${REST}`;
    // The log is not stored, so showTab has no records to draw over it with.
    this.listen(CmdCode.BULLET_GO2_LOGS, buildProto.BulletGo2LogsResp, ({ logList }) => this.showRecords(logList));
    this.listen(CmdCode.DUO_BAO_RANK, buildProto.DuoBaoRankResp, ranks => {
      this._rankInfoResp = ranks;
      // Draws whichever tab is open when the reply arrives, which need not be the one that was
      // open when it was asked for.
      this.showTab();
    });
    this.listen(CmdCode.DUO_BAO_DRAW_RECORD, buildProto.DuoBaoRecordResp, records => {
      this._recordInfoResp = records;
      this.showTab();
    });
  }

  override start(): void {
    const { data } = PopDataLayer.of(this, ViewConstantVals.DRAGONTREASUREFRAME);
    if (!data) return;
    // Set before everything below, as the buttons, the rules and the choice of request depend on
    // it.
    this._bBulletLayer = data.layer !== undefined;
    for (const [view, tabs] of Object.entries(this.tabs)) {
      for (const { node } of Object.values(tabs)) node.active = view === data.view;
    }
    // Must follow the loop, which has just shown this button for the record view.
    if (this._bBulletLayer) this.recordYesterdayBtn.node.active = false;
    this.rankNode.active = data.view === 'rank';
    this.recordNode.active = data.view === 'record';

    if (data.view === 'rule') this.showRules(data);
    else if (data.view === 'rank') this.sendLoginMsg(CmdCode.DUO_BAO_RANK);
    else this.sendLoginMsg(this._bBulletLayer ? CmdCode.BULLET_GO2_LOGS : CmdCode.DUO_BAO_DRAW_RECORD);
    // The rank and record lists stay as they are at this call, and are filled when the reply calls
    // showTab.
    this.onClickTab(null, Object.keys(this.tabs[data.view])[0] as FrameTab);
  }

  onClickTab(_event: unknown, tab: FrameTab): void {
    this.tab = tab;
    // Goes over the buttons of all three views and disables only the open tab, so it can't be
    // pressed twice.
    for (const [name, button] of Object.values(this.tabs).flatMap(Object.entries)) button.interactable = name !== tab;
    this.showTab();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private showTab(): void {
    const { tab, _rankInfoResp: ranks, _recordInfoResp: records } = this;
    this.ruleNode.active = tab === 'rule';
    this.lotteryNode.active = tab === 'lottery';
    if (ranks && tab === 'todayRank') this.showRank(ranks.myTodayRank, ranks.todayRankList);
    if (ranks && tab === 'yesterdayRank') this.showRank(ranks.myYestRank, ranks.yestRankList);
    if (records && tab === 'todayRecord') this.showRecords(records.myRecords);
    // This tab shows totalRecords, while the other one shows the player's own.
    if (records && tab === 'yesterdayRecord') this.showRecords(records.totalRecords);
  }

  /**
   * Filled once from start; afterwards the tabs only show or hide the rules and the probabilities.
   */
  private showRules({ rule = '', lottery = '' }: FrameData): void {
    this.dragonTreasureRuleScrollNode.active = !this._bBulletLayer;
    this.bulletGoRuleScorllNode.active = this._bBulletLayer;
    this.bulletGoRuleRich.string = GameUtil.onGetRichText(rule);
    listProbabilities(lottery, this.lotteryLayNode, this);
  }

  private showRank(own: DuoBaoRankItem | null, list: readonly DuoBaoRankItem[]): void {
    // No entry and a rank of -1 both mean that the player is not listed. Without an entry the name
    // is empty and the score 0.
    this.myRank.string = !own || own.rank === -1 ? '未上榜' : `${own.rank}`;
    this.myName.string = withoutMarks(own?.nickname ?? '');
    this.myScore.string = `${own?.score ?? 0}`;
    // The same container serves both days, so old rows must go before the new ones are added.
    this.rankLay.destroyAllChildren();
    for (const { rank, nickname, score } of list) {
      const row = this.rankLay.addChild(this.rankItemPre.instantiate());
      const [medal, number] = [row.get('No', Sprite), row.get('rankNum', Label)];
      // Rank 3 shows the medal No3 and hides the number; rank 4 does the reverse.
      medal.node.active = rank >= 1 && rank <= MEDALS;
      number.node.active = !medal.node.active;
      number.string = `${rank}`;
      // Not waited for, so the row stands at once and its medal picture follows when loaded.
      if (medal.node.active) void this.loadSpriteFrame(`${PICTURES}No${rank}`, medal);
      // Other players' names are masked, while the player's own above is shown without that mask.
      row.get('name', Label).string = GameUtil.maskName(nickname);
      row.get('score', Label).string = `${score}`;
    }
  }

  /**
   * Serves both the bullet log and the ring's records. An empty list clears the rows and shows
   * noRecords instead.
   */
  private showRecords(records: readonly DuoBaoRecord[]): void {
    this.recordLay.destroyAllChildren();
    this.noRecords.active = records.length === 0;
    for (const record of records) {
      const row = this.recordLay.addChild(this.recordItemPre.instantiate());
      row.get('time', Label).string = record.awardTime;
      row.get('award', Label).string = describe(record);
    }
  }
}
