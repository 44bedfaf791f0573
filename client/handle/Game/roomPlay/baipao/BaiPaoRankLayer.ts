/*
 * Shows the poker's daily and weekly ranks in one list under two tabs. Choosing a tab sends its
 * command, and the reply sets the title, the column's heading, the own row and the list. The
 * position of a command in the array is also its tab's index, which ties request, reply and filter
 * together.
 */
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type FlopWinPointsRanking, type FlopWinPointsRankingListResp } from '@game/common/proto';
import { bind, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { MedalRankLayer } from '../MedalRankLayer';
import { BaiPaoViewConstantVals } from './BaiPaoConfig';

/** The poker's ranks of the day and of the week. */
export class BaiPaoRankLayer extends MedalRankLayer {
  rankItemList = bind(List);
  /** The title of the points' column. */
  scoreDesc = bind(Label);
  weekSf = bind(SpriteFrame);
  daySf = bind(SpriteFrame);
  title = bind(Sprite);
  tagList = bind(TagList);
  ownRow = bind(Node);

  private data: FlopWinPointsRanking[] = [];
  private readonly cmdArray = [CmdCode.FLOP_WIN_POINTS_RANKS, CmdCode.FLOP_WIN_POINTS_WEEKLY_RANK];
  private shownTab = 0;

  override onLoad(): void {
    // Tab 0 is the day and tab 1 the week, so `tab > 0` tells setData which heading to use.
    this.cmdArray.forEach((cmd, tab) =>
      this.listen(cmd, buildProto.FlopWinPointsRankingListResp, ranks => this.setData(ranks, tab > 0)),
    );
    // The tab is noted before its request goes out, because `wants` compares replies with it. A
    // late reply for the tab just left is then turned away instead of overwriting the list.
    this.tagList.setTagSelectEvent((_tag, tab) => this.sendGameMsg(this.cmdArray[(this.shownTab = tab)]));
  }

  /** Both ranks fill the same list. */
  override wants(cmd: number): boolean {
    return cmd === this.cmdArray[this.shownTab] && super.wants(cmd);
  }

  setData({ nickname, points, myRank, myReward, rankingList }: FlopWinPointsRankingListResp, isWeek: boolean): void {
    this.title.spriteFrame = isWeek ? this.weekSf : this.daySf;
    this.scoreDesc.string = isWeek ? '累计积分' : '最高积分';
    this.showOwn(this.ownRow, { rank: myRank, nickname, points, awards: myReward });
    // The rows must be in place before the count changes, since renderEvent reads them by index.
    this.data = rankingList;
    this.rankItemList.numItems = rankingList.length;
  }

  renderEvent(row: Node, index: number): void {
    this.setRankItem(row, this.data[index]);
  }

  clickClose(): void {
    closeViews(BaiPaoViewConstantVals.RankLayer);
  }
}
