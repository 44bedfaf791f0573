import { BOSS_SPECIES, speciesOf } from '@game/common/fish/species';
import { buildProto, CmdCode } from '@game/common/proto';
import { gold } from '../core/markup';
import { Timers } from '../core/Timers';
import { SCENE_FORMATIONS } from './formations';
import type { Room } from './Room';
import { isOrdinary } from './RoomRules';
import type { Seat } from './Seat';
import { Stock } from './Stock';

/** The course of one scene, in seconds from its first wave. */
export const SCRIPT = { files: [25, 130], guests: [12, 40, 85, 110, 145], boss: 60, alarm: 170, sceneChange: 180 };
/** While the scene waits for a player's fight, a guest comes so often. */
const OVERTIME_GUEST_SECONDS = 30;
/** How long the wave rolls that sweeps the old scene away. Clients drop everything that is pushed meanwhile. */
export const WAVE_SECONDS = 4;
/** Ordinary fish need about so long to swim into sight, so they start before a formation is over. */
const OVERLAP_SECONDS = 11;
/** A formation with fewer fish than this is over. A bomb can bring that about in its first second. */
const SPENT_BELOW = 8;
const TICK_MS = 600;
/** How many small fish wind through the waves in a file. */
const FILE_LENGTH = 14;
const USUAL_BOSSES = BOSS_SPECIES.map(({ kind }) => kind);

/** Decides what swims in a room and when: waves of schools, guests, a boss, then a new scene that a formation opens. */
export class Director {
  private phase: 'stopped' | 'waves' | 'sceneChange' | 'formation' = 'stopped';
  private readonly timers: Timers;
  private readonly stock: Stock;
  private scene: number;
  private isAlarmed = false;

  constructor(private readonly room: Room) {
    this.timers = new Timers(room.world);
    this.stock = new Stock(room);
    this.scene = room.world.dice.integer(0, 11);
  }

  get isChangingScene(): boolean {
    return this.phase === 'sceneChange';
  }

  /** Whether a wave rolls or is announced. It would take along what comes now. */
  get isSweeping(): boolean {
    return this.isChangingScene || (this.phase === 'waves' && this.isAlarmed);
  }

  get isInFormation(): boolean {
    return this.phase === 'formation' || this.isChangingScene;
  }

  /** Whether skills are refused now: they would find no fish, or be cut short by the wave. */
  get barsSkills(): boolean {
    return this.isInFormation || this.isSweeping;
  }

  /** Whether one of these players would lose something with the sea: what he has summoned, or is in the middle of. */
  isSeaNeededBy(...seats: (Seat | undefined)[]): boolean {
    const { sea } = this.room;
    const isBound = (seat?: Seat) => seat && (seat.rights.isAnyInUse || seat.holds.needSea);
    return seats.some(isBound) || this.wouldLoseGuests(sea.fish.some(fish => fish.onHit));
  }

  /** Whether a pirate ship may not come. It drives away what players fight or have called, except bosses that swim. */
  get barsShip(): boolean {
    const { sea, spawner } = this.room;
    const isAnyFought = sea.fish.some(fish => fish.onHit || spawner.isStanding(fish));
    return this.wouldLoseGuests(isAnyFought, true);
  }

  private wouldLoseGuests(waits: boolean, bossesReturn = false): boolean {
    const ending = { waits, bossesReturn };
    this.room.world.hooks.emit('sceneEnding', this.room, ending);
    return ending.waits;
  }

  private get hasFormations(): boolean {
    return this.room.kind.waves?.hasFormations?.(this.room) ?? true;
  }

  /**
   * Shows the sea to a player who has sat down, is back at a screen without fish, or has missed fish since a certain
   * time. His sea is full at once.
   */
  greet(seat: Seat, awaySince = -Infinity): void {
    const { kind, spawner, world } = this.room;
    spawner.show(seat, awaySince);
    if (kind.loneBoss) return this.callLoneBoss();
    if (world.options.director === false) return;
    if (this.phase === 'stopped') this.beginWaves();
    if (this.phase === 'waves') this.stock.fill();
  }

  /** Lets the boss of a boss room in, if the rules name one and he isn't there. It is called when a fight begins. */
  callLoneBoss(): void {
    const { kind, sea, spawner } = this.room;
    const call = sea.fish.length === 0 && kind.loneBoss?.(this.room);
    if (call) spawner.releaseBoss({ ...call, isStanding: true });
  }

  stop(): void {
    this.phase = 'stopped';
    this.timers.cancelAll();
    this.room.spawner.stop();
  }

  /** Sweeps the sea and opens the next scene. */
  changeScene(): void {
    const { sea, spawner, world, humans } = this.room;
    this.stop();
    sea.clear();
    this.phase = 'sceneChange';
    // A player in a boss instance goes on firing.
    for (const seat of humans) if (!seat.instance) seat.holds.take('wave');
    const formation = SCENE_FORMATIONS[++this.scene % SCENE_FORMATIONS.length](world.dice);
    spawner.releaseFormation(formation, WAVE_SECONDS);
    this.at(WAVE_SECONDS, () => {
      this.watchFormation();
      for (const seat of this.room.humans) seat.holds.release('wave');
    });
    this.at(WAVE_SECONDS + formation.seconds - OVERLAP_SECONDS, () => this.beginWaves());
  }

  callBoss(): void {
    const bosses = this.room.kind.waves?.bosses ?? USUAL_BOSSES;
    if (bosses.length === 0) return;
    const { kind, name, worth } = speciesOf(bosses[this.scene % bosses.length]);
    const msgContent = `${gold(`BOSS ${name}`)} 来袭！捕获可得 ${gold(`${worth}倍`)} 奖励！`;
    for (const { player } of this.room.humans) {
      player.push(CmdCode.PAO_MA_DENG_MESSAGE, buildProto.BroadcastMessage, { msgContent });
    }
    this.room.world.rooms.guests.release(this.room, kind);
  }

  private watchFormation(): void {
    this.phase = 'formation';
    this.timers.every(TICK_MS, () => this.room.sea.fish.length < SPENT_BELOW && this.beginWaves());
  }

  private beginWaves(): void {
    const { room } = this;
    this.phase = 'waves';
    this.isAlarmed = false;
    this.timers.cancelAll();
    this.timers.every(TICK_MS, () => room.sea.frozenMs === 0 && this.stock.replenish());
    for (const second of SCRIPT.files) this.at(second, () => this.hasFormations && this.sendFile());
    for (const second of SCRIPT.guests) this.at(second, () => room.world.rooms.guests.sendNext(room));
    this.at(SCRIPT.boss, () => this.callBoss());
    this.at(SCRIPT.alarm, () => this.endScene());
  }

  private sendFile(): void {
    const { spawner, world } = this.room;
    const species = speciesOf(world.dice.integer(1, 5));
    spawner.releaseFile({ species, speed: species.speed, count: FILE_LENGTH });
  }

  private endScene(overtime = 0): void {
    const { room } = this;
    const warning = SCRIPT.sceneChange - SCRIPT.alarm;
    if (this.isSeaNeededBy(...room.seats)) {
      // In a room where only a season's fish come, the scene might wait for the next guest for ever.
      const isGuestDue = overtime % OVERTIME_GUEST_SECONDS === 0 && isOrdinary(room.kind);
      if (isGuestDue) room.world.rooms.guests.sendNext(room);
      return this.at(1, () => this.endScene(overtime + 1));
    }
    if (this.hasFormations) this.soundAlarm(warning);
    this.at(warning, () => (this.hasFormations ? this.changeScene() : this.repeatScene()));
  }

  private repeatScene(): void {
    this.scene++;
    this.beginWaves();
  }

  private soundAlarm(leftTimeSeconds: number): void {
    this.isAlarmed = true;
    this.room.broadcast(CmdCode.GAMESERVER_ALARM_CHANGESCENE, buildProto.GameServerChangeSceneAlarmResp, {
      leftTimeSeconds,
    });
  }

  /** Calls the cue after so many seconds. If the sea is frozen then, the cue waits, since nothing enters it. */
  private at(seconds: number, cue: () => void): void {
    const { sea } = this.room;
    this.timers.after(seconds * 1000, () => (sea.frozenMs > 0 ? this.at(sea.frozenMs / 1000, cue) : cue()));
  }
}
