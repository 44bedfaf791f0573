/*
 * Fills a list of ranks by level, and a row for the player himself, from one reply. Each time the
 * view is enabled it asks the server; the answer reaches show, which stores the rows and sets the
 * list's length, and renderEvent then fills a row by its index. The player's row and the list's
 * rows share showRow.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { buildProto, CmdCode, type DefendRabbitLevelRankResp, type DefendRabbitRanking } from '@game/common/proto';
import { bind, bindAll, Label, List, Node, SpriteFrame } from '@game/engine';
import { showMedal } from '../RabbitRankItem';

/** The rabbits by level, with what each place wins. */
export class RabbitLevelRankLayer extends WebsocketComponent {
  list = bind(List);
  myInfoNode = bind(Node);
  rankSf = bindAll(SpriteFrame);

  private rows: readonly DefendRabbitRanking[] = [];

  override onLoad(): void {
    this.listen(CmdCode.DEFEND_RABBIT_LEVEL_RANKS, buildProto.DefendRabbitLevelRankResp, this.show);
  }

  override onEnable(): void {
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_LEVEL_RANKS);
  }

  renderEvent(row: Node, index: number): void {
    this.showRow(row, index + 1, this.rows[index]);
  }

  private show({ myRank, myReward, rankingList, ...own }: DefendRabbitLevelRankResp): void {
    this.showRow(this.myInfoNode, myRank, { ...own, awards: myReward });
    this.myInfoNode.get('noAwardsTag').active = myReward.length === 0;
    // The rows are stored before numItems is set, as renderEvent reads them by index.
    this.rows = rankingList;
    this.list.numItems = rankingList.length;
  }

  private showRow(row: Node, place: number, { nickname, level, blood, awards }: DefendRabbitRanking): void {
    // A place of 0 or less is shown as not ranked.
    row.get('rankLabel', Label).string = place > 0 ? String(place) : '未上榜';
    showMedal(row, this.rankSf, place);
    row.get('name', Label).string = nickname;
    row.get('level', Label).string = `${level}级(${blood}HP)`;
    row.get('awards').children.forEach((cell, index) => {
      // The cells are fixed in number: with two awards, cells 0 and 1 show and the rest are
      // hidden.
      cell.active = index < awards.length;
      if (cell.active) cell.component(PropFrameScript).onSetProp(awards[index].id, awards[index].count, 0.5);
    });
  }
}
