import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

/** What some places of a board win. */
export class ArenaAwardItemView extends ResourceKeepComponent {
  p_rank = bind(Label);
  p_award = bind(Label);
}
