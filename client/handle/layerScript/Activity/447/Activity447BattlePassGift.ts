/*
 * Offers the packs that unlock the pass of event 447, with that event's picture on the panel.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { PanelUnlockPage } from '../kit/UnlockPage';

export class Activity447BattlePassGift extends PanelUnlockPage {
  protected page = { cmdCode: CmdCode.DRAGON_TOKEN_LIBAO_PAGE, resp: buildProto.CmTokenLibaoPage };
  protected picture = SPECIALSHOPICONPATH.activity447;
}
