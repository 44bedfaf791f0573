import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { buildProto, CmdCode, type JxbhMainPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { Activity428Config, Activity428RedType } from './Activity428Data';

const { ACTIVITY_CODE, ViewConfig } = Activity428Config;

/** The forge in the glacier: a hub whose buttons open its pages as views. */
export class Activity428Main extends WebsocketComponent {
  p_lb = bind(Label);

  /** The last main page. Some buttons rest until the first has come. */
  private main?: JxbhMainPageResp;

  override onLoad(): void {
    this.listen(CmdCode.JXBH_MAIN_PAGE, buildProto.JxbhMainPageResp, this.showMain);
    this.sendLoginMsg(CmdCode.JXBH_MAIN_PAGE);
  }

  onSign(): void {
    open(ViewConfig.SIGN);
  }

  onTask(): void {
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

  onClickRule(): void {
    if (this.main) open(ViewConfig.RULE, { str: this.main.rule });
  }

  onClose(): void {
    PopDataLayer.of(this).close();
  }

  private showMain(main: JxbhMainPageResp): void {
    this.main = main;
    this.p_lb.string = main.actTime;
    lightActivityPages(ACTIVITY_CODE, Activity428RedType, main.rpList);
  }
}
