import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import type { GameOverResp, WBossGameOverResp } from '@game/common/proto';
import { banOwnFire } from '../../fishKinds/banOwnFire';
import { views } from '../views';

/** The one-way end of a fight: no more fire, then the end animation, which leads on to the awards and the hall. */
export abstract class FightEnd extends WebsocketComponent {
  private isEnding = false;

  /** The server repeats the end, for a page that was hidden or whose views a reconnection has closed. */
  protected async endFight(resp: GameOverResp | WBossGameOverResp, farewell: () => unknown): Promise<void> {
    banOwnFire('bossFightOver', true);
    if (this.isEnding) return;
    this.isEnding = true;
    await farewell();
    await PopLayerManger.popView(views.BOSSWARENDANIMATION, { resp });
    this.isEnding = false;
  }
}
