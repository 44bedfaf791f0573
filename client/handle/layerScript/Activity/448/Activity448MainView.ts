import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type CmMainPage } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';
import { Activity448Config, Activity448SubMsgMap } from './Activity448Data';

/** The flower festival. */
export class Activity448MainView extends EventHub<CmMainPage> {
  actTime = bind(Label);
  rps = bindAll(Node);

  protected redPointKey = Activity448Config.HALL_RP;
  protected mainPage = { cmdCode: CmdCode.HZYYH_MAIN_PAGE, resp: buildProto.CmMainPage };
  protected override msgMap = Activity448SubMsgMap;
  protected override switchTagEventName = Activity448Config.CHANGE_VIEW;

  clickRuleCb(): void {
    if (this.main) open(Activity448Config.SubView.RULE, this.main.rule);
  }

  /** A flag of 2 lights its tab alone. */
  protected override lightsIcon(flag: number | boolean): boolean {
    return flag === 1;
  }

  protected initView({ actTime, rpList }: CmMainPage): void {
    this.actTime.string = actTime;
    this.showDots(this.rps, rpList);
  }
}
