/*
 * Fills the pay table from the rules that the main scene hands over, and switches between three
 * pages, of which one is visible at a time.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { bind, bindAll, Button, type ClickEvent, Label, Node } from '@game/engine';
import { ruleText } from './rules';

/** The pay table and the lines. */
export class SGJRuleDescScript extends ResourceKeepComponent {
  btn1 = bind(Button);
  btn2 = bind(Button);
  btn3 = bind(Button);
  node1 = bind(Node);
  node2 = bind(Node);
  node3 = bind(Node);
  /** In the order of the server's rules. */
  fruitInfoLab = bindAll(Label);

  override start(): void {
    // The view can be opened before the machine's data has come, and then there are no rules.
    const rules = PopDataLayer.of(this, ViewConstantVals.SGJRULE).data ?? [];
    rules
      .slice(0, this.fruitInfoLab.length)
      .forEach((rule, index) => (this.fruitInfoLab[index].string = ruleText(rule)));
    this.onClickBtn(null, '1');
  }

  onClickBtn(_event: ClickEvent | null, tab: string): void {
    // Tabs count from 1 and arrive as text, so '2' picks index 1. The chosen tab's button is
    // disabled.
    const chosen = Number(tab) - 1;
    [this.btn1, this.btn2, this.btn3].forEach((button, index) => (button.interactable = index !== chosen));
    [this.node1, this.node2, this.node3].forEach((page, index) => (page.active = index === chosen));
  }

  onClickClose(): void {
    PopDataLayer.of(this).close();
  }
}
