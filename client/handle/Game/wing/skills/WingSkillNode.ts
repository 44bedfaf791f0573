import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { bind, Node } from '@game/engine';

/** The places over the two seats where something of a wing's skill can be shown. */
export class WingSkillNode extends WebsocketComponent {
  p_myNode = bind(Node);
  p_otherNode = bind(Node);

  getChairAnimNode(chairId: number): Node {
    return GameUtil.isMyChair(chairId) ? this.p_myNode : this.p_otherNode;
  }
}
