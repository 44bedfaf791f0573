/*
 * Asks for the main page at each tab switch and whenever REQUEST_XLH_MAIN_VIEW is raised. The
 * reply fills the time label, stores the rule text for the rule button and lights the red points.
 * Requests and reply are apart: senders don't wait, and initMainView takes whatever comes.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type XiLeHuiMainPage } from '@game/common/proto';
import { bind, type ClickEvent, events, Label, type Node } from '@game/engine';
import { Activity342Config, Activity342RedType, REQUEST_XLH_MAIN_VIEW, YXXLHSubMsgMap } from './Activity_342_data';

export const HubButton = { RULE: '1' } as const;

const LabelColor = { CHOSEN: '#A40A00', OTHER: '#FFAF7E' };

/** The lantern festival. It opens on the riddles. */
export class Activity_342_main extends ActivityBaseLayerComponent {
  actTime = bind(Label);

  protected override msgMap = YXXLHSubMsgMap;
  protected override activityOverText = '该活动已结束!';

  /**
   * Empty until the first main page has come.
   */
  private _rule = '';

  override onLoad(): void {
    super.onLoad();
    this.listen(CmdCode.XI_LE_HUI_MAIN_PAGE, buildProto.XiLeHuiMainPage, this.initMainView);
    // Lets pages and pop-ups ask for fresh red points without holding the hub.
    events.on(REQUEST_XLH_MAIN_VIEW, this.getMainViwMsg, this);
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === HubButton.RULE) open(ViewConstantVals.ACTIVITY_342_RULE, { str: this._rule });
  }

  protected override switchTagDelegate(_tab: Node, index: number): void {
    // The tab's index picks its red point key, so tabs and keys must keep the same order.
    RedPointManager.emitRedFirstShowClick(Activity342RedType[index]);
    // Recolours all tabs, so the previous choice needn't be remembered.
    this.tags.getTagNodes().forEach((tab, place) => {
      tab.get('label').color = place === index ? LabelColor.CHOSEN : LabelColor.OTHER;
    });
    this.getMainViwMsg();
  }

  private getMainViwMsg(): void {
    this.sendLoginMsg(CmdCode.XI_LE_HUI_MAIN_PAGE);
  }

  private initMainView({ actTime, playRule, rpList }: XiLeHuiMainPage): void {
    this.actTime.string = actTime;
    this._rule = playRule;
    lightActivityPages(Activity342Config.ACTIVITY_CODE, Activity342RedType, rpList);
  }
}
