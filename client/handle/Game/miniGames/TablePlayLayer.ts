import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { awaitEnd } from '@game/client/util/lostAnswers';
import type { EarthGodBlessEndResp, LuckyCarpEndResp } from '@game/common/proto';
import { events, type Node } from '@game/engine';
import { AssetRelease } from '../fish/factory/AssetRelease';

/** While a play has the own seat, its cannon rests and no guide begins. */
export function holdSeat(isHeld: boolean): void {
  GameUtil.specialPlayerBanFire(isHeld);
  events.emit(ConstantVals.JUMP_MODULEGUIDE, isHeld);
}

/** The room's part in a play that runs in views: it holds the own seat meanwhile, and marks the other while that plays. */
export abstract class TablePlayLayer extends WebsocketComponent {
  protected abstract readonly fishType: number;
  protected abstract readonly markerPath: string;
  protected abstract readonly markerHolder: Node;

  private _otherPlayerIsExit = false;
  private isPlaying = false;

  override onLoad(): void {
    events.on(ConstantVals.CALL_CANNON_DESTORY, this.otherStoodUp, this);
    events.on(ConstantVals.CALL_CANNON_ALLDESTORY, this.halt, this);
  }

  override onDestroy(): void {
    this.setPlaying(false);
  }

  /** The seat is free again when `show` has settled, so also when its view fails to load. */
  protected async play(delay: number, show: () => Promise<unknown>): Promise<void> {
    if (this.isPlaying) return;
    this.setPlaying(true);
    const noteEnd = awaitEnd();
    await this.wait(delay);
    await show();
    noteEnd();
    this.setPlaying(false);
  }

  protected async loadMarker(): Promise<void> {
    this._otherPlayerIsExit = false;
    const marker = await this.spawn(this.markerPath, { parent: this.markerHolder, sameName: 'replace' });
    if (this._otherPlayerIsExit) marker?.destroy();
    else if (marker) events.emit(ConstantVals.WINRED100_HIDE_AWARDDETAILS, false);
  }

  protected otherEnded(end: EarthGodBlessEndResp | LuckyCarpEndResp): void {
    const { chairId, oppositeUserFishScore: score, oppositeUserWinScore } = end;
    if (chairId === GameUtil.userInfo.chairIdOther) {
      events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
      events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, oppositeUserWinScore, this.fishType, chairId);
    }
    this.removeMarker();
  }

  private otherStoodUp({ chairId }: { chairId: number }): void {
    if (chairId === GameUtil.userInfo.chairIdOther) this.removeMarker();
  }

  private removeMarker(): void {
    this._otherPlayerIsExit = true;
    this.markerHolder.destroyAllChildren();
  }

  /** The server settles a play whose line is lost, so its view must not open any more. */
  private halt(): void {
    this.unscheduleAll();
    this.setPlaying(false);
    this.removeMarker();
  }

  private setPlaying(isPlaying: boolean): void {
    if (isPlaying === this.isPlaying) return;
    this.isPlaying = isPlaying;
    holdSeat(isPlaying);
    if (isPlaying) AssetRelease.instance.addRetainFish(this.fishType);
    else AssetRelease.instance.delRetainFish(this.fishType);
  }
}
