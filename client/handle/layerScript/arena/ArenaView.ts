/*
 * Follows one arena attempt from the room's messages: it shows score and bullets, places the
 * prizes along a bar and claims them as the score passes their thresholds. The prize answer sets
 * up the state, and shots and catches then update it. When the bullets reach zero, the own fire is
 * banned and a poll waits for the last bullets in flight before the end animation plays and the
 * game connection closes. A reconnection asks for the prize state again and lets the ending start
 * afresh.
 */
import { banOwnFire } from '@game/client/handle/Game/fishKinds/banOwnFire';
import { layers } from '@game/client/handle/Game/layers';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { open } from '@game/client/util/shorthands';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { ViewConstantVals as Views } from '@game/client/util/views/ViewConstantVals';
import { buildProto, CmdCode } from '@game/common/proto';
import type * as Proto from '@game/common/proto';
import { act, bind, events, Label, Node, ProgressBar } from '@game/engine';
import { ArenaGameAwardView } from './ArenaGameAwardView';

const MARKER = '/fish/arena/award';
const FEW_BULLETS = 500;
const HIDE_GAIN = 2;
/**
 * Both coordinates are measured from the middle of the screen, so with a width of 1000 the x would
 * be 184 - 500 = -316.
 */
const OWN_PANEL = { x: 184 - ConstantVals.SCREENWIDTH / 2, y: 38 - ConstantVals.SCREENHEIGHT / 2 };
const RISE = act.parallel(act.moveTo(1, { x: 0, y: 0 }), act.scaleTo(1, 1.8));
const GO_HOME = act.parallel(act.moveTo(0.8, OWN_PANEL), act.scaleTo(0.8, 0.01));

/**
 * The highest threshold, but at least 1. That keeps an empty prize list from giving minus infinity
 * and the divisions by it from meeting zero.
 */
const topOf = (prizes: Proto.ArenaPrize[]) => Math.max(1, ...prizes.map(({ integral }) => integral));

/** Rides on the arena's room: score, bullets, the bar of prizes, and the end of the attempt. */
export class ArenaView extends WebsocketComponent {
  progressBar = bind(ProgressBar);
  scoreLabel = bind(Label);
  bulletLabel = bind(Label);
  addScore = bind(Label);

  private _maxScore = 0;
  private _myScore = 0;
  /**
   * The thresholds whose markers stand on the bar. A score is compared with these to decide
   * whether to ask for a prize.
   */
  private readonly _score_nodes = new Set<number>();
  /**
   * True until the first prize answer, so the start animation cannot play again after a
   * reconnection.
   */
  private _first = true;
  private isEnding = false;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_ARENAPRIZE, buildProto.GameServerArenaPrizeResp, this.reciveArenaPrize);
    this.listen(CmdCode.GAMESERVER_FISHFIRE, buildProto.GameServerFishFireResp, this.reciveFire);
    this.listen(CmdCode.GAMESERVER_FISHCATCHFISH, buildProto.GameServerFishCatchFishResp, this.reciveCatchFish);
    this.listen(
      CmdCode.GAMESERVER_FISHCATCHSPEFISH,
      buildProto.GameServerFishCatchSpecialFishDeathResp,
      this.reciveCatchSpeFish,
    );
    this.listen(CmdCode.GAMESERVER_ARENATAKE_PRIZE, buildProto.GameServerArenaTakePrizeResp, this.reciveArenaTakePrize);
    events.on(ConstantVals.GAME_USER_ME_SITE_DOWN, this.resume, this);
    this.sendGameMsg(CmdCode.GAMESERVER_ARENAPRIZE);
  }

  /** A seat that was taken again after a reconnection has lost its ban, and the counts may have moved on. */
  private resume(): void {
    // Allows a bullet count of zero to start the ending, with its ban, once more.
    this.isEnding = false;
    if (!this._first) this.sendGameMsg(CmdCode.GAMESERVER_ARENAPRIZE);
  }

  private reciveArenaPrize(resp: Proto.GameServerArenaPrizeResp): void {
    this.checkFirstStart(resp);
    // The maximum has to be known before the score is set, since the bar's progress is the score
    // divided by it.
    this._maxScore = topOf(resp.arenaPrize);
    this.setBulletCount(resp.bullet);
    this.setScore(resp.integral, true);
    void this.setAwardData(resp);
    if (resp.power > 0) open(Views.NORTHSEAMONSTER_POWERTIPS, { power: resp });
  }

  private reciveFire({ bulletCount }: Proto.GameServerFishFireResp): void {
    this.setBulletCount(bulletCount);
  }

  private reciveCatchFish({ integral }: Proto.GameServerFishCatchFishResp): void {
    this.setScore(integral, false);
  }

  private reciveCatchSpeFish({ integral }: Proto.GameServerFishCatchSpecialFishDeathResp): void {
    this.setScore(integral, false);
  }

  private checkFirstStart({ integral, bullet }: Proto.GameServerArenaPrizeResp): void {
    // An attempt is fresh when nothing has been scored and bullets remain. One that is resumed
    // with a score, or has no bullets left, skips the animation.
    if (this._first && integral < 1 && bullet > 0) void PopLayerManger.popView(Views.ARENASTARTANIMVIEW, null, null, 0);
    this._first = false;
  }

  private setBulletCount(count: number): void {
    this.bulletLabel.string = `${count}`;
    this.bulletLabel.node.color = count < FEW_BULLETS ? '#ff0000' : '#00ffff';
    // Zero can be reported more than once, and the flag keeps the ending from being started again.
    if (count !== 0 || this.isEnding) return;
    this.isEnding = true;
    banOwnFire('arena', true);
    // Runs every second until runEndView unschedules itself, because bullets still in flight can
    // raise the score.
    this.schedule(this.runEndView, 1);
  }

  private runEndView(): void {
    // A bullet layer that is not there counts as infinitely many bullets, so the poll goes on
    // instead of ending the attempt.
    if ((layers.bullets()?.bulletCountMy ?? Infinity) >= 1) return;
    this.unschedule(this.runEndView);
    const leave = () => {
      banOwnFire('arena', true);
      WebSocketUtil.closeGameSocket();
    };
    // The end animation receives this function as its data and calls it when it has played out.
    void PopLayerManger.popView(Views.ARENAENDANIMVIEW, leave, null, 0);
  }

  private setScore(score: number, isInitial: boolean): void {
    // Messages carry the total and not the gain: going from 120 to 150 shows +30. An equal or
    // lower total updates the label and stops there.
    const gain = score - this._myScore;
    this._myScore = score;
    this.scoreLabel.string = `${score}`;
    if (gain <= 0) return;
    this.addScore.string = `+${gain}`;
    this.addScore.node.active = !isInitial;
    // A new gain restarts the two seconds, so an earlier timer cannot hide it too soon.
    this.unschedule(this.hideGain);
    this.scheduleOnce(this.hideGain, HIDE_GAIN);
    this.showProgress();
    for (const threshold of this._score_nodes) {
      // The request names no threshold. The answer says which prize was paid.
      if (score >= threshold) this.sendGameMsg(CmdCode.GAMESERVER_ARENATAKE_PRIZE);
    }
  }

  private hideGain(): void {
    this.addScore.node.active = false;
  }

  private showProgress(): void {
    this.progressBar.progress = Math.min(1, this._myScore / (this._maxScore || 1));
  }

  private async setAwardData({ arenaPrize }: Proto.GameServerArenaPrizeResp): Promise<void> {
    const bar = this.progressBar.node;
    // setScore returns early when nothing was gained, so the bar is drawn here as well for a
    // maximum that may have changed.
    this.showProgress();
    for (const prize of arenaPrize.toSorted((a, b) => a.integral - b.integral)) {
      const name = `${prize.integral}`;
      // A prize already taken loses the marker that an earlier answer may have placed.
      if (prize.isTake !== 0) {
        bar.child(name)?.destroy();
        continue;
      }
      // The height is the prize's share of the highest threshold: on a bar 400 high, 250 of 1000
      // sits at 100.
      const at = { x: 0, y: (bar.height * prize.integral) / this._maxScore };
      // The threshold serves as the node's name, so a repeated answer finds the marker that is
      // there and keeps it, and a claimed one can be looked up and removed.
      const marker = await this.spawnScript(MARKER, ArenaGameAwardView, { parent: bar, name, at, sameName: 'keep' });
      marker?.show(prize);
      if (marker) this._score_nodes.add(prize.integral);
    }
  }

  private findDataBySocre(score: number, prizes: Proto.ArenaPrize[]): Proto.ArenaPrize | undefined {
    return prizes.find(({ integral }) => integral === score);
  }

  private async reciveArenaTakePrize({
    result,
    integral,
    arenaPrize,
  }: Proto.GameServerArenaTakePrizeResp): Promise<void> {
    // Anything but result 1, or a threshold that is not in the list, ends here without an
    // animation.
    const prize = result === 1 && this.findDataBySocre(integral, arenaPrize);
    if (!prize) return;
    const bar = this.progressBar.node;
    // The flying copy is not a child of the bar, so the bar's own position is added to the height
    // along it.
    const at = { x: bar.x, y: bar.y + (bar.height * integral) / topOf(arenaPrize) };
    const marker = await this.spawnScript(MARKER, ArenaGameAwardView, { at, zIndex: 100 });
    if (!marker) return;
    marker.show(prize);
    marker.p_game_zhizhen.node.active = false;
    // The bar's marker goes once the copy stands in its place, so the prize seems to lift off the
    // bar.
    bar.child(`${integral}`)?.destroy();
    await this.fly(marker.node);
  }

  /**
   * The marker grows on its way to the middle for one second, shines for three, and shrinks into
   * the player's panel in 0.8. The steps are awaited in turn, and the marker is destroyed at the
   * end because nothing else removes it.
   */
  private async fly(marker: Node): Promise<void> {
    await marker.perform(RISE);
    MusicManger.playEffectAt('fish/arena/prize');
    const shine = await this.spawn('/fish/newiconeff/newiconeff', { setup: node => (node.scale = 2) });
    await this.wait(3);
    shine?.destroy();
    await marker.perform(GO_HOME);
    marker.destroy();
  }
}
