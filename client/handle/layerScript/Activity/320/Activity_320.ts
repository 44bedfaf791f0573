import { CmdCode } from '@game/common/proto';
import { Activity_316 } from '../316/Activity_316';

/** Awards for the coupons that were spent during the whole event. */
export class Activity_320 extends Activity_316 {
  protected override readonly home = CmdCode.MULTI_TICKET_COST_HOME;
  protected override readonly award = CmdCode.MULTI_TICKET_COST_AWARD;
  protected override readonly firstWords = '累计消耗';
}
