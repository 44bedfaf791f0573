import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { newRankItem } from '@game/client/util/Components/rows/newRankItem';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { buildProto, CmdCode, type YaoKuDamageItem, type YaoKuWeekPageResp } from '@game/common/proto';
import { bind, Label, List, Node } from '@game/engine';

/** By tab: the tower's damage of the day, and all damage of the week. */
const RANKS = [CmdCode.YAO_KU_DAO_BAO2_DAY_RANK, CmdCode.YAO_KU_DAO_BAO_DAMAGE_RANK];

const recordOf = (entry: YaoKuDamageItem) => ({ ...entry, score: entry.damages });

/** The tower's ranks. */
export class QianPaoNewRank extends WebsocketComponent {
  rankList = bind(List);
  myRank = bind(Node);
  fistName = bind(Label);
  /** Its chosen tab takes no touch, so the same rank is not asked for twice. */
  rankTypes = bind(TagList);

  private _data?: YaoKuWeekPageResp;
  private shownRank = RANKS[0];

  set FirstName(nickname: string) {
    this.fistName.string = nickname;
  }

  override onLoad(): void {
    for (const cmd of RANKS) this.listen(cmd, buildProto.YaoKuWeekPageResp, this.initView);
  }

  override onEnable(): void {
    this.rankTypes.setTagSelectEvent((_tag, tab) => this.clickRankTypeCb(tab));
  }

  /** Both ranks fill the same list. */
  override wants(cmd: number): boolean {
    return cmd === this.shownRank && super.wants(cmd);
  }

  clickRankTypeCb(tab: number): void {
    this.shownRank = RANKS[tab];
    this.sendGameMsg(this.shownRank);
  }

  initView(page: YaoKuWeekPageResp): void {
    this._data = page;
    this.FirstName = page.rankList.at(0)?.nickname ?? '无';
    this.rankList.numItems = page.rankList.length;
    if (page.myRank) this.initMyRank(page.myRank);
  }

  initMyRank(entry: YaoKuDamageItem): void {
    this.myRank.component(newRankItem).initRankInfo(recordOf(entry), true);
  }

  listCall(row: Node, index: number): void {
    if (this._data) row.component(newRankItem).initRankInfo(recordOf(this._data.rankList[index]));
  }
}
