/*
 * Fills the slots of a pack page and writes on each slot what its awards add up to. The base class
 * gets its packs from `libaos` in the page reply and calls back for the slots; this class adds the
 * text.
 */
import { amountText } from '@game/client/util/amountText';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { getAwardAllScore } from '@game/client/util/gameutil/awards';
import {
  buildProto,
  CmdCode,
  type CmLibao,
  type JxbhLibaoPageResp,
  type TicketMallGoodsInfo,
} from '@game/common/proto';
import { Label } from '@game/engine';
import { PricedPackPage } from '../kit/PricedPackPage';

export class Activity428Gift extends PricedPackPage<JxbhLibaoPageResp> {
  protected page = { cmdCode: CmdCode.JXBH_LIBAO_PAGE, resp: buildProto.JxbhLibaoPageResp };
  protected picture = SPECIALSHOPICONPATH.jixiebinghe;
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  protected packsOf({ libaos }: JxbhLibaoPageResp) {
    return libaos;
  }

  protected override showSlot(index: number, pack: TicketMallGoodsInfo, entry: CmLibao): void {
    super.showSlot(index, pack, entry);
    // The total comes from the pack's awards, so it needs the `pack` argument and not the `entry`
    // from the reply.
    const beans = getAwardAllScore(pack.awards);
    this.slots[index].get('jlbghui/lb', Label).string = `可得${amountText(beans)}`;
  }
}
