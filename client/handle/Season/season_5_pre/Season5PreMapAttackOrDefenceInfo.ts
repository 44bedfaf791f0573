/*
 * Shows on a province whether an army order calls for attack or defence, and counts down its
 * remaining seconds. The map sets `MapID` once and then calls `setInfo` with every page, which
 * picks the node, restarts the timer and lets it write into that node's label.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { waitText } from '@game/client/util/math/time';
import type { SeasonJiuZhouPair } from '@game/common/proto';
import { bind, Label, Node } from '@game/engine';
import { valueIn } from './Season5PreData';

/** The mark of an army order on a province, with the time that it has left. */
export class Season5PreMapAttackOrDefenceInfo extends ResourceKeepComponent {
  p_attackNode = bind(Node);
  p_defenseNode = bind(Node);

  MapID = 0;
  /** The province's owner. */
  Camp = 0;

  private _lb?: Label;

  setInfo(orders: readonly SeasonJiuZhouPair[], ownCamp: number, owner: number): void {
    this.Camp = owner;
    // A province without an order gets 0, which hides both nodes and starts no timer.
    const seconds = valueIn(orders, this.MapID);
    const shown = owner === ownCamp ? this.p_defenseNode : this.p_attackNode;
    for (const node of [this.p_attackNode, this.p_defenseNode]) node.active = seconds > 0 && node === shown;
    this._lb = shown.get('lb', Label);
    const timer = this.node.getOrAddComponent(TimerUtile);
    // Stopped first, since an older countdown would go on writing into the label that was just
    // exchanged.
    timer.stopTimer();
    timer.secondCallBack = left => this.setLb(left);
    timer.timeOverCallBack = () => {
      this.p_attackNode.active = this.p_defenseNode.active = false;
    };
    if (seconds > 0) timer.startTimerAndRunCall(seconds);
  }

  setLb(seconds: number): void {
    if (this._lb) this._lb.string = seconds > 0 ? waitText(seconds) : '';
  }
}
