import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { monsterIndex } from '@game/common/data/northSea';
import type { PowerBossInfo } from '@game/common/proto';
import { act, bind, bindAll, Node, Sprite, SpriteFrame } from '@game/engine';
import { enterBattle } from './enterBattle';

const SLIDE_SECONDS = 0.2;
const STAY_SECONDS = 3;
const ENDS = [
  { x: 30, y: 0 },
  { x: 440, y: 0 },
] as const;

/** Slides in when a monster appears. A tap leads to him. */
export class northSeaMonsterStart extends WebsocketComponent {
  p_node = bind(Node);
  p_nameSp = bind(Sprite);
  p_nameSpf = bindAll(SpriteFrame);
  p_headSp = bind(Sprite);
  p_headSpf = bindAll(SpriteFrame);

  private get boss(): PowerBossInfo | undefined {
    return this.getAddData<{ boss: PowerBossInfo } | undefined>()?.boss;
  }

  override onLoad(): void {
    const { boss } = this;
    if (!boss) return;
    const kind = monsterIndex(boss.fishType);
    GameUtil.globalDataInfo.currentIdPowerBossId = boss.bossId;
    this.p_nameSp.spriteFrame = this.p_nameSpf[kind] ?? null;
    this.p_headSp.spriteFrame = this.p_headSpf[kind] ?? null;
    this.slide();
    this.scheduleOnce(this.slide, STAY_SECONDS);
  }

  bossClick(): void {
    if (this.boss) enterBattle(this.boss);
  }

  onClick(): void {
    this.node.destroy();
  }

  private slide(): void {
    AnimationUtil.instance.runMovePosition(this.p_node, SLIDE_SECONDS, ENDS, [null, act.call(() => this.onClick())]);
  }
}
