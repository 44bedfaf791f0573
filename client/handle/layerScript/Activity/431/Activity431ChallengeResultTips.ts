/*
 * Shows a congratulation line with the nickname taken from the view's data. Closing it asks for
 * the challenge page again and takes the attack view away together with this one.
 */
import { ask, closeViews } from '@game/client/util/shorthands';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { CmdCode } from '@game/common/proto';
import { bind, Component, Label } from '@game/engine';
import { Activity431Config } from './Act431Data';

const { ViewConfig } = Activity431Config;

/** Names the winner of a match that was replayed. */
export class Activity431ChallengeResultTips extends Component {
  p_lb = bind(Label);

  override onLoad(): void {
    const { nickName } = PopDataLayer.of(this, ViewConfig.CHALLENGERESULTTIPS).data;
    this.p_lb.string = `恭喜【${nickName}】获得本场比赛胜利！`;
  }

  onClose(): void {
    ask(CmdCode.JQCZ_CHALLENGE_PAGE);
    closeViews(ViewConfig.CHALLENGERESULTTIPS, ViewConfig.ATTACK);
  }
}
