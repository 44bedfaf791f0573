/*
 * Supplies a pack page with the packs from `libaos`, the event's picture and the command of the
 * gift tab; the slots are shown just as the base class does it.
 */
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { CmdCode, type QiXiQueQiaoLibaoPage } from '@game/common/proto';
import { PricedPackPage } from '../kit/PricedPackPage';
import { Activity429SubMsgMap, Activity429ViewEnum } from './Act429Data';

export class Activity429Gift extends PricedPackPage<QiXiQueQiaoLibaoPage> {
  protected page = Activity429SubMsgMap[Activity429ViewEnum.Gift];
  protected picture = SPECIALSHOPICONPATH.activity429;
  protected override afterClose = [CmdCode.QXQQH_MAIN_PAGE];

  protected packsOf({ libaos }: QiXiQueQiaoLibaoPage) {
    return libaos;
  }
}
