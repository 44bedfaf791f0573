import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

/** The heading of a section of the rules. */
export class ArenaRuleBigItemView extends ResourceKeepComponent {
  p_title = bind(Label);
}
