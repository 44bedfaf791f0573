/*
 * Lets the player choose a count by steps, by the maximum or by typing, and passes it on as an
 * event. `setCount` keeps the number and the field alike; the field is read once more on
 * confirming.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, EditBox, events, Node } from '@game/engine';

const _Compose_Limit = 9999;

/** Asks how many to compose. */
export class CollectTipsView extends ResourceKeepComponent {
  edit_box = bind(EditBox);
  lb_error = bind(Node);

  private composeCount = 1;

  private get data() {
    return PopDataLayer.of(this, ViewConstantVals.COLLECTTIPSVIEW).data;
  }

  onClickStep(_: unknown, step: string): void {
    // Steps stop at 0 here and at 9999 in `setCount`: 9995 with a step of 10 gives 10005, then
    // 9999.
    this.setCount(Math.max(0, this.composeCount + Number(step)));
  }

  onClickMax(): void {
    if (this.data.canComposeCount) this.setCount(this.data.canComposeCount);
  }

  onClickEditBoxEventEnd(): void {
    const typed = Number.parseInt(this.edit_box.string, 10);
    // An empty field parses to NaN, which shows the error and keeps the former count.
    this.lb_error.active = Number.isNaN(typed);
    if (!this.lb_error.active) this.setCount(typed);
  }

  onClickCompose(): void {
    const { itemId, canComposeCount } = this.data;
    this.onClickEditBoxEventEnd();
    // `||=` keeps an error from parsing; otherwise the count must lie between 1 and
    // `canComposeCount`.
    this.lb_error.active ||= this.composeCount <= 0 || this.composeCount > canComposeCount;
    if (this.lb_error.active) return;
    events.emit(ConstantVals.COLLECT_COMPOSE_REQ, { itemId, count: this.composeCount });
    this.onClickClose();
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }

  private setCount(count: number): void {
    this.composeCount = Math.min(count, _Compose_Limit);
    this.edit_box.string = `${this.composeCount}`;
  }
}
