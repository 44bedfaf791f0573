import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { RACE_LENGTH, SEGMENT_SECONDS, segmentAt, slowed, SPRINT_LENGTH } from '@game/common/data/fishRace';
import { CmdCode } from '@game/common/proto';
import { Animation, bind, bindAll, clamp, events, Node, Prefab } from '@game/engine';
import { RaceEvent } from '../events';
import { MatchFishData } from '../MatchFishData';
import { MatchFishFishView } from './MatchFishFishView';
import { MatchFishSmallMap } from './MatchFishSmallMap';

/** The x of a fish that has not moved yet. */
export const START_X = 170;
/** The camera follows the leader between these distances. */
const [FOLLOW_FROM, FOLLOW_TO] = [530, RACE_LENGTH - 280];
const RUN_OUT_SECONDS = 3;

/** Only so many tiles are laid as the widest screen shows, and they move along with the view by whole steps. */
const SHOWN_TO = 1440;
const STRIPS = { from: -397, step: 130, rows: [320] };
const DOTS = { from: -350, step: 64, rows: [199, 309, 419] };
/** What is too varied for a strip. */
const STRETCHES = { from: -397, step: 1040, rows: [0] };

function tile(parent: Node, prefab: Prefab, { from, step, rows }: typeof STRIPS): void {
  for (const y of rows) {
    for (let x = from; x < SHOWN_TO + step; x += step) parent.addChild(prefab.instantiate()).setPosition(x, y);
  }
}

/** The track and the race's clock. It only plays the plans: the server has decided who wins. */
export class MatcFishBackGroundLayer extends WebsocketComponent {
  /** All that scrolls lies in this node, which moves to the left as the view moves to the right. */
  p_camera = bind(Node);
  p_fish = bindAll(MatchFishFishView);
  p_smallMapNode = bind(MatchFishSmallMap);
  p_bgNode = bind(Node);
  p_pointNode = bind(Node);
  p_stretchNode = bind(Node);
  /** Lies among what scrolls, and stays where it is on the screen. */
  p_lightNode = bind(Node);
  p_winNode = bind(Animation);
  /** The frame that closes around the winner at the line. */
  p_aimNode = bind(Node);
  p_rankLbNode = bindAll(Node);
  strip = bind(Prefab);
  dot = bind(Prefab);
  stretch = bind(Prefab);

  private readonly _race_length = RACE_LENGTH;
  private readonly _sprint_length = SPRINT_LENGTH;
  /** The distance at which a fish stops. */
  private readonly _xStop = RACE_LENGTH + 1000;
  /** How far a place's label runs ahead of its fish. */
  private readonly _rankLbNumber = 130;
  /** The place of arrival that wins. */
  private readonly _firstRank = 0;

  private _race_time = 0;
  /** The segment in force. */
  private _nowDuan = 0;
  /** How far the leader has come. */
  private _fastMaxFishLenght = 0;
  private _stop = true;
  private _matchWin = false;
  private _is_sprint = false;

  override onLoad(): void {
    tile(this.p_bgNode, this.strip, STRIPS);
    tile(this.p_pointNode, this.dot, DOTS);
    tile(this.p_stretchNode, this.stretch, STRETCHES);
    events.on(RaceEvent.NOTIFY_STARTBET, this.reset, this);
    events.on(RaceEvent.NOTIFY_RESETGAMESTATUS, this.reset, this);
    events.on(RaceEvent.NOTIFY_STARTMOVE, () => this.runFrom(0), this);
    events.on(RaceEvent.NOTIFY_JUNMPTO_POS, this.runFrom, this);
    events.on(RaceEvent.NOTIFY_SKILL_CHANGESPEED, this.slowDown, this);
    this.reset();
  }

  override update(dt: number): void {
    if (this._stop) return;
    this._race_time += dt;
    const segment = segmentAt(this._race_time);
    if (segment !== this._nowDuan) for (const fish of this.p_fish) fish.setSpeed(fish.duan[segment - 1] ?? 0);
    this._nowDuan = segment;
    for (const fish of this.p_fish) if (fish.length < this._xStop) fish.length += fish.v * dt;
    for (const fish of this.p_fish) this.show(fish);

    this._fastMaxFishLenght = Math.max(...this.p_fish.map(fish => fish.length));
    this.lookFrom(clamp(this._fastMaxFishLenght, FOLLOW_FROM, FOLLOW_TO) - FOLLOW_FROM);
    if (!this._is_sprint && this._fastMaxFishLenght > this._sprint_length) this.beginSprint();
    const winner = this.p_fish.find(fish => fish.rank === this._firstRank);
    if (!this._matchWin && winner && winner.length > this._race_length) this.finish(winner);
  }

  private lookFrom(x: number): void {
    this.p_camera.x = -x;
    this.p_lightNode.x = x;
    this.p_bgNode.x = x - (x % STRIPS.step);
    this.p_pointNode.x = x - (x % DOTS.step);
    this.p_stretchNode.x = x - (x % STRETCHES.step);
  }

  private show(fish: MatchFishFishView): void {
    fish.node.x = fish.length + START_X;
    fish.runRank = this.p_fish.filter(other => other.length > fish.length).length;
    this.p_smallMapNode.updateSmallMap(fish.fishId, fish.length);
    const label = this.p_rankLbNode[fish.runRank];
    if (!label) return;
    label.active = true;
    label.setPosition(fish.node.x + this._rankLbNumber, fish.node.y);
  }

  private reset(): void {
    this.unschedule(this.endRace);
    this._stop = true;
    this._matchWin = this._is_sprint = false;
    this._race_time = this._nowDuan = 0;
    this.lookFrom(0);
    for (const fish of this.p_fish) fish.backToStart();
    for (const label of this.p_rankLbNode) label.active = false;
    this.p_smallMapNode.resetInfo();
  }

  /** Gives every fish its plan. Without a path it asks for the state, which decides how to go on. */
  private initInfo(): boolean {
    this.reset();
    const path = MatchFishData.MATCHFISH_PATHES;
    if (!path) this.sendGameMsg(CmdCode.SAI_YU_SITDOWN_REQ);
    path?.ids.forEach((number, rank) => {
      const fish = this.p_fish[number - 1];
      fish.rank = rank;
      fish.duan = path.pathes[rank]?.step ?? [];
    });
    return path !== null;
  }

  private runFrom(seconds: number): void {
    if (!this.initInfo()) return;
    this._race_time = seconds;
    for (const fish of this.p_fish) {
      const begun = fish.duan.slice(0, Math.ceil(seconds / SEGMENT_SECONDS));
      fish.length = begun.reduce((sum, speed) => sum + speed * SEGMENT_SECONDS, 0);
    }
    this._stop = false;
    events.emit(RaceEvent.NOTIFY_OPEN_SKILL_USE, true);
  }

  private slowDown(index: number, amount: number): void {
    const fish = this.p_fish[index];
    fish.duan = slowed(fish.duan, this._nowDuan, amount);
  }

  private beginSprint(): void {
    this._is_sprint = true;
    events.emit(RaceEvent.NOTIFY_OPEN_SKILL_USE, false);
  }

  private finish(winner: MatchFishFishView): void {
    this._matchWin = true;
    this.p_winNode.node.active = true;
    this.p_aimNode.position = this.p_winNode.node.fromWorld(winner.node.worldPosition);
    this.p_winNode.play();
    MusicManger.playEffectById(Effect.LTGAMEWINCAMERA);
    for (const fish of this.p_fish) fish.pauseRun();
    this.scheduleOnce(this.endRace, RUN_OUT_SECONDS);
  }

  private endRace(): void {
    this._stop = true;
    MatchFishData.MATCHFISH_PATHES = null;
  }
}
