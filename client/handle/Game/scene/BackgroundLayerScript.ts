/*
 * Picks the room's sea and music and plays the warning before a formation. resetBackground chooses
 * the sea by room name, then by game type, then from the ordinary list; events can reset it or
 * show an ordinary one by index. The chosen path goes through setBg, which loads the frame and
 * shows the node again. The warning runs apart from this, set off by a server message.
 */
import { WebsocketComponent } from '@game/client/net/WebsocketComponent';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameLayerManger } from '@game/client/util/GameLayerManger';
import { MathUtil } from '@game/client/util/MathUtil';
import { GameUtil } from '@game/client/util/GameUtil';
import { BgMusic } from '@game/client/util/sound/BgMusic';
import { MusicManger } from '@game/client/util/sound/MusicManger';
import { stageFree } from '@game/client/util/views/stage';
import { buildProto, CmdCode, type GameServerChangeSceneAlarmResp } from '@game/common/proto';
import { Animation, bind, events, Sprite, type SpriteFrame } from '@game/engine';
import { RoomPlayerBgConfig, SeasonGameRoomBgConfig } from '../roomPlay/RoomPlayConfig';
import { waterOf } from './waters';

/**
 * The order matters: events and GameUtil._bgIndex name a sea by its place here, and the first five
 * are the ordinary ones.
 */
const BACKGROUNDS = ['bg1', 'bg2', 'bg3', 'bg4', 'bg5', 'bg6', 'bg7', 'bgExtra'].map(name => `/fish/bg/${name}`);
/** The seas that ordinary rooms start with and change between. */
export const ORDINARY_SEAS = BACKGROUNDS.slice(0, 5);

const SEASON_WITH_OWN_SEA = 1007;
const NORTH_SEA_WIDTH = 1384;
const WARNING = '/Neweff/yuzhenlaixi/yuzhenlaixi';
const LAST_WARNING_SECONDS = 3;

/** The room's sea and music, and the warning that a formation is coming. */
export class BackgroundLayerScript extends WebsocketComponent {
  bgSprite = bind(Sprite);
  /**
   * The sea this room started with; -1 until it has been taken from GameUtil.
   */
  private _normalBgIndex = -1;

  override onLoad(): void {
    this.listen(CmdCode.GAMESERVER_ALARM_CHANGESCENE, buildProto.GameServerChangeSceneAlarmResp, this.warnOfFormation);
    events.on(ConstantVals.NOTIFY_CHANGE_BACKGROUND, this.showByIndex, this);
    events.on(ConstantVals.NOTIFY_RESET_BACKGROUND, this.resetBackground, this);
    if (GameUtil.gameType === ConstantVals.GAME_TYPE_WORLD_BOSS) MusicManger.playBgById(BgMusic.WorldBoss);
    else MusicManger.playBgById(null, true);
    this.resetBackground();
  }

  get water(): string {
    return waterOf(this.bgSprite.spriteFrame?.path);
  }

  /** The seas that went before are let go: each is as large as all the small fish together. */
  changeBg(frame: SpriteFrame | null): void {
    // Must come before the new frame is cached, or the new one would be released with the old.
    this.releaseAssets();
    if (frame) this.cacheAsset(frame);
    this.bgSprite.spriteFrame = frame;
  }

  resetBackground(): void {
    // A room's own entry wins over the sea of its game type. If neither exists, the branches below
    // decide.
    const special = RoomPlayerBgConfig[GameUtil._gameRoomName ?? ''] ?? seaOfGameType();
    if (special) {
      // Hidden while the new sea loads; setBg shows it again.
      this.bgSprite.node.active = false;
      if (GameUtil.gameType === ConstantVals.GAME_TYPE_NORTHSEAMONSTER) this.bgSprite.node.width = NORTH_SEA_WIDTH;
      void this.setBg(special);
    } else if (GameUtil.gameType === ConstantVals.GAME_TYPE_NORMAL) {
      // The loading scene has drawn it by lot, and fetched it.
      if (this._normalBgIndex === -1) this._normalBgIndex = GameUtil._bgIndex;
      // The index is taken once, so a reset brings back the sea the room began with, even if an
      // event has shown another since.
      this.showByIndex(this._normalBgIndex);
    } else if (!this.bgSprite.spriteFrame) this.showByIndex(0);
  }

  private showByIndex(index: number): void {
    // An index outside the list falls back to the first sea. The list has eight entries, so 8
    // gives bg1.
    void this.setBg(BACKGROUNDS[index] ?? BACKGROUNDS[0]);
  }

  private async setBg(path: string): Promise<void> {
    await this.loadSpriteFrame(path, this.bgSprite);
    // The script may have been destroyed during the load, and its node must not be touched then.
    if (this.isValid) this.bgSprite.node.active = true;
  }

  private warnOfFormation({ leftTimeSeconds }: GameServerChangeSceneAlarmResp): void {
    // The first clip waits until the stage is free, while the second is timed from the message
    // itself and does not wait for the first.
    void stageFree().then(() => this.playWarning(0));
    // Starts three seconds before the change: with 10 seconds left it waits 7, and with 2 left the
    // difference of -1 becomes 0, so it is not delayed further.
    this.scheduleOnce(() => this.playWarning(1), Math.max(leftTimeSeconds - LAST_WARNING_SECONDS, 0));
  }

  private async playWarning(clip: number): Promise<void> {
    const parent = GameLayerManger.getLayerForName(ConstantVals.CONTENTLAYER);
    const warning = await this.spawnScript(WARNING, Animation, { parent });
    // Waits for the clip to finish, so that the node is not destroyed in the middle of it. If no
    // warning was spawned, both steps are skipped.
    await warning?.perform(clip);
    warning?.node.destroy();
  }
}

/**
 * Gives undefined for a type without a sea of its own, which sends resetBackground on to its other
 * branches.
 */
function seaOfGameType(): string | undefined {
  switch (GameUtil.gameType) {
    case ConstantVals.GAME_TYPE_BOSS_WAR:
      return '/fish/bg/bg_bossWar_1.png';
    case ConstantVals.GAME_TYPE_WORLD_BOSS:
      return '/fish/bg/bg_worldboss_1.png';
    case ConstantVals.GAME_TYPE_NORTHSEAMONSTER:
      return 'fish/northSea/bg';
    case ConstantVals.GAME_TYPE_SEASON: {
      const hasOwnSea = GameUtil.globalDataInfo.seasonResp?.seasonId === SEASON_WITH_OWN_SEA;
      // The one season with its own sea gets number 5. The others draw a number at each call, so a
      // reset may change their sea.
      return `/fish/bg/season${hasOwnSea ? 5 : MathUtil.rnd(1, 4)}`;
    }
    case ConstantVals.GAME_TYPE_GODWAR:
      // May find no entry for the room; the first ordinary sea is then used if none is on show
      // yet.
      return SeasonGameRoomBgConfig.get(GameUtil._gameRoomFullName);
    case ConstantVals.GAME_TYPE_MECHA:
      return '/fish/bg/mecha';
    case ConstantVals.GAME_TYPE_BOSSPLAY:
      return '/fish/bg/carnival';
    case ConstantVals.GAME_TYPE_ARENA:
    case ConstantVals.GAME_TYPE_MATCH:
      return '/fish/bg/season_cj';
    default:
      return undefined;
  }
}
