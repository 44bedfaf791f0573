/*
 * Fetches the exchangeable props, builds a cell for each and spaces them by their number. Tapping
 * a cell records its item, and the exchange button sends that item once the activity and balance
 * checks pass. The reply's balance goes into the shared record, which refreshes the money labels
 * that watch it.
 */
import { awardCountText } from '@game/client/util/amountText';
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { buildProto, type ExchangeListResp, type ExchangeRedEnvelopesItem } from '@game/common/proto';
import { bind, Layout, Node, Prefab } from '@game/engine';
import { WinRedLayer } from './smallLayers';
import { Func, ProtoType } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

/** The padding at both ends and the spacing, for one, two, three and more cells. */
const scrollAttr = [
  [243, 0],
  [160, 75],
  [40, 80],
  [30, 60],
];

/** The props that the balance can be spent on. */
export class winRed100ExchangeTipsLayer extends WinRedLayer {
  propFrame = bind(Prefab);
  itemListNode = bind(Node);

  /**
   * Null until a cell is tapped. It stays set after an exchange, so another tap on the button asks
   * for the same item.
   */
  private selectItem: ExchangeRedEnvelopesItem | null = null;

  override onLoad(): void {
    this.once(ProtoType.fetchExchangeData, buildProto.ExchangeListResp, this.showItems);
    this.sendGameMsg(ProtoType.fetchExchangeData);
  }

  onClickExchange(): void {
    Func.checkActivityEnd(() => {
      if (!this.selectItem) return Func.openToast('先选一个需要兑换的物品!');
      const { itemId: id, count, needMoney } = this.selectItem;
      // Compares jiao with jiao; a balance equal to the price is enough.
      if (needMoney > shared.filled.money) return Func.openToast('红包余额不足!');
      const [answer, body] = [buildProto.ExchangeItemResp, { toolItem: { id, count, needMoney } }];
      void playTurn(
        this,
        request(ProtoType.exchangeItem, answer, buildProto.ExchangeItemReq, body, { onGameChannel: true }),
        {
          present(_awards, { money }) {
            shared.setMoney(money);
            Func.openToast('兑换成功!请前往邮件查看!');
          },
        },
      );
    });
  }

  private showItems({ exchangeRedEnvelopesItemList: items }: ExchangeListResp): void {
    for (const item of items) this.addCell(item);
    // Two items give index 1, so padding 160 and gap 75; seven are capped at index 3. An empty
    // list gives index -1, which has no entry, and falls back to the first pair.
    const [padding, gap] = scrollAttr[Math.min(items.length, scrollAttr.length) - 1] ?? scrollAttr[0];
    Object.assign(this.itemListNode.component(Layout), { padding: [padding, 0], gap });
  }

  private addCell(item: ExchangeRedEnvelopesItem): void {
    const cell = this.itemListNode.addChild(this.propFrame.instantiate()).component(PropFrameScript);
    cell.onSetProp(item.itemId, 0, 1, true, {
      extInfo: `x${awardCountText(item.itemId, item.count)} / ${Func.jiaoToYuanString(item.needMoney)}元`,
    });
    Object.assign(cell.nameLab.node, { y: -80, color: '#ffff00' });
    // Replaces the cell's icon handler, so a tap selects the item here.
    cell.onClickIcon = () => Func.checkActivityEnd(() => this.select(item, cell));
  }

  private select(item: ExchangeRedEnvelopesItem, chosen: PropFrameScript): void {
    this.selectItem = item;
    // Walks over all cells, so the previous choice loses its mark as the new one gains it.
    for (const cell of this.itemListNode.getComponentsInChildren(PropFrameScript))
      cell.selectSp.node.active = cell === chosen;
  }
}
