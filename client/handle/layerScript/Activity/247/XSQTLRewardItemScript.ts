/*
 * Shows one card, face down or drawn, with its prize, button and clock, and turns clicks into
 * events for the hub. `setData` brings in the data: it compares the new card with the former one,
 * redraws, and starts the clock again. A click on a face-down or claimable card changes nothing
 * here by itself; the new state has to come with the next `setData`.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import { nowInSeconds, waitText } from '@game/client/util/math/time';
import { closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { QTLRewardState } from '@game/common/data/activity247';
import type { NoviceCard } from '@game/common/proto';
import { act, bind, ease, events, Label, Node, Sprite } from '@game/engine';
import { shownCount } from '../awardText';
import { BtnState, XSHDEvent, XSHDView } from './XSHDDefine';

interface CardData {
  curday: number;
  nindex: number;
  /** Missing while the card lies face down. */
  drawn?: NoviceCard & { endtime?: number; scale: number };
}

/**
 * CHARGE has no entry: the button is hidden in that state and keeps its former picture.
 */
const BUTTON_OF: Partial<Record<number, number>> = {
  [QTLRewardState.NONE]: BtnState.NONE,
  [QTLRewardState.CANGET]: BtnState.CANGET,
  [QTLRewardState.GONE]: BtnState.GONE,
};
const TURN_OVER = act.scaleTo(0.35, 1, ease.backOut);

/** One of a day's three cards. */
export class XSQTLRewardItemScript extends ResourceKeepComponent {
  /** The card's back, which hides all else. */
  spr_frame_none = bind(Node);
  spr_icon = bind(Sprite);
  lb_count = bind(Label);
  spr_zhezhao = bind(Node);
  btn_status = bind(TaskStateButton);
  lb_charge_tip = bind(Node);
  spr_time_bg = bind(Node);
  lb_left_time = bind(Label);

  private card: CardData = { curday: 0, nindex: 0 };

  override onLoad(): void {
    this.btn_status.setClick<XSQTLRewardItemScript>(this, 'clickBtnEvent');
  }

  setData(card: CardData): void {
    const { drawn } = card;
    // Has to run before `card` is replaced, as it compares the two. The turn plays only when a
    // face-down card becomes a drawn one within the same day: going from day 3 undrawn to day 4
    // drawn is a change of day and not a draw, so it stays still.
    if (drawn && !this.card.drawn && card.curday === this.card.curday) this.turnOver();
    this.card = card;
    this.spr_frame_none.active = !drawn;
    this.spr_zhezhao.active = drawn?.status === QTLRewardState.GONE;
    this.lb_charge_tip.active = drawn?.status === QTLRewardState.CHARGE;
    // Read after the tip is set, so the button and the charge tip never show together.
    this.btn_status.node.active = Boolean(drawn) && !this.lb_charge_tip.active;
    if (drawn) this.showPrize(drawn);
    else this.lb_count.string = '';

    // Stopping the old clock first keeps repeated calls from leaving more than one tick running. A
    // new one starts only if the time isn't up.
    this.unschedule(this.tick);
    if (this.refreshLeftTime()) this.schedule(this.tick, 1);
  }

  clickEvent(): void {
    const { curday: day, nindex: type, drawn } = this.card;
    // A face-down card asks for a draw, and a drawn one shows its first prize. A drawn card with
    // no rewards, or whose first id is 0, ignores the click.
    if (!drawn) events.emit(XSHDEvent.REQ_XINSHOUQITIANLE_CHOUJIANG, { day, type });
    else if (drawn.rewards[0]?.id)
      void GameUtil.addPropInfoPanel(this, PopDataLayer.of(this).node, drawn.rewards[0].id);
  }

  clickChargeEvent(): void {
    // The top-up opens from the CHARGE state alone, and the event's window closes behind it.
    if (this.card.drawn?.status !== QTLRewardState.CHARGE) return;
    GameUtil.openTopUp({ offersFirstCharge: true, anySum: true });
    closeViews(XSHDView.MainView);
  }

  clickBtnEvent(): void {
    const { curday, drawn } = this.card;
    if (drawn?.status === QTLRewardState.CANGET) events.emit(XSHDEvent.REQ_XINSHOUQITIANLE_REWARD, curday);
  }

  private turnOver(): void {
    // Starts at no width, so that the card widens to its full size over 0.35 seconds.
    this.node.scaleX = 0;
    this.node.run(TURN_OVER);
  }

  private showPrize({ status, rewards, scale }: NonNullable<CardData['drawn']>): void {
    const picture = BUTTON_OF[status];
    // Compared with undefined because NONE is 0, which a plain truth test would skip.
    if (picture !== undefined) this.btn_status.setTaskSpirteFrame(picture);
    // Without rewards the icon and count keep what they showed before.
    if (rewards.length === 0) return;
    void BackpackManager.setSpriteFrameForItemId(this, rewards[0].id, this.spr_icon);
    this.spr_icon.node.scale = scale;
    this.lb_count.string = `${shownCount(rewards[0])}`;
  }

  /** A tick can come late, as after a spell in the background: a clock that was seen running always asks at its end. */
  private tick(): void {
    if (this.refreshLeftTime()) return;
    // Stopped before the event goes out, so the end of the clock asks for the page once and not
    // every second.
    this.unschedule(this.tick);
    events.emit(XSHDEvent.REQ_XINSHOUQITIANLE_MAIN);
  }

  /** Tells whether the clock still runs. */
  private refreshLeftTime(): boolean {
    // A card without an end time counts from 0, which gives a negative rest, so the clock is
    // hidden and no tick is scheduled. With an end 10 seconds ahead the rest is 10; at 0 the clock
    // still counts as running, and it ends at the first negative rest.
    const left = (this.card.drawn?.endtime ?? 0) - nowInSeconds();
    if (left >= 0) this.lb_left_time.string = waitText(left);
    return (this.spr_time_bg.active = left >= 0);
  }
}
