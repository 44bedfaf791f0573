import { BackpackManager } from '@game/client/util/BackpackManager';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type FireYuanXiaoPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity412Config, Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

export const FireButton = { ROOM: '1', FIRE: '2', TASKS: '3', CHANCES: '4' } as const;

const ONE_FIRING = 1;

/** Each firework brings a prize. */
export class Activity412YxView extends EventPage<FireYuanXiaoPage> {
  /** What is held, and what a firing costs. */
  propIcons = bindAll(Sprite);
  haveProp = bind(Label);
  costProp = bind(Label);
  eff = bind(Node);

  protected page = Activity412SubMsgMap[Activity412ViewEnum.SHENGSHI];
  protected override purchases = [];
  protected override afterTurn = [CmdCode.XQYYNYX_FIRE_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  override onEnable(): void {
    this.eff.active = false;
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === FireButton.FIRE) this.requestAddFire();
    if (button === FireButton.TASKS) events.emit(Activity412Config.event.JUMP_PAGE, Activity412ViewEnum.TASK);
    if (!this.data) return;
    if (button === FireButton.ROOM) GameUtil.gotoRoom(this.data.roomId);
    if (button === FireButton.CHANCES) open(ViewConstantVals.ACTIVITY_412_PORB, this.data.probShow);
  }

  protected initView({ have, perNeed }: FireYuanXiaoPage): void {
    const [held, price] = this.propIcons;
    void BackpackManager.setSpriteFrameForItemId(this, have?.id ?? 0, held, true);
    void BackpackManager.setSpriteFrameForItemId(this, perNeed?.id ?? 0, price);
    this.haveProp.string = getNumStrKeepPointTwo(have?.count ?? 0);
    this.costProp.string = getNumStrKeepPointTwo(perNeed?.count ?? 0);
  }

  private requestAddFire(type = ONE_FIRING): void {
    const firing = request(CmdCode.XQYYNYX_FIRE_OPT, buildProto.FireYuanXiaoResp, buildProto.FireYuanXiaoReq, { type });
    void this.play(firing, { show: () => this.playFireworks() });
  }

  /** What is left shows at once. */
  private async playFireworks(): Promise<void> {
    this.refresh();
    this.eff.active = true;
    await this.eff.get('effs', Skeleton).perform('animation2');
    this.eff.active = false;
  }
}
