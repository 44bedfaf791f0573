/*
 * Lists one province's ranking in two forms, officials or fighters, with the player's own row
 * beneath. Selecting a tab sets the form and asks for the page; initView then stores it, sizes the
 * list and fills the own row. The list draws its rows through listCall from the stored page, and
 * the own row goes through the same initRankItem before its extras are added.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { NO_OWN_ROW, RankType } from '@game/common/data/provinces';
import { buildProto, CmdCode, type SeasonRankItem, type SeasonRankPageRes } from '@game/common/proto';
import { bind, Label, List, Node, Sprite } from '@game/engine';
import { Season5PreConfig } from './Season5PreData';

const { flagConfig, getPlaceInfoByID, subViewConfig } = Season5PreConfig;

/** A province's officials, and all who have fought there. */
export class Season5MoreRank extends WebsocketComponent {
  placeTitle = bind(Node);
  optionTag = bind(TagList);
  rankList = bind(List);
  myRank = bind(Node);
  tips = bind(Node);

  private _data?: SeasonRankPageRes;
  private _curRankType = RankType.OFFICIALS;

  override onLoad(): void {
    const { place = 0 } = PopDataLayer.of(this, subViewConfig.MORE_RANK).data ?? {};
    this.listen(CmdCode.SEASON_JZFYQ_RANK_PAGE, buildProto.SeasonRankPageRes, this.initView);
    // The listener above is set first, since selecting a tab is what sends the request. Nothing
    // else here asks for a page.
    this.optionTag.setTagSelectEvent((_tag, index) => {
      // The rows are drawn by this field and not by anything in the reply, so it changes together
      // with the request.
      this._curRankType = index === 0 ? RankType.OFFICIALS : RankType.PROVINCE;
      this.sendGameMsg(CmdCode.SEASON_JZFYQ_RANK_PAGE, buildProto.SeasonJiuZhouRankReq, {
        rankType: this._curRankType,
        params: place,
      });
    });
  }

  listCall(row: Node, index: number): void {
    if (this._data) this.initRankItem(row, this._data.rankInfos[index]);
  }

  initRankItem(row: Node, record: SeasonRankItem): void {
    row.get('lv', Label).string = this.showsOfficials ? record.jobName : String(record.rank);
    row.get('nick', Label).string = record.nickname;
    row.get('score', Label).string = String(record.score);
    GameUtil.setAwardIconComponent(row.get('awards').children, record.awards);
    // A camp without an entry in flagConfig gives no path, and the row keeps the picture it had.
    this.showPicture(row.get('camp'), flagConfig[record.camp]?.namePath);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  initMyRank(record: SeasonRankItem): void {
    // Two cases are told apart: NO_OWN_ROW swaps the row for the tips, while another negative rank
    // keeps the row and is labelled "未上榜" among the fighters.
    const isShown = record.rank !== NO_OWN_ROW;
    this.myRank.active = isShown;
    this.tips.active = !isShown;
    this.initRankItem(this.myRank, record);
    const ground = this.myRank.get('curCampBg');
    ground.active = this.showsOfficials;
    this.showPicture(ground, flagConfig[record.camp]?.campflag);
    this.myRank.get('awards').active = record.awards.length > 0;
    this.myRank.get('nothing').active = record.awards.length === 0;
    // Must come after initRankItem, which has just written the bare number into this label.
    if (!this.showsOfficials && record.rank < 0) this.myRank.get('lv', Label).string = '未上榜';
  }

  initView(page: SeasonRankPageRes): void {
    // Stored before numItems is set, because drawing the rows reads from it.
    this._data = page;
    this.showPicture(this.placeTitle, getPlaceInfoByID(page.params).iconPath);
    this.rankList.numItems = page.rankInfos.length;
    if (page.myRank) this.initMyRank(page.myRank);
  }

  private get showsOfficials(): boolean {
    return this._curRankType === RankType.OFFICIALS;
  }

  private showPicture(target: Node, path?: string): void {
    if (path) void this.loadSpriteFrame(path, target.component(Sprite));
  }
}
