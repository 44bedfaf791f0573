import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { CmdCode } from '@game/common/proto';
import { Animation, bind, Node, type Point, WORLD_CENTRE } from '@game/engine';
import { BulletCollisionData, FishCollisionType } from '../../fish/collision/CollisionData';
import { Fish } from '../../fish/Fish';
import { WanPaoSharedData } from '../../roomPlay/wanpao/WanPaoData';
import { StandingBoss } from './StandingBoss';

const VEILED_OPACITY = 204;
const _angerSparkNum = 30;

/** Plays a fish's entrance over the whole room, but under any open view, and removes it. */
async function playOverScene(entrance: Node): Promise<void> {
  entrance.removeFromParent();
  entrance.active = true;
  entrance.setPosition(WORLD_CENTRE.x, WORLD_CENTRE.y);
  GameLayerManger.getLayerForName(ConstantVals.CONTENTLAYER)?.addChild(entrance);
  await entrance.children[0].component(Animation).perform();
  entrance.destroy();
}

/** The Jade Emperor whom only the bow's arrows can hit. */
export class Fish104 extends Fish {
  appearAnimation = bind(Node);
  /** False for a copy that is only shown. */
  playAnim = true;

  override onLoad(): void {
    super.onLoad();
    this.setCollision(FishCollisionType.YuHuangDaDi);
    this.node.opacity = VEILED_OPACITY;
    if (this.playAnim) this.init();
  }

  /** The bow play ends with him and not when he is hidden for a moment, as the monkey king's skill does. */
  override onDestroy(): void {
    super.onDestroy();
    if (!this.playAnim) return;
    WanPaoSharedData.data.hasYuDi = false;
    for (const chairId of [0, 1]) BulletCollisionData.setToDefault(chairId);
  }

  init(): void {
    WanPaoSharedData.data.hasYuDi = true;
    WebSocketUtil.sendGameMsg(CmdCode.HOU_YI_FIGHTING_JADE_EMPEROR_WORDS);
    void playOverScene(this.appearAnimation);
  }
}

function explosionFor(cannonScore = 0): string {
  if (cannonScore >= 80_000) return 'fish110baoza5';
  return cannonScore >= 40_000 && cannonScore <= 70_000 ? 'fish110baoza4' : 'fish110baoza3';
}

/** The Jade Emperor in armour, who answers every 31st hit with his blade. */
export class Fish110 extends StandingBoss {
  appearAnimation = bind(Node);

  private _angerCurrentNum = 0;

  override onLoad(): void {
    super.onLoad();
    void this.openTips();
  }

  override start(): void {
    super.start();
    this.afterStay(() => this.leaveBy('fish110die'));
  }

  async openTips(): Promise<void> {
    this.node.opacity = 0;
    await playOverScene(this.appearAnimation);
    if (this.isValid && !this.isDie) this.showFish();
  }

  showFish(): void {
    this.node.opacity = 255;
    this.playFishAnim('fish110ruchang');
  }

  playFishAnim(clip: string): void {
    this.playOnce(clip, () => this.loop('fish110run'));
  }

  override hitTest(point: Point, bulletRadius: number, bulletType: number): boolean {
    if (!super.hitTest(point, bulletRadius, bulletType)) return false;
    if (this._angerCurrentNum++ >= _angerSparkNum) {
      this._angerCurrentNum = 0;
      this.playFishAnim('fish110huidao');
    }
    return true;
  }

  override die(chairId: number, extra?: { cannonScore?: number }): void {
    this.retire();
    this.node.opacity = 255;
    this.playOnce(explosionFor(extra?.cannonScore), () => super.die(chairId));
  }
}
