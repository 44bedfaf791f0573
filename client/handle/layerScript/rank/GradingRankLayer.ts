/*
 * Shows one board at a time, chosen by a kind and a day. Either choice is stored and sent as a
 * request, and `initRankView` draws the reply: the rule, the own row, the first player and then
 * the list. The reply is kept in `page`, from which the list's rows and the worship button take
 * their entries. After a worship the page is requested again.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { isOn } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type HallRankV2Item, type HallRankV2PageResp } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, Label, List, Node, SpriteFrame, Toggle } from '@game/engine';
import {
  ColorConfig,
  OldRankTypeEnum,
  RankMBStatus,
  RankTagIndexMap,
  RankTypeEnum,
  RankTypeMap,
} from './GradingRankData';
import { GradingRankRow } from './GradingRankRow';

/**
 * In the order of the tabs, because `initRankType` matches them by index.
 */
const TAB_SWITCHES = [
  'feature_paihangbang_capacity',
  'feature_paihangbang_tuhao',
  'feature_paihangbang_buyu',
  'feature_paihangbang_daoju',
  'feature_paihangbang_buttle',
  'feature_honour_noble',
] as const;
/**
 * Which picture of `rankTypeSpAry` a board uses as its unit, by the server's number; boards not
 * named here take picture 0.
 */
const UNITS: Partial<Record<number, number>> = { [OldRankTypeEnum.COMBAT]: 1, [OldRankTypeEnum.NOBLE]: 3 };
const TODAY = 0;

/** The hall's boards: the first player stands apart, and any listed one can be worshipped for an award. */
export class GradingRankLayer extends WebsocketComponent {
  rankTypeToggle = bind(Node);
  dayTypeToggle = bind(Node);
  rankList = bind(List);
  firstPlayer = bind(GradingRankRow);
  firstAward = bind(Node);
  myRankInfo = bind(GradingRankRow);
  ruleNode = bind(Node);
  ruleTitle = bind(Label);
  rankTypeSpAry = bindAll(SpriteFrame);

  /**
   * The last reply. Its `rankId` can differ from the field below while the answer to a newly
   * chosen tab is on its way.
   */
  private page?: HallRankV2PageResp;
  private rankId: number = OldRankTypeEnum.COMBAT;
  private dayType = TODAY;

  override onLoad(): void {
    this.listen(CmdCode.HALL_RANK_V2_PAGE, buildProto.HallRankV2PageResp, this.initRankView);
    this.initRankType();
  }

  clickRankTypeCb(_: unknown, tab: string): void {
    // The tab counts from 0 and the enum from 1: tab "0" becomes 1, COMBAT, which is 5 for the
    // server.
    const rankId = RankTypeMap[Number(tab) + 1];
    if (!rankId) return;
    this.rankId = rankId;
    this.requestRankInfo();
    this.rankTypeToggle.children.forEach((node, index) => {
      const [name, isChosen] = [node.get('name', Label), index === Number(tab)];
      node.component(Toggle).isChecked = isChosen;
      name.fontSize = name.lineHeight = isChosen ? 52 : 46;
      name.node.color = isChosen ? ColorConfig.CHOOSE_COLOR : ColorConfig.UN_CHOOSE_COLOR;
    });
  }

  clickDayTypeCb(_: unknown, tab: string): void {
    this.dayType = Number(tab);
    this.requestRankInfo();
    this.dayTypeToggle.children.forEach((node, index) => {
      node.get('name').color = index === this.dayType ? ColorConfig.DAY_CHOOSE_COLOR : ColorConfig.DAY_UNCHOOSE_COLOR;
    });
  }

  clickPraiseCb({ target }: ClickEvent): void {
    const { page } = this;
    // The list leaves out the first player, so its row 0 is entry 1 of the page. A button within
    // the first player's own node stands for entry 0.
    const entry = page?.rankList[target.isInside(this.firstPlayer.node) ? 0 : this.rankList.indexOf(target) + 1];
    if (!page || entry?.status !== RankMBStatus.MB) return;
    // Takes the board from the page on screen, not from the chosen tab, so the worship goes to the
    // entry the player saw.
    const body = { rankId: page.rankId, userId: entry.userId };
    const worship = request(
      CmdCode.HALL_RANK_V2_MO_BAI,
      buildProto.HallRankV2MoBaiResp,
      buildProto.HallRankV2MoBaiReq,
      body,
    );
    void playTurn(this, worship, { refresh: () => this.requestRankInfo() });
  }

  clickRuleCb(): void {
    this.ruleNode.active = !this.ruleNode.active;
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  listCall(node: Node, index: number): void {
    this.showEntry(node.component(GradingRankRow), this.page?.rankList[index + 1]);
  }

  private initRankType(): void {
    const shown = TAB_SWITCHES.map(isOn);
    this.rankTypeToggle.children.forEach((tab, index) => (tab.active = shown[index]));
    // Opens the first board that is switched on, one frame later. With none on, `indexOf` gives -1
    // and `Math.max` makes it the first tab.
    this.scheduleOnce(() => this.clickRankTypeCb(null, `${Math.max(0, shown.indexOf(true))}`), 0);
  }

  private requestRankInfo(): void {
    const { rankId, dayType } = this;
    this.sendLoginMsg(CmdCode.HALL_RANK_V2_PAGE, buildProto.HallRankV2PageReq, { rankId, dayType });
  }

  /**
   * Only the SCORE and BUTTLE boards show their points multiplied; the others, and unknown
   * numbers, use 1.
   */
  private getMultByRankType(rankId: number): number {
    const type = RankTagIndexMap[rankId];
    return type === RankTypeEnum.SCORE || type === RankTypeEnum.BUTTLE ? PropmultManager.MultRate : 1;
  }

  private initRankView(page: HallRankV2PageResp): void {
    // Stored before anything is drawn, because `showEntry` and `listCall` read it.
    this.page = page;
    this.ruleTitle.string = page.playRule;
    this.initRankTypeOption(page);
    this.initMyRankInfo(page);
    this.initFirstAward(page);
    this.initFirstPlayerInfo(page);
    // One row less than there are entries, as the first stands apart; an empty board gives 0, not
    // -1.
    this.rankList.numItems = Math.max(0, page.rankList.length - 1);
  }

  private initRankTypeOption({ rankId }: HallRankV2PageResp): void {
    for (const { unit } of [this.firstPlayer, this.myRankInfo])
      if (unit) unit.spriteFrame = this.rankTypeSpAry[UNITS[rankId] ?? 0];
  }

  private initFirstAward({ rank1Awards }: HallRankV2PageResp): void {
    GameUtil.setAwardIconComponent(this.firstAward.children, rank1Awards);
  }

  private initFirstPlayerInfo({ rankList: [first] }: HallRankV2PageResp): void {
    // On an empty board the place of the first player is hidden.
    this.firstPlayer.node.active = first !== undefined;
    this.showEntry(this.firstPlayer, first);
  }

  private initMyRankInfo({ myRank, rankList, rankId }: HallRankV2PageResp): void {
    const row = this.myRankInfo;
    if (!myRank) return;
    row.show(myRank, this.getMultByRankType(rankId));
    // Comes after `show`, which writes the bare number. With 50 entries, rank 50 stays, while 0
    // and 51 become 未上榜.
    if (row.index && (myRank.rank <= 0 || myRank.rank > rankList.length)) row.index.string = '未上榜';
  }

  private showEntry(row: GradingRankRow, entry?: HallRankV2Item): void {
    if (!this.page || !entry?.rankItem) return;
    // Worship is offered on today's board only, when the server allows it, and not for the player
    // himself. Otherwise the status is withheld and `showWorship` hides the button.
    const isOffered = this.page.showMoBai && this.dayType === TODAY && entry.userId !== GameUtil.userInfo.dwUserID;
    row.show(entry.rankItem, this.getMultByRankType(this.page.rankId));
    row.showWorship(isOffered ? entry.status : undefined);
  }
}
