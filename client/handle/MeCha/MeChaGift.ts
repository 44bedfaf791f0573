/*
 * Fits the day's packs to the rows of PackRowPage, giving what is left as the limit.
 */
import { PackRowPage } from '@game/client/handle/layerScript/Activity/kit/PackRowPage';
import { type CmLibao, type MechaLibaoPageRes } from '@game/common/proto';
import { MeChaSubMsgMap, MeChaSubViewEnum } from './MeChaData';

/** The day's packs. */
export class MeChaGift extends PackRowPage<MechaLibaoPageRes> {
  protected page = MeChaSubMsgMap[MeChaSubViewEnum.ZZBJ];
  protected override isLoginMsg = false;

  protected override initView(data: MechaLibaoPageRes): void {
    // A page may hold fewer packs than the one before, and slots without a pack must not keep
    // showing the old ones.
    for (const slot of this.slots) slot.active = false;
    super.initView(data);
  }

  /** The server tells only how many are left. */
  protected packsOf({ libao }: MechaLibaoPageRes): CmLibao[] {
    return libao.map(({ id, remain }) => ({ libaoId: id, limit: remain, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return String(limit);
  }
}
