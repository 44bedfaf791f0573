import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { bind, Node } from '@game/engine';
import { CommonHub } from '../kit/CommonHub';
import { Activity412Config, Activity412SubMsgMap } from './Activity412Data';

/** The rice dumplings. The hub opens on a home screen, over which the pages come and go. */
export class Activity412MainView extends CommonHub {
  /** Holds the pages with their frame. */
  panel = bind(Node);
  override defaultTag = -1;

  protected override msgMap = Activity412SubMsgMap;
  protected override switchTagEventName = Activity412Config.event.JUMP_PAGE;
  protected redPointKey = 'ACT_412' as const;
  protected mainPage = { cmdCode: CmdCode.XQYYNYX_MAIN_PAGE, resp: buildProto.YuanXiaoMainPage };
  protected ruleView = ViewConstantVals.ACTIVITY_412_RULE;

  override onLoad(): void {
    super.onLoad();
    this.sendMsgHandle(this.mainPage.cmdCode);
  }

  /** Goes back to the home screen first. */
  clickClose(): void {
    if (!this.panel.active) return this.onClickClose();
    this.panel.active = false;
    this.hidePages();
    this.tags.letPressAgain();
  }

  override refreshSubContent(index: number, data?: unknown): void {
    this.panel.active = true;
    super.refreshSubContent(index, data);
  }

  /** Every entry stays pressable, and asks for its page again. */
  protected override switchTagDelegate(): void {
    this.tags.letPressAgain();
  }
}
