/*
 * Puts the rules, once sizedRichText has prepared them, into a rich text of one colour and size.
 */
import { bind, Component, RichText } from '@game/engine';
import { sizedRichText } from '@game/client/util/sizedRichText';

/** The planting's rules. */
export class QinLaoZhiFuRankRuleScript extends Component {
  rich_lb_rule = bind(RichText);

  setData(playRules: string): void {
    this.rich_lb_rule.string = `<color=#FFEFC8><size=20>${sizedRichText(playRules)}</size></c>`;
  }
}
