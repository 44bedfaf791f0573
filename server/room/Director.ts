import { BLUE_FISH, GREEN_FISH, ONE_ALL_FISH, RED_FISH } from '@game/common/fish/kinds';
import { BOSS_SPECIES } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { Timers } from '../core/Timers';
import { file, SCENE_FORMATIONS } from './formations';
import type { Room } from './Room';

/** How often each cast of fish is called on, and how many of it the sea may hold before it is passed over. */
const CASTS = [
  { weight: 38, most: 36, kinds: [1, 2, 3, 4, 5] },
  { weight: 26, most: 10, kinds: [6, 7, 8, 9, 10] },
  { weight: 18, most: 5, kinds: [11, 12, 13, 14, 15] },
  { weight: 9, most: 2, kinds: [16, 18, 19, 27, 72, 77] },
  { weight: 4, most: 1, kinds: [21, 23, 24, 68, 74, 75] },
  { weight: 8, most: 3, kinds: [...BLUE_FISH.keys(), ...GREEN_FISH.keys()] },
  { weight: 4, most: 1, kinds: [...RED_FISH.keys(), ...ONE_ALL_FISH.keys()] },
  { weight: 0.5, most: 1, kinds: [28] },
];

/** The course of one scene, in seconds from its first wave. */
export const SCRIPT = { files: [25, 130], boss: 60, alarm: 170, sceneChange: 180 };
/** The sea wave that sweeps the old scene away. Clients drop whatever is pushed while it rolls. */
export const WAVE_SECONDS = 4;
/** Ordinary fish need about this long to swim into sight, so they start before a formation is over. */
const OVERLAP_SECONDS = 11;
const TICK_MS = 600;
/** Few enough that they don't all meet in the middle; the ticks bring the rest. */
const OPENING_SCHOOLS = 6;

/** Decides what swims in a room and when: waves of schools, a boss, then a new scene that a formation opens. */
export class Director {
  private phase: 'stopped' | 'waves' | 'sceneChange' | 'formation' = 'stopped';
  private readonly timers: Timers;
  private scene: number;

  constructor(private readonly room: Room) {
    this.timers = new Timers(room.world);
    this.scene = room.world.dice.integer(0, 11);
  }

  get isChangingScene(): boolean {
    return this.phase === 'sceneChange';
  }

  get isInFormation(): boolean {
    return this.phase === 'formation' || this.isChangingScene;
  }

  /** A player has sat down. He sees only fish that are pushed from now on, so some come at once. */
  greet(): void {
    if (this.room.world.options.director === false) return;
    if (this.phase === 'stopped') this.beginWaves();
    else if (this.phase === 'waves') this.releaseSchools(OPENING_SCHOOLS - 1, CASTS.slice(0, 2));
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
    this.at(WAVE_SECONDS, () => (this.phase = 'formation'));
    this.at(WAVE_SECONDS + formation.seconds - OVERLAP_SECONDS, () => this.beginWaves());
  }

  private beginWaves(): void {
    const { spawner, world } = this.room;
    this.phase = 'waves';
    this.releaseSchools(OPENING_SCHOOLS / 2, CASTS.slice(0, 1));
    this.releaseSchools(OPENING_SCHOOLS / 2, CASTS.slice(1, 4));
    this.timers.every(TICK_MS, () => this.fillUp());
    for (const second of SCRIPT.files) {
      this.at(second, () => spawner.releaseFormation(CmdCode.GAMESERVER_PUSHFISHONEARRAY, file(world.dice)));
    }
    this.at(SCRIPT.boss, () => spawner.releaseBoss(BOSS_SPECIES[this.scene % BOSS_SPECIES.length].kind));
    this.at(SCRIPT.alarm, () => this.soundAlarm());
    this.at(SCRIPT.sceneChange, () => this.changeScene());
  }

  private fillUp(): void {
    const { sea, spawner, world } = this.room;
    const { most, kinds } = world.dice.weighted(CASTS);
    const swimming = sea.fish.filter(fish => fish.track && kinds.includes(fish.species.kind));
    if (swimming.length < most) spawner.releaseSchool(world.dice.pick(kinds));
  }

  private releaseSchools(count: number, casts: typeof CASTS): void {
    const { spawner, world } = this.room;
    for (let i = 0; i < count; i++) spawner.releaseSchool(world.dice.pick(world.dice.weighted(casts).kinds));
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
