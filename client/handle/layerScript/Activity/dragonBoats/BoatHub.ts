/*
 * Forms the base of an event hub that requests its main page, shows the event's time and hands the
 * page's red-point flags to the shared red-point code. A subclass supplies the activity number,
 * the command and the dot key of each tab. Those keys serve twice: when a page arrives and when a
 * tab is chosen.
 */
import type { PageReply } from '@game/client/util/Components/tabs/ActivityMsgBaseLayerComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { lightActivityPages } from '@game/client/util/redpoint/lightActivityIcon';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { buildProto, type DuanWu23MainPage } from '@game/common/proto';
import { bind, Label, type Node } from '@game/engine';
import { EventHub } from '../kit/EventHub';

/** The hub of a dragon-boat event. The red-point manager draws its dots, since the pages light them too. */
export abstract class BoatHub extends EventHub<DuanWu23MainPage> {
  actTime = bind(Label);

  protected abstract readonly type: number;
  protected abstract readonly mainCommand: number;
  /** By tab. */
  protected abstract readonly dotKeys: Readonly<Record<number, string>>;
  protected override activityOverText = '该活动已结束!';

  /**
   * The const assertion keeps the template type, a prefix and a number, where a plain string would
   * lose it.
   */
  protected get redPointKey() {
    return `ACT_${this.type}` as const;
  }

  protected get mainPage(): PageReply<DuanWu23MainPage> {
    return { cmdCode: this.mainCommand, resp: buildProto.DuanWu23MainPage };
  }

  override onDestroy(): void {
    GameUtil.sendNewRedPointReq(this.type);
  }

  /**
   * The tab's index looks up its key, so dotKeys must be numbered as the tabs are.
   */
  protected override switchTagDelegate(_tag: Node, index: number): void {
    RedPointManager.emitRedFirstShowClick(this.dotKeys[index]);
  }

  protected initView({ actTime, rp }: DuanWu23MainPage): void {
    this.actTime.string = actTime;
    lightActivityPages(this.type, this.dotKeys, rp);
  }
}
