/*
 * Asks the server for the contribution ranking once, on start, and waits for the reply before it
 * sets the tip and has a row script show each entry.
 */
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { InviteDetailGXItemScript } from './inviteRows';
import { InviteTable } from './InviteTable';

/** What each invited player has brought in all. */
export class InviteDetailGXScript extends InviteTable {
  tipLab = bind(Label);

  override async start(): Promise<void> {
    const { tips, rankItemList } = await this.fetchLoginData(CmdCode.PROMOTION_CONT_RANK, buildProto.AllInviteRankResp);
    this.tipLab.string = tips;
    this.showRows(rankItemList, (row, entry) => row.component(InviteDetailGXItemScript).show(entry));
  }
}
