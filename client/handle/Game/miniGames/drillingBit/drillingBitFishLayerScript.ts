/*
 * Leads each seat's drill through catch, landing, shot and payout, with one entry per chair in a
 * shared map. A push from the server starts begin, which mounts the pieces; the own seat then aims
 * and reports its angle, while the other seat waits for a fire message. The end message is held
 * back until a flying drill has blown up. Each wait can outlive its play, so the code after it
 * checks that the map still holds the same entry. Ending a play removes the entry, destroys its
 * nodes and lifts the own seat's bans.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { awaitEnd } from '@game/client/util/lostAnswers';
import { closeViews } from '@game/client/util/shorthands';
import { PopLayerManger } from '@game/client/util/views/PopLayerManger';
import { holdStage } from '@game/client/util/views/stage';
import { ViewConstantVals } from '@game/client/util/views/ViewConstantVals';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIALBULLETID } from '@game/common/ids';
import {
  buildProto,
  CmdCode,
  type DrillFishGameOver,
  type FireDrillResp,
  type UserCatchedDrillFishResp,
} from '@game/common/proto';
import { act, type Component, ease, events, Node, type Point, Prefab } from '@game/engine';
import type { ForChair } from '../../cannon/seatEvents';
import { layers } from '../../layers';
import { holdSeat } from '../TablePlayLayer';
import type { drillingBitCannonScript } from './drillingBitCannonScript';
import type { drillingBitFishStartTips } from './drillingBitFishStartTips';
import type { drillingBitNodeScript } from './drillingBitNodeScript';

const FOLDER = '/fish/game/specialPlay/drillingBitFish/';
const PIECES = { cradle: 'DZ', drill: 'zuantou_node', panel: 'scorePanel', tips: 'drillingBitStartTips' };
const DEATH_SECONDS = 0.4;
const ORIGIN = { x: 0, y: 0 };
const START = { own: { x: 568, y: 80 }, other: { x: 568, y: 600 } };
/**
 * Takes three seconds: 0.5 to grow to 1.4, 1.5 at rest, and 1 to glide to the parent's origin
 * while shrinking to full size.
 */
const LANDING = act.sequence(
  act.scaleTo(0.5, 1.4),
  act.delay(1.5),
  act.parallel(act.moveTo(1, ORIGIN, ease.rateOut(1.5)), act.scaleTo(1, 1)),
);

/** One seat's play, from the catch until the drill has gone. */
interface Play extends UserCatchedDrillFishResp {
  /** All that was made for it. */
  nodes: Node[];
  /**
   * Unset until mount has succeeded, so messages that come during loading have to cope without it.
   */
  _drillingNode?: drillingBitNodeScript;
  _drillingBitCannon?: drillingBitCannonScript;
}

/** The drill's play on both seats: it rises from its fish, lands on the cannon and is fired once. */
export class drillingBitFishLayerScript extends WebsocketComponent {
  /**
   * Keyed by chair. An entry is also the proof that its play is still going on.
   */
  private readonly plays = new Map<number, Play>();
  private drillingLayer?: Node;
  /**
   * Does nothing until the own play begins, so settle may call it at any time.
   */
  private noteOwnEnd = () => {};

  override onLoad(): void {
    this.listen(CmdCode.DRILL_FISH_DEAD, buildProto.UserCatchedDrillFishResp, this.begin);
    this.listen(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillResp, this.otherFired);
    this.listen(CmdCode.DRILL_FISH_OTHER_PLAYER_FIRED_DRILL, buildProto.FireDrillResp, this.otherFired);
    this.listen(CmdCode.DRILL_FISH_GAME_OVER, buildProto.DrillFishGameOver, this.gameOver);
    events.on(ConstantVals.DRILLINGFISHOVER, this.end, this);
    events.on(ConstantVals.CALL_CANNON_DESTORY, this.forget, this);
  }

  private async begin(push: UserCatchedDrillFishResp): Promise<void> {
    const play: Play = { ...push, nodes: [] };
    const isMine = GameUtil.isMyChair(play.chairId);
    // A repeated push is dropped here, before a second set of bans or pieces can arise.
    if (this.plays.has(play.chairId)) return;
    this.plays.set(play.chairId, play);
    // All pieces load at once. One after the other they would come late.
    for (const file of Object.values(PIECES)) void this.load(FOLDER + file, Prefab);
    if (isMine) {
      this.noteOwnEnd = awaitEnd();
      this.setBans(play.chairId, true);
      closeViews(ViewConstantVals.CANNONSELECT);
    }
    await this.wait(DEATH_SECONDS);
    const drill = await this.mount(play);
    if (!drill) return this.abandon(play);
    drill.playDrop();
    // Sent only when there is a drill, so a failed load leaves the cannon in sight.
    events.emit(ConstantVals.CANNON_HIDE, play.chairId);
    await drill.node.perform(LANDING);
    if (isMine) await this.aim(play, drill);
  }

  private setBans(chairId: number, isBanned: boolean): void {
    holdSeat(isBanned);
    events.emit(ConstantVals.CALL_SET_CANNON_MULITPLE_BAN, isBanned);
    events.emit(ConstantVals.CALL_SET_CANNON_SKIN_BAN, isBanned);
    events.emit(ConstantVals.SKILL_BAN_USE, chairId, isBanned);
  }

  private isLive(play: Play): boolean {
    // Compares the object and not just the chair, because a new play may have begun there during a
    // wait.
    return this.isValid && this.plays.get(play.chairId) === play;
  }

  /** The script of a new piece of the play; nothing when it fails to load or the play has ended meanwhile. */
  private async make<Script extends Component>(play: Play, file: string, script: string, parent: Node | null) {
    const prefab = await this.load(FOLDER + file, Prefab);
    // Looks at all of this after the load, since parent and play may both have gone in the
    // meantime.
    if (!prefab || !parent?.isValid || !this.isLive(play)) return undefined;
    const node = parent.addChild(prefab.instantiate());
    // Listed at once, so that end also destroys a piece whose script isn't found.
    play.nodes.push(node);
    return node.getComponent<Script>(script) ?? undefined;
  }

  /** Puts the cradle on the seat's cannon, and the drill where its fish died. */
  private async mount(play: Play): Promise<drillingBitNodeScript | undefined> {
    const { chairId, fishId, duration } = play;
    const sea = layers.fish();
    const barrel = layers.cannons()?.getCannonInfo(chairId)?.node;
    if (!sea || !barrel?.parent || !layers.bullets()) return undefined;
    const { parent, zIndex } = barrel;
    // Asked for before the loading starts; without a known place the drill rises from the sea's
    // origin.
    const fishAt = sea.takePlaceOf(fishId)?.fishPos ?? ORIGIN;
    const pose = { zIndex, angle: GameUtil.isMyChair(chairId) ? -360 : 180 };

    const cradle = await this.make<drillingBitCannonScript>(play, PIECES.cradle, 'drillingBitCannonScript', parent);
    // The cradle is optional and the play goes on without it, whereas a missing drill ends it.
    if (cradle) Object.assign(cradle.node, pose);
    const drill = await this.make<drillingBitNodeScript>(play, PIECES.drill, 'drillingBitNodeScript', parent);
    if (!drill) return undefined;
    // The fish's place belongs to the sea, so it goes through world coordinates into those of the
    // barrel's parent. Scale 0 hides the drill until the landing makes it grow.
    Object.assign(drill.node, pose, { scale: 0, position: parent.fromWorld(sea.node.toWorld(fishAt)) });
    Object.assign(drill, { chairId, overTime: duration });
    drill.sendCatchCallBack = touched => sea.pushCatch(SPECIALBULLETID.drillingBit, touched, chairId);
    Object.assign(play, { _drillingNode: drill, _drillingBitCannon: cradle });
    return drill;
  }

  /** Without its tips the drill goes off at once. */
  private async aim(play: Play, drill: drillingBitNodeScript): Promise<void> {
    const panel = await this.make(play, PIECES.panel, 'drillingBitFishScorePanel', this.node);
    drill.stopDrop();
    play._drillingBitCannon?.playReday();
    const tips = await this.make<drillingBitFishStartTips>(play, PIECES.tips, 'drillingBitFishStartTips', this.node);
    const point = await tips?.awaitAim(play.countdown);
    // The play may have ended while the player was aiming, and then nothing may be fired or sent.
    if (!this.isLive(play)) return;
    tips?.node.destroy();
    // The drill flies before the server answers, and the message carries the angle that it really
    // took.
    const bulletangle = this.fire(play, drill, point);
    const { x: bulletx, y: bullety } = START.own;
    this.sendGameMsg(CmdCode.DRILL_FISH_FIRE_DRILL, buildProto.FireDrillReq, { bulletx, bullety, bulletangle });
    if (panel) panel.node.active = true;
  }

  private otherFired({ chairId, bulletangle }: FireDrillResp): void {
    // The own drill has been fired by aim already, so a message about the own chair changes
    // nothing.
    if (GameUtil.isMyChair(chairId)) return;
    const play = this.plays.get(chairId);
    const drill = play?._drillingNode;
    // A shot without a drill on this screen, say because it is still loading, ends the play
    // instead of waiting for it.
    if (!play || !drill?.isValid) events.emit(ConstantVals.DRILLINGFISHOVER, chairId);
    else if (!drill.isFired) this.fire(play, drill, undefined, bulletangle);
  }

  private fire(play: Play, drill: drillingBitNodeScript, point?: Point, angle?: number): number {
    const { node } = drill;
    // One layer serves both seats and is made with the first shot. If there is no bullet layer,
    // the drill goes under this node.
    this.drillingLayer ??= layers.bullets()?.node.parent?.addChild(new Node('drillingLayer'));
    // Another seat's drill may still be landing on this screen.
    node.stopAllActions();
    // Sets the scale too, since a landing that was cut short may have left it anywhere between 0
    // and 1.4.
    Object.assign(node, { scale: 1, position: GameUtil.isMyChair(play.chairId) ? START.own : START.other });
    node.parent = this.drillingLayer ?? this.node;
    play._drillingBitCannon?.playReday();
    return drill.setInfo(point, angle);
  }

  /** The win is shown once the drill has blown up. One that was never fired goes at once. */
  private gameOver(end: DrillFishGameOver): void {
    const drill = this.plays.get(end.chairId)?._drillingNode;
    if (drill?.isValid && drill.isFired) {
      // Payment waits for the drill's callback, and is skipped if this layer has gone by then.
      drill.overCallBack = () => this.isValid && this.settle(end);
      return;
    }
    this.end(end.chairId);
    this.settle(end);
  }

  private settle({ chairId, totalWinScore, currentScore: score }: DrillFishGameOver): void {
    if (GameUtil.isMyChair(chairId)) {
      // Ends the wait that begin opened, so it belongs to the own seat alone.
      this.noteOwnEnd();
      holdStage(this, PopLayerManger.popView(ViewConstantVals.BIGWINNER, totalWinScore));
      GameUtil.userInfo.lUserScore = score;
    } else events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, totalWinScore, FISHNAMETYPE.DRILLINGBIT, chairId);
    events.emit(ConstantVals.CALL_CANNON_SET_USERINFO, { score, chairId });
  }

  /** Forgets the play of a player who has left: the next one in his chair has no part in the win. */
  private forget({ chairId }: ForChair): void {
    const drill = this.plays.get(chairId)?._drillingNode;
    // Cleared before end destroys the drill, so that no late callback can credit the win to this
    // chair.
    if (drill) drill.overCallBack = null;
    this.end(chairId);
  }

  private abandon(play: Play): void {
    // Goes out as an event, which end hears as well as other listeners. A play that has already
    // been replaced stays silent.
    if (this.isLive(play)) events.emit(ConstantVals.DRILLINGFISHOVER, play.chairId);
  }

  private end(chairId: number): void {
    const play = this.plays.get(chairId);
    if (!play) return;
    // Removed before the nodes go, so waiting code finds the play over. A second call for the
    // chair stops at the check above.
    this.plays.delete(chairId);
    for (const node of play.nodes) node.destroy();
    if (GameUtil.isMyChair(chairId)) this.setBans(chairId, false);
  }
}
