import { layers } from '@game/client/handle/Game/layers';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clockText } from '@game/client/util/math/time';
import { open } from '@game/client/util/shorthands';
import type { ViewDescriptor } from '@game/client/util/views/viewsIn';
import { appState, bind, bindAll, clock, events, Label, Prefab, Sprite, SpriteFrame } from '@game/engine';
import { RoomPlayEntrance } from '../RoomPlayEntrance';
import { AzureDragonTipsState } from './azureDragon/AzureDragonConfig';

enum BossStatus {
  WillEnter,
  WillLeave,
}

/** The seconds left at which the boss's coming and its leaving are announced. */
const NOTICE = { coming: 3, leaving: 10 };
const HOUR = 3600;

/** The panel of a four-symbols room: it counts down to the boss's coming or leaving, and brings the play's layer. */
export abstract class BossTimerEntrance extends RoomPlayEntrance {
  /** By `BossStatus`. */
  statusSf = bindAll(SpriteFrame);
  statusSprite = bind(Sprite);
  timer = bind(Label);
  /** The same on the small form. */
  smlTimer = bind(Label);
  azureDragonUIPrefab = bind(Prefab);

  protected abstract readonly bossKind: number;
  protected abstract readonly notices: { BossComing: ViewDescriptor; BossStateChange: ViewDescriptor<number> };

  private timeInSec = 0;
  private bossStatus = BossStatus.WillEnter;
  private _backGameTime = 0;
  /** The boss that was there when the game went to the background. */
  private bossIdWhenHidden?: number;

  /** Asks for the boss's state; the reply goes to `showStatus`. */
  protected abstract askStatus(): void;

  private get bossId(): number | undefined {
    return layers.fish()?.getFishForFishType(this.bossKind)?.fishId;
  }

  override onLoad(): void {
    super.onLoad();
    const ui = layers.buttons()?.node.addChild(this.azureDragonUIPrefab.instantiate());
    this.whenDestroyed(() => ui?.destroy());
    appState.on('hide', this.onHide, this);
    appState.on('show', this.onShow, this);
    // After a lost line: the boss may have been caught meanwhile.
    const { NOTIFY_CREATECANNONSUCESS } = ConstantVals;
    events.on(NOTIFY_CREATECANNONSUCESS, (_, chair) => GameUtil.isMyChair(chair) && this.askStatus(), this);
    this.schedule(this.tick, 1);
  }

  /** Does nothing, and doesn't call back, where there is no boss. */
  removeFish(callback?: () => void): void {
    const fishid = this.bossIdWhenHidden ?? this.bossId;
    if (fishid === undefined) return;
    callback?.();
    events.emit(ConstantVals.REMOVEFISHEVENT, { fishid });
  }

  refreshTime(): void {
    this.timer.string = this.smlTimer.string = clockText(this.timeInSec % HOUR);
  }

  protected showStatus(bossStatus: BossStatus, seconds: number): void {
    this.statusSprite.spriteFrame = this.statusSf[bossStatus] ?? null;
    this.bossStatus = bossStatus;
    this.timeInSec = seconds;
    this.refreshTime();
  }

  private tick(): void {
    // The return to the page settles what was missed, and asks anew.
    // oxlint-disable-next-line house/counts-by-clock
    this.announce(--this.timeInSec);
    if (this.timeInSec >= 0) return this.refreshTime();
    this.timeInSec = 1;
    this.askStatus();
  }

  private announce(seconds: number): void {
    const { BossComing, BossStateChange } = this.notices;
    if (this.bossStatus === BossStatus.WillEnter) {
      if (seconds === NOTICE.coming) open(BossComing);
    } else if (seconds === NOTICE.leaving) open(BossStateChange, AzureDragonTipsState.WillLeave);
    else if (seconds === -1) this.removeFish(() => open(BossStateChange, AzureDragonTipsState.Leaving));
  }

  private onHide(): void {
    this._backGameTime = clock.elapsed();
    this.bossIdWhenHidden = this.bossId;
  }

  private onShow(): void {
    const secondsAway = (clock.elapsed() - this._backGameTime) / 1000;
    if (secondsAway > 0 && this.timeInSec - secondsAway < 1) this.removeFish();
    this.bossIdWhenHidden = undefined;
    this.askStatus();
  }
}
