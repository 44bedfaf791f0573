/*
 * Draws the day's and the week's rank lists together with the player's own line. The shared base
 * keeps the rows, decides whether the player counts as listed and fills each row by its rank. The
 * day's page adds a ground per row; the week's page first fills a separate place for the leader
 * and takes a placeholder row out before the base sees the list.
 */
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { HouYiFightingRankingListResp, HouYiRankItem } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, Sprite, SpriteFrame, toRgb } from '@game/engine';
import { isPlaceholder } from '../pageRequests';
import { Utils } from '../WanPaoConfig';

/** The first three ranks have the looks of their own number; all others have look 0. */
const lookOf = ({ rank }: HouYiRankItem) => (rank >= 1 && rank <= 3 ? rank : 0);

/** A rank page of the plainer view. Its rows have "rankIcon", "rankLabel", "name", "score" and "rankRewardLayout". */
abstract class RankContent extends ActivitySubContentBaseComponent<HouYiFightingRankingListResp> {
  rankSf = bindAll(SpriteFrame);
  /**
   * Indexed by look, like rankSf: entry 0 is for ordinary ranks, 1 to 3 for the first three.
   */
  rankColor: string[] = [];
  myRankLabel = bind(Label);
  /** The mark "not on the list". */
  myRankIcon = bind(Node);
  myNameLabel = bind(Label);
  myScoreLabel = bind(Label);
  noAward = bind(Node);
  list = bind(List);

  /**
   * What a raw score is multiplied by before it is shown.
   */
  protected abstract readonly rate: number;
  protected rows: HouYiRankItem[] = [];

  setData({ rankingList, myRank, nickname, score, myReward }: HouYiFightingRankingListResp): void {
    this.rows = rankingList;
    this.list.numItems = rankingList.length;
    // A rank of -1 or one past the end of the list counts as not listed. With 50 rows, rank 50
    // shows its label and rank 51 the mark.
    this.myRankIcon.active = myRank === -1 || myRank > rankingList.length;
    this.myRankLabel.node.active = !this.myRankIcon.active;
    this.myRankLabel.string = `第${myRank}名`;
    this.myNameLabel.string = nickname;
    this.myScoreLabel.string = String(score * this.rate);
    this.noAward.active = myReward.length === 0;
    Utils.setRewardItem(this, this.node.get('rankRewardLayout'), myReward);
  }

  renderEvent(row: Node, index: number): void {
    const entry = this.rows[index];
    const look = lookOf(entry);
    const texts = {
      rankLabel: String(entry.rank),
      name: entry.nickname,
      score: getNumStrKeepPointTwo(entry.score * this.rate),
    };
    // The keys of texts are the names of the row's children, so renaming one means renaming the
    // node too.
    for (const [name, text] of Object.entries(texts)) {
      row.get(name, Label).string = text;
      row.get(name).color = toRgb(this.rankColor[look]);
    }
    // Either the number or the icon is seen, never both. Rows are set both ways each time, so one
    // that showed an icon can show a number next.
    row.get('rankLabel').active = look === 0;
    row.get('rankIcon').active = look > 0;
    row.get('rankIcon', Sprite).spriteFrame = this.rankSf[look];
    Utils.setRewardItem(this, row.get('rankRewardLayout'), entry.awards);
  }
}

export class DailyRankContent extends RankContent {
  rankBg = bindAll(SpriteFrame);

  /**
   * A getter, so the current multiplier is read each time a score is drawn.
   */
  protected get rate(): number {
    return PropmultManager.MultRate;
  }

  override renderEvent(row: Node, index: number): void {
    super.renderEvent(row, index);
    // The ground goes by the entry's rank and not by the row's place, so it agrees with the icon
    // and the colour.
    row.component(Sprite).spriteFrame = this.rankBg[lookOf(this.rows[index])];
  }
}

export class WeeklyRankContent extends RankContent {
  No1_Icon = bind(Sprite);

  protected readonly rate = 1;

  override setData(page: HouYiFightingRankingListResp): void {
    const first = page.rankingList.at(0);
    // A placeholder stands for nobody, so it gives no name or picture.
    const holder = isPlaceholder(first) ? undefined : first;
    this.node.get('No1_Node/name', Label).string = holder?.nickname ?? '无人上榜';
    this.No1_Icon.node.active = Boolean(holder?.avatar);
    if (holder?.avatar) GameUtil.newLoadHead(this, this.No1_Icon, holder.avatar);
    // Taken from the first row and not from the holder, so the first prize is shown even while
    // nobody has won it. toReversed makes a copy and leaves the reply's order alone.
    Utils.setRewardItem(this, this.node.get('No1_Node/No1_rankRewardLayout'), first?.awards.toReversed() ?? []);
    // The slice starts at 1 if the first row is a placeholder and at 0 otherwise. The base thus
    // measures the player's rank against real entries only.
    super.setData({
      ...page,
      rankingList: page.rankingList.slice(Number(isPlaceholder(first))),
      myReward: page.myReward.toReversed(),
    });
  }
}
