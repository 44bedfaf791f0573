import { PackRowPage } from '@game/client/handle/layerScript/Activity/kit/PackRowPage';
import { GameUtil } from '@game/client/util/GameUtil';
import { CmdCode, type CmLibao, type MechaLibaoPageRes } from '@game/common/proto';
import { MeChaSubMsgMap, MeChaSubViewEnum } from './MeChaData';

/** The day's packs. Any purchase for tickets brings them up to date, and to the front. */
export class MeChaGift extends PackRowPage<MechaLibaoPageRes> {
  protected page = MeChaSubMsgMap[MeChaSubViewEnum.ZZBJ];
  protected override isLoginMsg = false;
  protected override listensWhileHidden = true;
  protected override afterPurchase = [CmdCode.MECHA_LIBAO_PAGE];

  protected override initView(data: MechaLibaoPageRes): void {
    for (const slot of this.slots) slot.active = false;
    super.initView(data);
  }

  protected override onPurchase(command: number): void {
    GameUtil.sendQueryThinPackInfo();
    super.onPurchase(command);
  }

  /** The server tells only how many are left. */
  protected packsOf({ libao }: MechaLibaoPageRes): CmLibao[] {
    return libao.map(({ id, remain }) => ({ libaoId: id, limit: remain, bought: 0 }));
  }

  protected limitText({ limit }: CmLibao) {
    return String(limit);
  }
}
