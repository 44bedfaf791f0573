import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { closeViews } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type FlopWinPointsRanking, type FlopWinPointsRankingListResp } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { Utils } from '../wanpao/WanPaoConfig';
import { BaiPaoViewConstantVals } from './BaiPaoConfig';

const LAST_MEDAL = 3;

/** The poker's ranks of the day and of the week. */
export class BaiPaoRankLayer extends WebsocketComponent {
  /** The mark of a player who is not ranked, then the medals. */
  rankSf = bindAll(SpriteFrame);
  /** The ground and the ink of an ordinary row, then those of the medallists. */
  rankBg = bindAll(SpriteFrame);
  rankColor = ['#1C5E93', '#931C1C', '#126E00', '#93491C'];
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

  override onLoad(): void {
    this.cmdArray.forEach((cmd, tab) =>
      this.listen(cmd, buildProto.FlopWinPointsRankingListResp, ranks => this.setData(ranks, tab > 0)),
    );
    this.tagList.setTagSelectEvent((_tag, tab) => this.sendGameMsg(this.cmdArray[tab]));
  }

  setData({ nickname, points, myRank, myReward, rankingList }: FlopWinPointsRankingListResp, isWeek: boolean): void {
    const { ownRow } = this;
    this.title.spriteFrame = isWeek ? this.weekSf : this.daySf;
    this.scoreDesc.string = isWeek ? '累计积分' : '最高积分';
    this.fillRow(ownRow, { rank: myRank, nickname, points, awards: myReward });
    this.showPlace(ownRow, myRank > 0 ? `第${myRank}名` : this.rankSf[0]);
    ownRow.get('noRewardTag').active = myReward.length === 0;
    this.data = rankingList;
    this.rankItemList.numItems = rankingList.length;
  }

  renderEvent(row: Node, index: number): void {
    this.setRankItem(row, this.data[index]);
  }

  setRankItem(row: Node, entry: FlopWinPointsRanking): void {
    const medal = entry.rank > 0 && entry.rank <= LAST_MEDAL ? entry.rank : 0;
    this.fillRow(row, entry);
    this.showPlace(row, medal ? this.rankSf[medal] : String(entry.rank));
    row.component(Sprite).spriteFrame = this.rankBg[medal];
    row.get('name').color = row.get('score').color = this.rankColor[medal];
  }

  clickClose(): void {
    closeViews(BaiPaoViewConstantVals.RankLayer);
  }

  private fillRow(row: Node, { nickname, points, awards }: FlopWinPointsRanking): void {
    row.get('name', Label).string = nickname;
    row.get('score', Label).string = String(points);
    Utils.setRewardItem(this, row.get('rankRewardLayout'), awards);
  }

  private showPlace(row: Node, place: string | SpriteFrame): void {
    const [label, picture] = [row.get('rankLabel', Label), row.get('rankSf', Sprite)];
    label.node.active = typeof place === 'string';
    picture.node.active = !label.node.active;
    if (typeof place === 'string') label.string = place;
    else picture.spriteFrame = place;
  }
}
