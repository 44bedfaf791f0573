import type { GameSceneHandle } from '@game/client/handle/Game/GameSceneHandle';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode, type FireWinPrizeInfoResp } from '@game/common/proto';
import { events } from '@game/engine';
import type { XHlqGameButtonScript } from './XHlqGameButtonScript';

/** Shows the button of the prizes for firing in an ordinary room. Without the event it isn't even loaded. */
export class KpLqGameScript extends WebsocketComponent {
  static readonly buttonPrefat = '/fish/activity/331/game331Node';

  private gamebutton?: Promise<XHlqGameButtonScript | null>;

  override start(): void {
    this.listen(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, info => void this.show(info));
    // The stages begin anew each day, and the event itself begins and ends with one.
    events.on(ConstantVals.TODAYEND, this.askInfo, this);
    this.askInfo();
  }

  private askInfo(): void {
    this.sendGameMsg(CmdCode.FIRE_WIN_PRIZE_INFO);
  }

  private async show(info: FireWinPrizeInfoResp): Promise<void> {
    const isRunning = info.leftSecs > 0;
    if (isRunning) this.gamebutton ??= this.addButton();
    const button = await this.gamebutton;
    // A failed load is tried again with the next news.
    if (!button) this.gamebutton = undefined;
    if (!button?.isValid) return;
    button.setInfo(info);
    button.node.active = isRunning;
    if (isRunning) events.emit(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE);
  }

  private async addButton(): Promise<XHlqGameButtonScript | null> {
    const room = this.node.getComponent<GameSceneHandle>('GameSceneHandle');
    if (!room) return null;
    return this.spawnScript<XHlqGameButtonScript>(KpLqGameScript.buttonPrefat, 'XHlqGameButtonScript', {
      parent: room.gameBtnLayer,
      // Under the activity list, which unfolds over its place.
      zIndex: -1,
    });
  }
}
