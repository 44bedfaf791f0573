/*
 * Runs the frame around the event's tabs: the time left, the red dots and the dot on the
 * activity's icon. One main-page reply feeds these, and its flags are kept so that a later switch
 * of tab can redraw the dots without asking the server. Some tab pages ask for the main page after
 * their own reply, which brings the hub up to date through the same listener.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { countDown } from '@game/client/util/Components/time/countDown';
import { GameUtil } from '@game/client/util/GameUtil';
import { converSecondTime } from '@game/client/util/math/time';
import { lightActivityIcon } from '@game/client/util/redpoint/lightActivityIcon';
import { buildProto, CmdCode, type HaiShenMainPageResp } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { SeaGodNotifyEvent, SeaGodRoadMsgMap, SeaGodSubContentIndex } from './SeaGodRoadConstanVals';

const { OpenManual, Manual, GiftPackage } = SeaGodSubContentIndex;
const ACTIVITY = 321;
/** Their pages have a strip for the time. The others fill the frame with a picture. */
const PAGES_ON_PAPER = [OpenManual, Manual, GiftPackage];

/** The hub of the sea-god road. */
export class SeaGodRoadMainLayer extends ActivityBaseLayerComponent {
  p_time = bind(Label);

  protected override msgMap = SeaGodRoadMsgMap;
  protected override activityOverText = '该活动已结束!';
  protected override switchTagEventName = SeaGodNotifyEvent.SwitchToTag;

  private readonly _timeNodeY = { normal: 280, special: 184 };
  /** Unknown until the first main page. */
  private _rpList?: readonly number[];

  override onLoad(): void {
    super.onLoad();
    // The listener stands before the request goes out, so the first reply finds its handler.
    this.listen(CmdCode.HAI_SHEN_MAIN_PAGE, buildProto.HaiShenMainPageResp, this.showMainPage);
    this.fetchMainPageInfo();
  }

  fetchMainPageInfo(): void {
    this.sendLoginMsg(CmdCode.HAI_SHEN_MAIN_PAGE);
  }

  protected override switchTagDelegate(_tag: Node, index: number): void {
    const timeLine = this.p_time.node.parent;
    // The line moves through its parent, so whatever stands beside the label moves along. Tab 1
    // (Manual) puts it at 184, tab 3 (Task) at 280.
    if (timeLine) timeLine.y = PAGES_ON_PAPER.includes(index) ? this._timeNodeY.special : this._timeNodeY.normal;
    // The visit is noted before the dots are redrawn, so the tab just opened loses its dot at once
    // unless its flag is 1. A visit before the first reply counts too.
    GameUtil.globalDataInfo.alreadyClickActMap.set(visitKey(index), true);
    this.refreshRedPoint();
  }

  private showMainPage({ actLeftSeconds, rpList }: HaiShenMainPageResp): void {
    countDown(this, { from: actLeftSeconds, show: left => this.setLeftTime(left) });
    this._rpList = rpList;
    // The icon follows the server's flags alone. A tab that is merely unvisited doesn't light it.
    lightActivityIcon(ACTIVITY, rpList.includes(1));
    this.refreshRedPoint();
  }

  /** A tab that was never visited in this session shows its dot whatever its flag, so that players look in. */
  private refreshRedPoint(): void {
    const flags = this._rpList;
    if (!flags) return;
    const { alreadyClickActMap } = GameUtil.globalDataInfo;
    this.tags.getTagNodes().forEach((tag, index) => {
      // With flag 0, an unvisited Task tab has a dot and an unvisited OpenManual has none.
      const isNew = index !== OpenManual && !alreadyClickActMap.has(visitKey(index));
      tag.get('red').active = isNew || flags[index] === 1;
    });
  }

  private setLeftTime(seconds: number): void {
    this.p_time.string = `活动剩余:${converSecondTime(seconds, 'd天%h时%m分%s秒')}`;
  }
}

const visitKey = (tab: number) => `act${ACTIVITY}_${tab}`;
