/*
 * Lists the day's supplies and keeps the list current while it stays open. `start` asks for the
 * page, and its answer rebuilds the rows and starts a countdown to the next full hour. When that
 * ends the page is asked for again, so the answers keep the cycle going. The first page also
 * scrolls to the first supply that isn't over.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { serverNow } from '@game/client/util/math/serverTime';
import { SupplyStatus } from '@game/common/data/activity328';
import { type BuJiZhanItem, buildProto, CmdCode } from '@game/common/proto';
import { bind, Layout, Node, Prefab, ScrollView } from '@game/engine';
import { ItemAwardsScript } from './ItemAwardsScript';

const HOUR = 3600;
/**
 * At 10:59:30 the hour is 3570 seconds old, which leaves 30. On the full hour the result is 3600,
 * not 0, so the page isn't asked for again at once.
 */
const secondsToNextHour = () => HOUR - (Math.floor(serverNow() / 1000) % HOUR);

/** The voyage supply station. Supplies begin and end on the hour. */
export class Activity328Script extends WebsocketComponent {
  conten = bind(Node);
  itemNodePrefab = bind(Prefab);

  override onLoad(): void {
    this.listen(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE, buildProto.BuJiZhanPageResp, ({ itemList }) => {
      // Must be read before rows are added. Later pages don't scroll, so the player keeps their
      // place.
      const isFirstPage = this.conten.children.length === 0;
      for (const row of this.conten.children) row.destroy();
      for (const item of itemList) {
        const row = this.itemNodePrefab.instantiate();
        // The row reads its item in `start`, so the item is set before the row joins the scene.
        row.component(ItemAwardsScript).setItemAward(item);
        this.conten.addChild(row);
      }
      if (isFirstPage) this.turnToNext(itemList);
      countDown(this, { from: secondsToNextHour(), show: () => {}, onEnd: () => this.askPage() });
    });
  }

  override start(): void {
    this.askPage();
  }

  private askPage(): void {
    this.sendLoginMsg(CmdCode.HANG_HAI_BU_JI_ZHAN_PAGE);
  }

  /** In the evening the supplies of the day's first hours would fill the page. */
  private turnToNext(supplies: readonly BuJiZhanItem[]): void {
    const next = supplies.findIndex(({ status }) => status !== SupplyStatus.OVER);
    // The height is needed right away, with the new rows counted in.
    this.conten.component(Layout).updateLayout();
    const pitch = this.conten.height / supplies.length;
    // Nothing scrolls at 0, where the list already begins, or at -1, when all are over or the list
    // is empty. With 8 rows in a height of 800, index 3 scrolls to 300.
    if (next > 0) this.conten.getComponentInParents(ScrollView)?.scrollToOffset({ y: next * pitch });
  }
}
