/*
 * Fills the detail panel for a prop id and decides which actions it offers. The texts come from
 * describeProp, and the same prop record then drives the buttons: the fixed ones straight from its
 * flags, the left and right slots through slotsFor. The slot buttons sit in a table read by slot
 * and then by operation, so the columns of that table have to follow the order of the Operation
 * enum.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { BackpackManager } from '@game/client/util/BackpackManager';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import type { BackpackItemInfo } from '@game/client/util/records/BackpackItemInfo';
import { PropId } from '@game/common/data/props';
import { bind, Button, Label, Node, Sprite } from '@game/engine';
import { describeProp } from '../describeProp';
import { type Operation, slotsFor } from './slots';

/** The backpack's right side: what the selected prop is, and what can be done with it. */
export class BagDetails extends ResourceKeepComponent {
  detailsNode = bind(Node);
  iconSp = bind(Sprite);
  itemNameLab = bind(Label);
  typeLab = bind(Label);
  levelLab = bind(Label);
  bindLab = bind(Label);
  descLab = bind(Label);
  priceLab = bind(Label);
  endTimeLab = bind(Label);
  useBtn = bind(Button);
  comBtn = bind(Button);
  thankBtn = bind(Button);
  leftUseBtn = bind(Button);
  leftComBtn = bind(Button);
  leftSellBtn = bind(Button);
  rightComBtn = bind(Button);
  rightSellBtn = bind(Button);
  /** Giving and using are the last and the first operation, so neither ever changes sides. */
  nodeThankBtn = bind(Button);

  show(propId: number, expireTime = 0): void {
    const prop = BackpackManager.getItemInfoForID(propId);
    // Has to come before showButtons, which reads nCanuse. An open QQL gives 1 and a closed one 0,
    // and 0 disables the use button.
    if (propId === PropId.HAMMER) prop.nCanuse = Number(GameUtil.globalDataInfo.QQLOpen);
    const texts = describeProp(prop);
    this.detailsNode.active = true;
    this.itemNameLab.string = texts.name;
    this.typeLab.string = texts.type;
    this.levelLab.string = texts.level;
    this.bindLab.string = texts.binding;
    this.descLab.string = texts.description;
    this.priceLab.string = texts.price;
    // Callers that pass no expiry get 0, which hides the line. Its text is still composed then,
    // but not seen.
    this.endTimeLab.node.active = expireTime > 0;
    this.endTimeLab.string = `(有效日期至${MathUtil.formatDateTime(expireTime)})`;
    void BackpackManager.setSpriteFrameForItemId(this, propId, this.iconSp);
    this.showButtons(prop);
  }

  hide(): void {
    this.detailsNode.active = false;
  }

  /** Nothing is selected. */
  reset(): void {
    this.hide();
    // hide only switches the node off, so whatever the last prop disabled has to be enabled again
    // here.
    this.useBtn.interactable = this.comBtn.interactable = true;
  }

  /** The operation's buttons ignore taps for a second. */
  rest(operation: Operation): void {
    // Indexed by operation, like the slot rows. ChuShou (2) has no fixed button, hence the gap,
    // and the loop passes over it.
    const fixed = [this.useBtn, this.comBtn, undefined, this.thankBtn];
    for (const row of [fixed, ...this.slotButtons]) if (row[operation]) void GameUtil.onDealBtnStatus(row[operation]);
  }

  /** By slot, then by operation. */
  private get slotButtons(): (Button | undefined)[][] {
    return [
      [this.leftUseBtn, this.leftComBtn, this.leftSellBtn],
      [undefined, this.rightComBtn, this.rightSellBtn, this.nodeThankBtn],
    ];
  }

  private showButtons(prop: BackpackItemInfo): void {
    this.useBtn.interactable = prop.nCanuse !== 0;
    this.comBtn.interactable = prop.nCanCompose !== 0;
    this.thankBtn.node.active = prop.nBinding !== 0;
    slotsFor(prop, GameUtil.getIsLuckProp(prop.nID)).forEach(({ operation, isEnabled }, slot) => {
      const buttons = this.slotButtons[slot];
      // A slot has one button per operation, and only the one at the chosen index stays visible. A
      // prop that can only be sold gets ShiYong (0) and ChuShou (2): the left slot shows a
      // disabled leftUseBtn, the right one an enabled rightSellBtn.
      for (const button of buttons.filter(button => button !== undefined)) {
        button.node.active = button === buttons[operation];
        button.interactable = isEnabled;
      }
    });
  }
}
