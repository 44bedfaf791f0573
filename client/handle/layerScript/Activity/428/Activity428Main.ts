/*
 * Opens the event's views from the buttons of its main page. The base class is given the activity
 * code, the keys of the dots, the main page's command and the rule view; the handlers here just
 * choose what to open. Some of them do nothing until `main` is there.
 */
import { open } from '@game/client/util/shorthands';
import { buildProto, CmdCode, type JxbhMainPageResp } from '@game/common/proto';
import { ButtonHub } from '../kit/ButtonHub';
import { Activity428Config, Activity428RedType } from './Act428Data';

const { ACTIVITY_CODE, ViewConfig } = Activity428Config;

/** The forge in the glacier. */
export class Activity428Main extends ButtonHub<JxbhMainPageResp> {
  protected type = ACTIVITY_CODE;
  protected dotKeys = Activity428RedType;
  protected mainPage = { cmdCode: CmdCode.JXBH_MAIN_PAGE, resp: buildProto.JxbhMainPageResp };
  protected ruleView = ViewConfig.RULE;

  onSign(): void {
    open(ViewConfig.SIGN);
  }

  onTask(): void {
    // The task view is handed `actTime` from the main page, so it can't be opened earlier.
    if (this.main) open(ViewConfig.TASK, this.main.actTime);
  }

  onBattlePass(): void {
    open(ViewConfig.BATTLEPASS);
  }

  onExchange(): void {
    open(ViewConfig.EXCHANGE);
  }

  onLottery(): void {
    if (this.main) open(ViewConfig.LOTTERY);
  }

  onGift(): void {
    open(ViewConfig.GIFT);
  }

  onRank(): void {
    if (this.main) open(ViewConfig.RANK);
  }
}
