/*
 * Plays the victory sound and fills the award nodes from the reply when it loads. To go on, it
 * emits an event with the battle type and closes; the boss panel listens for that event and starts
 * the fight.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bindAll, events, Node } from '@game/engine';
import { ShanHaiNotifyEvent, ShanHaiViewConstantVals } from '../../ShanHaiConstanVals';

/** Shows the spoils of a fight, which are counted already, and offers the next. */
export class ShanHaiChallengeWin extends ResourceKeepComponent {
  p_awardNode = bindAll(Node);

  private get view() {
    return PopDataLayer.of(this, ShanHaiViewConstantVals.ChallengeWin);
  }

  override onLoad(): void {
    MusicManger.playEffectById(Effect.SHANHAI_CHALLENGWIN);
    GameUtil.setAwardIconComponent(this.p_awardNode, this.view.data.allAwards);
  }

  onContinueClick(): void {
    // Sent before closing, while the view's data is still at hand. It repeats the kind of fight
    // that was just won.
    events.emit(ShanHaiNotifyEvent.ShanHaiChallengeContinueAtkNotify, this.view.data.battleType);
    this.onClickClose();
  }

  onClickClose(): void {
    this.view.close();
  }
}
