import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import type { CmLibao, LibaoPage, TicketMallGoodsInfo } from '@game/common/proto';
import type { ClickEvent, Node } from '@game/engine';
import { EventPage } from './EventPage';
import { PackSlot } from './rows/PackSlot';

const { xiguaCjGift, xiguaZjGift, xiguaGjGift } = SPECIALSHOPICONPATH;

/** The small, the middle and the large chest; every further slot has the large one too. */
export const chestOf = (slot: number): string => [xiguaCjGift, xiguaZjGift][slot] ?? xiguaGjGift;

/** The entries of the common page that counts what remains. */
export const packsLeftIn = ({ infos }: LibaoPage): CmLibao[] =>
  infos.map(({ id, total, remain }) => {
    // Some events don't tell the total.
    const limit = Math.max(total, remain);
    return { libaoId: id, limit, bought: limit - remain };
  });

/** A row of limited packs. The reply names them; prices and contents are the catalogue's. */
export abstract class PackPage<Data> extends EventPage<Data> {
  private entries: readonly CmLibao[] = [];

  /** The nodes with a `PackSlot`. */
  protected abstract get slots(): readonly Node[];
  protected abstract packsOf(data: Data): readonly CmLibao[];
  protected abstract limitText(entry: CmLibao): string;

  clickBuyGift({ target }: ClickEvent): void {
    GameUtil.unMadClick(target);
    const slot = this.slots.findIndex(node => target.isInside(node));
    this.buy(this.entries[slot], slot);
  }

  protected initView(data: Data): void {
    this.entries = this.packsOf(data);
    this.entries.slice(0, this.slots.length).forEach((entry, slot) => {
      const pack = this.packOf(entry);
      if (pack) this.showSlot(slot, pack, entry);
    });
  }

  /** Without one, the slot stays hidden. */
  protected packOf({ libaoId }: CmLibao): TicketMallGoodsInfo | null {
    return GameUtil.getGiftPackPropInfo(libaoId);
  }

  protected showSlot(slot: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    this.slots[slot].component(PackSlot).show(pack, this.limitText(entry), entry.bought >= entry.limit);
  }

  protected buy({ libaoId }: CmLibao, slot: number): void {
    GameUtil.buyTicketPackage(libaoId, this.pictureOf(slot));
  }

  /** What the purchase's confirmation shows. */
  protected pictureOf(slot: number): string {
    return chestOf(slot);
  }
}
