/*
 * Shows the prizes it is opened with, merged by prop, popping up one after another. Then a
 * count-down runs, and both its end and a tap lead to onClickBg, which plays the closing part of
 * the clip. _bCanClose links the two, so that the closing starts only once. Listeners learn from
 * an event when the view is destroyed.
 */
import { PropFrameScript } from '@game/client/handle/layerScript/bag/PropFrameScript';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { act, Animation, bind, Button, Component, events, Label, Node, Prefab, scenes } from '@game/engine';
import type { Prize } from './prizes';

export interface DrawResult {
  itemList: readonly Prize[];
  /** Lifts the view above those that lie directly on the canvas. */
  topLayer?: boolean;
}

const CLOSING_SECONDS = 5;
/** Where the closing begins in the view's one clip. */
export const CLOSING_AT = 2;

/** One prize for each prop, the highest id first. */
export function merged(prizes: readonly Prize[]): Prize[] {
  // Prop 3 once, prop 7 twice and prop 3 four times become prop 7 twice and prop 3 five times. The
  // results are new objects with id and count only.
  const counts = new Map<number, number>();
  for (const { itemId, itemCount } of prizes) counts.set(itemId, (counts.get(itemId) ?? 0) + itemCount);
  return [...counts].map(([itemId, itemCount]) => ({ itemId, itemCount })).sort((a, b) => b.itemId - a.itemId);
}

/** Presents what a single draw has won, and closes after a tap or a count-down. It credits nothing. */
export class DrawResultAniLayerScript extends Component {
  layNode = bind(Node);
  itemPre = bind(Prefab);
  aniNode = bind(Animation);
  bgBtn = bind(Button);
  countDownTimeLab = bind(Label);

  /**
   * False until the last prize has begun to pop up, and again once the closing has started.
   */
  private _bCanClose = false;

  override async start(): Promise<void> {
    const { itemList, topLayer } = PopDataLayer.of(this, ViewConstantVals.DRAGONTREASURERESULT).data;
    if (topLayer && this.node.parent) this.node.parent.parent = scenes.canvas;
    for (const prize of merged(itemList)) {
      await this.wait(0.3);
      void this.popUp(prize);
    }
    this._bCanClose = true;
    // Shows 5 down to 0, each after a second, so an untouched view closes after six seconds. A tap
    // clears the flag, which ends the loop and makes the call below do nothing.
    for (let seconds = CLOSING_SECONDS; seconds >= 0 && this._bCanClose; seconds--) {
      await this.wait(1);
      this.countDownTimeLab.string = `点击空白处关闭（${seconds}s）`;
    }
    this.onClickBg();
  }

  override onDestroy(): void {
    events.emit(ConstantVals.DRAGONTREASURERESULTCLOSE);
  }

  onClickBg(): void {
    if (!this._bCanClose) return;
    this._bCanClose = this.bgBtn.interactable = false;
    this.aniNode.play('dova_congratulations');
    this.aniNode.time = CLOSING_AT;
  }

  private async popUp({ itemId, itemCount }: Prize): Promise<void> {
    const item = this.layNode.addChild(this.itemPre.instantiate());
    const cell = item.get('propFrame', PropFrameScript);
    cell.onSetProp(itemId, itemCount, 0.1, true);
    await cell.node.perform(act.scaleTo(0.2, 0.85));
    // The shine starts only after the cell has reached its size.
    const shine = item.get('dova_gx_icon_hdjl', Animation);
    shine.node.active = true;
    shine.play();
  }
}
