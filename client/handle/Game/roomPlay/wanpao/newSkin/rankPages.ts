import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { ActivitySubContentBaseComponent } from '@game/client/util/Components/tabs/ActivitySubContentBaseComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import type { HouYiFightingRankingListResp, HouYiRankItem } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, Sprite, SpriteFrame } from '@game/engine';
import { isPlaceholder } from '../pageRequests';
import { ChangeSubViewEnum } from './ChangeData';

/** A rank page of the hub. Every row has a child "nothing" for a place without awards. */
abstract class ChangeRank extends ActivitySubContentBaseComponent<HouYiFightingRankingListResp> {
  rankList = bind(List);
  /** The grounds of the first three rows, and that of all further ones. */
  sps = bindAll(SpriteFrame);
  myRank = bind(Node);

  /** The path of the mark for an empty list. */
  protected abstract readonly emptyMark: string;
  protected abstract readonly rate: number;

  private rows: HouYiRankItem[] = [];

  setData({ rankingList, myRank, nickname, score, myReward }: HouYiFightingRankingListResp): void {
    this.rows = rankingList;
    this.rankList.numItems = rankingList.length;
    this.node.get(this.emptyMark).active = rankingList.length === 0;
    this.fill(this.myRank, { rank: myRank, nickname, score, awards: myReward, avatar: '' });
  }

  listCall(row: Node, index: number): void {
    this.fill(row, this.rows[index]);
    row.component(Sprite).spriteFrame = this.sps[Math.min(index, this.sps.length - 1)];
  }

  private fill(row: Node, entry: HouYiRankItem): void {
    row.component(newRankItem).initRankInfo({ ...entry, score: entry.score * this.rate }, row === this.myRank);
    row.get('nothing').active = entry.awards.length === 0;
  }
}

/** Who has won most from the Jade Emperor today. */
export class ChangeDayRank extends ChangeRank {
  override subIndex = ChangeSubViewEnum.DAY_RANK;

  protected readonly emptyMark = 'nothing';

  protected get rate(): number {
    return PropmultManager.MultRate;
  }
}

/** Who has caught him most often this week, with the first on a throne of his own. */
export class ChangeWeekRank extends ChangeRank {
  No1_Icon = bind(Sprite);

  override subIndex = ChangeSubViewEnum.WEEK_RANK;

  protected readonly emptyMark = 'dayRank/nothing';
  protected readonly rate = 1;

  override setData(page: HouYiFightingRankingListResp): void {
    const first = page.rankingList.at(0);
    this.setNoOneInfo(first);
    super.setData({ ...page, rankingList: page.rankingList.slice(Number(isPlaceholder(first))) });
  }

  setNoOneInfo(first?: HouYiRankItem): void {
    const holder = isPlaceholder(first) ? undefined : first;
    this.node.get('No1/head/name', Label).string = holder?.nickname ?? '';
    GameUtil.setAwardIconComponent(this.node.get('No1/awards').children, first?.awards ?? []);
    this.node.get('No1/nobody').active = !holder;
    this.No1_Icon.node.active = Boolean(holder);
    if (holder?.avatar) GameUtil.newLoadHead(this, this.No1_Icon, holder.avatar === '0' ? '1' : holder.avatar);
  }
}
