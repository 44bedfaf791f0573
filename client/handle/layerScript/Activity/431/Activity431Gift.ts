/*
 * Supplies the shared pack page with the event's command, its packs and a limit text such as
 * 每日限购(1/3). The picture is the same for each pack, so pictureOf needs no argument.
 */
import { PackRowPage } from '@game/client/handle/layerScript/Activity/kit/PackRowPage';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type CmLibao, type CmLibaoPage } from '@game/common/proto';

export class Activity431Gift extends PackRowPage<CmLibaoPage> {
  protected page = { cmdCode: CmdCode.JQCZ_LIBAO_PAGE, resp: buildProto.CmLibaoPage };
  protected override afterClose = [CmdCode.JQCZ_MAIN_PAGE];

  protected packsOf({ libaos }: CmLibaoPage) {
    return libaos;
  }

  protected limitText({ bought, limit }: CmLibao) {
    return `每日限购(${bought}/${limit})`;
  }

  protected override pictureOf(): string {
    return SPECIALSHOPICONPATH.activity431;
  }
}
