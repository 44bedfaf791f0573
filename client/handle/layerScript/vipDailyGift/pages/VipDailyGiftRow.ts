import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import type { Award } from '@game/common/proto';
import { bind, bindAll, Node } from '@game/engine';
import { VipDailyGiftLayer } from '../VipDailyGiftLayer';

/** What a gift's and a task's row share: the awards, and a button that follows the status. */
export abstract class VipDailyGiftRow extends ResourceKeepComponent {
  p_awardAry = bindAll(Node);
  p_btn = bind(TaskStateButton);

  protected get hub(): VipDailyGiftLayer | null {
    return this.node.getComponentInParents(VipDailyGiftLayer);
  }

  protected show({ awards, status }: { awards: readonly Award[]; status: number }): void {
    GameUtil.setAwardIconComponent(this.p_awardAry, awards);
    this.p_btn.setTaskSpirteFrame(status - 1);
  }
}
