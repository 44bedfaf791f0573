/*
 * Shows one grade's ranking at a time, with the player's own standing beside it. Choosing a tab
 * turns its place into a grade and requests it; the reply is stored first and then drives the
 * player's line, the level badge and the rows. The rows and the player's line read those stored
 * fields rather than the message, so they must be set before anything is drawn.
 */
import { Season5Config } from '@game/client/handle/Season/season_5/Season5Data';
import { Season5Level } from '@game/client/handle/Season/season_5/Season5Level';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { showOnly } from '@game/client/util/Components/showOnly';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { addComma } from '@game/client/util/math/amounts';
import { closeViews, open } from '@game/client/util/shorthands';
import { Grade, RankState } from '@game/common/data/seasonCentre';
import { buildProto, CmdCode, type SeasonRankRecord, type SeasonRankResp } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { SeasonOneActEnum } from './SeasonOneData';

/**
 * Tabs 0 to 3 ask for grades 4 to 1. For tab 4 the subtraction gives 0, which is falsy, so
 * Grade.BRONZE is taken instead.
 */
const BRONZE_TAB = 4;
const BADGES = ['first', 'second', 'third'];

/** The king's list comes first; bronze has the last number. */
const gradeOfTab = (tab: number) => BRONZE_TAB - tab || Grade.BRONZE;

/**
 * Ids from 1000 up don't count as a main season. While there is no season reply the id falls back
 * to 0, so the answer is true.
 */
const isMainSeason = () => (GameUtil.globalDataInfo.seasonResp?.seasonId ?? 0) < 1000;

/**
 * Places 4 to 10 read "4-10", while 4 to 4 reads "4".
 */
const placesOf = ({ begin, end }: SeasonRankRecord) => (begin === end ? `${begin}` : `${begin}-${end}`);

/** The season's leaders by grade, and where the player stands. */
export class SeasonRank extends ActivitySubContentBaseComponent {
  override subIndex = SeasonOneActEnum.SEASON_RANK;
  tagList = bind(TagList);
  viewContent = bind(List);
  myRankInfo = bind(Node);
  /** By grade, for a player who is still below it. */
  unAtRankArray = bindAll(SpriteFrame);
  /** By the reply's state from 1. */
  atRankArray = bindAll(SpriteFrame);

  private _data: SeasonRankResp | null = null;
  private _rankData: readonly SeasonRankRecord[] = [];
  /**
   * The grade last asked for, not the tab's place; showWayUp picks its picture by it.
   */
  private _rankType = 1;

  /** The page asks for its data itself. */
  setData(): void {}

  override onLoad(): void {
    this.listen(CmdCode.SEASON_RANK_INFO, buildProto.SeasonRankResp, reply => {
      this._data = reply;
      this._rankData = reply.ranks;
      this.initMyRankInfo();
      this.initSeasonLevel(reply.seasonExtend);
      // Comes after _rankData is set, because listCall reads its records from there.
      this.viewContent.numItems = this._rankData.length;
    });
  }

  override onEnable(): void {
    this.tagList.getTagNodes()[BRONZE_TAB].active = isMainSeason();
    this.tagList.setTagSelectEvent((_tag, index) => this.requestRankDataByType(index));
  }

  requestRankDataByType(tab: number): void {
    this._rankType = gradeOfTab(tab);
    this.sendLoginMsg(CmdCode.SEASON_RANK_INFO, buildProto.SeasonRankReq, { type: this._rankType });
  }

  clickCloseCb(): void {
    closeViews(Season5Config.SubViewConfig.RANK);
  }

  initSeasonLevel(grade: number): void {
    const badge = this.node.child('season5_Level');
    if (!badge) return;
    const isShown = grade > 0 && isMainSeason();
    // The level pops up once: popUpLevel stores a 1 under this key, and the value is then no
    // longer null.
    if (isShown && LocalDataManager.getValueByKey(Season5Config.Event.IS_SHOW_SEASONLV) === null)
      this.popUpLevel(grade);
    badge.active = isShown;
    if (isShown) badge.component(Season5Level).initSeasonLv(grade);
  }

  initMyRankInfo(): void {
    const line = this.myRankInfo;
    // The branches below only switch parts on, so whatever an earlier reply showed has to be
    // cleared first.
    showOnly(line);
    // Without a reply the player counts as below the list, with a limit of 0.
    const { state = RankState.BELOW, myRank, limit = 0 } = this._data ?? {};
    // Needs the record as well as the state; LISTED without a record ends in the last branch.
    if (state === RankState.LISTED && myRank) this.showOwnPlace(line, myRank);
    else if (state === RankState.BELOW) this.showWayUp(line.get('up_tips'), limit);
    else this.showStanding(line.get('tips'), state);
  }

  listCall(row: Node, index: number): void {
    const record = this._rankData[index];
    const isSingle = record.begin === record.end;
    // Single places 1 to 3 have a badge. Place 4 looks up BADGES[3], which is undefined, just as a
    // range passes undefined.
    showOnly(row.get('index_icon'), isSingle ? BADGES[record.begin - 1] : undefined);
    const places = row.get('index_num');
    const shown = isSingle ? 'super_index' : 'normal_index';
    showOnly(places, shown);
    places.get(shown, Label).string = placesOf(record);
    showScore(row, record);
  }

  private popUpLevel(lv: number): void {
    open(Season5Config.SubViewConfig.SEASON_LV, { lv });
    LocalDataManager.setValueByKey(Season5Config.Event.IS_SHOW_SEASONLV, 1);
  }

  private showOwnPlace(line: Node, record: SeasonRankRecord): void {
    for (const part of ['super_index', 'nick', 'score', 'awards']) line.get(part).active = true;
    line.get('super_index', Label).string = placesOf(record);
    showScore(line, record);
  }

  /** What it takes to get onto the list. */
  private showWayUp(tips: Node, limit: number): void {
    tips.active = true;
    tips.get('score', Label).string = String(limit);
    // Grades count from 1 and the array from 0, so grade 4 takes entry 3.
    tips.get('img', Sprite).spriteFrame = this.unAtRankArray[this._rankType - 1];
  }

  private showStanding(tips: Node, state: number): void {
    tips.active = true;
    tips.component(Sprite).spriteFrame = this.atRankArray[state - 1];
  }
}

/**
 * Fills both the list's rows and the player's own line, so both need children named "nick",
 * "score" and "awards".
 */
function showScore(row: Node, { nick, score, awards }: SeasonRankRecord): void {
  row.get('nick', Label).string = nick;
  row.get('score', Label).string = addComma(score);
  GameUtil.setAwardIconComponent(row.get('awards').children, awards);
}
