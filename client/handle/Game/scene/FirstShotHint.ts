import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Component, events, Node } from '@game/engine';

/** Shows a player of the first level how to fire, from sitting down until the first shot. */
export class FirstShotHint extends Component {
  hint = bind(Node);

  override onLoad(): void {
    events.once(ConstantVals.GAME_USER_ME_SITE_DOWN, () => (this.hint.active = GameUtil.userInfo.level <= 1), this);
    events.once(ConstantVals.CANNONFIRE, () => this.node.destroy(), this);
    // The sign of a broke seat stands in the same place.
    events.once(ConstantVals.NOTIFY_BANKRUPTCY, () => this.node.destroy(), this);
  }
}
