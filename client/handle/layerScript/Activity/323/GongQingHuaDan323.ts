/*
 * Sets off fireworks of two kinds and shows how many of each there are. A button passes its count
 * to fire, which emits a request event instead of sending anything itself; the reply event calls
 * fireRecv, which plays the show with the awards. refreshUI updates the counts and tips from the
 * page's reply.
 */
import { GameUtil } from '@game/client/util/GameUtil';
import { getNumStrKeepPointTwo } from '@game/client/util/math/amounts';
import type { HuaDanHuaDanFireResp, HuaDanHuaDanPageResp } from '@game/common/proto';
import { bind, bindAll, Button, type ClickEvent, events, Label, type Node, Prefab } from '@game/engine';
import { ActType, GuoQingView323 } from './GuoQingDefine323';
import { GuoQingPage323 } from './GuoQingPage323';
import { HuaDanFireScript323 } from './HuaDanFireScript323';

const { ActEvent, FireType } = GuoQingView323;

/** Where the fireworks are set off. */
export class GongQingHuaDan323 extends GuoQingPage323<HuaDanHuaDanPageResp> {
  lb_normal_num = bind(Label);
  lb_guoqing_num = bind(Label);
  lb_tips = bind(Label);
  pre_fire_ani = bind(Prefab);
  btn_list = bindAll(Button);

  protected readonly actType = ActType.GONG_QING_HUA_DAN;

  private nodeFireAni?: Node;

  override onLoad(): void {
    super.onLoad();
    events.on(ActEvent.RECV_HUADAN_FIRE_323, this.fireRecv, this);
  }

  clickBtnNormal(_event: ClickEvent, count: string): void {
    this.fire(FireType.NORMAL, count);
  }

  clickBtnGuoQing(_event: ClickEvent, count: string): void {
    this.fire(FireType.GUOQING, count);
  }

  protected refreshUI({ fw1Count, fw2Count, tips }: HuaDanHuaDanPageResp): void {
    this.lb_normal_num.string = GameUtil.addStrSpace(getNumStrKeepPointTwo(fw1Count));
    this.lb_guoqing_num.string = GameUtil.addStrSpace(getNumStrKeepPointTwo(fw2Count));
    this.lb_tips.string = tips;
  }

  private fire(kind: number, count: string): void {
    for (const button of this.btn_list) void GameUtil.onDealBtnStatus(button);
    // The count arrives as text with the click, so "10" becomes 10 here.
    events.emit(ActEvent.REQ_HUADAN_FIRE_323, kind, Number(count));
  }

  /** The show lies beside the hub's pages, over them all. */
  private fireRecv({ fwType, fwAwards }: HuaDanHuaDanFireResp): void {
    // Made on the first reply and used again for later ones.
    this.nodeFireAni ??= this.node.parent?.parent?.addChild(this.pre_fire_ani.instantiate());
    // fwType counts from 1, as FireType does, so NORMAL is played as 0 and GUOQING as 1.
    void this.nodeFireAni?.component(HuaDanFireScript323).playFire(fwType - 1, fwAwards);
  }
}
