/*
 * Runs a draw from shuffle to reveal: the shuffle animation ends by enabling the packets, a tap on
 * one sends the request, and the reply opens that packet before the others show their amounts.
 * Packets accept taps only after a shuffle, or again when a draw brings no result. Balance, draws
 * left and scores live in the shared record, whose watchers refresh the labels here, so the record
 * must be filled before this layer loads. The reply is written back through the record's setters,
 * which also updates other views that watch it.
 */
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { playTurn } from '@game/client/util/Components/turn/playTurn';
import { serverNow } from '@game/client/util/math/serverTime';
import { request } from '@game/client/util/Components/turn/request';
import { MathUtil } from '@game/client/util/MathUtil';
import { PureUtils } from '@game/client/util/PureUtils';
import { open } from '@game/client/util/shorthands';
import { buildProto, type DrawRedEnvelopesResp } from '@game/common/proto';
import { act, Animation, bind, bindAll, Button, type ClickEvent, Label, Node } from '@game/engine';
import { WinRedLayer } from './smallLayers';
import { ENDED, Func, ProtoType, ViewConstantVals as Views } from './winRed100InnerUse';
import { winRed100SharedData as shared } from './winRed100SharedData';

const GLOW = 'hongbao_gx1';
const [DIMMED, PLAIN] = ['#646464', '#ffffff'];
const CLOCK_SECONDS = 60;

/** "y" is the picture font's code for 元. */
const amountText = (jiao: number) => `${Func.jiaoToYuanString(jiao)}y`;

/** The draw: the packets are shuffled, one is picked, and then all are opened. */
export class winRed100DrawLayer extends WinRedLayer {
  drawLeftLabel = bind(Label);
  redPackListNode = bind(Node);
  redPackMoneyLabelList = bindAll(Label);
  moneyLabel = bind(Label);
  needToDrawLabel = bind(Label);
  canDrawNode = bind(Node);
  drawButtonNode = bind(Node);
  drawTipsNode = bind(Node);
  activityOverTimeLabel = bind(Label);
  backgroundNode = bind(Node);
  /** Takes the touches while the packets open. */
  shield = bind(Node);

  /**
   * Position of the tapped packet, kept because showDraw receives only the reply. It indexes both
   * the slots and the money labels, so the two lists must share one order.
   */
  private drawIndex = -1;

  private get slots(): readonly Node[] {
    return this.redPackListNode.children;
  }

  override onLoad(): void {
    this.setAllDrawButtonStatus(false);
    this.initRedPackNode();
    this.watch();
    // Scheduled before the first direct run, so that startOverTime can cancel the timer at once if
    // the time is already up.
    this.schedule(this.startOverTime, CLOCK_SECONDS);
    this.startOverTime();
  }

  override start(): void {
    PlatformAPI.instance.fixUIOnStart(Views.drawLayer.name, this);
  }

  onClickShuffle(): void {
    Func.checkActivityEnd(() => {
      const shots = Func.getNeedFireToDraw();
      if (shots > 0) Func.openToast(`还需${shots}发!`);
      else void this.shuffle();
    });
  }

  async onClickDraw(_event: ClickEvent, index: string): Promise<void> {
    this.drawIndex = Number(index);
    // Disabled before the request goes out, so a second tap can't change drawIndex while the reply
    // is pending.
    this.offerPackets(false);
    const draw = request(ProtoType.draw, buildProto.DrawRedEnvelopesResp, null, undefined, {
      onGameChannel: true,
    });
    const result = await playTurn(this, draw, { shield: this.shield, show: reply => this.showDraw(reply) });
    // Without a result nothing was opened, so the same shuffled packets can be picked again.
    if (!result) this.offerPackets(true);
  }

  onClickRule(): void {
    Func.checkActivityEnd(() => open(Views.ruleLayer, undefined));
  }

  onClickExchange(): void {
    Func.checkActivityEnd(() => open(Views.exchangeLayer));
  }

  private initRedPackNode(): void {
    this.redPackMoneyLabelList.forEach((label, index) => {
      const item = shared.filled.redEnvelopesItems.at(index);
      // Packets beyond the configured items are hidden: with five items, the label at index 5
      // finds none and its parent goes inactive.
      (label.node.parent as Node).active = item !== undefined;
      label.string = amountText(item?.money ?? 0);
    });
  }

  private watch(): void {
    shared.watchAndRun(this, 'money', money => (this.moneyLabel.string = Func.jiaoToYuanString(money, true)));
    shared.watchAndRun(this, 'times', this.refreshDrawTimes);
    shared.watchAndRun(this, 'nowScore', this.refreshCanDraw);
    shared.watchAndRun(this, 'needScore', this.refreshCanDraw);
    // Only watched, not run, because onLoad calls startOverTime itself.
    shared.watch(this, 'activityEnd', this.startOverTime);
  }

  private refreshDrawTimes(times: number): void {
    this.drawLeftLabel.string = String(times);
    this.drawButtonNode.active = times > 0;
  }

  /**
   * Takes no value because the shots depend on both scores; either watcher recomputes from the
   * whole record.
   */
  private refreshCanDraw(): void {
    const shots = Func.getNeedFireToDraw();
    this.needToDrawLabel.string = String(shots);
    (this.needToDrawLabel.node.parent as Node).active = shots > 0;
    this.canDrawNode.active = shots <= 0;
  }

  private startOverTime(): void {
    // Both times are in milliseconds. An ended activity or an absent record counts as 0 seconds,
    // which shows the ended text and stops the timer.
    const seconds = shared.data?.activityEnd === false ? (shared.data.endTime - serverNow()) / 1000 : 0;
    const { day, hour, minute } = PureUtils.transferTimeInSecToDayHourMinSecend(Math.max(seconds, 0));
    // With 90,000 seconds left this reads 1 day and 1 hour; with 1,500 it reads 25 minutes.
    const left = day === 0 && hour === 0 ? `${minute}分钟后结束` : `${day}天${hour}小时后结束`;
    this.activityOverTimeLabel.string = seconds > 0 ? left : ENDED;
    if (seconds <= 0) this.unschedule(this.startOverTime);
  }

  private setAllDrawButtonStatus(isEnabled: boolean): void {
    for (const slot of this.slots) slot.component(Button).interactable = isEnabled;
  }

  private offerPackets(isOffered: boolean): void {
    this.setAllDrawButtonStatus(isOffered);
    this.drawTipsNode.active = isOffered;
  }

  private resetLayer(): void {
    for (const slot of this.slots) {
      slot.get(GLOW).active = false;
      slot.component(Animation).reset();
    }
    // A hidden money label also marks its packet as still closed, which setLabelStringWithoutMoney
    // relies on.
    for (const label of this.redPackMoneyLabelList) label.node.active = false;
    this.setAllDrawButtonStatus(false);
  }

  private async shuffle(): Promise<void> {
    this.resetLayer();
    this.drawButtonNode.active = false;
    this.scheduleOnce(() => (this.backgroundNode.active = false), 0.1);
    await this.node.component(Animation).perform('choujiang');
    // The layer may have been closed during the animation, so its nodes are touched only if it is
    // still valid.
    if (this.isValid) this.offerPackets(true);
  }

  private async showDraw({ needScore, nowScore, times, redEnvelopesItem, money }: DrawRedEnvelopesResp): Promise<void> {
    const won = redEnvelopesItem?.money ?? 0;
    shared.setNeedScore(needScore);
    shared.setNowScore(nowScore);
    // Runs refreshDrawTimes at once, which brings back the draw button that shuffle hid if draws
    // remain.
    shared.setTimes(times);
    this.runOpenAwardLayer(won, money);

    const chosen = this.slots[this.drawIndex];
    // The children are tinted rather than the slots, and the same list is used to restore them
    // after the opening animation.
    const others = this.slots.filter(slot => slot !== chosen).flatMap(slot => slot.children);
    for (const part of others) part.color = DIMMED;
    await chosen.component(Animation).perform();
    if (!this.isValid) return;
    chosen.get(GLOW).active = true;
    for (const part of others) part.color = PLAIN;
    await this.wait(0.5);
    // Must come before the other amounts are dealt: it activates the chosen label, so the dealing
    // skips it.
    this.showAmount(this.redPackMoneyLabelList[this.drawIndex], won);
    this.setLabelStringWithoutMoney(won);
    // Starts from opacity 0 so that the background, hidden during the shuffle, fades back in.
    Object.assign(this.backgroundNode, { active: true, opacity: 0 }).run(act.fadeIn(0.1));
  }

  private runOpenAwardLayer(won: number, balance: number): void {
    open(Views.awardLayer, won);
    shared.setMoney(balance);
  }

  /** Deals the amounts that were not won to the packets that are still closed. */
  private setLabelStringWithoutMoney(won: number): void {
    const amounts = shared.filled.redEnvelopesItems.map(({ money }) => money);
    // Removes only the first amount equal to the prize. With 10, 50, 50, 100 and a prize of 50,
    // the amounts 10, 50 and 100 remain. A prize that isn't listed removes nothing, and a label
    // left without an amount shows 0.
    const missed = MathUtil.rankArray(amounts.filter((_, index) => index !== amounts.indexOf(won)));
    for (const label of this.redPackMoneyLabelList) if (!label.node.active) this.showAmount(label, missed.pop() ?? 0);
  }

  private showAmount(label: Label, jiao: number): void {
    label.string = amountText(jiao);
    label.node.active = true;
  }
}
