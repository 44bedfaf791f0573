/*
 * Shows one prop with its price and its purchase count, and opens the amount dialog for it. A
 * press arrives as a global event with a prop id, which each row compares with its own. A row must
 * have been shown its ware first, since that sets the id, limit and price it reckons with.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { open, tell } from '@game/client/util/shorthands';
import type { HammerWare } from '@game/common/proto';
import { bind, events, Label, Node } from '@game/engine';
import { PropFrameScript } from '../../bag/PropFrameScript';
import { views } from './views';

const UNLIMITED = -1;

/** One prop that the game's points buy. */
export class QQLExchangeListItemScript extends ResourceKeepComponent {
  itemNode = bind(Node);
  cntLab = bind(Label);
  scoreLab = bind(Label);
  selectNode = bind(Node);
  _itemID = 0;

  private _totalCnt = 0;
  private _doneCnt = 0;
  private _needScore = 0;

  get cell(): PropFrameScript {
    return this.itemNode.component(PropFrameScript);
  }

  override onLoad(): void {
    events.on(ConstantVals.QQLEXCHANGECLICK, ({ itemID }) => itemID === this._itemID && this.choose(), this);
  }

  show({ itemId, totalCount, doneCount, needScore }: HammerWare): void {
    [this._itemID, this._totalCnt, this._needScore] = [itemId, totalCount, needScore];
    // This reads _totalCnt, so the assignment above has to come first.
    this.setDone(doneCount);
    this.scoreLab.string = `${needScore}分`;
    this.cell.bQQL = true;
    this.cell.onSetProp(itemId, 0, 0.75);
  }

  setDone(count: number): void {
    this._doneCnt = count;
    this.cntLab.string = this._totalCnt === UNLIMITED ? '不限次数' : `(${count}/${this._totalCnt})`;
  }

  private choose(): void {
    const affordable = Math.floor(GameUtil.userInfo.userQQLScore / this._needScore);
    // Infinity leaves the points as the only bound: Math.min(2, Infinity) is 2.
    const left = this._totalCnt === UNLIMITED ? Infinity : this._totalCnt - this._doneCnt;
    // Points are checked before the limit, so a player short of both hears about the points. Past
    // both checks, the total handed to the dialog is at least 1.
    if (affordable <= 0) tell('分数不足!');
    else if (left <= 0) tell('次数不足!');
    else open(views.QQLEXCHANGE, { itemID: this._itemID, totalCount: Math.min(affordable, left) });
  }
}
