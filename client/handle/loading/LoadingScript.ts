import { RoomPlayerBgConfig, SeasonGameRoomBgConfig } from '@game/client/handle/Game/roomPlay/RoomPlayConfig';
import { NobleNotifyManager } from '@game/client/handle/layerScript/HonourNoble/NobleNotifyManager';
import { loadLogo, readVersionInfo } from '@game/client/handle/login/scene/versionInfo';
import { LoadingWelComeScript } from '@game/client/handle/welcome/LoadingWelComeScript';
import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResManager } from '@game/client/res/ResManager';
import { ResourceKeepComponent } from '@game/client/res/ResourceKeepComponent';
import { ResourceLoadUtil } from '@game/client/res/ResourceLoadUtil';
import { MySdk } from '@game/client/sdk/MySdk';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { currentSkin } from '@game/client/util/hallSkin';
import { explainOnArrival } from '@game/client/util/tips/lineLost';
import { bind, Node, Prefab, scenes, Sprite } from '@game/engine';
import { dropPropCells, fillPropCells } from './propCells';

/** A load under way, or null where there is nothing to load. */
type WarmUp = Promise<unknown> | null;

/** The scene between two scenes: warms up what the target needs first, then loads it behind a progress bar. */
export class LoadingScript extends ResourceKeepComponent {
  p_welComeNode = bind(Node);
  p_normalNode = bind(Node);
  p_logo = bind(Sprite);

  /** `gotoScene` writes these two after `onLoad` and before `start`. */
  sceneName = '';
  trueLoadingFunc?: () => Promise<unknown>;

  override onLoad(): void {
    NobleNotifyManager.cleanMessage();
    if (ConnectionManger.instance.curentSceneName === '') void this.checklogo();
    else this.p_normalNode.active = true;
  }

  override async start(): Promise<void> {
    // Opened by itself, as on the developers' page, the scene has nowhere to go.
    if (!this.sceneName) return;
    const releasesCache = PlatformAPI.instance.isReleaseCache();
    await (releasesCache ? this.releaseOldSceneAssets() : this.warmUp());
    if (!this.isValid) return;
    const tasks = [this.trueLoadingFunc?.(), releasesCache ? fillPropCells() : undefined];
    const allDone = Promise.all(tasks.map(task => task ?? true)).then(results => results.every(Boolean));
    const progress = this.p_welComeNode.getComponent(LoadingWelComeScript);
    if (!(await ResourceLoadUtil.go2Scene(this.sceneName, progress, allDone))) explainOnArrival();
  }

  private async releaseOldSceneAssets(): Promise<void> {
    await dropPropCells();
    const ownScene = await scenes.preload(ConstantVals.LOADINGSCENENAME);
    if (ownScene) await ResManager.Instance.unloadAllBut(ownScene);
  }

  /** A failure costs nothing: the target loads the same again. */
  private warmUp(): Promise<unknown> {
    const first =
      this.reloadRoomBg() ?? this.reloadSeasonBg() ?? this.reloadSeasonHallList() ?? this.reloadGodWarHallList();
    return Promise.all([this.reloadHallBg(), first]);
  }

  /** Without this the hall would show its everyday background first. */
  private reloadHallBg(): WarmUp {
    return this.sceneName === ConstantVals.HALLSCENENAME ? this.loadBackground(currentSkin().background) : null;
  }

  private reloadRoomBg(): WarmUp {
    return this.loadBackground(RoomPlayerBgConfig[GameUtil._gameRoomName ?? '']);
  }

  private reloadSeasonBg(): WarmUp {
    return this.loadBackground(SeasonGameRoomBgConfig.get(GameUtil._gameRoomFullName));
  }

  private reloadSeasonHallList(): WarmUp {
    return this.loadHallPage('season', 'fish/Season/hall/seasonNode');
  }

  private reloadGodWarHallList(): WarmUp {
    return this.loadHallPage('godWar', 'fish/GodWar/godWarHallRoomView');
  }

  private loadBackground(path: string | undefined): WarmUp {
    return path ? this.loadSpriteFrame(path) : null;
  }

  /** The hall will reopen the page of the mode that it was left in. */
  private loadHallPage(mode: string, path: string): WarmUp {
    return GameUtil.globalDataInfo.hallSelectModelName === mode ? this.load(path, Prefab) : null;
  }

  private async checklogo(): Promise<void> {
    const info = await readVersionInfo(MySdk.ins.getLogoType());
    if (info?.logo) void this.p_logo.showWhenLoaded(loadLogo(info.logo));
  }
}

declare module '@game/engine' {
  interface NamedComponents {
    LoadingScript: LoadingScript;
  }
}
