/*
 * Shows the season's packs and starts their purchase. The page is asked for on load, and its
 * answer sets the lock, the text about the next floor and the rows. Name and price of a pack come
 * from `GameUtil` by its `lbId`, the remaining purchases and the discount from the page. The page
 * is kept, because a click brings only the number of its row.
 */
import { chestOf } from '@game/client/handle/layerScript/Activity/kit/PackPage';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { CustomGiftItem } from '@game/client/util/Components/buy/CustomGiftItem';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PureUtils } from '@game/client/util/PureUtils';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type SeasonJsjctLibao, type SeasonJsjctLibaoPage } from '@game/common/proto';
import { bind, type ClickEvent, Label, Node } from '@game/engine';

const ALL_OPEN = -1;

/** The season's packs, some of which a floor of heaven unlocks. */
export class Season1007Gift extends WebsocketComponent {
  /** A row for each pack. */
  giftNode = bind(Node);
  desc = bind(Label);
  /** Lies over the packs that are still locked. */
  lock = bind(Node);

  private _data?: SeasonJsjctLibaoPage;

  /**
   * Takes the floor that unlocks the packs, or `ALL_OPEN` for no text.
   */
  set Desc(floor: number) {
    this.desc.string = floor === ALL_OPEN ? '' : `通关${PureUtils.convertNumberToChPlus(floor)}重天解锁`;
  }

  override onLoad(): void {
    this.listen(CmdCode.SEASON_JSJCT_LIBAO_PAGE, buildProto.SeasonJsjctLibaoPage, this.initView);
    this.sendLoginMsg(CmdCode.SEASON_JSJCT_LIBAO_PAGE);
  }

  clickCloseCb(): void {
    PopDataLayer.of(this).close();
  }

  clickBuyGift({ target }: ClickEvent, row: string): void {
    GameUtil.unMadClick(target);
    // Before the page has come, or for a row without an item, the id falls back to 0. Only a pack
    // that is found gets bought.
    const pack = GameUtil.getGiftPackPropInfo(this._data?.items[Number(row)]?.lbId ?? 0);
    if (pack) GameUtil.buyTicketPackage(pack.cid, chestOf(Number(row)));
  }

  private initView(page: SeasonJsjctLibaoPage): void {
    this._data = page;
    // With `currentFloor` 10 and `nextFloor` 20 the lock shows and the text names floor 20. Once
    // both are equal, lock and text go away.
    this.lock.active = page.currentFloor < page.nextFloor;
    this.Desc = this.lock.active ? page.nextFloor : ALL_OPEN;
    // Items are matched to rows by position. An item beyond the last row is skipped by `showPack`,
    // as is one whose pack is not found.
    page.items.forEach((item, index) => showPack(this.giftNode.children[index], item));
  }
}

function showPack(row: Node | undefined, { lbId, remain, total, discount }: SeasonJsjctLibao): void {
  const pack = GameUtil.getGiftPackPropInfo(lbId);
  if (!row || !pack) return;
  const item = row.component(CustomGiftItem);
  item.setGiftItem({
    giftID: lbId,
    giftLeftTimes: remain,
    cost: { id: ConstantVals.PROPDATA_GIFTID, count: pack.price },
  });
  item.BuyBtn.interactable = remain > 0;
  row.get('title', Label).string = pack.name;
  row.get('discount/value', Label).string = `${discount}折`;
  // Counts what has been bought: a `total` of 5 with 2 remaining reads 3/5. With none remaining it
  // reads 5/5, and the button is off.
  row.get('times', Label).string = `限购 ${total - remain}/${total}`;
}
