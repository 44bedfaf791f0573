import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/ViewConstantVals';
import { bind, Label, Node } from '@game/engine';
import { EventHub } from './EventHub';

interface RuledPage {
  /** Shown as it comes. */
  actTimeStr: string;
  rp: readonly number[];
  rule: string;
}

/** A hub whose main page brings the time, a flag for each tab, and the rule. */
export abstract class RuledHub<Main extends RuledPage> extends EventHub<Main> {
  rps = bind(Node);
  actTime = bind(Label);

  protected abstract readonly ruleView: ViewDescriptor<string>;

  clickRuleCb(): void {
    open(this.ruleView, this.main?.rule ?? '');
  }

  protected initView({ actTimeStr, rp }: Main): void {
    this.actTime.string = actTimeStr;
    this.showDots(this.rps.children, rp);
  }
}
