/*
 * Fits the shared party pass page to this activity's commands and opens its popups for a reached
 * level and for the pass packs.
 */
import { request } from '@game/client/util/Components/turn/request';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode } from '@game/common/proto';
import { PartyPassPage } from '../dragonBoats/PartyPassPage';
import { Activity422SubMsgMap, Activity422SubViewConfig, Activity422ViewEnum } from './Activity422Data';

export class Activity422LongZhouShengHui extends PartyPassPage {
  protected page = Activity422SubMsgMap[Activity422ViewEnum.PARTY];
  protected override playTab = Activity422ViewEnum.MATCH;
  protected commands = { award: CmdCode.DW23_PARTY_AWARD, task: CmdCode.DW23_PARTY_TASK };

  async onLevelUp(): Promise<void> {
    const reply = await this.play(request(CmdCode.DW23_PARTY_UPGRADE, buildProto.CommonAwardResp));
    // `other` is passed on as the level that was reached; with 0, or without a reply, no popup
    // opens.
    if (reply && reply.other > 0) open(Activity422SubViewConfig.ACT422_LEVELUP, reply.other);
  }

  onBuyGift(): void {
    if (this.data) open(Activity422SubViewConfig.ACT422_GIFT, this.passOf(this.data));
  }
}
