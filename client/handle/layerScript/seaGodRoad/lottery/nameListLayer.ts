/*
 * Fills three lists with the winners of the three days before today. The component listens on load
 * and asks on start, and one reply brings the three days together. They are stored first, and then
 * the row counts are set, which makes the lists call the render handlers for their rows.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { addZeor } from '@game/client/util/math/amounts';
import { today } from '@game/client/util/math/serverTime';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { dateOf } from '@game/common/days';
import { buildProto, CmdCode, type HaiShenFuCaiListResp, type HaiShenWinner } from '@game/common/proto';
import { bindAll, Label, List, Node, Sprite } from '@game/engine';

const MEDALS = 3;

/** The winners of the last three draws. */
export class nameListLayer extends WebsocketComponent {
  /** Each has a "timeLab" and a "list". */
  listNodeArr = bindAll(Node);

  /** By day, yesterday first. */
  private days: readonly (readonly HaiShenWinner[])[] = [];

  override onLoad(): void {
    this.listen(CmdCode.HAI_SHEN_FU_CAI_LIST, buildProto.HaiShenFuCaiListResp, this.onShowListResp);
  }

  override start(): void {
    this.sendLoginMsg(CmdCode.HAI_SHEN_FU_CAI_LIST);
  }

  /**
   * A handler receives the row and its index but not the list, so there is one handler for each
   * day. This one serves yesterday.
   */
  renderEvent1(item: Node, index: number): void {
    this.onSetListInfo(item, this.days[0][index]);
  }

  renderEvent2(item: Node, index: number): void {
    this.onSetListInfo(item, this.days[1][index]);
  }

  renderEvent3(item: Node, index: number): void {
    this.onSetListInfo(item, this.days[2][index]);
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private onShowListResp({ day1List, day2List, day3List }: HaiShenFuCaiListResp): void {
    // The days must be in place before numItems is set, as the render handlers read them.
    this.days = [day1List, day2List, day3List];
    this.listNodeArr.forEach((block, index) => {
      // Block 0 is today - 1, block 2 is today - 3.
      const { year, month, date } = dateOf(today() - index - 1);
      block.get('timeLab', Label).string = [year, month, date].map(addZeor).join('');
      block.get('list', List).numItems = this.days[index].length;
    });
  }

  private onSetListInfo(item: Node, { rank, avatar, name }: HaiShenWinner): void {
    // Rank 3 shows a medal and no number, rank 4 the number and no medal. Both parts are set
    // either way, so a row that is drawn again keeps nothing of its last winner.
    const hasMedal = rank <= MEDALS;
    const medal = item.get('rankSp', Sprite);
    medal.node.active = hasMedal;
    if (hasMedal) void this.loadSpriteFrame(`fish/activity/321/res/xingyunfucai/rank_${rank}`, medal);
    item.get('rankNum', Label).string = hasMedal ? '' : String(rank);
    GameUtil.newLoadHead(this, item.get('mask/photo', Sprite), avatar);
    item.get('name', Label).string = `${name} `;
  }
}
