/*
 * Plays the show that follows a server message about a full energy: a figure eats, leftovers may
 * fall, and a wheel shows the score. The listener set in onLoad leads to onBoom, which stores the
 * score and the peel count, brings the eater and awaits its meal before it calls afterEating. The
 * scattering booms then drop pieces, let them lie and call showWheel, while the peach goes
 * straight to it. Both fields are read long after the message came, so they pass from step to step
 * through the component and not as arguments.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals, PauseFishRunType } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MathUtil } from '@game/client/util/MathUtil';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { boomFolderOf, EAT_SECONDS, STUN_SECONDS } from '@game/common/data/energyPlays';
import { score } from '@game/common/data/props';
import { buildProto, CmdCode, type XunGuaEnergyBoomResp } from '@game/common/proto';
import { range } from '@game/common/range';
import { events, type Node, type Point, Prefab, Skeleton } from '@game/engine';
import { winUntilShown } from '../effect/coin/winUntilShown';
import type { CatchRecord } from '../effect/wheel/TurntableUtil';
import { BulletCollisionData } from '../fish/collision/CollisionData';
import type { Fish } from '../fish/Fish';
import { BossDieSkillScore } from '../fishKinds/BossDieSkillScore';
import { layers } from '../layers';

/**
 * The farthest a piece falls from its prefab's own position, to either side and up or down.
 */
const SPREAD = { x: 600, y: 225 };
/**
 * Seven coins half a second apart take 3.5 seconds to spill.
 */
const COINS = { count: 7, seconds: 0.5 };
const MEAL_SOUND = 'fish/game/specialPlay/energy/meal';
const { PEEL } = PauseFishRunType;

/** The show for a full energy: a figure eats, and a wheel tells the score. Its node stands in the middle of the sea. */
abstract class EnergyBoom extends WebsocketComponent {
  protected abstract readonly boomCmd: number;
  protected abstract readonly mouseUrl: string;
  protected abstract readonly eatAnimation: string;
  protected abstract readonly wheel: { fishType: number; extra?: CatchRecord };

  protected _score = 0;
  protected _peelCount = 0;
  /** Tell what a boom has paid that no wheel has shown yet. */
  private readonly untold: (() => void)[] = [];
  /**
   * True from the spawning of an eater until its meal ends.
   */
  private _isPlayMouseEff = false;

  override onLoad(): void {
    this.listen(this.boomCmd, buildProto.XunGuaEnergyBoomResp, this.onBoom);
  }

  /**
   * Clears the flag along with the children, so that a show cut short can't block the next one
   * after the component is enabled again.
   */
  override onDisable(): void {
    for (const child of this.node.children) child.destroy();
    this._isPlayMouseEff = false;
  }

  /**
   * Runs once the eater is gone. An implementation has to end in showWheel, which tells the wins
   * that are still waiting.
   */
  protected abstract afterEating(): unknown;

  protected async eat(eater: Node): Promise<void> {
    MusicManger.playEffectAt(MEAL_SOUND);
    await eater.get('eff', Skeleton).perform(this.eatAnimation);
  }

  protected showWheel(): void {
    const { fishType, extra } = this.wheel;
    const [at, { chairId }] = [ConstantVals.TURNTABLE_BOTTOMPOS, GameUtil.userInfo];
    // splice empties the list as it hands it over, so a win told here isn't told again by the next
    // wheel.
    for (const noteShown of this.untold.splice(0)) noteShown();
    void layers.wheels()?.createZhuanPan(this._score, fishType, at, null, chairId, false, extra);
  }

  private async onBoom({ score: won, guapi }: XunGuaEnergyBoomResp): Promise<void> {
    this._score = won;
    this.untold.push(winUntilShown(this, [score(won)]));
    this._peelCount = guapi;
    // A boom that comes during a meal adds its win and renews the fields, but brings no second
    // eater. The flag is set before the first await, or two quick messages would both get past
    // this check.
    if (this._isPlayMouseEff) return;
    this._isPlayMouseEff = true;
    const eater = await this.spawn(this.mouseUrl);
    if (eater) await this.eat(eater);
    // Cleared before the check below, so that an eater that failed to load doesn't shut out later
    // booms.
    this._isPlayMouseEff = false;
    // Covers an eater that didn't load as well as one destroyed during its meal, as onDisable
    // does. Neither goes on to the leftovers or the wheel.
    if (!eater?.isValid) return;
    eater.destroy();
    this.afterEating();
  }
}

/** A boom whose leftovers fall on the sea and stun the fish beneath them. */
abstract class ScatteringBoom extends EnergyBoom {
  protected abstract readonly peelUrl: string;
  protected abstract readonly radius: number;
  protected readonly dizziness = `${boomFolderOf(401)}/dizziness`;

  /** The ids of the fish that are stunned. */
  private readonly _fishState = new Set<number>();

  protected async afterEating(): Promise<void> {
    const peel = await this.load(this.peelUrl, Prefab);
    // The component may have gone while the prefab loaded, and then there is no node to add pieces
    // to.
    if (!peel || !this.isValid) return;
    // The range includes both ends: a count of 3 runs over 1, 2 and 3 and gives three pieces.
    const pieces = range(1, this._peelCount).map(() => this.node.addChild(peel.instantiate()));
    for (const piece of pieces) {
      piece.x += MathUtil.getRandomArbitrary(-SPREAD.x, SPREAD.x);
      piece.y += MathUtil.getRandomArbitrary(-SPREAD.y, SPREAD.y);
    }
    await this.letLie(pieces);
    // The wheel is asked for once the stun time is over, and the pieces are cleared without
    // waiting for it to finish.
    this.showWheel();
    for (const piece of pieces) piece.destroy();
  }

  /**
   * A piece that hits a fish vanishes at once, and the others lie for the whole stun time.
   * Subclasses may replace this, but must return only when the wheel may come.
   */
  protected async letLie(pieces: readonly Node[]): Promise<void> {
    for (const piece of pieces) if (this.strike(piece.worldPosition)) piece.destroy();
    await this.wait(STUN_SECONDS);
  }

  /** Tells whether a fish was there. */
  protected strike(at: Point): boolean {
    // Tests the piece like a bullet of the own seat, with the radius of the boom, and takes the
    // first fish touched.
    const { chairId } = GameUtil.userInfo;
    const bulletCollisionType = BulletCollisionData.getCurrentType(chairId);
    const touched: Fish[] = [];
    layers
      .fish()
      ?.getFishHitTestList(touched, { bulletId: 1, bulletRadius: this.radius, bulletCollisionType, chairId }, at);
    if (touched.length === 0) return false;
    // Neither show is awaited, so the remaining pieces strike without delay. Coins spill for a
    // fish that is already stunned too: two peels on one fish give 14 coins.
    void this.stun(touched[0]);
    void this.spillCoins(touched[0].node.worldPosition, chairId);
    return true;
  }

  private async stun(fish: Fish): Promise<void> {
    // Fish objects are used again for other fish, so the id is kept from before the wait and
    // compared after it.
    const { fishId } = fish;
    // A second hit neither lengthens the stun nor adds another mark.
    if (this._fishState.has(fishId)) return;
    this._fishState.add(fishId);
    fish.operationFishMove(true, PEEL);
    const mark = await this.spawn(this.dizziness, { at: this.node.fromWorld(fish.node.worldPosition), zIndex: 1 });
    await this.wait(STUN_SECONDS);
    this._fishState.delete(fishId);
    // If the object stands for another fish by now, that one must not be released from a hold that
    // wasn't its own.
    if (fish.isStill(fishId)) fish.operationFishMove(false, PEEL);
    mark?.destroy();
  }

  private async spillCoins(from: Point, chairId: number): Promise<void> {
    for (let coin = 0; coin < COINS.count; coin++) {
      // Waiting comes first, so the first coin shows half a second after the hit.
      await this.wait(COINS.seconds);
      events.emit(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN, from, chairId, 1);
    }
  }
}

export class WartermelonSkillControl extends ScatteringBoom {
  protected readonly boomCmd = CmdCode.XUN_GUA_ENERGY_BOOM;
  protected readonly mouseUrl = `${boomFolderOf(401)}/watermelon_mouse`;
  protected readonly eatAnimation = 'cangshu';
  protected readonly peelUrl = `${boomFolderOf(401)}/peel2`;
  protected readonly radius = ConstantVals.BulletRadius[111];
  protected readonly wheel = { fishType: 111, extra: { GetBean: 1 } };
}

export class BannanPlaySkillControl extends ScatteringBoom {
  protected readonly boomCmd = CmdCode.JRJL_ENERGY_BOOM;
  protected readonly mouseUrl = `${boomFolderOf(406)}/watermelon_mouse`;
  protected readonly eatAnimation = 'monkey';
  protected readonly peelUrl = `${boomFolderOf(406)}/peel2`;
  protected readonly radius = ConstantVals.BulletRadius[130];
  protected readonly wheel = { fishType: 130 };
}

/** Turns the fish into snowmen for a while. */
export class SnowMonsterSkillControl extends ScatteringBoom {
  protected readonly boomCmd = CmdCode.XWZJ_ENERGY_BOOM;
  protected readonly mouseUrl = `${boomFolderOf(411)}/watermelon_mouse`;
  protected readonly eatAnimation = 'fish140skill';
  protected readonly peelUrl = `${boomFolderOf(411)}/peel3`;
  protected readonly radius = ConstantVals.BulletRadius[411];
  protected readonly wheel = { fishType: 140 };

  /**
   * Snowmen go to the places of fish, and one without a place stays where the scattering put it.
   * Unlike peels they remain after a hit, as they have to cover the hidden fish.
   */
  protected override async letLie(snowmen: readonly Node[]): Promise<void> {
    const places = MathUtil.rankArray(layers.fish()?.getFishWorldPostion() ?? []);
    snowmen.forEach((snowman, index) => {
      if (places[index]) snowman.position = this.node.fromWorld(places[index]);
      // Strikes from the new place, and before the fish are held and hidden below.
      this.strike(snowman.worldPosition);
    });
    this.setSnowedIn(true);
    await this.wait(STUN_SECONDS);
    this.setSnowedIn(false);
  }

  /**
   * Holds and hides the fish, or undoes both. The release must name the same reason as the hold,
   * since a fish moves again only when its last reason is gone.
   */
  private setSnowedIn(value: boolean): void {
    events.emit(ConstantVals.OPERATION_ALL_FISH_RUNING, { value, type: PEEL });
    layers.fish()?.setFishActiveByState(!value);
  }
}

/** Leaves nothing over: the score counts up while the peach is eaten. */
export class PeachSkillControl extends EnergyBoom {
  protected readonly boomCmd = CmdCode.CNHK_ENERGY_BOOM;
  protected readonly mouseUrl = `${boomFolderOf(413)}/peach_eff`;
  protected readonly eatAnimation = 'animation';
  protected readonly wheel = { fishType: 167 };

  protected override async eat(eater: Node): Promise<void> {
    const place = { parent: eater, at: { x: 0, y: -ConstantVals.SCREENHEIGHT / 4 } };
    const counter = await this.spawnScript('Game/fish/bossDieSkillScore', BossDieSkillScore, place);
    // The count ends three quarters of a second before EAT_SECONDS is up.
    if (counter) counter.Score = { fishScore: this._score * PropmultManager.MultRate, time: EAT_SECONDS - 0.75 };
    // The eater may have been destroyed while the counter loaded.
    if (eater.isValid) await super.eat(eater);
  }

  protected afterEating(): void {
    this.showWheel();
  }
}
