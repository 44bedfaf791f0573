import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import type { CmMainPage } from '@game/common/proto';
import { bind, bindAll, Label, Node } from '@game/engine';
import { EventHub } from './EventHub';

/** A hub that shows a `CmMainPage` as it comes. */
export abstract class CommonHub extends EventHub<CmMainPage> {
  actTime = bind(Label);
  /** By tab. */
  rps = bindAll(Node);

  protected abstract readonly ruleView: ViewDescriptor<string>;

  clickRuleCb(): void {
    open(this.ruleView, this.main?.rule ?? '');
  }

  /** A flag of 2 lights its tab alone. */
  protected override lightsIcon(flag: number | boolean): boolean {
    return flag === 1;
  }

  protected initView({ actTime, rpList }: CmMainPage): void {
    this.actTime.string = actTime;
    this.showDots(this.rps, rpList);
  }
}
