import { CmdCode } from '@game/common/proto';
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { Activity445SubMsgMap, Activity445ViewEnum } from './Activity445Data';

export class Activity445Gift extends RemainingPackPage {
  protected page = Activity445SubMsgMap[Activity445ViewEnum.GIFT];
  protected override afterPurchase = [CmdCode.DDDZZ_LIBAO_PAGE, CmdCode.LOGIN_THIN_PACK_INFO];
}
