import { layers } from '@game/client/handle/Game/layers';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { MyNodePool } from '@game/client/util/MyNodePool/MyNodePool';
import { PropmultManager } from '@game/client/util/PropmultManager';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { Animation, bind, events, Label, log, Node, type Point, Prefab, random } from '@game/engine';
import { Coin, type Trail } from './coin/Coin';
import { getCoinCount, getJbpGoldCount, getStartPostionArray, pitchOfCoins, travelSeconds } from './coin/coinMath';
import { DelayedCalls } from './coin/DelayedCalls';
import { FishScoreScript } from './coin/FishScoreScript';
import { goldJourney, goldPlace } from './coin/jackpotGold';
import { holdGain, landAllGains, landGain } from './coin/pendingGains';

const COIN_WAIT = 1;
/** The mode of the coin events in which coins wait before they fly. */
const WAITING = 1;
const LABEL_RISE = 100;
const PRIZE_POOL: Point = { x: 1073, y: 420 };
/** Longer than any show that comes before a catch's coins, and their flight. */
const LONGEST_HOLD = 15;
const NO_FISH = -1;
/** The player's own wins lie over those of the other seat. */
const layerOf = (isMine: boolean) => (isMine ? 1 : 0);

/** Shows what a catch pays: coins that fly to the seat, the amount over the fish, and gold for the prize pool. */
export class CoinLayerSprite extends ResourceKeepComponent {
  coinPreFab = bind(Prefab);
  coinLablePreFab = bind(Prefab);
  gold_jbpPreFab = bind(Prefab);
  /** Where coins land: the other seat's, and the player's own. */
  _endPostion: Record<'top' | 'bottom', Point> = { top: { x: 404, y: 617 }, bottom: { x: 732, y: 24 } };
  gainLabelPos: Point = { x: 850, y: 60 };

  coinPool!: MyNodePool;
  coinLabelPool!: MyNodePool;
  goldPool!: MyNodePool;

  private coins!: Node;
  private labels!: Node;
  private readonly delayed = new DelayedCalls();
  /** Reminders of wins that no show has brought. There are dozens, and each frame looks at the oldest alone. */
  private readonly reminders = new DelayedCalls();
  private gainLabel?: Promise<Node | null>;
  /** No landing sound is playing. */
  private _coinPlayerOver = true;

  private get _cannonLayer() {
    return layers.cannons();
  }

  override onLoad(): void {
    this.coins = this.node.addChild(new Node('coins'));
    this.labels = this.node.addChild(new Node('labels'));
    this.coinPool = this.poolOf(this.coinPreFab, 50);
    this.coinLabelPool = this.poolOf(this.coinLablePreFab, 10);
    this.goldPool = this.poolOf(this.gold_jbpPreFab, 50);
    events.on(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT, this.notifyShowBomCoin, this);
    events.on(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_NO_COIN, this.notifyShowBomCoinNoCoin, this);
    events.on(ConstantVals.NOTIFY_SHOW_BOMCOINEFFECT_TO_TARGETPOS, this.notifyShowBomCoinToTarget, this);
    events.on(ConstantVals.NOTIFY_CLEAN_ALLCOIN, this.cleanAllCoin, this);
  }

  override update(dt: number): void {
    this.delayed.advance(dt);
    this.reminders.advance(dt);
  }

  /**
   * Pays one caught fish; false without a seats layer. Scores are in display units.
   * @param labelScore What the label shows in place of `score`, if above 0.
   * @param animId Shared by the fish of one catch: the seat shows their sum when the first coin lands.
   */
  addCoin(
    fishType: number | null | undefined,
    score: number,
    multiple: number,
    extra: number,
    jackpot: number,
    position: Point,
    chairId: number,
    _isSingle?: boolean,
    _deathMultiple?: number,
    labelScore = 0,
    animId?: number,
    buff = 0,
  ): boolean {
    if (!this._cannonLayer) return false;
    const isMine = GameUtil.isMyChair(chairId);
    const count = getCoinCount(score, multiple);
    const amount = labelScore > 0 ? labelScore : score;
    this.sendCoins(position, this.endOf(chairId), count, chairId, COIN_WAIT, animId);

    const kind = fishType ?? NO_FISH;
    const effects = layers.effects();
    if (!effects?.checkBurstMoneyFish(kind) && !effects?.checkVeryGoodFish(kind)) {
      effects?.createCoinBomEffect(kind, position);
      const label = this.addOneScoreLable(position, isMine, count);
      label.setScore(amount + jackpot - buff, extra, buff);
    }
    this.addJbpYB(jackpot, multiple, position);
    return true;
  }

  /** Keeps the player's own win, in the server's units, off the seat until coins or the end of a show bring it. */
  expectGain(animId: number, chairId: number, score: number, longest = LONGEST_HOLD): void {
    if (score <= 0 || !GameUtil.isMyChair(chairId)) return;
    const gain = holdGain(animId, chairId, score * PropmultManager.MultRate);
    const remind = () => {
      // After a lost line the ids begin anew, and this one may belong to another catch.
      if (GameUtil.getAddScoreAnimInfoById(animId, chairId) !== gain) return;
      log.error('No show has brought a win of', gain.addScore);
      landGain(animId, chairId);
    };
    // A reminder that may take longer would hold back the others in the queue.
    if (longest === LONGEST_HOLD) this.reminders.add(remind, longest);
    else this.scheduleOnce(remind, longest);
  }

  addCoinFuncToList(callback: () => unknown, delay: number): void {
    this.delayed.add(callback, delay);
  }

  /** Shows a gain beside the player's own cannon. */
  async addCaoonScoreLabel(amount: string | number): Promise<void> {
    const node = await (this.gainLabel ??= this.spawn('/Neweff/shuzi-2', { at: this.gainLabelPos }));
    if (!node?.isValid) return;
    const [cannonCoinLb, cannonCoinAnim] = [node.get('num', Label), node.get('num', Animation)];
    cannonCoinLb.string = `+${amount}`;
    cannonCoinAnim.play();
  }

  /** An amount without coins, for the lucky-bag game. */
  addQmfdCoin(score: number, position: Point): void {
    this.addOneScoreLable(position, true, 4).setScore(score, 0, 0, true);
  }

  /** Takes back every coin in flight. Labels and gold finish by themselves. */
  cleanAllCoin(really = true): void {
    if (!really) return;
    this.coinPool.putAllChildrenToPool(this.coins);
    landAllGains();
  }

  private notifyShowBomCoin(score: number, position: Point, chairId: number): void {
    const multiple = this._cannonLayer?.getCannonNumberForChairId(chairId) ?? 0;
    this.addCoin(null, score * PropmultManager.MultRate, multiple, 0, 0, position, chairId);
  }

  private notifyShowBomCoinNoCoin(position: Point, chairId: number, count: number, mode?: number): void {
    this.notifyShowBomCoinToTarget(position, this.endOf(chairId), count, chairId, mode);
  }

  private notifyShowBomCoinToTarget(
    from: Point,
    to: Point,
    count: number,
    chairId = GameUtil.userInfo.chairId,
    mode = WAITING,
  ): void {
    if (this._cannonLayer) this.sendCoins(from, to, count, chairId, mode === WAITING ? COIN_WAIT : 0);
  }

  private endOf(chairId: number): Point {
    return GameUtil.isMyChair(chairId) ? this._endPostion.bottom : this._endPostion.top;
  }

  /** The coins leave one after another, each when the queue behind the fish would have brought it there. */
  private sendCoins(from: Point, to: Point, count: number, chairId: number, wait: number, animId?: number): void {
    const isMine = GameUtil.isMyChair(chairId);
    if (isMine) MusicManger.playEffectById(Effect.FISHDIECOIN, undefined, pitchOfCoins(count));
    const queue = getStartPostionArray(from, to, count);
    // The way bends towards the middle of the sea, so no coin leaves the screen.
    const side = Math.sign((to.x - from.x) * (from.y - to.y)) || 1;
    const trail: Trail = {
      from: { x: from.x, y: from.y },
      to,
      count: queue.length,
      isMine,
      flight: travelSeconds(from, to),
      bow: side * random.between(0.12, 0.24),
      onLand: coin => {
        this.coinPool.put(coin.node);
        if (isMine) this.clink();
        if (animId !== undefined) landGain(animId, chairId);
      },
    };
    queue.forEach((point, place) => this.addOneCoin(trail, place, wait + travelSeconds(point, from)));
  }

  private addOneCoin(trail: Trail, place: number, departure: number): void {
    this.coins.addChild(this.coinPool.get(), layerOf(trail.isMine)).getComponent(Coin)?.launch(trail, place, departure);
  }

  /** Coins that land together make one sound. */
  private clink(): void {
    if (!this._coinPlayerOver) return;
    this._coinPlayerOver = !MusicManger.playEffectById(Effect.COINLUORU, () => (this._coinPlayerOver = true));
  }

  private addOneScoreLable({ x, y }: Point, isMine: boolean, coinCount: number): FishScoreScript {
    const node = this.labels.addChild(this.coinLabelPool.get(), layerOf(isMine));
    node.setPosition(x, y + LABEL_RISE);
    const animation = node.component(Animation);
    animation.setCompleteListener(() => this.coinLabelPool.put(node));
    animation.play();
    const label = node.component(FishScoreScript);
    label.dress(isMine, coinCount);
    return label;
  }

  addJbpYB(jackpot: number, multiple: number, position: Point): void {
    if (jackpot <= 0 || !GameUtil.getFeatureShow('feature_game_prize_pool')) return;
    if (GameUtil.userInfo.level < ConstantVals.UNLOCK_PRIZE_POOL_LEVEL) return;
    const count = getJbpGoldCount(jackpot, multiple);
    const pieces = Array.from({ length: count }, (_, index) => this.addOnegold(goldPlace(position, index, count)));
    void pieces.at(-1)?.then(() => layers.buttons()?.addJBPScore(jackpot));
  }

  private async addOnegold(position: Point): Promise<void> {
    const piece = this.node.addChild(this.goldPool.get());
    piece.position = position;
    piece.scale = 0;
    await piece.perform(goldJourney(PRIZE_POOL));
    this.goldPool.put(piece);
  }

  private poolOf(prefab: Prefab, size: number): MyNodePool {
    const pool = new MyNodePool({ prefab, initSize: size, maxSize: size });
    this.whenDestroyed(() => pool.destroy());
    return pool;
  }
}
