/*
 * Opens the windows that follow a notable catch, plays them, and then runs the callbacks through
 * which the caller pays or goes on. A show method asks the stage for a prefab, fills in its view
 * and leaves the end to an animation or to the view's own callback. Burst money and very good push
 * each other out of one slot, while the goddess scene turns later ones away. The mermaid reels
 * lead on to burst money, to the callbacks or, for the other seat, to a wheel. onLoad must run
 * first, since it binds the events and settles the wheel positions.
 */
import { Fish86EffectView } from '@game/client/handle/Game/fishKinds/effects/Fish86EffectView';
import { FishMermaidEffectView } from '@game/client/handle/Game/fishKinds/effects/FishMermaidEffectView';
import { JingShiFishEffectView } from '@game/client/handle/Game/fishKinds/effects/JingShiFishEffectView';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { holdStage } from '@game/client/util/views/stage';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { act, Animation, events, type Node, type Point, WORLD_CENTRE } from '@game/engine';
import { winRed100ExportData } from '../winRed100/winRed100ExportData';
import { BigWinView } from './bigWin/BigWinView';
import { BurstMoneyView } from './bigWin/BurstMoneyView';
import { VeryGoodTipsView } from './bigWin/VeryGoodTipsView';
import { landAllWithoutCoins } from './coin/pendingGains';
import { DeathEffects } from './special/DeathEffects';
import * as lists from './special/effectLists';
import { showKillTip } from './special/killTip';
import { callEach, type ShowCall, ShowStage } from './special/ShowStage';

/**
 * In seconds, like the delays below. The wait comes before the window is opened, so a view already
 * in the shared slot keeps its place until then.
 */
const VERY_GOOD_DELAY = 0.5;
/** How long stopped reels stay to be read. */
const REELS_REST = 0.4;
/**
 * The banner is opened and closed by this name, so both uses must agree.
 */
const DRAGON_BANNER = 'otherDragonTreasureName';
/** Shots that were on their way when the other player's treasure hunt began must not close its banner. */
const DRAGON_BANNER_GRACE = 1;

/**
 * Both reel methods take the same arguments, which lets one pass its whole list on to the other.
 */
type ReelArguments = Parameters<SpecialEffectLayerScript['showOtherMermaidEffectView']>;

/** The award details of the red-packet room stand where the other player's banners do. */
const { hideDetial } = winRed100ExportData.Func;

/** Dresses a fish's death and announces big catches. It decides nothing: every score is handed in. */
export class SpecialEffectLayerScript extends DeathEffects {
  /** Where the seats' wheels stand. */
  static TOP: Point = { x: 323, y: 461 };
  /**
   * Holds only until onLoad, which replaces it with the second entry of `p_zpPos` if there is one.
   */
  static BOTTOM: Point = { x: 803, y: 200 };

  /** The top seat's wheel, then the bottom seat's. */
  p_zpPos: Point[] = [];
  p_otherMermaidPos: Point = { x: 280, y: 480 };
  p_otherdragonTreasurerPos: Point = { x: 280, y: 520 };

  /**
   * The layer is handed over as a function, so its lookup can wait until a show needs it.
   */
  private readonly stage = new ShowStage(() => this._windowEffectLayer);
  /** Burst money and very good share one place. */
  private _burstAndVery: Node | null = null;
  /**
   * Never cleared: whether a goddess scene is still playing is told by the node's `isValid`.
   */
  private _changENode: Node | null = null;

  private get _windowEffectLayer(): Node {
    return this.container('WINDOWEFFECTLAYER');
  }

  /**
   * A missing entry in `p_zpPos` falls back to the static default. The result also goes to
   * ConstantVals, where the wheel layer reads it and compares heights to tell the seats apart.
   */
  override onLoad(): void {
    super.onLoad();
    const [top = SpecialEffectLayerScript.TOP, bottom = SpecialEffectLayerScript.BOTTOM] = this.p_zpPos;
    SpecialEffectLayerScript.TOP = ConstantVals.TURNTABLE_TOPPOS = top;
    SpecialEffectLayerScript.BOTTOM = ConstantVals.TURNTABLE_BOTTOMPOS = bottom;
    events.on(
      ConstantVals.NOTIFY_SHOW_BURSTMONEY,
      (score: number, fishType?: number) =>
        holdStage(this, this.showBurstMoney(score, null, null, null, false, fishType)),
      this,
    );
    // The event puts `force` second, the method fourth, after two callbacks that an event cannot
    // supply.
    events.on(
      ConstantVals.NOTIFY_SHOW_VERYGOOD,
      (score: number, force?: boolean, fishType?: number) =>
        holdStage(this, this.showVeryGoodView(score, null, null, force, fishType)),
      this,
    );
    // The won bet borrows the lucky carp's kind but passes no wheel, so the carp's branch at the
    // end calls nothing.
    events.on(
      ConstantVals.NOTIFY_SHOW_LUCKYCARPBUSTRMONEY,
      (score: number) => holdStage(this, this.showBurstMoney(score, null, null, null, true, FISHNAMETYPE.LUCKYCARP)),
      this,
    );
  }

  /**
   * Also decides what follows the mermaid reels: burst money if true, the callbacks if false.
   */
  checkBurstMoneyFish(fishType: number): boolean {
    return lists._burstMoneyArray.has(fishType);
  }

  checkVeryGoodFish(fishType: number): boolean {
    return lists._veryGoodFishArray.has(fishType);
  }

  checkGunLunFish(fishType: number): boolean {
    return lists._gunlunFishArray.has(fishType);
  }

  checkIsVirtPropFish(fishType: number): boolean {
    return lists._virtPropFishArray.has(fishType);
  }

  checkIsUnActFish(fishType: number): boolean {
    return lists._unActArray.has(fishType);
  }

  /**
   * showChangeOrYudiEffect plays the other scene for whatever fails this test, so it expects no
   * third kind.
   */
  checkChangE(fishType: number): boolean {
    return fishType === FISHNAMETYPE.CHANGE;
  }

  checkYuDi(fishType: number): boolean {
    return fishType === FISHNAMETYPE.YUDI;
  }

  checkWorldCup(fishType: number): boolean {
    return fishType === FISHNAMETYPE.WORLDCUP;
  }

  checkFishBossDieTips(fishType: number, userId: number, score: number): boolean {
    return showKillTip(fishType, userId, score);
  }

  /** No coins fly for it: the score is asked for again at its end. Only the lucky carp goes on to its wheel. */
  async showBurstMoney(
    score: number | string,
    _coins?: ShowCall,
    _effect?: ShowCall,
    wheel?: ShowCall,
    isBigSmall = false,
    fishType = 0,
  ): Promise<void> {
    // Written as a negated comparison so that a text that is no number, which gives NaN, is
    // refused along with zero and negatives. A numeric text such as '12345' passes.
    if (!(Number(score) > 0)) return;
    const path = `/UI1/x1/riches/${isBigSmall ? 'riches_bidaxiao' : 'riches'}`;
    const node = await this.stage.open(path, {
      name: 'burstMoneyName',
      zIndex: lists._effectChildZindex.burstMoney,
      // The slot is taken here, when the new node exists, so the view on show is not pushed out
      // while this one is still loading.
      setup: node => {
        this.takeBigWinSlot(node);
        Object.assign(node.component(BurstMoneyView), { score, fishType });
      },
    });
    const view = node?.getComponent(BurstMoneyView);
    if (!view) return;
    view.callBack = () => {
      if (fishType === FISHNAMETYPE.LUCKYCARP) wheel?.();
      landAllWithoutCoins();
      GameUtil.queryUserScore();
      view.node.destroy();
    };
    // The callback is set before the animation starts, because the end of the show runs it: first
    // the carp's wheel, then the pending gains, then the score query.
    view.playAnim();
    MusicManger.playEffectById(Effect.BAOFULE);
  }

  /**
   * The wheel argument is accepted but not used. A score of 0.5 is refused here although burst
   * money would take it; `force` lets any score through and turns the view into a congratulation.
   */
  async showVeryGoodView(
    score: number | string,
    onEnd?: ShowCall,
    _wheel?: ShowCall,
    force = false,
    fishType = 0,
  ): Promise<void> {
    if (!force && !(Number(score) >= 1)) return;
    await this.wait(VERY_GOOD_DELAY);
    const node = await this.stage.open('/UI1/excellent/excellent', {
      name: 'veryGoodName',
      // The callback is part of the setup, so a view that is pushed out early can still call
      // `onEnd`.
      setup: node => {
        this.takeBigWinSlot(node);
        Object.assign(node.component(VeryGoodTipsView), {
          score,
          fishType,
          isShowCongratulation: force,
          callBack() {
            onEnd?.();
            node.destroy();
          },
        });
      },
    });
    if (!node) return;
    node.component(VeryGoodTipsView).playAnim();
    MusicManger.playEffectById(Effect.VERYGOOD);
  }

  /**
   * Handles the player's own seat and passes other seats on. If the reels cannot be opened, the
   * callbacks still run, so the catch is paid without its show.
   */
  async showMermaidEffectView(...args: ReelArguments): Promise<void> {
    const [chairId, fishType, score, _cannonMultiple, coins, effect, wheel, deathMultiple] = args;
    if (!GameUtil.isMyChair(chairId)) return this.showOtherMermaidEffectView(...args);
    const reels = await this.openReels('hdjl', 'mermaidName', WORLD_CENTRE, deathMultiple);
    if (!reels) return callEach(effect, coins, wheel);
    MusicManger.playEffectById(Effect.STARTGUNLUN);
    await this.spin(reels);
    // Burst money is not awaited, so the kill tip below comes up alongside it and not after it.
    if (this.checkBurstMoneyFish(fishType)) void this.showBurstMoney(score, coins, effect, wheel, false, fishType);
    else callEach(effect, coins, wheel);
    this.checkFishBossDieTips(fishType, GameUtil.userInfo.dwUserID, score);
  }

  /** Shows the other seat's reels in a banner, and then its wheel. */
  async showOtherMermaidEffectView(
    chairId: number,
    fishType: number,
    _score: number,
    _cannonMultiple: number,
    _coins: ShowCall,
    _effect: ShowCall,
    _wheel: ShowCall,
    deathMultiple: number,
    wheelScore: number,
  ): Promise<void> {
    if (fishType !== FISHNAMETYPE.MERMAID) return;
    const reels = await this.openReels('hdjl_other_player', 'otherMermaidName', this.p_otherMermaidPos, deathMultiple);
    if (!reels) return;
    // Done only once the banner is open, since both use the same place.
    hideDetial();
    await this.spin(reels);
    // The wheel layer listens for this event and places the wheel by the chair. It gets the wheel
    // score; the catch score is not used for this seat.
    events.emit(ConstantVals.NOTIFY_SHOW_TURNTABLE, wheelScore, fishType, chairId);
  }

  /** Plays one such scene at a time. Another fish that is caught meanwhile only pays. */
  async showChangeOrYudiEffect(chairId: number, fishType: number, score: number, ...calls: ShowCall[]): Promise<void> {
    // Another seat's catch ends here without running its callbacks.
    if (!GameUtil.isMyChair(chairId)) return;
    const name = this.checkChangE(fishType) ? 'change_dead' : 'yudi_dead';
    const scene = await this.stage.open(`/UI1/${name}/${name}`);
    // Tested after the load, because two catches can be loading together. Nothing is awaited
    // between this test and the assignment below, so only the first scene to arrive is kept; the
    // later one is destroyed and its callbacks run at once.
    if (!scene || this._changENode?.isValid) {
      scene?.destroy();
      return callEach(...calls);
    }
    this._changENode = scene;
    MusicManger.playEffectById(Effect.ZHUANFANLE);
    const panel = scene.get('change_dead_1', Fish86EffectView);
    panel.call = () => {
      callEach(...calls);
      scene.destroy();
    };
    panel.setScore(score);
  }

  async showLandGodEffect(position: Point): Promise<void> {
    const node = await this.stage.open('/Neweff/b5', { at: position });
    // Waits for the animation to finish; a node without one is removed straight away.
    await node?.getComponent(Animation)?.perform();
    node?.destroy();
  }

  async showJingShiFishEffect(score: number, chairId: number): Promise<void> {
    const isMine = GameUtil.isMyChair(chairId);
    // The player's own window stands 140 below the centre at full size, the other seat's up and to
    // the left at 0.6.
    const at = isMine
      ? { x: WORLD_CENTRE.x, y: WORLD_CENTRE.y - 140 }
      : { x: WORLD_CENTRE.x - 260, y: WORLD_CENTRE.y + 186 };
    // A score of 1200 takes the prefab ending in 6, and 999 the one ending in 4.
    const node = await this.stage.open(`/fish/game/effect/jingShiFish/congratulation_jsy_${score >= 1000 ? 6 : 4}`, {
      at,
    });
    if (!node) return;
    node.scale = isMine ? 1 : 0.6;
    const roller = node.get('congratulation_jsy1', JingShiFishEffectView);
    roller.onSetScore(score);
    // The roller decides how long the show lasts; when it is destroyed, the window around it goes
    // too.
    roller.whenDestroyed(() => node.destroy());
  }

  async showOtherDragonTreasure(seconds = 30): Promise<void> {
    // Drops the listener of an earlier banner, which would otherwise close the new one within its
    // grace time.
    events.off(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS, this.closeDragonBanner, this);
    const banner = await this.stage.open('/fish/game/effect/dragonTreasure/dova_other', {
      name: DRAGON_BANNER,
      at: this.p_otherdragonTreasurerPos,
    });
    if (!banner) return;
    banner.children[0]?.getComponent(Animation)?.play();
    // Runs beside the grace delay below and removes the banner by itself if no close event comes.
    banner.run(act.sequence(act.delay(seconds), act.destroySelf()));
    hideDetial();
    await banner.perform(act.delay(DRAGON_BANNER_GRACE));
    // Listening starts only now, so close events from the first second are lost and not kept for
    // later.
    events.once(ConstantVals.DRAGONTREASURER_CLOSE_OTHERTIPS, this.closeDragonBanner, this);
  }

  private closeDragonBanner(): void {
    this.stage.close(DRAGON_BANNER);
  }

  /** The view that gives way still pays what it owes, or its win would never reach the seat. */
  private readonly takeBigWinSlot = (node: Node): void => {
    // The new node is stored before the old view finishes, so whatever that view's callback sets
    // off already finds the slot changed.
    const shown = this._burstAndVery;
    this._burstAndVery = node;
    shown?.getComponent(BigWinView)?.finish();
    shown?.destroy();
  };

  /**
   * Pads to one digit for each of three reels: 7 becomes 0, 0, 7 and 100 stays 1, 0, 0. A longer
   * number is not cut. The digits are set during setup, before the animation starts.
   */
  private openReels(prefab: string, name: string, at: Point, multiple: number): Promise<Node | null> {
    const digits = [...String(multiple).padStart(3, '0')];
    const setup = (node: Node) => (node.component(FishMermaidEffectView).scoreArray = digits);
    return this.stage.open(`/UI1/animation_hdjl/${prefab}`, { name, at, setup });
  }

  /**
   * Callers go on only after the reels have stopped, rested and been removed, so what follows does
   * not cover them.
   */
  private async spin(reels: Node): Promise<void> {
    await reels.component(Animation).perform();
    await this.wait(REELS_REST);
    reels.destroy();
  }
}
