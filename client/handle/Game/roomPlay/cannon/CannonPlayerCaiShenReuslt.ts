/*
 * Shows the collected pot as a number that counts up, closes itself when its animation has ended,
 * and asks for the player's score as it goes.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { playLabelRolling } from '@game/client/util/Components/animation/labelCounts';
import { GameUtil } from '@game/client/util/GameUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { Animation, bind, Label } from '@game/engine';
import { CannonPlayerCaiShenData as Data } from './CannonPlayerCaiShenData';

const COUNT_SECONDS = 1.5;

/** Counts the collected pot up, and closes with its animation. */
export class CannonPlayerCaiShenReuslt extends ResourceKeepComponent {
  p_scoreLb = bind(Label);

  override async onLoad(): Promise<void> {
    const view = PopDataLayer.of(this, Data.CAISHENXXLRESULT);
    // Not awaited: the count of 1.5 seconds runs beside the animation, whose end alone decides
    // when the view closes.
    playLabelRolling(this.p_scoreLb, 0, view.data * PropmultManager.MultRate, COUNT_SECONDS);
    await this.node.component(Animation).perform();
    view.close();
  }

  override onDestroy(): void {
    // Done on destruction, so the score is asked for however the view was closed.
    GameUtil.queryUserScore();
  }
}
