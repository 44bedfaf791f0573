/*
 * Shows a popup that ranks the trainers of one camp at a time. Choosing a tag stores its camp and
 * sends a request; the listener set up in onLoad passes the reply to initView, which keeps the
 * page and sizes the list, whose rows are filled through listCall. The camp remembered at the
 * request decides whether the own row or the tips are shown.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { type ActRankItem, type ActRankPage, buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { SeasonLuanDouConfig } from '../SeasonLuanDouConfig';

const RESULT = 4;

/** Who has trained each camp's heroes most. */
export class SeasonLuanDouRank extends WebsocketComponent {
  /** A tag for each camp, with a picture as its "title". */
  optionTagList = bind(TagList);
  rankList = bind(List);
  myRank = bind(Node);
  /** In the place of the own row, for another camp. */
  tips = bind(Node);
  /** The grounds of the first three rows, and of the rest. */
  sps = bindAll(SpriteFrame);
  /** The chosen titles of the camps, then the others. */
  campTitles = bindAll(SpriteFrame);
  awardTips = bind(Node);

  private _data?: ActRankPage;
  private _curCamp = 0;
  private _myCamp = 0;

  override onLoad(): void {
    const { camp = 0, state = 0 } = PopDataLayer.of(this, SeasonLuanDouConfig.SubView.RANK).data ?? {};
    this._curCamp = this._myCamp = camp;
    this.listen(CmdCode.SEASON_SGLD_RANK_PAGE, buildProto.ActRankPage, this.initView);
    // Camps count from 1 and tags from 0, so camp 3 starts on tag 2, and a missing camp, taken as
    // 0, starts on the first tag.
    this.optionTagList.setTagSelectEvent((_tag, index) => this.reqRankData(index + 1), Math.max(0, camp - 1));
    this.awardTips.active = state !== RESULT;
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  listCall(row: Node, index: number): void {
    if (!this._data) return;
    const record = this._data.rankList[index];
    row.component(newRankItem).initRankInfo(record);
    // Ranks count from 1. With four grounds, rank 2 takes index 1, while ranks 4 and 9 both take
    // index 3.
    row.component(Sprite).spriteFrame = this.sps[Math.min(record.rank, this.sps.length) - 1];
  }

  initView(page: ActRankPage): void {
    // The page is stored before numItems is set, because listCall reads its rows from it.
    this._data = page;
    this.rankList.numItems = page.rankList.length;
    const isOwn = this._curCamp === this._myCamp;
    this.myRank.active = isOwn;
    this.tips.active = !isOwn;
    if (isOwn && page.myRank) this.initMyRank(page.myRank);
  }

  reqRankData(camp = 0): void {
    this._curCamp = camp;
    this.sendLoginMsg(CmdCode.SEASON_SGLD_RANK_PAGE, buildProto.SeasonSgldRankReq, { rankType: camp });
    const tags = this.optionTagList.getTagNodes();
    tags.forEach((tag, index) => {
      const isChosen = index + 1 === camp;
      // With three tags, choosing camp 2 gives its tag picture 1, while the tags of camps 1 and 3
      // get pictures 3 and 5.
      tag.get('title', Sprite).spriteFrame = this.campTitles[isChosen ? index : index + tags.length];
    });
  }

  initMyRank(record: ActRankItem): void {
    this.myRank.component(newRankItem).initRankInfo(record, true);
    this.myRank.get('nothing').active = record.awards.length === 0;
  }
}
