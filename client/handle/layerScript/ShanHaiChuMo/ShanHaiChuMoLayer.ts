/*
 * Sets up the hunt's tabbed hub. The tab map, the first tab and the switching event are handed to
 * the base class as fields, while this class adds the mask, the red points and the time left.
 * setData draws the last two from the main page.
 */
import { ActivityBaseLayerComponent } from '@game/client/util/Components/tabs/ActivityBaseLayerComponent';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import type { ShanHaiMainPageResp } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { ShanHaiNotifyEvent, ShanHaiSubContentIndex, ShanHaiSubMsgMap } from './ShanHaiConstanVals';

/** Sets a red point for each "rp…" field of the main page, whose key has `prefix` in the place of "rp". */
export function refreshRedPoints(main: ShanHaiMainPageResp, prefix: string): void {
  // With the prefix "ACT_313:ShanHai", the field "rpLevelUp" sets the key
  // "ACT_313:ShanHaiLevelUp". Anything but true turns the point off.
  for (const [field, isOn] of Object.entries(main))
    if (field.startsWith('rp')) RedPointManager.setNodeVisibleByKey(field.replace('rp', prefix), isOn === true);
}

/** The hub of the demon hunt. */
export class ShanHaiChuMoLayer extends ActivityBaseLayerComponent {
  maskNode = bind(Node);
  timer = bind(Label);
  override defaultTag = ShanHaiSubContentIndex.TrialTask;

  protected override msgMap = ShanHaiSubMsgMap;
  protected override activityOverText = '山海除魔活动未开启或已结束';
  protected override switchTagEventName = ShanHaiNotifyEvent.ShanHaiSwitchToTag;

  override onLoad(): void {
    // The mask handlers are in place before the base class loads, so that an event sent during its
    // loading is heard.
    events.on(ShanHaiNotifyEvent.ShanHaiMaskOpen, () => (this.maskNode.active = true), this);
    events.on(ShanHaiNotifyEvent.ShanHaiMaskClose, () => (this.maskNode.active = false), this);
    super.onLoad();
  }

  setData(main: ShanHaiMainPageResp): void {
    refreshRedPoints(main, 'ACT_313:ShanHai');
    // Minutes are rounded down to hours: 1500 minutes are 25 hours and read "djs:1t1s", while 59
    // minutes read "djs:0t0s".
    const hours = Math.floor(main.actLeftMinutes / 60);
    this.timer.string = `djs:${Math.floor(hours / 24)}t${hours % 24}s`;
  }

  clickClose(): void {
    this.onClickClose();
  }
}
