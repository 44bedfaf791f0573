/*
 * Takes the player from a tip into the world boss's fight: a touch on start logs in to the server
 * named in the view's data and closes the tip.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { bind, Button } from '@game/engine';
import { views } from './views';

export class WorldBossStartTipsView extends ResourceKeepComponent {
  startBtn = bind(Button);

  override start(): void {
    this.startBtn.interactable = true;
  }

  /** The room login ends the last stay on a game server by itself. */
  startClick(): void {
    const { data } = PopDataLayer.of(this, views.WORLDBOSSSTARTTIPS);
    // Turned off before the login goes out, so that a second touch cannot send another.
    this.startBtn.interactable = false;
    LoginManger.sendGameLgin(data.serverId, ConstantVals.GAME_TYPE_WORLD_BOSS);
    this.closeClick();
  }

  closeClick(): void {
    PopDataLayer.of(this).close();
  }
}
