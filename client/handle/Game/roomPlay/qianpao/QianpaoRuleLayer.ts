/*
 * Closes the rules by the same view constant that the main layer opens them with, so both must
 * keep to it.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { closeViews } from '@game/client/util/shorthands';
import { bind, RichText } from '@game/engine';
import { QianPaoViewConstantVals } from './QianPaoConfig';

/** The cave's rules, which stand in its prefab. */
export class QianpaoRuleLayer extends WebsocketComponent {
  p_richText = bind(RichText);

  onCloseClick(): void {
    closeViews(QianPaoViewConstantVals.RuleLayer);
  }
}
