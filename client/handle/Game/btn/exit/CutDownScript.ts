import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { isAnyViewUp } from '@game/client/util/views/viewStack';
import { appState, bind, events, Label, Sprite } from '@game/engine';

const IDLE_SECONDS = 180;
const SHOWN_SECONDS = 60;
/** At the lower edge it covers none of an open view's buttons, nor what a guide points at. */
const HEIGHT = { overSea: 190, overView: 32 };

/**
 * Sends a player who has stopped firing back to the hall, so that the seat becomes free. A touch anywhere, or a turn of
 * the wheel, shows that he is there: he may be buying what he needs to fire.
 */
export class CutDownScript extends ResourceKeepComponent {
  label = bind(Label);
  bgSprite = bind(Sprite);
  countdowntime = IDLE_SECONDS;

  /** Limits of their own, by the room's name. */
  private readonly _roomCountDownTimeConfig = new Map([['机', 180]]);

  override onLoad(): void {
    events.on(ConstantVals.CUTDOWNINIT, this.restart, this);
    appState.on('use', this.restart, this);
    events.on(ConstantVals.GAMEFIRECUTDOWNCLOSE, this.pause, this);
    events.on(ConstantVals.GAMEFIRECUTDOWNOPEN, this.resume, this);
    this.bgSprite.node.active = false;
    this.restart();
    this.resume();
  }

  private restart(): void {
    this.countdowntime = this._roomCountDownTimeConfig.get(GameUtil._gameRoomName ?? '') ?? IDLE_SECONDS;
  }

  private pause(): void {
    this.unschedule(this.tick);
    this.bgSprite.node.active = false;
  }

  private resume(): void {
    this.schedule(this.tick, 1);
  }

  private tick(): void {
    // A player whom a play keeps from firing isn't idle.
    if (layers.cannons()?.m_pBottomCannon?.trigger.isHeld) this.restart();
    // The time away doesn't count: the player may have left in the middle of a fight.
    // oxlint-disable-next-line house/counts-by-clock
    const left = this.countdowntime--;
    this.bgSprite.node.active = left > 0 && left <= SHOWN_SECONDS;
    const isSeaCovered = isAnyViewUp() || GameUtil.globalDataInfo.bShowModuleGuideLayer;
    this.node.y = isSeaCovered ? HEIGHT.overView : HEIGHT.overSea;
    this.label.string = String(left);
    // The player isn't there to have seen the seconds run out.
    if (left === -1) GameUtil.sendHome('您长时间未操作，已回到大厅');
  }
}
