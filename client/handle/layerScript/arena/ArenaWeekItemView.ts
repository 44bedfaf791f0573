import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { bind, Label } from '@game/engine';

/** The champion of an earlier week. */
export class ArenaWeekItemView extends ResourceKeepComponent {
  p_myNickName = bind(Label);
  p_myTime = bind(Label);
  p_myMaxScore = bind(Label);
}
