import { BOSS_SPECIES } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { gold } from '../core/markup';
import { Timers } from '../core/Timers';
import { file, SCENE_FORMATIONS } from './formations';
import type { Room } from './Room';
import { Stock } from './Stock';

/** The course of one scene, in seconds from its first wave. */
export const SCRIPT = { files: [25, 130], boss: 60, alarm: 170, sceneChange: 180 };
/** The sea wave that sweeps the old scene away. Clients drop whatever is pushed while it rolls. */
export const WAVE_SECONDS = 4;
/** Ordinary fish need about this long to swim into sight, so they start before a formation is over. */
const OVERLAP_SECONDS = 11;
/** With fewer fish than this a formation is spent. A bomb can do that in its first second. */
const SPENT_BELOW = 8;
const TICK_MS = 600;

/** Decides what swims in a room and when: waves of schools, a boss, then a new scene that a formation opens. */
export class Director {
  private phase: 'stopped' | 'waves' | 'sceneChange' | 'formation' = 'stopped';
  private readonly timers: Timers;
  private readonly stock: Stock;
  private scene: number;

  constructor(private readonly room: Room) {
    this.timers = new Timers(room.world);
    this.stock = new Stock(room);
    this.scene = room.world.dice.integer(0, 11);
  }

  get isChangingScene(): boolean {
    return this.phase === 'sceneChange';
  }

  get isInFormation(): boolean {
    return this.phase === 'formation' || this.isChangingScene;
  }

  /** A player has sat down, or is back after a time in which pushes went past him. His sea is full at once. */
  greet(awaySince = -Infinity): void {
    const { sea, humans, world } = this.room;
    if (world.options.director === false) return;
    sea.markMissed(awaySince);
    const isUnwatched = humans.length === 1 && sea.fishInCommon.length === 0;
    if (this.phase === 'stopped' || (this.isInFormation && isUnwatched)) this.beginWaves();
    if (this.phase === 'waves') this.stock.fill();
  }

  stop(): void {
    this.phase = 'stopped';
    this.timers.cancelAll();
    this.room.sea.clear();
  }

  /** Sweeps the sea and opens the next scene. */
  changeScene(): void {
    const { spawner, world } = this.room;
    this.stop();
    this.phase = 'sceneChange';
    const formation = SCENE_FORMATIONS[++this.scene % SCENE_FORMATIONS.length](world.dice);
    spawner.releaseFormation(CmdCode.GAMESERVER_PUSHCHANGESCENE, formation, WAVE_SECONDS);
    this.at(WAVE_SECONDS, () => this.watchFormation());
    this.at(WAVE_SECONDS + formation.seconds - OVERLAP_SECONDS, () => this.beginWaves());
  }

  private watchFormation(): void {
    this.phase = 'formation';
    this.timers.every(TICK_MS, () => this.room.sea.fish.length < SPENT_BELOW && this.beginWaves());
  }

  private beginWaves(): void {
    const { spawner, world } = this.room;
    this.phase = 'waves';
    this.timers.cancelAll();
    this.timers.every(TICK_MS, () => this.stock.replenish());
    for (const second of SCRIPT.files) {
      this.at(second, () => spawner.releaseFormation(CmdCode.GAMESERVER_PUSHFISHONEARRAY, file(world.dice)));
    }
    this.at(SCRIPT.boss, () => this.callBoss());
    this.at(SCRIPT.alarm, () => this.soundAlarm());
    this.at(SCRIPT.sceneChange, () => this.changeScene());
  }

  private callBoss(): void {
    const { kind, name, worth } = BOSS_SPECIES[this.scene % BOSS_SPECIES.length];
    const msgContent = `${gold(`BOSS ${name}`)} 来袭！捕获可得 ${gold(`${worth}倍`)} 奖励！`;
    for (const { player } of this.room.humans) {
      player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgContent });
    }
    this.room.spawner.releaseBoss(kind);
  }

  private soundAlarm(): void {
    this.room.broadcast(CmdCode.GAMESERVER_ALARM_CHANGESCENE, buildProto.GameServerChangeSceneAlarmResp, {
      leftTimeSeconds: SCRIPT.sceneChange - SCRIPT.alarm,
    });
  }

  private at(seconds: number, cue: () => void): void {
    this.timers.after(seconds * 1000, cue);
  }
}
