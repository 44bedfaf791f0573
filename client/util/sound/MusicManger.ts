import { assets, audio, AudioClip, host } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { LocalDataManager } from '../LocalDataManager';
import { rnd } from '../math/draws';
import { TRACK_PATHS } from './BgMusic';
import { Effect } from './Effect';
import { EFFECT_PATHS } from './effectPaths';

export { BgMusic } from './BgMusic';
export { Effect };

const ROOM_TRACKS = [2, 4] as const;

/** Plays the background track, effects and guide voices, as far as the player's switches and two gates allow. */
export class MusicManger {
  private static single?: MusicManger;

  bgMusicPath = '';
  /** A track has been started, and no other asked for since. */
  isBgmPlaying = false;
  /** The gates, which features close for a while; the player's switches are asked as well. */
  isPlayBgmusic = LocalDataManager.SoundMusic;
  isPlayEffect = LocalDataManager.SoundEffect;

  /** Null while a room track is still to be drawn. */
  private _bgMusicID: number | null = 1;
  private _guideEffectID = 0;
  private readonly _shipBoss = 5;

  static get instance(): MusicManger {
    return (MusicManger.single ??= new MusicManger());
  }

  /** With `random`, plays one of the room tracks in place of `id`. */
  static playBgById(id: number | null, random = false): void {
    const { instance } = MusicManger;
    instance.isBgmPlaying = false;
    instance._bgMusicID = random ? null : id;
    if (!LocalDataManager.SoundMusic) return;
    if (random) instance._bgMusicID = rnd(...ROOM_TRACKS);
    const path = TRACK_PATHS.get(instance._bgMusicID ?? NaN);
    if (path) void instance.playBg(path);
  }

  static stopBg(): void {
    MusicManger.instance.isPlayBgmusic = false;
    audio.pauseMusic();
  }

  static recoveryBg(): void {
    const { instance } = MusicManger;
    instance.isPlayBgmusic = true;
    if (instance.isBgmPlaying) audio.resumeMusic();
    else MusicManger.playBgById(instance._bgMusicID, instance._bgMusicID === null);
  }

  /** Answers whether the effect will play; if not, `onEnd` is never called. */
  static playEffectById(id: Effect, onEnd?: () => unknown, pitch?: number): boolean {
    const path = EFFECT_PATHS.get(id);
    if (!path || !LocalDataManager.SoundEffect) return false;
    void MusicManger.instance.playEffect(path, onEnd, pitch);
    return MusicManger.instance.isPlayEffect;
  }

  /** For a feature's own sound, which has a path but no number. */
  static playEffectAt(path: string): void {
    if (LocalDataManager.SoundEffect) void MusicManger.instance.playEffect(path);
  }

  static playClickSound(): void {
    MusicManger.playEffectById(Effect.click);
  }

  /** A caught fish's last words, or else a cry. */
  static showfishdeathvoice(girlsOnly = false): void {
    if (MusicManger.instance.playFishSound()) return;
    MusicManger.playEffectById(rnd(girlsOnly ? Effect.GIRL1 : Effect.BOY1, Effect.GIRL3));
  }

  /** Effects that play already are not cut. */
  static stopEffect(): void {
    MusicManger.instance.isPlayEffect = false;
  }

  static recoveryEffect(): void {
    MusicManger.instance.isPlayEffect = true;
  }

  static setOpen(key: string, on: boolean): void {
    host.storage.setItem(key, String(on));
    if (key === ConstantVals.MUSICSET) (on ? MusicManger.recoveryBg : MusicManger.stopBg)();
    if (key === ConstantVals.EFFECTSET) (on ? MusicManger.recoveryEffect : MusicManger.stopEffect)();
  }

  static getOpen(key: string): boolean {
    return host.storage.getItem(key) === 'true';
  }

  /** The background track that was asked for last; null while a room track is still to be drawn. */
  get trackId(): number | null {
    return this._bgMusicID;
  }

  /** The track of a boss's arrival. */
  get shipBoss(): number {
    return this._shipBoss;
  }

  async playBg(path = this.bgMusicPath): Promise<void> {
    this.bgMusicPath = path;
    this.isBgmPlaying = false;
    if (!this.wantsTrack(path)) return;
    const clip = await this.getSoundUrl(path);
    // While it loaded, another track may have been asked for, or the music switched off.
    if (!this.wantsTrack(path)) return;
    if (clip) audio.playMusic(clip);
    else audio.stopMusic();
    this.isBgmPlaying = clip !== null;
  }

  async playEffect(path: string, onEnd?: () => unknown, pitch?: number): Promise<void> {
    const clip = this.isPlayEffect && (await this.getSoundUrl(path));
    if (clip) audio.playEffect(clip, onEnd, pitch);
  }

  async playGuideEffect(path: string): Promise<void> {
    const clip = this.isPlayEffect && (await this.getSoundUrl(path));
    if (clip) this._guideEffectID = audio.playEffect(clip);
  }

  stopGuideEffect(): void {
    audio.stopEffect(this._guideEffectID);
  }

  /** The clip, or null. No component holds it, so the loader keeps it for the whole run. */
  getSoundUrl(path: string): Promise<AudioClip | null> {
    return assets.load(path, AudioClip);
  }

  /** One time in two, says one of the fishes' lines; answers whether it did. */
  playFishSound(): boolean {
    const speaks = rnd(0, 1) === 1;
    if (speaks) MusicManger.playEffectById(rnd(Effect.TAILIHAILE, Effect.BIEDAWO));
    return speaks;
  }

  private wantsTrack(path: string): boolean {
    return path === this.bgMusicPath && this.isPlayBgmusic && LocalDataManager.SoundMusic;
  }
}
