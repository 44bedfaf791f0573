import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { open } from '@game/client/util/shorthands';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { Animation, bind, ProgressBar } from '@game/engine';

export const FULL_SCHEDULE = 100;

/** Stands in the room's right column while the god of wealth's cannon is worn. */
export class CannonPlayerCaiShenEntrance extends WebsocketComponent {
  p_progressBar = bind(ProgressBar);
  /** Shown while the bar is full. */
  p_anim = bind(Animation);

  override onLoad(): void {
    this.listen(CmdCode.CAI_SHEN_XXL_SCORE, buildProto.PushXiaoXiaoLeScore, ({ schedule }) => {
      this.p_progressBar.progress = schedule / FULL_SCHEDULE;
      this.p_anim.node.active = schedule >= FULL_SCHEDULE;
    });
    this.sendGameMsg(CmdCode.CAI_SHEN_XXL_SCORE);
  }

  onClick(): void {
    open(ViewConstantVals.CANNONPLAYER_CAISHENMAIN);
  }
}
