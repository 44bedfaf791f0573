import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals, viewForKey } from '@game/client/util/views/ViewConstantVals';
import { bindAll, bindOptional, Label, Node, Prefab, RichText } from '@game/engine';

export interface RuleData {
  /** A rule text, or chances with ";" between them. */
  str?: string;
  /** A `RULEVIEWTYPE`. */
  type?: number;
}

const { RULEVIEWTYPE } = ConstantVals;
const COLUMNS = ['left', 'right'];

/** The general rule views: a text, or a draw's chances in two columns. */
export class RuleViewScript extends ResourceKeepComponent {
  p_lb = bindOptional(RichText);
  p_lb1 = bindOptional(Label);
  /** The key of the view to close, for a prefab that was not opened by a descriptor. */
  p_viewName = '';
  /** One line of chances. */
  p_lbPre = bindOptional(Prefab);
  /** The pages and their titles, by `RULEVIEWTYPE`; all are hidden at first. */
  p_probabilityScrolView = bindAll(Node);
  p_probabilityTitleAry = bindAll(Node);

  override onLoad(): void {
    const { str = '', type } = PopDataLayer.of(this, ViewConstantVals.RULE).data ?? {};
    const page = type === RULEVIEWTYPE.probability ? type : RULEVIEWTYPE.rule;
    if (page === RULEVIEWTYPE.rule) this.showRule(str);
    else if (str) this.showChances(str.split(';'));
    for (const node of [this.p_probabilityScrolView[page], this.p_probabilityTitleAry[page]])
      if (node) node.active = true;
  }

  onClickClose(): void {
    const view = PopDataLayer.of(this);
    if (view.pathData.name) view.close();
    else PopLayerManger.closeView(viewForKey(this.p_viewName) ?? ViewConstantVals.RULE);
  }

  private showRule(text: string): void {
    if (this.p_lb) this.p_lb.string = GameUtil.onGetRichText(text);
    if (this.p_lb1) this.p_lb1.string = text;
  }

  private showChances(chances: readonly string[]): void {
    const content = this.p_probabilityScrolView[RULEVIEWTYPE.probability]?.get('view/content');
    if (!content || !this.p_lbPre) return;
    for (const [index, chance] of chances.entries()) {
      const line = content.get(COLUMNS[index % COLUMNS.length]).addChild(this.p_lbPre.instantiate());
      for (const label of line.getComponentsInChildren(Label)) label.string = chance;
    }
  }
}
