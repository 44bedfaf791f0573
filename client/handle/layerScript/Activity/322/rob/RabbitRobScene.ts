/*
 * Runs one rob from its first page to its result. The page data goes into the shared rob object,
 * whose watchers fill the labels, while the server's answers to shots and hits keep it up to date.
 * The countdown, the last bullet, the player's exit or an answer without a rob leads to
 * backToLayer, which stops the shooting, reports the end and waits for the info answer. Then the
 * result is shown if anything was won, and realOver closes the view; onDestroy opens the
 * activity's main view again.
 */
import { SLOWEST_ANSWER_SECONDS } from '@game/common/slowestAnswer';
import { onceSettled } from '@game/client/net/unlessAnswered';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { banBackKey } from '@game/client/util/gameutil/banBackKey';
import { GameUtil } from '@game/client/util/GameUtil';
import { toFixed2 } from '@game/client/util/pure/durations';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { quickenHall } from '@game/client/util/quickenHall';
import { closeViews, open } from '@game/client/util/shorthands';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { PopDataLayer } from '@game/client/util/views/PopDataLayer';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode, type DefendRabbitRobPage, type DefendRabbitRobResp } from '@game/common/proto';
import { appState, bind, events, Label, Node, Prefab, scenes } from '@game/engine';
import { purple, RabbitEvent, RabbitViewConstants } from '../RabbitConfig';
import { RabbitSecUpdater } from '../RabbitTimer';
import { RabbitTips } from '../RabbitTips';
import { RabbitBoomEffect } from './RabbitBoomEffect';
import { RabbitCannonBulletLayer } from './RabbitCannonBulletLayer';
import { RabbitRobSceneData } from './RabbitSceneData';

const NO_ROB = 500;
const rob = RabbitRobSceneData.data;

/** A rob: some bullets and some seconds against another player's rabbit. */
export class RabbitRobScene extends WebsocketComponent {
  scoreLabel = bind(Label);
  bulletLabel = bind(Label);
  cannonMultiLabel = bind(Label);
  timeLeftLabel = bind(Label);
  totalWinLabel = bind(Label);
  tikectLabel = bind(Label);
  nameLabel = bind(Label);
  overTag = bind(Node);
  coinBoomPrefab = bind(Prefab);
  coinLayer = bind(Node);
  shooting = bind(RabbitCannonBulletLayer);

  private ended = false;
  private secondsLeft = 0;
  private bursts!: MyNodePool;
  private canvas: Node | null = null;

  override onLoad(): void {
    this.canvas = scenes.canvas;
    banBackKey(this);
    quickenHall(this);
    this.bursts = new MyNodePool({ prefab: this.coinBoomPrefab, initSize: 1, maxSize: 5 });
    // The watchers are in place before setData below fills in the first page, so that its values
    // reach the labels.
    this.watchRob();
    this.listen(CmdCode.DEFEND_RABBIT_FIRE, buildProto.DefendRabbitFireResp, ({ leftBullet, totalScore }) => {
      rob.bulletCount = leftBullet;
      rob.score = totalScore;
    });
    this.listen(CmdCode.DEFEND_RABBIT_CATCHED, buildProto.DefendRabbitRobResp, this.onHit);
    this.listen(CmdCode.DEFEND_RABBIT_ROBING_INFO, buildProto.DefendRabbitRobingPageResp, ({ code, pageInfo }) =>
      code === NO_ROB || !pageInfo ? this.backToLayer() : this.setData(pageInfo),
    );
    events.on(ConstantVals.DRAGONTREASURERESULTCLOSE, this.realOver, this);
    events.on(ConstantVals.UPDATEUSERINFO, this.showPurse, this);
    events.on(RabbitEvent.RabbitBomCoin, this.RabbitBomCoin, this);
    // Back in the app, the page is asked for again, and its answer replaces the local seconds and
    // counts with the server's.
    appState.on('show', () => this.sendLoginMsg(CmdCode.DEFEND_RABBIT_ROBING_INFO), this);
    this.setData(PopDataLayer.of(this, RabbitViewConstants.RobScene).data);
  }

  /** Above the hall's other views, which may open while the clock runs. */
  override start(): void {
    if (this.node.parent) this.node.parent.parent = this.canvas;
  }

  override onDestroy(): void {
    this.bursts.destroy();
    RabbitSecUpdater.removeForTarget(this);
    // If the canvas kept from onLoad is no longer valid, there is nothing left to open the
    // activity's main view on.
    if (!this.canvas?.isValid) return;
    open(ViewConstantVals.ACTIVITY_322);
    // An active list of rob records fetches them anew on this event.
    events.emit(RabbitEvent.BackFromRobScene);
  }

  setData(page: DefendRabbitRobPage): void {
    const { totalScore: score, bulletCount, cannonMulti, totalTicket, totalWin, beRobedUser } = page;
    Object.assign(rob, {
      score,
      bulletCount,
      cannonMulti,
      totalTicket,
      totalWinScore: totalWin,
      robbedName: beRobedUser,
    });
    this.overTag.active = false;
    this.showTime(page.leftSec);
    // setData runs again with each info answer that has a page, so the old countdown is taken off
    // first; two of them would lower the seconds by two per tick.
    RabbitSecUpdater.removeForTarget(this);
    RabbitSecUpdater.put(this.countDown, this);
  }

  RabbitBomCoin(amount: number): void {
    const burst = this.coinLayer.addChild(this.bursts.get());
    void burst.component(RabbitBoomEffect).setData(amount, () => this.bursts.put(burst));
  }

  cBack(): void {
    const tips = this.node.get('tips', RabbitTips);
    tips.node.active = true;
    tips.setData({ str: purple('确定要退出掠夺吗?'), confirm: () => this.backToLayer() });
  }

  backToLayer(): void {
    // Several paths lead here and the first one wins. The info request sent below can itself be
    // answered with NO_ROB, which calls this method again; without the guard that would report the
    // end and ask once more.
    if (this.ended) return;
    this.ended = true;
    this.node.get('tips').active = false;
    this.shooting.ceaseFire();
    RabbitSecUpdater.removeForTarget(this);
    // The server answers in order: the last hits first, then this.
    onceSettled(CmdCode.DEFEND_RABBIT_ROBING_INFO, SLOWEST_ANSWER_SECONDS, () => this.isValid && this.showResult());
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_GAME_END);
    this.sendLoginMsg(CmdCode.DEFEND_RABBIT_ROBING_INFO);
  }

  private showResult(): void {
    // A total of 0 has no result to show, so the view closes straight away.
    if (rob.totalWinScore === 0) this.realOver();
    else this.robOver();
  }

  robOver(): void {
    this.overTag.active = true;
    const itemList = [{ itemId: ConstantVals.PROPDATA_LUCKYSCORE, itemCount: rob.totalWinScore }];
    // The result's end closes this view, also if the result doesn't load.
    void PopLayerManger.popView(ViewConstantVals.DRAGONTREASURERESULT, { topLayer: true, itemList }).then(
      () => this.isValid && this.realOver(),
    );
  }

  realOver(): void {
    closeViews(RabbitViewConstants.RobScene);
    GameUtil.queryLoginScore();
  }

  private watchRob(): void {
    // robbedName is text and can't be multiplied by a rate, so it has a watcher of its own below.
    const show = (key: Exclude<keyof typeof rob, 'robbedName'>, label: Label, rate = 1) =>
      RabbitRobSceneData.watch(key, value => (label.string = String(value * rate)), this);
    show('bulletCount', this.bulletLabel);
    show('cannonMulti', this.cannonMultiLabel, PropmultManager.MultRate);
    show('totalTicket', this.tikectLabel);
    show('score', this.scoreLabel, PropmultManager.MultRate);
    show('totalWinScore', this.totalWinLabel, PropmultManager.MultRate);
    RabbitRobSceneData.watch('robbedName', name => (this.nameLabel.string = `${name}的玉兔`), this);
  }

  private showPurse(): void {
    rob.score = GameUtil.userInfo.serverScore;
    rob.totalTicket = GameUtil.userInfo.giftCount;
  }

  private showTime(seconds: number): void {
    this.secondsLeft = seconds;
    // 125 seconds give the parts 2 and 5, one on each side of the underscore.
    this.timeLeftLabel.string = `${toFixed2(Math.floor(seconds / 60))}_${toFixed2(seconds % 60)}`;
  }

  private countDown(): void {
    // The end comes one tick after 0 is shown: from 1, the first tick shows 0 and the second calls
    // backToLayer.
    if (this.secondsLeft > 0) this.showTime(this.secondsLeft - 1);
    else this.backToLayer();
  }

  private onHit({ totalScore, totalWin, winScore }: DefendRabbitRobResp): void {
    rob.score = totalScore;
    rob.totalWinScore = totalWin;
    // A hit that wins nothing makes no sound here; its burst with the amount 0 already came from
    // the bullet layer's event.
    if (winScore > 0) {
      MusicManger.playEffectById(Effect.FISHDIECOIN);
      this.RabbitBomCoin(winScore);
    }
    // With a count of 0 and one bullet still flying the rob goes on, as that bullet may yet win
    // something.
    if (rob.bulletCount === 0 && this.shooting.bullets.length === 0) this.backToLayer();
  }
}
