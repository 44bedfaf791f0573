import { BOSS_FISH, FISHNAMETYPE, SHIP_SWEEPS_MS } from '@game/common/fish/kinds';
import type { GameServerBossFishInfo as BossConfig } from '@game/common/proto';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { clock, events, WORLD_CENTRE } from '@game/engine';
import type { FishFacts } from '../factory/fishFactory';
import type { FishLayerScript } from '../FishLayerScript';
import { headingInOwnView, inOwnView } from '../ownView';
import { Path } from '../path/Path';
import { setOut } from './arrivals';

const { PIRATESSHIP, GOLDFROG, PIRATES, OCTOPUS, LION, POSEIDON } = FISHNAMETYPE;

/** A boss's configuration may follow its push by this long. */
const CONFIG_GRACE_SECONDS = 0.5;
/** Bosses that are announced before they enter. */
const ANNOUNCED: ReadonlySet<number> = new Set([GOLDFROG, PIRATES, OCTOPUS]);
const ANNOUNCEMENT_SECONDS = 4.5;
/** No push takes longer: a boss that came earlier than this is in the middle of its way. */
const LATE_SECONDS = 3;
const SHIP_EXIT_SECONDS = 3.6;
const CLOCK_RETRY_SECONDS = 1;
const STAGE = { x: WORLD_CENTRE.x + 50, y: WORLD_CENTRE.y };

/** When a boss's life ends, in seconds of the server's clock. */
const endOfLife = (config: BossConfig) => config.createAt / 1000 + config.liveTime + config.extraSecondsToLive;
const serverClock = () => GameUtil.globalDataInfo.timerSyncer;

function secondsLate({ createAt }: BossConfig): number {
  const seconds = (serverClock()?.timestamp() ?? 0) - createAt / 1000 - CONFIG_GRACE_SECONDS;
  return seconds > LATE_SECONDS ? seconds : 0;
}

function pathOfBoss(kind: number, config: BossConfig): Path | null {
  if (!BOSS_FISH.has(kind)) return null;
  if (kind === LION) return Path.createBossWarPath(STAGE, config.liveTime);
  if (kind === POSEIDON) return Path.createWorldBossWarPath(WORLD_CENTRE, config.liveTime);
  const start = inOwnView({ x: config.x, y: config.y });
  return Path.createBossPath(start, headingInOwnView(config.angle, 2 * Math.PI), config.liveTime);
}

/** Brings bosses and the pirate ship into the room, on paths made from their configurations. */
export class BossEntry {
  /** Fish that come later than this stay when the ship drives the others away. */
  sweepsUntil = Infinity;

  private readonly _bossFishConfig = new Map<number, BossConfig>();
  private _isLowHightFishFalg = false;
  private isShipWaiting = false;
  private _shipInfo: { fishId: number; facts: FishFacts } | null = null;

  constructor(private readonly layer: FishLayerScript) {}

  configure(config: BossConfig): void {
    const { bossInfo, bigBossInfo } = GameUtil.globalDataInfo;
    this._bossFishConfig.set(config.fishid, config);
    for (const known of config.isBig ? [bossInfo, bigBossInfo] : [bossInfo]) {
      // The latest description must also be the last entry.
      known.delete(config.fishType);
      known.set(config.fishType, config);
    }
    const ship = this.shipConfig();
    if (ship) events.emit(ConstantVals.REFRESH_BOSS_SHIP_MOVETIME, { moveTime: endOfLife(ship) + SHIP_EXIT_SECONDS });
  }

  /** The next room must not count down by this room's boss. */
  forget(): void {
    GameUtil.globalDataInfo.bossInfo.clear();
    GameUtil.globalDataInfo.bigBossInfo.clear();
  }

  /** A ship that comes while the lamp is lit waits until the lamp is out, whichever player has lit it. */
  setLamp(isLit: boolean): void {
    this._isLowHightFishFalg = isLit;
    if (isLit || !this.isShipWaiting) return;
    this.isShipWaiting = false;
    events.emit(ConstantVals.NOTIFYPLAYSHIPANIMATION);
  }

  announce(fishId: number, facts: FishFacts): void {
    if (facts[2] === PIRATESSHIP) this.sweepsUntil = clock.elapsed() + SHIP_SWEEPS_MS;
    this.layer.laterInThisSea(CONFIG_GRACE_SECONDS, () => {
      const config = this._bossFishConfig.get(fishId);
      if (!config) return;
      const [, , kind] = facts;
      if (kind === PIRATESSHIP) return this.announceShip(config, facts);
      const delay = config.fishOutDelay / 1000 + (ANNOUNCED.has(kind) ? ANNOUNCEMENT_SECONDS : 0);
      this.enterIn(delay - secondsLate(config), config, facts);
    });
  }

  /** Lets a boss enter. If his time has passed already, as behind a hidden page, he starts where he is by now. */
  private enterIn(seconds: number, config: BossConfig, facts: FishFacts): void {
    const beganAt = clock.elapsed() + seconds * 1000;
    this.layer.laterInThisSea(seconds, async () => {
      const toldAt = clock.elapsed();
      const boss = await this.layer.addFishForPathToUi(config.fishid, pathOfBoss(facts[2], config), ...facts);
      if (boss) setOut(this.layer, boss, beganAt, toldAt);
    });
  }

  /** The ship's stay is timed by the server's clock, which gets one more second to answer. */
  launchShip(): void {
    if (!this.shipConfig()) return;
    if (serverClock()?.getData()) this.buildShip();
    else this.layer.laterInThisSea(CLOCK_RETRY_SECONDS, () => this.buildShip());
  }

  private announceShip({ fishid: fishId, fishOutDelay, createAt }: BossConfig, facts: FishFacts): void {
    this._shipInfo = { fishId, facts };
    this.isShipWaiting = this._isLowHightFishFalg;
    if (this.isShipWaiting) return;
    const now = serverClock()?.timestamp();
    const isDue = now !== undefined && (fishOutDelay <= 0 || now * 1000 - createAt > fishOutDelay);
    events.emit(isDue ? ConstantVals.NOTIFYCREATESHIP : ConstantVals.NOTIFYPLAYSHIPANIMATION);
  }

  private buildShip(): void {
    const config = this.shipConfig();
    const now = serverClock()?.timestamp();
    if (!this._shipInfo || !config || now === undefined) return;
    const end = endOfLife(config);
    const path = Path.createBigBossPath(STAGE, end - now - config.fishOutDelay / 1000, end + SHIP_EXIT_SECONDS);
    void this.layer.addFishForPathToUi(config.fishid, path, ...this._shipInfo.facts);
  }

  private shipConfig(): BossConfig | undefined {
    return this._shipInfo ? this._bossFishConfig.get(this._shipInfo.fishId) : undefined;
  }
}
