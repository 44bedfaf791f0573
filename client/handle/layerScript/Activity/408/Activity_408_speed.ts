/*
 * Offers packs through PackPage, which gets the nodes to fill from slots and the packs from
 * packsOf. The data given on opening goes to the tip as soon as the view loads, without waiting
 * for the page.
 */
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type CmLibao, type ShenHaiTanXianSpeedLibaoResp } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { PackPage } from '../kit/PackPage';
import { Activity408Data, isShowEnoughTips } from './Activity408Data';

/** Packs of speed items. */
export class Activity_408_speed extends PackPage<ShenHaiTanXianSpeedLibaoResp> {
  itemLayout = bind(Node);
  unEnoughTips = bind(Node);

  protected page = { cmdCode: CmdCode.SHTX_SPEED_LIBAO_PAGE, resp: buildProto.ShenHaiTanXianSpeedLibaoResp };

  override onLoad(): void {
    super.onLoad();
    void isShowEnoughTips(this.unEnoughTips, PopDataLayer.of(this, Activity408Data.speedView).data);
  }

  protected get slots() {
    return this.itemLayout.children;
  }

  protected packsOf({ libaos }: ShenHaiTanXianSpeedLibaoResp): CmLibao[] {
    // The reply calls the purchase limit info; it has to become limit, since limitText subtracts
    // from it.
    return libaos.map(({ lbId, info, bought }) => ({ libaoId: lbId, limit: info, bought }));
  }

  protected limitText({ limit, bought }: CmLibao) {
    // Purchases left, not purchases made: a limit of 5 with 2 bought reads '3'.
    return String(limit - bought);
  }
}
