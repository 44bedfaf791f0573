/*
 * Shows one camp's ranking at a time, beginning with the player's own. Choosing a camp moves the
 * masks and sends a request; the answer comes back through the listener, which hands it to
 * `initView` for the list and the own row. `_curCampType` links the two halves, as it goes out
 * with the request and is compared with the answer.
 */
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { RankType } from '@game/common/data/provinces';
import { buildProto, CmdCode, type SeasonRankItem, type SeasonRankPageRes } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, List, Node } from '@game/engine';
import { Season5PreConfig, Season5PreViewEnum } from './Season5PreData';

/** Who has done most for each camp. */
export class Season5PreRank extends ActivitySubContentBaseComponent {
  rankList = bind(List);
  /** By camp, the first for Wei. They lie on the camps that are not shown. */
  campMaskNodes = bindAll(Node);
  myRank = bind(Node);
  /** In the place of the own row, for another camp. */
  tips = bind(Node);
  override subIndex: number = Season5PreViewEnum.RANK;

  private _curCampType = 1;
  private _data?: SeasonRankPageRes;

  set CurCampType(camp: number) {
    this._curCampType = camp;
    // For camp 2 the mask at index 1 is hidden and the others are shown.
    this.campMaskNodes.forEach((mask, index) => (mask.active = index + 1 !== camp));
  }

  /**
   * Left empty because this tab takes its pages from its own listener.
   */
  setData(): void {}

  override onLoad(): void {
    this.CurCampType = Season5PreConfig.playerCamp;
    // An answer for a camp that was chosen before is dropped too, so quick switching can't show
    // the wrong list under the lit camp.
    this.listen(CmdCode.SEASON_JZFYQ_RANK_PAGE, buildProto.SeasonRankPageRes, page => {
      // The full rank of a province shares the command.
      if (this.node.active && page.params === this._curCampType) this.initView(page);
    });
  }

  override onEnable(): void {
    // Asked anew whenever the tab is enabled, for the camp that was last chosen.
    this.requestRankInfo(RankType.CAMP, this._curCampType);
  }

  listCall(row: Node, index: number): void {
    if (this._data) this.initRankItemInfo(row, this._data.rankInfos[index], false);
  }

  initRankItemInfo(row: Node, record: SeasonRankItem, isOwn: boolean): void {
    row.component(newRankItem).initRankInfo(record, isOwn);
    const [extra] = record.extraAwards;
    row.get('award2', AwardIconComponent).setIcon(extra?.id, extra?.count);
    // Stands in for the second award when the record has no extra one.
    row.get('wdc').active = !extra;
  }

  initView(page: SeasonRankPageRes): void {
    // Stored before the count is set, since `listCall` draws its rows from it.
    this._data = page;
    this.rankList.numItems = page.rankInfos.length;
    const isOwnCamp = this._curCampType === Season5PreConfig.playerCamp;
    this.myRank.active = isOwnCamp;
    this.tips.active = !isOwnCamp;
    if (isOwnCamp && page.myRank) this.initRankItemInfo(this.myRank, page.myRank, true);
  }

  requestRankInfo(rankType: RankType, params: number): void {
    this.sendGameMsg(CmdCode.SEASON_JZFYQ_RANK_PAGE, buildProto.SeasonJiuZhouRankReq, { rankType, params });
  }

  clickCampBtnCb({ target }: ClickEvent, camp: string): void {
    GameUtil.unMadClick(target);
    this.CurCampType = Number(camp);
    this.requestRankInfo(RankType.CAMP, this._curCampType);
  }
}
