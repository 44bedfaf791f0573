/*
 * Adapts the shared one-line pass page to activity 428. It names the page message and the claim
 * request, and picks the pass out of the answer. Closing sends for the main page again.
 */
import { request } from '@game/client/util/Components/turn/request';
import { SPECIALSHOPICONPATH } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JxbhTokenPageResp } from '@game/common/proto';
import { OneLinePassPage } from '../kit/OneLinePassPage';
import { Activity428Config, PAGE_CHANGE_SECONDS } from './Act428Data';

/**
 * Stands in for a pass that the answer lacks, so the base class gets an object in either case.
 */
const NO_PASS = buildProto.CmTxz1Info.create();

export class Activity428BattlePass extends OneLinePassPage<JxbhTokenPageResp> {
  protected page = { cmdCode: CmdCode.JXBH_TOKEN_PAGE, resp: buildProto.JxbhTokenPageResp };
  protected picture = SPECIALSHOPICONPATH.jixiebinghe;
  protected override afterClose = [CmdCode.JXBH_MAIN_PAGE];

  /** Experience comes from the tasks. */
  onAdd(): void {
    open(Activity428Config.ViewConfig.TASK);
    // The close is delayed so that the task view can come up first.
    this.scheduleOnce(() => this.onClose(), PAGE_CHANGE_SECONDS);
  }

  protected passOf({ txz }: JxbhTokenPageResp) {
    return txz ?? NO_PASS;
  }

  protected claimAll() {
    return request(CmdCode.JXBH_TOKEN_AWARD, buildProto.JxbhCommonAwardResp);
  }
}
