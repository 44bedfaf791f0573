/*
 * Plays a running game at random for a span of game-clock time. The loop draws a whim by weight,
 * waits for it, lets a little time pass and checks the log, until the time is up; then it undoes
 * the trouble it made, so that the caller can test a game in normal condition. The whims work at
 * three places: touches on the client, the network between the two sides, and the server's world.
 * The rival is a scripted second player whose presence is kept here between whims.
 */
import { experienceAt } from '@game/common/data/levels';
import { PropId, score } from '@game/common/data/props';
import { CLOSEGAMECODE, decodeFrame } from '@game/common/frame';
import { CmdCode } from '@game/common/proto';
import { appState, clock, log, random, touch } from '@game/engine';
import { middleOf } from '@game/engine/input/hits';
import { type Fault, FAULT_KINDS } from '@game/server/core/Faults';
import { offerBossInstance } from '@game/server/features/room/bossInstance';
import { ScriptedPeer } from '@game/server/testing/ScriptedPeer';
import type { Game } from '../harness';
import { anyPoint, pass, press, stroke, touchables } from './hand';
import { playerOf, RECOVERY_MS, ROOM, stepTowards, visit } from './ways';

/**
 * Taps use finger 0, the default in stroke, so a second touch needs another number to be held at
 * the same time.
 */
const SECOND_FINGER = 1;
const USUAL_LATENCY_MS = 10;
const RIVAL = 'rival';
const VITAL_COMMANDS = [
  CLOSEGAMECODE,
  CmdCode.LOGINSERVER_LOGIN_BYPHONE,
  CmdCode.GAMESERVER_LOGIN_BYPHONE,
  CmdCode.GAMESERVER_ENTERROOM_BYMOBILE,
  CmdCode.GAMESERVER_FISHFIRE,
  CmdCode.GAMESERVER_FISHCATCHFISH,
  CmdCode.GAMESERVER_FISHCHANGECANNON,
];
/** Faults that never happen: each request for a seat is answered, and no stay overtakes the end of the last. */
const NEVER = new Map<number, Fault['kind']>([
  [CmdCode.GAMESERVER_ENTERROOM_BYMOBILE, 'swallow'],
  [CLOSEGAMECODE, 'delay'],
]);

/**
 * The result of act is awaited whatever it is, so a whim may be a plain function or an async one.
 */
interface Whim {
  name: string;
  weight: number;
  act(): unknown;
}

/** A player who touches anything, on a line that does anything, opposite a rival who comes and goes. */
export class Monkey {
  /**
   * Undefined while the rival is away; moveRival goes by this to decide whether he comes or
   * leaves.
   */
  private rival?: ScriptedPeer;
  /**
   * Goes on counting from one visit to the next, so no number is used twice. It stands still while
   * the rival is away, since the optional call then skips its argument too.
   */
  private rivalShots = 0;

  /**
   * The weights add up to 101.7, so a tap comes in about 30 of 100 draws, and a login elsewhere in
   * about one of 500.
   */
  private readonly whims: Whim[] = [
    { name: 'tap', weight: 30, act: () => this.tapAnything(1) },
    { name: 'drum on', weight: 4, act: () => this.tapAnything(3) },
    { name: 'tap two at once', weight: 3, act: () => this.tapTwo() },
    { name: 'drag', weight: 4, act: () => this.dragAnything() },
    { name: 'head for the sea', weight: 16, act: () => stepTowards(this.game, ROOM) },
    { name: 'fire', weight: 24, act: () => this.fire() },
    { name: 'wait', weight: 4, act: () => pass(random.between(500, 4000)) },
    { name: 'back key', weight: 2, act: () => appState.emit('keydown', { key: 'Escape' }) },
    { name: 'look away', weight: 1, act: () => this.lookAway() },
    { name: 'cut', weight: 1.5, act: () => this.cut() },
    { name: 'lag', weight: 1.5, act: () => (this.game.network.latencyMs = random.pick([10, 10, 10, 80, 400, 1200])) },
    { name: 'fault', weight: 5, act: () => this.layFault() },
    { name: 'fortune turns', weight: 0.5, act: () => this.turnFortune() },
    { name: 'logs in elsewhere', weight: 0.2, act: () => this.logInElsewhere() },
    { name: 'boss offer', weight: 1, act: () => this.game.world.rooms.seated.forEach(offerBossInstance) },
    { name: 'rival', weight: 1, act: () => this.moveRival() },
    { name: 'rival fires', weight: 3, act: () => this.rival?.fire(++this.rivalShots) },
  ];

  /** With `activities`, the monkey keeps coming back to them. */
  constructor(
    private readonly game: Game,
    activities: readonly number[] = [],
  ) {
    // Makes the rival's account and hangs up. The account stays in the world, where moveRival
    // later finds it and logs in to it.
    new ScriptedPeer(game.server).register(RIVAL).connection.closed();
    // With weight 12 on top of 101.7, about one draw in ten goes to an activity. An empty list
    // adds no whim, as there would be nothing to pick.
    if (activities.length > 0)
      this.whims.push({ name: 'activity', weight: 12, act: () => visit(game, random.pick(activities)) });
  }

  async play(ms: number): Promise<void> {
    // The end is fixed once, on the game's clock. A whim that has begun is not broken off, so play
    // may run over, by more than a minute if the last whim is a long look away.
    for (const end = clock.now() + ms; clock.now() < end;) {
      const whim = this.game.world.dice.weighted(this.whims);
      log.info(`🐒 ${new Date(clock.now()).toISOString().slice(11, 23)} ${this.game.scene}: ${whim.name}`);
      await whim.act();
      // Some whims take no time themselves. Without this pause the clock would stand still for
      // them, and the client would get no frames in which to react.
      await pass(random.pick([50, 50, 200, 600]));
      // Checked after each whim, so that a complaint can be laid to the whims logged just before
      // it.
      this.game.log.check();
    }
    await this.calmDown();
  }

  /** Mends the line, sends the rival home, and gives the client time to recover. */
  private async calmDown(): Promise<void> {
    const { network, world } = this.game;
    // A cut may last 40 seconds, longer than the recovery below, so the line is mended here and
    // not left to the timer.
    Object.assign(network, { isDown: false, latencyMs: USUAL_LATENCY_MS });
    // A fault that is still waiting for its command would otherwise strike after the play, in the
    // caller's own checks.
    world.faults.clear();
    if (this.rival) this.moveRival();
    await pass(RECOVERY_MS);
  }

  /**
   * A tap may destroy its node, so validity is tested before each further tap. With nothing to
   * touch, the loop ends at once.
   */
  private async tapAnything(times: number): Promise<void> {
    const node = random.pick(touchables());
    for (let taps = 0; node?.isValid && taps < times; taps++) await press(node);
  }

  /**
   * Holds one node with the second finger while the first finger taps another; both picks may be
   * the same node. The point is worked out beforehand, because the tap may remove the held node
   * before the finger lifts.
   */
  private async tapTwo(): Promise<void> {
    const nodes = touchables();
    if (nodes.length === 0) return;
    const [first, second] = [random.pick(nodes), random.pick(nodes)];
    const point = middleOf(second);
    log.info('🐒 holds', second.path);
    touch.start(point, SECOND_FINGER);
    await press(first);
    touch.end(point, SECOND_FINGER);
  }

  /**
   * Starts on a touchable node, or anywhere if there is none, and goes on to two points at random.
   */
  private dragAnything(): Promise<void> {
    const node = random.pick(touchables());
    return stroke([node ? middleOf(node) : anyPoint(), anyPoint(), anyPoint()]);
  }

  /**
   * Holds the finger down for three seconds in all, one at each point. Outside the room this does
   * nothing.
   */
  private async fire(): Promise<void> {
    if (this.game.scene === ROOM) await stroke([anyPoint(), anyPoint(), anyPoint()], 1000);
  }

  /**
   * Time goes on while the app is hidden, and in three of ten cases the connection is lost
   * meanwhile, so that the client comes back to a dead socket.
   */
  private async lookAway(): Promise<void> {
    const ms = random.pick([100, 2000, 2000, 15_000, 70_000]);
    appState.hidden = true;
    if (random.next() < 0.3) this.game.network.sockets.at(-1)?.cut();
    await pass(ms);
    appState.hidden = false;
  }

  /**
   * Returns at once and leaves the mending to a timer, so other whims go on while the line is
   * down. The line goes down before the socket is cut, so that an immediate attempt to reconnect
   * finds it down.
   */
  private cut(): void {
    const { network } = this.game;
    const ms = random.pick([1, 1, 1, 1500, 6000, 40_000]);
    network.isDown = true;
    network.sockets.at(-1)?.cut();
    clock.setTimeout(() => (network.isDown = false), ms);
  }

  /** Half of the faults hit the road to a seat, the others any command that the client has sent so far. */
  private layFault(): void {
    const { network, world } = this.game;
    // As a set, a command sent a thousand times weighs no more than one sent once. Frames that
    // can't be decoded count as command 0.
    const sent = new Set(network.outgoing.map(bytes => decodeFrame(bytes)?.cmd ?? 0));
    // The inner pick chooses one of the two lists, the outer one a command from it.
    const [kind, command] = [random.pick(FAULT_KINDS), random.pick(random.pick([[...sent], VITAL_COMMANDS]))];
    // A forbidden pair is dropped without a new draw, so this whim sometimes does nothing.
    if (NEVER.get(command) === kind) return;
    log.info('🐒 lays', kind, CmdCode[command] ?? command);
    world.faults.add({ kind, command, ms: random.pick([300, 2500, 12_000]) });
  }

  /** Brings the player to the brink of ruin or into the high rooms. The client learns of it when it logs in again. */
  private turnFortune(): void {
    const record = playerOf(this.game)?.record;
    if (!record) return;
    record.props[PropId.SCORE] = random.pick([0, 35, 400, 20_000, 9_000_000]);
    // Experience only rises here: a player beyond the drawn level keeps what he has.
    record.experience = Math.max(record.experience, experienceAt(random.pick([4, 10, 20])));
    this.game.cut();
  }

  /**
   * The peer is made before the sessions are read, so that the last of them can be its own. The
   * player is then logged in there while the client still plays.
   */
  private logInElsewhere(): void {
    const { server, world } = this.game;
    const player = playerOf(this.game);
    const otherDevice = new ScriptedPeer(server);
    const session = [...world.sessions].at(-1);
    if (player && session) world.accounts.logIn(session, player);
    otherDevice.connection.closed();
  }

  /**
   * Comes if away, leaves if present. He gives up his seat before his connection closes.
   */
  private moveRival(): void {
    const { server, world } = this.game;
    const player = world.accounts.find(RIVAL);
    if (this.rival && player) {
      world.rooms.leave(player);
      this.rival.connection.closed();
      this.rival = undefined;
      return;
    }
    // Each arrival brings fresh score to shoot with.
    player?.wallet.give(score(1000));
    this.rival = new ScriptedPeer(server).logIn(RIVAL).enterRoom();
  }
}
