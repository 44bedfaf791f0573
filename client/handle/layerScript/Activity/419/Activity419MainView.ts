import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type FuTuMainPageResp } from '@game/common/proto';
import { bind, Label } from '@game/engine';
import { Activity419Config, Activity419RedType, Activity419SubMsgMap } from './Act419Data';

/** The rabbit festival. Its pages ask for the main page by themselves whenever they have changed something. */
export class Activity419MainView extends ActivityBaseLayerComponent {
  p_time = bind(Label);
  override defaultTag = 0;

  protected override msgMap = Activity419SubMsgMap;
  protected override switchTagEventName = Activity419Config.SwitchToTag;

  private main?: FuTuMainPageResp;

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.FUTU_MAIN_PAGE, buildProto.FuTuMainPageResp, this.initView);
    this.sendLoginMsg(CmdCode.FUTU_MAIN_PAGE);
  }

  onClickRule(): void {
    open(ViewConstantVals.ACTIVITY_419RUEL, { str: this.main?.rule ?? '' });
  }

  private initView(main: FuTuMainPageResp): void {
    this.main = main;
    this.p_time.string = main.actTime;
    lightActivityPages(Activity419Config.ACTIVITY_CODE, Activity419RedType, main.rpList);
  }
}
