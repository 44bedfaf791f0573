import { GameUtil } from '@game/client/util/GameUtil';
import { WingStatus } from '@game/common/data/gearCodes';
import type { GameServerFishBulletResp, GameServerFishFireResp } from '@game/common/proto';
import { events, type Point } from '@game/engine';
import { WingCommonConfig } from '../wing/WingConstanVals';
import type { Bullets } from './Bullets';

const { wingTextAnimFree: FREE, wingTextAnimAssist: ASSIST, wingTextAnimTaiger: TIGER } = WingCommonConfig;

/** Carries the wing skills that ride on single shots from the server's replies to the bullets. */
export class WingShots {
  /** The wing skill that waits for the player's next shot. */
  private _nextWingShotBulletInfo: typeof ASSIST | typeof TIGER | null = null;
  /** The other seat's bullet that carries a tiger. */
  private _wingShotBulletIdOther = 0;

  checkWingBullet(shot: GameServerFishFireResp | GameServerFishBulletResp): void {
    const { charid, shotFreeStatus, wingShotStatus, tigerStatus } = shot;
    if (shotFreeStatus === WingStatus.ON_NEXT_SHOT) events.emit(WingCommonConfig.notifyWingFreeBullet, charid);
    if (GameUtil.isMyChair(charid)) {
      if (wingShotStatus === WingStatus.ON_NEXT_SHOT) this._nextWingShotBulletInfo = ASSIST;
      if (tigerStatus === WingStatus.ON_NEXT_SHOT) this._nextWingShotBulletInfo = TIGER;
      return;
    }
    if (shotFreeStatus === WingStatus.ON_THIS_SHOT) announce(charid, FREE);
    if (wingShotStatus === WingStatus.ON_THIS_SHOT) announce(charid, ASSIST);
    if (tigerStatus !== WingStatus.ON_THIS_SHOT) return;
    announce(charid, TIGER);
    this._wingShotBulletIdOther = shot.bulletId;
  }

  /** Gives the waiting skill to the player's new bullet. True if a tiger takes the bullet's place. */
  checkAssistBullet(bullet: Bullets, start: Point): boolean {
    const skill = this._nextWingShotBulletInfo;
    this._nextWingShotBulletInfo = null;
    bullet.assistBullet = skill === ASSIST;
    if (skill === ASSIST) announce(bullet.chairId, ASSIST);
    if (skill === TIGER) releaseTiger(bullet, start);
    return skill === TIGER;
  }

  checkOtherBullet(bullet: Bullets, start: Point): void {
    if (bullet.bulletId !== this._wingShotBulletIdOther) return;
    // The seat's next player counts his bullets from the start again.
    this._wingShotBulletIdOther = 0;
    releaseTiger(bullet, start);
  }

  /** A new wing doesn't inherit the old one's skill. */
  drop(chairId: number): void {
    if (GameUtil.isMyChair(chairId)) this._nextWingShotBulletInfo = null;
  }
}

function announce(chairId: number, banner: string): void {
  events.emit(WingCommonConfig.notifyPlayWingShowTextAnim, chairId, banner);
}

function releaseTiger({ chairId, lastStart: legEnd, node, bulletId }: Bullets, start: Point): void {
  announce(chairId, TIGER);
  events.emit(WingCommonConfig.notifyWingTaigerPlay, chairId, start, legEnd, node.angle, bulletId);
}
