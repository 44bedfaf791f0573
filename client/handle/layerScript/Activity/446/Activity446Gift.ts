import { CmdCode } from '@game/common/proto';
import { RemainingPackPage } from '../kit/RemainingPackPage';
import { Activity446SubMsgMap, Activity446ViewEnum, HUB_PAGES } from './Activity446Data';

export class Activity446Gift extends RemainingPackPage {
  protected page = Activity446SubMsgMap[Activity446ViewEnum.GIFT];
  protected override afterPurchase = [...HUB_PAGES, CmdCode.KHZNQ_LIBAO_PAGE, CmdCode.LOGIN_THIN_PACK_INFO];
}
