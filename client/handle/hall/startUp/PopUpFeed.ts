import type { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isAnythingOpen } from '@game/client/util/views/isAnythingOpen';
import { buildProto, CmdCode, type LoginServerClientNeedResp } from '@game/common/proto';
import { open } from '@game/client/util/shorthands';
import type { Adverts } from './Adverts';
import { monthCardPares, queueAfterLogin, queueAfterRoom, queueLoginAwards } from './popUps';

/** Longer than the chain of first pop-ups takes when the age service runs into its time-out. */
const CHAIN_PATIENCE_SECONDS = 8;

/** Fills the queue of pop-ups for one visit to the hall, and starts it. */
export class PopUpFeed {
  private hasStarted = false;

  constructor(private readonly screen: WebsocketComponent) {}

  fill(adverts: Adverts): void {
    const state = GameUtil.globalDataInfo;
    this.screen.listen(CmdCode.QUERY_CLIENT_NEED, buildProto.LoginServerClientNeedResp, reciveQueryClientNeed);
    this.screen.once(CmdCode.LOGIN_AWARD, buildProto.LoginAwardResp, queueLoginAwards);
    if (ConstantVals.localHallAdClose) return;
    if (state.hallBackLogin || state.backLoginShowAdList.NEWUSERGIFT) return queueAfterLogin(adverts);
    if (!state._backHallOpenActStr.name) return queueAfterRoom();
    open(state._backHallOpenActStr);
    state._backHallOpenActStr = { name: '', path: '' };
  }

  /** A second signal would free the queue from under the pop-up that holds it. */
  start(): void {
    if (!this.hasStarted) GameUtil.setPopViewAdListUnLock();
    this.hasStarted = true;
  }

  /** Starts the queue when the chain that should start it has broken off, and nothing else has the player's attention. */
  startAtTheLatest(): void {
    this.screen.schedule(() => {
      const { bNewPlayerGuide, _realNameAlertResp } = GameUtil.globalDataInfo;
      if (!bNewPlayerGuide && !_realNameAlertResp && !isAnythingOpen()) this.start();
    }, CHAIN_PATIENCE_SECONDS);
  }
}

function reciveQueryClientNeed({ config }: LoginServerClientNeedResp): void {
  monthCardPares(new Map(config.map(({ key, value }) => [key, value])));
}
