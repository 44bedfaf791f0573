import { BackpackManager } from '@game/client/util/BackpackManager';
import { buildProto, CmdCode } from '@game/common/proto';
import { InviteTable } from './InviteTable';

export class InviteDetailExchangeRecordScript extends InviteTable {
  override async start(): Promise<void> {
    const { exchangeList } = await this.fetchLoginData(CmdCode.PROMOTION_EXCHANGE_HIST, buildProto.ExchangeRecordResp);
    this.showRows(
      exchangeList.map(it => [BackpackManager.getItemInfoForID(it.itemId).sName, `${it.points}`, it.exchangeTime]),
    );
  }
}
