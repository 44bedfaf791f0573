/*
 * Draws one login day: its title, its awards and the state of its claim button. Clicks are handled
 * by `Activity329ContinueLogin`.
 */
import { TaskStateButton } from '@game/client/util/Components/rows/TaskStateButton';
import { GameUtil } from '@game/client/util/GameUtil';
import type { SanChongLiDay } from '@game/common/proto';
import { bind, bindAll, Component, Label, Node } from '@game/engine';

/** A day's gift for continuous logins. */
export class Activity329ContinueLoginItem extends Component {
  p_awardAry = bindAll(Node);
  p_title = bind(Label);
  p_btn = bind(TaskStateButton);

  refreshData({ day, awards, status }: SanChongLiDay): void {
    this.p_title.string = GameUtil.addStrSpace(`第${day}天`, true);
    GameUtil.setAwardIconPrefixComponent(this.p_awardAry, awards, { prefix: 'x' });
    // The button counts its states from one lower than the message does, so status 1 becomes 0.
    this.p_btn.setTaskSpirteFrame(status - 1);
  }
}
