/*
 * Queues special fish as the server pushes them or a boss warning names them, and shows their tips
 * in order of arrival. A timer looks at the head of the queue twice a second and takes it when no
 * tip holds the lock and the stage is free. The tip gives the lock back through its callback. The
 * tips table from the server decides which pushed kinds count, while warnings go by _lampFish
 * instead. The same pushes also complete steps of the new player's guide.
 */
import { LoginManger } from '@game/client/handle/login/LoginManger';
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { Effect, MusicManger } from '@game/client/util/sound/MusicManger';
import { isStageFree } from '@game/client/util/views/stage';
import { GuideKind } from '@game/common/data/guides';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { SPECIES } from '@game/common/fish/species';
import {
  buildProto,
  CmdCode,
  type GameServerAppearFishResp,
  type GameServerFishTips,
  type GameServerFishTipsProtoResp,
} from '@game/common/proto';
import { clock, events } from '@game/engine';
import { AssetRelease } from '../../fish/factory/AssetRelease';
import type { Fish86EffectView } from '../effects/Fish86EffectView';
import {
  _bigTipsFish,
  _godWarBossTipsFish,
  _lampFish,
  _newFishTips,
  _seasonBossTipsFish,
  _simplyTipsFish,
} from './tipKinds';
import type { FishEnterRoomTips, TipView } from './tipViews';

const { BONUS, CHANGE, TangYuan } = FISHNAMETYPE;
const TICK_SECONDS = 0.5;
const _tipsNodeName = 'BOSSTIPSNODENAME';

/** By the kind of the guide's fish: the step that its coming completes. */
const GUIDE_STEPS: Readonly<Record<number, number | undefined>> = { 21: 4, 23: 6 };
const GUIDE = { type: GuideKind.itemList, stepKind: 1, seconds: 4 };

/** The prefab of a kind's tip, and the name that its node gets, if any. */
function styleOf(kind: number): { path: string; name?: string; isFilledByKind?: boolean } {
  // The first match wins, so a kind that stands in several sets takes the style of the earliest
  // test. What matches none gets the small boss banner.
  if (kind === TangYuan) return { path: 'fish/activity/412/ssyxEnterRoomTips', name: _tipsNodeName };
  if (_newFishTips.has(kind)) return { path: '/fish/game/bonusFishTips/bonusWaringTips' };
  if (_bigTipsFish.has(kind)) return { path: 'fish/fishTips/bigTips/boss_lx', name: _tipsNodeName };
  if (_seasonBossTipsFish.has(kind)) return { path: `fish/fishTips/season/${kind}/${kind}`, name: _tipsNodeName };
  if (_godWarBossTipsFish.has(kind)) return { path: `fish/fishTips/godwar/${kind}/${kind}`, name: _tipsNodeName };
  if (_simplyTipsFish.has(kind)) return { path: 'fish/fishTips/newSimplyTips/simplyWarningTips', isFilledByKind: true };
  return { path: '/UI1/boss_lx_small/boss_lx_small', name: _tipsNodeName };
}

/** Announces the special fish that enter the room, one at a time. */
export class FishTipsScript extends WebsocketComponent {
  private readonly fishTipsMap = new Map<number, GameServerFishTips>();
  /** After a lost line the server pushes the same fish again, and they are no news then. */
  private readonly announced = new Set<number>();
  private readonly _lastFishTypeArray: { fishType: number; fishMultiple: number; since: number }[] = [];
  /**
   * Held from the moment a tip starts to load until it ends, or until it turns out that none was
   * created.
   */
  private _showLock = false;
  private _isFirst89 = true;
  /** The prize fish is announced again only after its end. */
  private _fishBonusDie = true;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_PUSHFISH, buildProto.GameServerAppearFishResp, this.outFish);
    this.listen(CmdCode.GAME_SERVER_FISH_TIPS, buildProto.GameServerFishTipsProtoResp, this.fishTipsConfig);
    this.listen(CmdCode.PRIZE_FISH_FISH_DEAD, null, this.reciveGoldFishDie);
    // A player who was away isn't told that the prize fish has ended. The same fish isn't announced twice anyhow.
    for (const away of [ConstantVals.GAME_USER_ME_SITE_DOWN, ConstantVals.CANNON_IN_EXTRA] as const)
      events.on(away, this.reciveGoldFishDie, this);
    events.on(ConstantVals.NOTIFYBOSSWARNING, this.notifyBossWarning, this);
    this.schedule(this.timer, TICK_SECONDS);
  }

  outFish({ fishInfo }: GameServerAppearFishResp): void {
    for (const { fishid, fishType, fishUid, maxFishMultiple: fishMultiple } of fishInfo) {
      // A fish with a non-zero fishUid gets no tip from here. It can only advance the guide of the
      // user whose id it bears.
      if (this.fishTipsMap.has(fishType) && fishUid === 0 && !this.announced.has(fishid)) {
        // Marked only when it is announced, so a fish pushed before its kind was in the tips table
        // can still be announced by a later push.
        this.announced.add(fishid);
        this.announce(fishType, fishMultiple);
      }
      const step = GUIDE_STEPS[fishType];
      if (step && fishUid === GameUtil.userInfo.dwUserID && this.isNewPlayerGuideFish(fishType))
        void this.completeGuideStep(step);
    }
  }

  fishTipsConfig({ fishTips }: GameServerFishTipsProtoResp): void {
    for (const tip of fishTips) this.fishTipsMap.set(tip.fishType, tip);
  }

  reciveGoldFishDie(): void {
    this._fishBonusDie = true;
  }

  notifyBossWarning(fishType: number): void {
    // The order matters little for other kinds, but for BONUS the first check uses up its one
    // permission even when the second turns the kind away.
    if (!this.checkFirstFish89(fishType) || !_lampFish.has(fishType)) return;
    // A warning carries no multiple, so the species' listed worth stands in, or 0 for an unknown
    // kind.
    this.announce(fishType, SPECIES.get(fishType)?.worth ?? 0);
  }

  private announce(fishType: number, fishMultiple: number): void {
    this._lastFishTypeArray.push({ fishType, fishMultiple, since: clock.elapsed() });
  }

  /**
   * Asking changes the answer: BONUS passes once, and every later call with it returns false.
   */
  checkFirstFish89(kind: number): boolean {
    if (kind !== BONUS) return true;
    const isFirst = this._isFirst89;
    this._isFirst89 = false;
    return isFirst;
  }

  /**
   * Kind and step are not matched with each other here. Kind 21 passes during step 6 as well, and
   * completeGuideStep then stops because its own step is 4.
   */
  isNewPlayerGuideFish(kind: number): boolean {
    const { bNewPlayerGuide, nNewPlayerGuideTypeID: step } = GameUtil.globalDataInfo;
    return (
      bNewPlayerGuide &&
      kind in GUIDE_STEPS &&
      GameUtil.getCurGuideType() === GUIDE.type &&
      Object.values(GUIDE_STEPS).includes(step)
    );
  }

  timer(): void {
    const [next] = this._lastFishTypeArray;
    // The head is only looked at until the stage is free. It keeps its place, and later fish wait
    // behind it.
    if (this._showLock || !next || !isStageFree(next.since)) return;
    this._lastFishTypeArray.shift();
    void this.addTips(next.fishType, next.fishMultiple);
  }

  async addTips(kind: number, multiple: number): Promise<void> {
    // The entry has already left the queue, so a tip refused here is dropped and not tried again.
    if (GameUtil.userInfo.CannonExtra || (kind === BONUS && !this._fishBonusDie)) return;
    if (kind === BONUS) this._fishBonusDie = false;
    // Taken before the prefab loads. Otherwise the timer could start the next tip half a second
    // later, while this one is still on its way.
    this._showLock = true;
    const unlock = () => void (this._showLock = false);
    const tip = await (kind === CHANGE ? this.showGoddess(unlock) : this.showBanner(kind, multiple, unlock));
    // Without a view nobody would call `unlock`, and the queue would stand still from then on.
    if (!tip) unlock();
  }

  private showGoddess(onEnd: () => void): Promise<unknown> {
    return this.spawnScript<Fish86EffectView>('/UI1/change_appear/change', 'Fish86EffectView', {
      setup(view) {
        // Keeps the kind retained for as long as the view lives. The release hangs on its
        // destruction, so it also happens when the view goes early.
        AssetRelease.instance.addRetainFish(CHANGE);
        view.whenDestroyed(() => AssetRelease.instance.delRetainFish(CHANGE));
        view.call = onEnd;
        void view.setAwardInfo();
      },
    });
  }

  private showBanner(fishType: number, multiple: number, callBack: () => void): Promise<unknown> {
    // `naming` holds the name or nothing at all, so a style without one passes no name on.
    const { path, isFilledByKind, ...naming } = styleOf(fishType);
    return this.spawnScript<TipView>(path, 'TipView', {
      ...naming,
      setup(view) {
        // Kind, multiple and callback are set before `init` runs, so that it finds them in place.
        Object.assign(view, { fishType, multiple, callBack });
        if (isFilledByKind) void (view as FishEnterRoomTips).init(fishType);
        MusicManger.playEffectById(Effect.BOSSTIPS);
      },
    });
  }

  private async completeGuideStep(step: number): Promise<void> {
    await this.wait(GUIDE.seconds);
    // The player may have gone on by himself.
    if (GameUtil.globalDataInfo.nNewPlayerGuideTypeID !== step) return;
    // Reports the finished step and then opens the next, so step 4 leads to 5.
    GameUtil.onSendNewPlayerGuideDone(GUIDE.stepKind, step);
    LoginManger.onDealNewPlayerGuide(step + 1);
  }
}
