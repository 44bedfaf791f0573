/*
 * Lets the player settle on a count, emits it with the operation as one SENDPROPOPT event and then
 * destroys itself. The fields id, canUse, useCnt and maxCnt have to be set before start, which
 * takes the visible button, the first count and the icon from them. The edit box is the only place
 * where the count is kept: value reads and writes its text, and choose checks the range.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { tell } from '@game/client/util/shorthands';
import { DISCARD_OPERATION, USE_OPERATION } from '@game/common/data/props';
import { bind, Button, EditBox, events, Label, Sprite } from '@game/engine';

/** Asks how many props of a stack to use or to discard. */
export class MaxCountScript extends ResourceKeepComponent {
  sellBtn = bind(Button);
  useBtn = bind(Button);
  editEd = bind(EditBox);
  tipLab = bind(Label);
  iconSp = bind(Sprite);
  id = 0;
  /** 0 discards, 1 uses. */
  canUse = 0;
  /** The least that one use takes. */
  useCnt = 0;
  maxCnt = 0;

  /** NaN unless the box holds nothing but digits. */
  private get value(): number {
    // An empty box, "-1" and "1.5" all give NaN. Every comparison with NaN is false, so the step
    // buttons do nothing and choose refuses.
    return /^\d+$/.test(this.editEd.string) ? Number(this.editEd.string) : NaN;
  }

  private set value(count: number) {
    this.editEd.string = `${count}`;
    this.tipLab.node.active = false;
  }

  override start(): void {
    this.sellBtn.node.active = this.canUse === 0;
    this.useBtn.node.active = this.canUse !== 0;
    // A useCnt of 0 means no minimum, and the count then starts at 1.
    this.value = this.useCnt || 1;
    void BackpackManager.setSpriteFrameForItemId(this, this.id, this.iconSp);
  }

  onClickAdd(): void {
    if (this.value < this.maxCnt) this.value++;
  }

  onClickReduce(): void {
    // A typed count above maxCnt isn't stepped down: with a maxCnt of 10, a 15 stays until it is
    // retyped or the maximum is chosen.
    if (this.value > 1 && this.value <= this.maxCnt) this.value--;
  }

  onClickMax(): void {
    this.value = this.maxCnt;
  }

  onClickSell(): void {
    void GameUtil.onDealBtnStatus(this.sellBtn);
    this.choose(DISCARD_OPERATION);
  }

  onClickUse(): void {
    void GameUtil.onDealBtnStatus(this.useBtn);
    // NaN gets past this comparison, and choose then turns it down with the tip.
    if (this.value < this.useCnt) tell(`数量输入错误,最少需要${this.useCnt}个才可使用`);
    else this.choose(USE_OPERATION);
  }

  onClickClose(): void {
    this.node.destroy();
  }

  private choose(opt: number): void {
    const isPossible = this.value > 0 && this.value <= this.maxCnt;
    this.tipLab.node.active = !isPossible;
    if (!isPossible) return;
    events.emit(ConstantVals.SENDPROPOPT, { opt, cnt: this.value });
    this.onClickClose();
  }
}

declare module '@game/engine' {
  interface GlobalEvents {
    SENDPROPOPT: [{ opt: number; cnt: number }];
  }
}
