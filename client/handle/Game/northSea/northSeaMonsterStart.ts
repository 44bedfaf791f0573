import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AnimationUtil } from '@game/client/util/Components/animation/AnimationUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { Newcomer } from '@game/client/util/views/strayTaps';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { TOO_LATE } from '@game/common/data/calls';
import { monsterIndex } from '@game/common/data/northSea';
import { buildProto, CmdCode, type PowerBossInfo } from '@game/common/proto';
import { act, bind, bindAll, clock, Node, Sprite, SpriteFrame } from '@game/engine';
import { enterBattle } from './enterBattle';

const SLIDE_SECONDS = 0.2;
const STAY_SECONDS = 3;
const RETRY_SECONDS = 0.5;
const ENDS = [
  { x: 30, y: 0 },
  { x: 440, y: 0 },
] as const;

/** A banner that slides in when a monster appears. A tap on it leads to the monster. */
export class northSeaMonsterStart extends WebsocketComponent {
  p_node = bind(Node);
  p_nameSp = bind(Sprite);
  p_nameSpf = bindAll(SpriteFrame);
  p_headSp = bind(Sprite);
  p_headSpf = bindAll(SpriteFrame);

  private boss?: PowerBossInfo;

  override onLoad(): void {
    const data = this.getAddData<{ boss: PowerBossInfo; msLeft: number } | undefined>();
    if (!data) return;
    const { boss, msLeft } = data;
    this.boss = boss;
    const kind = monsterIndex(boss.fishType);
    GameUtil.globalDataInfo.currentIdPowerBossId = boss.bossId;
    this.p_nameSp.spriteFrame = this.p_nameSpf[kind] ?? null;
    this.p_headSp.spriteFrame = this.p_headSpf[kind] ?? null;
    this.appear();
    // The page may be hidden, or an award lie open, for longer than the monster stays.
    const end = clock.setTimeout(() => this.node.destroy(), msLeft);
    this.whenDestroyed(() => end.cancel());
    this.listen(CmdCode.POWER_BOSS_OPEN_NOTICE, buildProto.PowerBossInfo, ({ serverId, secondsLeft }) => {
      if (serverId === boss.serverId && secondsLeft === TOO_LATE) this.node.destroy();
    });
  }

  bossClick(): void {
    if (this.boss) enterBattle(this.boss);
  }

  onClick(): void {
    this.node.destroy();
  }

  /** The banner would lie over an award's title, so it waits until the award has been taken. */
  private appear(): void {
    if (PopLayerManger.getPopView(ViewConstantVals.OPENAWARDLAYER))
      return this.scheduleOnce(this.appear, RETRY_SECONDS);
    this.p_node.active = true;
    this.p_node.addComponent(Newcomer, { isBanner: true });
    this.slide();
    this.scheduleOnce(this.slide, STAY_SECONDS);
  }

  private slide(): void {
    AnimationUtil.instance.runMovePosition(this.p_node, SLIDE_SECONDS, ENDS, [null, act.call(() => this.onClick())]);
  }
}
