import { TagList } from '@game/client/util/Components/tabs/TagList';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import type { RankRecord } from '@game/client/util/Components/rows/records';
import { type ActRankPage, buildProto, CmdCode } from '@game/common/proto';
import { bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';
import { SeasonPlayRank } from '../plays/SeasonPlayRank';
import { Season6CampEnum, Season6DataConfig } from './season6Data';
import { showChosenTitle } from './showChosenTitle';

/** Each camp's best players. The player has a place in his own alone. */
export class season6Rank extends SeasonPlayRank {
  campTagList = bind(TagList);
  /** For the first three, and for all the others. */
  itemBgSps = bindAll(SpriteFrame);
  /** The title of a tab that isn't chosen, and of the one that is. */
  tagSps = bindAll(SpriteFrame);
  /** Stands in the place of the player's line. */
  tips = bind(Node);

  private _curChooseCamp = Season6CampEnum.LIAO_DONG;
  private _myCamp = Season6CampEnum.NOTHING;

  override onLoad(): void {
    this._curChooseCamp = this._myCamp = PopDataLayer.of(this, Season6DataConfig.SubViewConfig.RANK).data.camp;
    this.listen(CmdCode.SEASON_WCZB_RANK_PAGE, buildProto.ActRankPage, this.initView);
    this.campTagList.setTagSelectEvent((_tab, index) => {
      showChosenTitle(this.campTagList, index, this.tagSps);
      this._curChooseCamp = index + 1;
      this.reqRankByCamp(this._curChooseCamp);
    }, this._myCamp - 1);
  }

  override listCall(row: Node, index: number): void {
    super.listCall(row, index);
    row.component(Sprite).spriteFrame = this.itemBgSps[Math.min(index, this.itemBgSps.length - 1)];
  }

  initView({ rankList, myRank }: ActRankPage): void {
    const isOwn = this._curChooseCamp === this._myCamp;
    this.node.get('nothing').active = rankList.length === 0;
    this.myRank.active = isOwn;
    this.tips.active = !isOwn;
    this.showRanks(rankList, isOwn ? myRank : null);
  }

  override initMyRank(record: RankRecord): void {
    super.initMyRank(record);
    this.myRank.get('nothing').active = !record.awards?.length;
  }

  reqRankByCamp(param: number): void {
    this.sendGameMsg(CmdCode.SEASON_WCZB_RANK_PAGE, buildProto.CmOneIntParamReq, { param });
  }
}
