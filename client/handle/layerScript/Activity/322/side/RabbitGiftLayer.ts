/*
 * Shows the gift packs of activity 322 from one page reply. initView puts the pack with the
 * highest special into the featured place, and rowsOf gives the rest to the list in falling order.
 * Both start from finestFirst, so the two parts don't overlap, and both use showPack for the award
 * icons and the buy button.
 */
import { BuyBtn } from '@game/client/util/Components/buy/BuyBtn';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { buildProto, CmdCode, type DefendRabbitLibao, type DefendRabbitLibaoPageResp } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { ListPage } from '../../kit/ListPage';

/**
 * toSorted makes a copy, so the reply keeps its order. Specials of 1, 5 and 3 become 5, 3, 1: the
 * 5 is featured, the 3 and the 1 are rows.
 */
const finestFirst = ({ libaos }: DefendRabbitLibaoPageResp) => libaos.toSorted((a, b) => b.special - a.special);

function showPack({ lbId, count }: DefendRabbitLibao, cells: Node, button: Node): void {
  GameUtil.setAwardIconComponent(cells.children, GameUtil.getGiftPackPropInfo(lbId)?.awards ?? []);
  GameUtil.setBuyPackgeGiftBtnB(button, lbId, { currentBuyCnt: 0, maxBuyCnt: count, img: SPECIALSHOPICONPATH.yuetu });
}

/** One featured pack beside a list of the others. */
export class RabbitGiftLayer extends ListPage<DefendRabbitLibaoPageResp, DefendRabbitLibao> {
  p_awardNode = bind(Node);
  p_leftCntLb = bind(Label);
  p_oldPriceLb = bind(Label);
  p_buyBtn = bind(BuyBtn);

  protected page = { cmdCode: CmdCode.DEFEND_RABBIT_LIBAO_PAGE, resp: buildProto.DefendRabbitLibaoPageResp };
  protected override afterClose = [CmdCode.DEFEND_RABBIT_PAGE_INFO];

  onClickClose(): void {
    this.onClose();
  }

  protected override initView(data: DefendRabbitLibaoPageResp): void {
    super.initView(data);
    const [featured] = finestFirst(data);
    // Without a pack the featured place is left as it is.
    if (!featured) return;
    showPack(featured, this.p_awardNode, this.p_buyBtn.node);
    this.p_leftCntLb.string = String(featured.count);
    this.p_oldPriceLb.string = `原价:${featured.oldPrice}${GameUtil.getPackMoneyName()}`;
  }

  protected rowsOf(data: DefendRabbitLibaoPageResp) {
    return finestFirst(data).slice(1);
  }

  protected showRow(row: Node, pack: DefendRabbitLibao): void {
    showPack(pack, row.get('ly'), row.get('buyBtnB'));
    row.get('leftLb', Label).string = `${pack.count}次`;
  }
}
