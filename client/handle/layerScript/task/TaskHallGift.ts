/*
 * Fills a two-column comparison once and sells the pack that belongs to it. packId both marks the
 * panel as filled and names the pack, so buyGift does nothing until initGiftView has run. The
 * panel is hidden rather than destroyed, which keeps its columns for the next showing.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { whenBought } from '@game/client/util/Components/buy/whenBought';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award, HallTaskGiftView } from '@game/common/proto';
import { bind, bindAll, Label, log, Node, Prefab } from '@game/engine';

/** Compares the week's ordinary track with the sea king's, and sells his pack. */
export class TaskHallGift extends WebsocketComponent {
  /** Takes the touches beside the panel. */
  mask = bind(Node);
  /** The ordinary column and the sea king's. */
  content = bindAll(Node);
  price = bind(Label);
  /** An award cell for each column, then a level's row for each. */
  temps = bindAll(Prefab);

  private packId?: string;

  get IsInitGift(): boolean {
    return this.packId !== undefined;
  }

  override onLoad(): void {
    this.mask.on('touchEnd', this.clickEventCb, this);
    // Either outcome hides the panel; isSure decides just whether the success is logged.
    whenBought(this, (_packId, isSure) => {
      if (isSure) log.info('海王礼包购买成功');
      this.node.active = false;
    });
  }

  initGiftView(packId: string, ...tracks: (HallTaskGiftView | null)[]): void {
    log.info('收到初始化海王礼包数据~~~');
    // fillColumn appends its cells, so a second filling would show each award twice.
    if (this.IsInitGift) return;
    this.packId = packId;
    // A null track leaves its column unfilled without moving the other track into its place.
    tracks.forEach((track, column) => track && this.fillColumn(column, track));
    const pack = GameUtil.getGiftPackPropInfo(packId);
    if (pack) this.price.string = `${pack.price}${GameUtil.getPackMoneyName()}`;
  }

  buyGift(): void {
    if (this.packId) GameUtil.buyTicketPackage(this.packId, SPECIALSHOPICONPATH.haiwangling);
  }

  clickEventCb(): void {
    this.node.active = false;
  }

  private fillColumn(column: number, { awards, gifts, levelAward }: HallTaskGiftView): void {
    const addCells = (parent: Node, shown: readonly Award[]) => {
      for (const { id, count } of shown) {
        const cell = parent.addChild(this.temps[column].instantiate());
        cell.component(AwardIconComponent).setIcon(id, count);
        // Matched by id alone, so a cell whose id is in gifts is marked whatever its count.
        cell.get('free').active = gifts.includes(id);
      }
    };
    addCells(this.content[column].get('allAwards'), awards);
    for (const level of levelAward) {
      // Cells lie at 0 and 1 and rows at 2 and 3: column 1 takes its cells from temps[1] and its
      // rows from temps[3].
      const row = this.content[column].get('lvAwards/view/content').addChild(this.temps[2 + column].instantiate());
      row.get('label', Label).string = `${level.levle} 级 奖 励`;
      addCells(row.get('content'), level.awards);
    }
  }
}
