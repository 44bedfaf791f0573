/*
 * Shows the packs of the gift page as rows, through two hooks of PackRowPage.
 */
import { type CmLibao, type CmLibaoPage } from '@game/common/proto';
import { PackRowPage } from '../kit/PackRowPage';
import { Activity440SubMsgMap, Activity440ViewEnum } from './Activity440Data';

export class Activity440Gift extends PackRowPage<CmLibaoPage> {
  protected page = Activity440SubMsgMap[Activity440ViewEnum.GIFT];

  protected packsOf({ libaos }: CmLibaoPage) {
    return libaos;
  }

  /**
   * With limit 3 and 1 bought, this reads "2 次".
   */
  protected limitText({ limit, bought }: CmLibao) {
    return `${limit - bought} 次`;
  }
}
