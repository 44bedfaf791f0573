import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { quickenHall } from '@game/client/util/quickenHall';
import { isInRoom, open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { RING_CELLS } from '@game/common/data/dragonTreasure';
import type { DuoBaoPmdItem } from '@game/common/proto';
import { Animation, bind, bindAll, Button, escapeMarkup, events, Label, Node } from '@game/engine';
import type { Payout } from './Payout';
import { PMDMsgScript } from './PMDMsgScript';
import { nameOf, type Prize } from './prizes';
import { RingCell } from './RingCell';

const STEP_SECONDS = 0.025;
/** A shorter way gets a lap more. */
const SHORTEST_RUN = 9;
const TOP_ROW_SLOTS = 4;

/** A prize, and the cell of the ring in which it lay. */
export interface Drawn extends Prize {
  index: number;
}

/** Where the light stops, counted on from where it rests. The first run of a draw takes two laps more. */
export function endOfRun(start: number, cell: number, isFirst: boolean): number {
  const target = cell + (isFirst ? 2 * RING_CELLS : 0);
  return target - start < SHORTEST_RUN ? target + RING_CELLS : target;
}

/** What the two rings of prizes share: the running light, the panel of ten results, the purse and the marquee. */
export abstract class RingDraw extends WebsocketComponent {
  propNodeArr = bindAll(Node);
  /** The head, and its tail. */
  lightNodeArr = bindAll(Node);
  lightAniNode = bind(Node);
  infoNode = bind(Node);
  cardCntLab = bind(Label);
  scoreLab = bind(Label);
  drawOneLab = bind(Label);
  drawTenLab = bind(Label);
  tips = bind(Label);
  drawAwardNode = bind(Node);
  topLayNode = bind(Node);
  botLayNode = bind(Node);
  tenAwardPropArr = bindAll(Node);
  maskNode = bind(Node);
  ruleBtn = bind(Button);
  msgNoticeNode = bind(Node);

  protected _currIndex = 0;

  /** A press of the one-draw button, which the guide makes for the player. */
  protected abstract drawOnce(): void;

  protected get cells(): RingCell[] {
    return this.propNodeArr.map(node => node.component(RingCell));
  }

  override onLoad(): void {
    quickenHall(this);
    events.on(ConstantVals.DRAGONTREASURERESULTCLOSE, this.resetAfterResult, this);
    events.on(ConstantVals.DRAGONTREASUREEVENT, this.drawOnce, this);
    events.on(ConstantVals.UPDATEUSERINFO, this.showScore, this);
    this.showScore();
  }

  override onDestroy(): void {
    Object.assign(GameUtil.globalDataInfo, { bDOVARunDraw: false, bActivityLayerShow: false });
    if (isInRoom()) banOwnFire('dragonTreasureLayer', false);
  }

  protected showScore(): void {
    this.scoreLab.string = `${MathUtil.getNumStrKeepPointTwo(GameUtil.userInfo.lUserScore)} `;
  }

  protected showCosts(once: number, tenth: number): void {
    this.drawOneLab.string = `${once}张抽一次`;
    this.drawTenLab.string = `${tenth}张抽十次`;
  }

  protected tellOfWins(wins: readonly DuoBaoPmdItem[]): void {
    const textOf = (win: DuoBaoPmdItem) => {
      const player = escapeMarkup(GameUtil.maskName(win.nickname));
      return (
        `恭喜<color=#ffffff>玩家</c><color=#ffff00>${player}</color><color=#ffffff>,获得</c>` +
        `<color=#ffff00>${nameOf(win)}x<size=19>${win.itemCount * PropmultManager.getPropMultByID(win.itemId)}</size></color><color=#ffffff>!</c>`
      );
    };
    this.msgNoticeNode.component(PMDMsgScript).addLines(wins.map(textOf));
  }

  /** The buttons "oneBtn" and "tenBtn" of a panel. */
  protected enableDraws(panel: Node, isEnabled: boolean): void {
    for (const name of ['oneBtn', 'tenBtn']) panel.get(name, Button).interactable = isEnabled;
  }

  protected enableFunctions(isEnabled: boolean): void {
    this.ruleBtn.interactable = isEnabled;
    this.maskNode.active = !isEnabled;
    if (isEnabled) for (const light of this.lightNodeArr) light.active = false;
  }

  /** Lets the light land on each prize in turn. It is credited there, and shown in a slot if the slots' panel is up. */
  protected async showDraw(
    drawn: readonly Drawn[],
    payout: Payout,
    afterEach?: (landed: number) => Promise<void>,
  ): Promise<void> {
    const usesSlots = this.drawAwardNode.active;
    for (const [place, prize] of drawn.entries()) {
      await this.runLight(prize.index, place === 0);
      await this.wait(usesSlots ? 0.6 : 0.25);
      if (usesSlots) this.fillSlot(place, prize);
      payout.payUpTo(place + 1, drawn);
      await afterEach?.(place + 1);
    }
  }

  private async runLight(cell: number, isFirst: boolean): Promise<void> {
    const start = this._currIndex;
    const placeOf = (step: number) => this.propNodeArr[(step + RING_CELLS) % RING_CELLS].position;
    for (let step = start; step <= endOfRun(start, cell, isFirst); step++) {
      this.lightNodeArr.forEach((light, behind) => {
        light.position = placeOf(step - behind);
        light.active = step - start >= behind;
      });
      await this.wait(STEP_SECONDS);
    }
    for (const light of this.lightNodeArr.slice(1)) light.active = false;
    this._currIndex = cell;
    Object.assign(this.lightAniNode, { position: placeOf(cell), active: true });
    this.lightAniNode.component(Animation).play();
  }

  protected showSlotPanel(): void {
    this.infoNode.active = false;
    this.drawAwardNode.active = true;
  }

  private fillSlot(index: number, { itemId, itemCount }: Prize): void {
    const slot = this.tenAwardPropArr[index];
    if (!slot) return;
    slot.active = this.topLayNode.active = true;
    if (index >= TOP_ROW_SLOTS) this.botLayNode.active = true;
    slot.component(PropFrameScript).onSetProp(itemId, itemCount, 0.6, true);
  }

  protected emptySlots(): void {
    for (const node of [this.topLayNode, this.botLayNode, ...this.tenAwardPropArr]) node.active = false;
  }

  /** One prize gets the result view, and several the award pop-up. Either resets the draw when it closes. */
  protected presentPrizes(prizes: readonly Prize[], isSingle: boolean): void {
    if (isSingle) return open(ViewConstantVals.DRAGONTREASURERESULT, { itemList: prizes });
    const items = prizes.map(({ itemId, itemCount }) => ({ id: itemId, cnt: itemCount }));
    GameUtil.onShowAwardLayer(items, null, false, false);
  }

  protected resetAfterResult(): void {
    this.infoNode.active = true;
    this.drawAwardNode.active = false;
    this.emptySlots();
  }
}
