/*
 * Fetches the exchange records once, when the view starts, and hands each entry of the reply to a
 * row script to show.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { InviteDetailRecordItemScript } from './inviteRows';
import { InviteTable } from './InviteTable';

export class InviteDetailExchangeRecordScript extends InviteTable {
  override async start(): Promise<void> {
    const { exchangeList } = await this.fetchLoginData(CmdCode.PROMOTION_EXCHANGE_HIST, buildProto.ExchangeRecordResp);
    this.showRows(exchangeList, (row, entry) => row.component(InviteDetailRecordItemScript).show(entry));
  }
}
