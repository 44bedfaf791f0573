/*
 * Offers the packs that unlock the pass of event 446.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { StateUnlockPage } from '../kit/UnlockPage';

export class Activity446TokenGift extends StateUnlockPage {
  protected page = { cmdCode: CmdCode.KHZNQ_TOKEN_LIBAO, resp: buildProto.CmTokenLibaoPage };
}
