/*
 * Sets up the battle pass's unlock panel for activity 448 and, on a refresh, asks for the packs
 * and the main page again.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { PanelUnlockPage } from '../kit/UnlockPage';

export class Activity448BattlePassGift extends PanelUnlockPage {
  protected page = { cmdCode: CmdCode.HZYYH_TOKEN_LIBAO, resp: buildProto.CmTokenLibaoPage };
  protected picture = SPECIALSHOPICONPATH.activity448;

  protected override refresh(): void {
    this.askFor([this.page.cmdCode, CmdCode.HZYYH_MAIN_PAGE]);
  }
}
