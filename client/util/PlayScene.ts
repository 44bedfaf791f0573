import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { appState, type KeyEvent, stage } from '@game/engine';
import { GameUtil } from './GameUtil';

/** A scene that is played in. It runs at the full pace, which the hall has lowered, and the back key leads out of it. */
export class PlayScene extends WebsocketComponent {
  override start(): void {
    stage.frameRate = PlatformAPI.instance.getGameFPS();
    // The way back is no arrival: the hall's welcome isn't shown again.
    GameUtil.globalDataInfo.hallBackLogin = false;
    appState.on('keydown', this.onKeyDown, this);
  }

  onKeyDown(event: KeyEvent): void {
    GameUtil.onKeyDown(event);
  }
}
