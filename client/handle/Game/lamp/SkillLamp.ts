/*
 * Stages two shows: the bubble after the player's own lamp, and the alarm and banner before a
 * pirate ship. Both first ask for the boss's description, trying again at short intervals, since
 * it may not be there yet. While the bubble is prepared and shown, the fish layer is told to hold
 * ships back. The alarm silences the background music, which returns when the show ends, fails or
 * is left.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { LocalDataManager } from '@game/client/util/LocalDataManager';
import { Effect } from '@game/client/util/sound/Effect';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { stageFree } from '@game/client/util/views/stage';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { events } from '@game/engine';
import { layers } from '../layers';
import { followSkills } from '../skill/skillPushes';
import { PiratesShipView } from './PiratesShipView';
import { holdShipBack, SkillLowHightsView } from './SkillLowHightsView';

/** How often each show asks again for the boss's description. */
const RETRIES = { bubble: 2, banner: 4 };
const RETRY_SECONDS = 0.5;
const BOSS_MUSIC_AFTER_SECONDS = 2;

/** Shows a summoning: the bubble of the own lamp, and the banner before any pirate ship. */
export class SkillLamp extends WebsocketComponent {
  private _repeateQueryCount = 0;

  override onLoad(): void {
    followSkills(this, [ConstantVals.SKILL_NORMALLAMP], {
      begin: (isOwn, { fishType }) => isOwn && this.startSlotMachine(fishType),
    });
    events.on(ConstantVals.NOTIFYPLAYSHIPANIMATION, this.startBigBossAnimation, this);
  }

  /** The player may leave while the warning holds the music back. */
  override onDestroy(): void {
    letMusicPlay();
  }

  private async startSlotMachine(fishType: number): Promise<void> {
    // The hold starts before the first wait. Every way out without a bubble must release it here;
    // a bubble that opens releases it after its own animation.
    holdShipBack(true);
    if (!(await this.waitFor(() => GameUtil.getBossInfo(), RETRIES.bubble))) return holdShipBack(false);
    MusicManger.playEffectById(Effect.LOWGODLIGHTS);
    events.emit(ConstantVals.GAME_ACTIVITY_LISTVIEW_HIDE, { visible: false });
    const bubble = await this.spawnScript('/Neweff/shendeng/shendeng', SkillLowHightsView, {
      setup: view => (view.fishType = fishType),
    });
    if (!bubble && this.isValid) holdShipBack(false);
  }

  private async startBigBossAnimation(): Promise<void> {
    // Waiting for the stage can outlast this component, hence the check before the alarm starts.
    await stageFree();
    if (!this.isValid) return;
    const ship = await this.waitFor(warnAndAsk, RETRIES.banner);
    // Awards come as one string: "12,34" becomes two ids, and a missing string an empty list.
    const setup = (view: PiratesShipView) => (view.award = ship?.awards?.split(',') ?? []);
    const banner = ship && (await this.spawnScript('/UI1/pirate_boat/pirate_boat1', PiratesShipView, { setup }));
    if (!this.isValid) return;
    // The ship is normally called by the banner at its end. With no description or no banner, the
    // event is sent from here so that the ship still comes.
    if (!banner) {
      if (LocalDataManager.SoundMusic) MusicManger.recoveryBg();
      return void events.emit(ConstantVals.NOTIFYCREATESHIP);
    }
    layers.fish()?.clearAllFishAnimation();
    MusicManger.playEffectById(Effect.SHIPJIEJIE);
    await this.wait(BOSS_MUSIC_AFTER_SECONDS);
    // Playing is allowed again before the boss music is started, since the alarm had stopped it.
    letMusicPlay();
    MusicManger.playBgById(MusicManger.instance.shipBoss);
  }

  /**
   * Asks at once, then waits half a second before each further try. From a count of 0, four
   * retries mean at most five asks over about two seconds.
   */
  private async waitFor<Info>(ask: () => Info | null, retries: number): Promise<Info | null> {
    let info = ask();
    for (; !info && this._repeateQueryCount < retries; info = ask()) {
      this._repeateQueryCount++;
      await this.wait(RETRY_SECONDS);
    }
    if (info) this._repeateQueryCount = 0;
    return info;
  }
}

/**
 * This is passed as the question itself, so the music is stopped and the alarm sounded again on
 * every try, not just the first.
 */
function warnAndAsk() {
  MusicManger.stopBg();
  MusicManger.playEffectById(Effect.YUJING);
  return GameUtil.getBigBossInfo(FISHNAMETYPE.PIRATESSHIP);
}

/** Ends what `stopBg` began, but not the silence that the player's own switch keeps. */
function letMusicPlay(): void {
  MusicManger.instance.isPlayBgmusic = true;
}
