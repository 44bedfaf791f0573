import { type ZiboLibaoPageResp } from '@game/common/proto';
import { PackPage } from '../kit/PackPage';

/** Packs that are limited by the day. */
export abstract class CartPackPage extends PackPage<ZiboLibaoPageResp> {
  protected packsOf({ libaos }: ZiboLibaoPageResp) {
    return libaos.map(({ libaoId, bought, times }) => ({ libaoId, bought, limit: times }));
  }
}
