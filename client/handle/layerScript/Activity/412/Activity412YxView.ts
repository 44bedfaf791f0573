/*
 * Fires fireworks against a held item and delays the prizes until the show is over. Each reply
 * adds its prizes to `prizes` and starts the animation anew, and the latest show hands out
 * everything gathered. Leaving the page hands them out at once, so none wait for an animation that
 * no longer runs in view.
 */
import { countTextOf } from '@game/client/handle/layerScript/Activity/awardText';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { showLateAwards } from '@game/client/util/Components/turn/playTurn';
import { request } from '@game/client/util/Components/turn/request';
import { GameUtil } from '@game/client/util/GameUtil';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { type Award, buildProto, CmdCode, type FireYuanXiaoPage } from '@game/common/proto';
import { bind, bindAll, type ClickEvent, events, Label, Node, Skeleton, Sprite } from '@game/engine';
import { EventPage } from '../kit/EventPage';
import { Activity412Config, Activity412SubMsgMap, Activity412ViewEnum } from './Activity412Data';

/**
 * The buttons pass these strings to `clickBtnCb`.
 */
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
  protected override afterTurn = [CmdCode.XQYYNYX_FIRE_PAGE, CmdCode.XQYYNYX_MAIN_PAGE];

  /** What the fireworks in the air have brought. */
  private prizes: Award[] = [];
  /**
   * The latest show. A call of `playFireworks` compares its own show with this one to learn
   * whether it has been overtaken.
   */
  private show?: Promise<void>;

  override onEnable(): void {
    this.eff.active = false;
  }

  override onDisable(): void {
    this.handOut();
  }

  clickBtnCb(_event: ClickEvent, button: string): void {
    if (button === FireButton.FIRE) this.requestAddFire();
    if (button === FireButton.TASKS) events.emit(Activity412Config.event.JUMP_PAGE, Activity412ViewEnum.TASK);
    // Firing and the way to the tasks need no page data, but the room and the chances are read
    // from it.
    if (!this.data) return;
    if (button === FireButton.ROOM) GameUtil.gotoRoom(this.data.roomId);
    if (button === FireButton.CHANCES) open(ViewConstantVals.ACTIVITY_412_PORB, this.data.probShow);
  }

  protected initView({ have, perNeed }: FireYuanXiaoPage): void {
    // The order of the bound sprites matters: first the held item, then the price.
    const [held, price] = this.propIcons;
    void BackpackManager.setSpriteFrameForItemId(this, have?.id ?? 0, held, true);
    void BackpackManager.setSpriteFrameForItemId(this, perNeed?.id ?? 0, price);
    this.haveProp.string = countTextOf(have);
    this.costProp.string = countTextOf(perNeed);
  }

  private requestAddFire(type = ONE_FIRING): void {
    const firing = request(CmdCode.XQYYNYX_FIRE_OPT, buildProto.FireYuanXiaoResp, buildProto.FireYuanXiaoReq, { type });
    void this.play(firing, { present: prizes => void this.playFireworks(prizes) });
  }

  /** The player may fire again during the show, which then begins anew. At its end all prizes are handed out. */
  private async playFireworks(prizes: readonly Award[]): Promise<void> {
    this.prizes.push(...prizes);
    // The reply may come after the page was closed or hidden. `onDisable` has then already run, so
    // these prizes must be handed out here.
    if (!this.isValid || !this.node.activeInHierarchy) return this.handOut();
    this.eff.active = true;
    const show = (this.show = this.eff.get('effs', Skeleton).perform('animation2'));
    await show;
    // After a second firing the first call stops here. Otherwise it would hide the new show and
    // hand out prizes too early.
    if (show !== this.show) return;
    this.eff.active = false;
    this.handOut();
  }

  private handOut(): void {
    // `splice(0)` empties the list as it passes it on, so a second call, as when a show ends after
    // the page was left, finds nothing and no prize is shown twice.
    if (this.prizes.length > 0) showLateAwards(this.prizes.splice(0));
  }
}
