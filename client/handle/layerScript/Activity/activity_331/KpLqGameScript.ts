import type { GameSceneHandle } from '@game/client/handle/Game/GameSceneHandle';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import type { XHlqGameButtonScript } from './XHlqGameButtonScript';

/** Brings the button of the prizes for firing into an ordinary room, and shows it while they are to be had. */
export class KpLqGameScript extends WebsocketComponent {
  static readonly buttonPrefat = '/fish/activity/331/game331Node';

  gameSceneHandler: GameSceneHandle | null = null;
  gamebutton: Node | null = null;

  /** It asks only once the button stands, so that the answer can't come too early. */
  override async start(): Promise<void> {
    this.gameSceneHandler = this.node.getComponent<GameSceneHandle>('GameSceneHandle');
    if (!this.gameSceneHandler) return;
    const parent = this.gameSceneHandler.gameBtnLayer;
    const button = await this.spawnScript<XHlqGameButtonScript>(KpLqGameScript.buttonPrefat, 'XHlqGameButtonScript', {
      parent,
    });
    if (!button) return;
    this.gamebutton = button.node;
    button.node.active = false;
    this.listen(CmdCode.FIRE_WIN_PRIZE_INFO, buildProto.FireWinPrizeInfoResp, info => {
      button.setInfo(info);
      button.node.active = info.leftSecs > 0;
      if (info.leftSecs > 0) events.emit(ConstantVals.DISCOUNT_CHANGE_TO_CHARGE);
    });
    this.sendGameMsg(CmdCode.FIRE_WIN_PRIZE_INFO);
  }
}
