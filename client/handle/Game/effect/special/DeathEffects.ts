/*
 * Dresses a fish's death with effects at the spot where it happens. Callers pass the kind of fish,
 * and the sets and the delay map in effectLists decide whether an effect shows and how long some
 * of them wait. Flashes and lines are reused through BombFlashes and LinePool, which onLoad sets
 * up; before that, asking for them does nothing. GAMESPECIALEFFECTSWITCH stops the effects chosen
 * by kind, but not direct calls for a named flash, a line or loadBomEffect.
 */
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger, type LayerName } from '@game/client/util/GameLayerManger';
import { GameUtil } from '@game/client/util/GameUtil';
import { ONE_ALL_FISH } from '@game/common/fish/kinds';
import { act, bind, bindAll, events, type Node, Particles, type Point, Prefab } from '@game/engine';
import { fishSpecialEffConfig } from '../SpecialEffectLayerConfigData';
import { BombFlashes } from './BombFlashes';
import * as lists from './effectLists';
import { LinePool } from './LinePool';

const STONE_SECONDS = 6;
const COIN_BOMB_SECONDS = 3.5;
const DELAY_CALLBACK_SECONDS = 0.35;

interface LineConfig {
  /** The length of the prefab's picture. */
  spL: number;
  /** Seconds that a line holds. */
  delayT: number;
}

/**
 * The switch is read at each call, so a change to it takes effect with the next death.
 */
const isDue = (list: ReadonlySet<number>, fishType: number) =>
  ConstantVals.GAMESPECIALEFFECTSWITCH && list.has(fishType);

/** The half of the special effect layer that dresses a death where it happens: flashes, bursts, lines and the shake. */
export class DeathEffects extends ResourceKeepComponent {
  /**
   * These numbers are the keys of both line maps, so each kind of line needs its own.
   */
  static readonly SHANDIAN = 1;
  static readonly GREENLINE = 2;
  static readonly YELLOW = 3;
  static readonly RED = 4;

  shanDianPre = bind(Prefab);
  greenlinePre = bind(Prefab);
  yellowlinePre = bind(Prefab);
  redLinePre = bind(Prefab);
  baoZhaPre = bind(Prefab);
  p_blueOrPick = bind(Prefab);
  /** The blasts in order, beginning with "b1". */
  p_fishBom = bindAll(Prefab);
  /**
   * The four line times are read once, in onLoad, and a later change does not reach the lines.
   * p_paopaoT is read at each use.
   */
  p_shanDianPreT = 1;
  p_greenlinePrePreT = 1;
  p_yellowlinePreT = 1;
  p_redLinePreT = 1;
  p_paopaoT = 3.5;

  private readonly _newBomEffectMap = fishSpecialEffConfig;
  private readonly lineConfigMap = new Map<number, LineConfig>();
  private readonly lineMap = new Map<number, LinePool>();
  private flashes?: BombFlashes;

  private get _lightningLayer(): Node {
    return this.container('LIGHTNINGLAYER');
  }

  private get _arrowEffectLayer(): Node {
    return this.container('ARROWLAYER');
  }

  override onLoad(): void {
    this.flashes = new BombFlashes(this.node, this.p_fishBom);
    this.addLineKind(DeathEffects.SHANDIAN, this.shanDianPre, { spL: 994, delayT: this.p_shanDianPreT });
    this.addLineKind(DeathEffects.GREENLINE, this.greenlinePre, { spL: 230, delayT: this.p_greenlinePrePreT });
    this.addLineKind(DeathEffects.YELLOW, this.yellowlinePre, { spL: 230, delayT: this.p_yellowlinePreT });
    this.addLineKind(DeathEffects.RED, this.redLinePre, { spL: 700, delayT: this.p_redLinePreT });
    // Lets other code ask for a flash by its name, without a kind of fish.
    events.on(ConstantVals.NOTIFY_SHOW_CUSTOMBULELIGHTEFFECT, this.showCustomBuleLightEffect, this);
  }

  /**
   * Unlike getDelayTimeByType, this answers false for a kind with no listed delay, where the other
   * gives 0.
   */
  checkIsDelayFish(fishType: number): number | false {
    return lists._delayTimeMap.get(fishType) ?? false;
  }

  getDelayTimeByType(fishType: number): number {
    return lists._delayTimeMap.get(fishType) ?? 0;
  }

  creatDelayTimeFishCb(fishType: number, callback: () => unknown): void {
    // Kind 139 calls back after 5 + 0.35 = 5.35 s, and a kind without a delay after 0.35 s.
    this.scheduleOnce(() => callback(), this.getDelayTimeByType(fishType) + DELAY_CALLBACK_SECONDS);
  }

  /** All that the start of a death brings. */
  checkShowEffect(fishType: number, position: Point, chairId: number): void {
    this.showSceneShake(fishType);
    this.addBaoZha(fishType, position);
    // Only the flashes wait. For kind 111 they come 1.3 s after the shake, for a kind without a
    // delay within this same call.
    this.afterDelayOf(fishType, () => this.showBuleLightEffect(fishType, position, chairId));
  }

  showSceneShake(fishTypeOrSkillId: number): void {
    if (!isDue(lists._sceneShakeMap, fishTypeOrSkillId)) return;
    // The player's own setting can still refuse a shake that the switch and the list allow.
    if (GameUtil.getIsSetOpenByKey(ConstantVals.ZHENPINGSET)) events.emit(ConstantVals.GAME_SCENE_SHAKE);
  }

  addBaoZha(fishType: number, position: Point): void {
    if (lists._burstMoneyArray.has(fishType)) this.createBaoZha(position);
  }

  createBaoZha(position: Point): void {
    if (ConstantVals.GAMESPECIALEFFECTSWITCH) this.node.addChild(this.baoZhaPre.instantiate()).position = position;
  }

  showBuleLightEffect(fishType: number, position: Point, chairId: number): void {
    if (!ConstantVals.GAMESPECIALEFFECTSWITCH) return;
    // A kind may have several flashes, all shown at the same point; one without an entry has none.
    this._newBomEffectMap.get(fishType)?.forEach(bomb => this.showCustomBuleLightEffect(bomb, position, chairId));
  }

  showCustomBuleLightEffect(bomName: string, position: Point, chairId: number): void {
    this.flashes?.show(bomName, position, chairId);
  }

  createStoneEffect(fishType: number, position: Point): void {
    // Tested before the delay, so a switch turned off during the wait does not stop stones already
    // due.
    if (!isDue(lists._stoneEffectFishMap, fishType)) return;
    this.afterDelayOf(fishType, () => this.loadBomEffect('/fish/texiao/stone-beifen', position, STONE_SECONDS));
  }

  createCoinBomEffect(fishType: number, position: Point): void {
    if (isDue(lists._bomCoinEffectFishMap, fishType))
      this.loadBomEffect('/fish/texiao/baozha', position, COIN_BOMB_SECONDS);
  }

  createBluePaoEffect(fishType: number, position: Point): void {
    if (isDue(lists._bluePaoFishMap, fishType))
      this.loadBomEffect('/fish/skill/fishDiePaoPao', position, this.p_paopaoT);
  }

  createGreenPaoEffect(fishType: number, position: Point): void {
    if (isDue(lists._greenPaoFishMap, fishType))
      this.loadBomEffect('/fish/skill/fishDiePaoPao-2', position, this.p_paopaoT);
  }

  loadBomEffect(path: string, position: Point, seconds: number): void {
    void this.spawn(path, {
      at: position,
      // The time runs from the node's setup and not from the call, so a slow load does not shorten
      // the effect.
      setup: node => node.run(act.sequence(act.delay(seconds), act.destroySelf())),
    });
  }

  createSameBombEffect(fishType: number, position: Point): void {
    if (isDue(lists._sameFishMap, fishType))
      void this.scatter(ONE_ALL_FISH.has(fishType) ? 'samePick' : 'sameBlue', position);
  }

  /** The angle is clockwise, in degrees. */
  createLightning(kind: number, from: Point, length: number, angle: number): void {
    const config = this.lineConfigMap.get(kind);
    if (config) this.createLine(kind, from, length, angle, config.spL, config.delayT);
  }

  createLine(
    kind: number,
    from: Point,
    length: number,
    angle: number,
    spriteLength: number,
    holdSeconds: number,
  ): void {
    // The length becomes a stretch of the picture: 497 over a picture of 994 draws the line at
    // scale 0.5.
    this.lineMap.get(kind)?.draw(this._lightningLayer, from, length / spriteLength, angle, holdSeconds);
  }

  /** In a scene without that container the effects stay on this layer. */
  protected container(name: LayerName): Node {
    const layer = GameLayerManger.getLayerForName(name);
    // Looked up and checked at each use, because a container can be destroyed while this layer
    // lives on.
    return layer?.isValid ? layer : this.node;
  }

  private addLineKind(kind: number, prefab: Prefab, config: LineConfig): void {
    this.lineConfigMap.set(kind, config);
    // Each kind has its own pool, since an idle line keeps the picture of the prefab it was made
    // from.
    this.lineMap.set(kind, new LinePool(prefab));
  }

  private afterDelayOf(fishType: number, effect: () => void): void {
    const seconds = this.getDelayTimeByType(fishType);
    // Without a delay the effect runs before this method returns, not on a later tick.
    if (seconds > 0) this.scheduleOnce(effect, seconds);
    else effect();
  }

  private async scatter(picture: string, position: Point): Promise<void> {
    const frame = await this.loadSpriteFrame(`fish/texiao/${picture}`);
    // The layer may have been destroyed while the picture was loading, and a missing picture shows
    // nothing.
    if (!frame || !this.isValid) return;
    const node = this.p_blueOrPick.instantiate();
    node.component(Particles).spriteFrame = frame;
    node.position = position;
    this._arrowEffectLayer.addChild(node);
  }
}
