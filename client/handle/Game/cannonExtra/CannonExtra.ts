/*
 * Runs the panel from the server's messages. The scene fills _data, from which the later hit point
 * and award messages take the total and the boss. When a boss falls with others to follow, a new
 * scene is requested, so showScene runs again on the same panel. The last boss opens a death view
 * instead, and leave destroys the node once the view's promise resolves. Whichever way the node
 * goes, onDestroy gives back the room and the cannon.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { TimerUtile } from '@game/client/util/Components/time/TimerUtile';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import {
  buildProto,
  type CannonBossAwardResp,
  CannonBossAwardType,
  type CannonBossInfo,
  CannonBossOption,
  type CannonDungeonInfoResp,
  CmdCode,
} from '@game/common/proto';
import { bind, Button, events, Label, Node, Prefab, ProgressBar } from '@game/engine';
import { layers } from '../layers';
import { AwardShow } from './AwardShow';
import type { BossDeath } from './CannonExtraData';
import { CannonExtraConfig, CannonExtraData, CannonExtraUtil } from './CannonExtraData';
import { lendCannon } from './lendCannon';
import { returnToRoom } from './returnToRoom';
import { BossIncome } from './BossIncome';

const { Event } = CannonExtraConfig;
const ROW_INDENT = 15;

/** The panel of a running instance: the boss, its hit points, the time, the awards, and the way out. */
export class CannonExtra extends WebsocketComponent {
  bossHpPro = bind(ProgressBar);
  bossHpLab = bind(Label);
  bossExitTime = bind(Label);
  /** The award cell of what has been gathered. */
  playerAsset = bind(Node);
  bossEarning = bind(Node);
  earningPre = bind(Prefab);
  turntableNode = bind(Node);

  /**
   * Holds no real scene until the first answer arrives, so its readers must cope with a missing
   * boss and total.
   */
  private _data = buildProto.CannonDungeonInfoResp.create({});
  private readonly awards: AwardShow = new AwardShow(this);
  /** The kind of the last boss that has fallen. */
  private beaten?: number;
  /** Set once the seat has the instance's cannon. */
  private returnCannon: (() => void) | null = null;

  private get timer(): TimerUtile {
    return this.node.getOrAddComponent(TimerUtile);
  }

  override onLoad(): void {
    this.listen(CmdCode.CANNON_BOSS_SCENE_INFO, buildProto.CannonDungeonInfoResp, this.showScene);
    this.listen(CmdCode.CANNON_BOSS_HP_CHANGE, buildProto.CannonBossHpReduceResp, it => this.showHp(it.remainHp));
    this.listen(CmdCode.CANNON_BOSS_AWARD, buildProto.CannonBossAwardResp, this.takeAward);
    this.askForScene();
    this.whenDestroyed(awaitEnd());
    // The event's arguments go straight into leave, so their order must match: whether to tell the
    // server, then the award.
    events.on(Event.CANNON_EXTRA_END, this.leave, this);
    // The arrow drops whatever this event carries, so leave runs with its defaults: no message to
    // the server and no burst of money.
    events.on(ConstantVals.RECONNECT_RUN, () => this.leave(), this);
    events.emit(ConstantVals.CALL_SET_CANNON_FIRE_BAN_RESET);
    this.timer.secondCallBack = seconds => this.showTime(seconds);
    this.timer.timeOverCallBack = () => this.showTime(0);
  }

  override onDestroy(): void {
    returnToRoom();
    // Still null when the panel goes before any scene came, as nothing was lent then.
    this.returnCannon?.();
  }

  clickBackCb({ target }: { target: Node }): void {
    void GameUtil.onDealBtnStatus(target.component(Button));
    // The panel stays until the server answers: CannonExtraMessage turns that answer into
    // CANNON_EXTRA_END, which calls leave.
    this.sendOption(CannonBossOption.LEAVE);
  }

  clickChongZhiCb(): void {
    GameUtil.openMall();
  }

  private askForScene(): void {
    this.sendGameMsg(CmdCode.CANNON_BOSS_SCENE_INFO);
  }

  private sendOption(opt: number): void {
    this.sendGameMsg(CmdCode.CANNON_BOSS_OPT, buildProto.CannonBossOptReq, { opt });
  }

  private showScene(scene: CannonDungeonInfoResp): void {
    this._data = scene;
    this.initBoss(scene);
    this.bossEarning.destroyAllChildren();
    // Runs backwards so that the first boss's row is added last, while each row keeps its own
    // index for its place.
    for (const [index, info] of [...scene.bossInfoList.entries()].toReversed()) this.addIncomeRow(info, index);
    this.timer.startTimerAndRunCall(scene.remainSeconds);
    // The scene can come again after a boss, but the cannon is lent once; a second loan would
    // overwrite the function that undoes the first.
    this.returnCannon ??= lendCannon(scene);
    this.showHp(scene.remainHp);
    this.showGathered(scene.totalAward);
  }

  private initBoss({ bossId, uniqueId }: CannonDungeonInfoResp): void {
    const boss = CannonExtraData.get(bossId);
    if (boss) layers.fish()?.addFishToUi({}, uniqueId, 0, 0, 0, boss.fishType, 0, [], 0);
  }

  /** The rows rise like steps, the first boss at their foot. */
  private addIncomeRow({ bossId, income }: CannonBossInfo, index: number): void {
    const row = this.bossEarning.addChild(this.earningPre.instantiate()).component(BossIncome);
    const { display } = CannonExtraUtil.getBossConfigByID(bossId);
    // With a row height of 40, index 2 lands at x -30 and y 80.
    row.node.setPosition(-ROW_INDENT * index, row.node.height * index);
    if (display) void this.spawn(display, { parent: row.portrait });
    row.show(income);
  }

  private showHp(remainHp: number): void {
    const { totalHp } = this._data;
    const hp = Math.max(0, remainHp);
    // A total of zero gives an empty bar instead of a division by zero. With 250 left of 1000 the
    // bar stands at 0.25.
    this.bossHpPro.progress = totalHp > 0 ? hp / totalHp : 0;
    this.bossHpLab.string = `${hp}/${totalHp}`;
  }

  private showTime(seconds: number): void {
    this.bossExitTime.string = MathUtil.converSecondTime(seconds, 'm:%s');
  }

  private showGathered(totalAward: number): void {
    this.playerAsset.component(AwardIconComponent).AwardName = MathUtil.addComma(totalAward * PropmultManager.MultRate);
  }

  private takeAward({ type, award, totalAward }: CannonBossAwardResp): void {
    const { bossId } = this._data;
    this.showGathered(totalAward);
    // Kept for leave, which sends it along with the money burst; a mere hit leaves it as it was.
    if (type !== CannonBossAwardType.HIT) this.beaten = CannonExtraData.get(bossId)?.fishType;
    switch (type) {
      case CannonBossAwardType.HIT:
        void this.awards.showWheel(bossId, award * PropmultManager.MultRate);
        return void this.awards.burstCoins();
      case CannonBossAwardType.BOSS_KILL:
        this.showHp(0);
        // The next scene is requested in the callback, so the event's listener decides when the
        // fallen boss makes way.
        events.emit(Event.CANNON_EXTRA_BOSS_DIE, true, () => this.askForScene());
        return void this.awards.burstCoins();
      case CannonBossAwardType.FINAL_KILL:
        return this.showFinalDeath({ bossId, score: totalAward });
    }
  }

  private showFinalDeath(death: BossDeath): void {
    const { dieSpine } = CannonExtraUtil.getBossConfigByID(death.bossId);
    this.showHp(0);
    events.emit(Event.CANNON_EXTRA_BOSS_DIE, false);
    if (dieSpine) void PopLayerManger.popView(dieSpine, death).then(() => this.leave(true, death.score));
  }

  private leave(tellsServer = false, score = 0): void {
    // The death view's promise may resolve after the node is gone; going on would send FINISH and
    // burst the money for a closed panel.
    if (!this.isValid) return;
    if (tellsServer) this.sendOption(CannonBossOption.FINISH);
    if (score > 0) {
      events.emit(ConstantVals.NOTIFY_SHOW_BURSTMONEY, score * PropmultManager.MultRate, this.beaten);
    }
    this.node.destroy();
  }
}
