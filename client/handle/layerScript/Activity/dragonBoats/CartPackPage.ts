import { CmdCode, type ZiboLibaoPageResp } from '@game/common/proto';
import { PackPage } from '../kit/PackPage';

/** Packs that are limited by the day. */
export abstract class CartPackPage extends PackPage<ZiboLibaoPageResp> {
  protected override purchases = [CmdCode.TICKET_MALL_EXCHANGE];

  protected packsOf({ libaos }: ZiboLibaoPageResp) {
    return libaos.map(({ libaoId, bought, times }) => ({ libaoId, bought, limit: times }));
  }
}
