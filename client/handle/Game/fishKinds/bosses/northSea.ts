import { rnd } from '@game/client/util/math/draws';
import type { Point } from '@game/engine';
import { StandingBoss } from './StandingBoss';

const _needHitCount = { min: 150, max: 200 };

/** A monster of the north sea. It strikes back after many hits, and the battle's view tells it when to die. */
export abstract class northSeaBossFishBase extends StandingBoss {
  /** How far below the centre it stands. */
  protected readonly depth: number = 50;
  protected readonly attackName: string = 'attack';

  private _hitCount = 0;
  /** 0 between two cycles. */
  private _currentNeedCount = 0;

  override onLoad(): void {
    super.onLoad();
    this.node.y -= this.depth;
  }

  override hitTest(point: Point, bulletRadius: number, bulletType: number): boolean {
    if (!super.hitTest(point, bulletRadius, bulletType)) return false;
    if (this._currentNeedCount === 0) this._currentNeedCount = rnd(_needHitCount.min, _needHitCount.max);
    else if (this._hitCount > this._currentNeedCount) this.northSeaBossAttack();
    else this._hitCount++;
    return true;
  }

  /** It stays on its last frame until the room removes it. */
  override die(): void {
    this.retire();
    this.playOnce(`fish${this.fishType}die`);
  }

  northSeaBossAttack(): void {
    this._hitCount = this._currentNeedCount = 0;
    this.playAttack();
  }

  playAttack(): void {
    const name = `fish${this.fishType}`;
    if (!this.isDie) this.playOnce(name + this.attackName, () => this.loop(`${name}run`));
  }
}

export class fish195 extends northSeaBossFishBase {
  protected override readonly attackName = 'attack1';
}

export class fish227 extends northSeaBossFishBase {
  protected override readonly depth = 70;
}

export class fish228 extends northSeaBossFishBase {}
