import { RoomPlayerBgConfig, SeasonGameRoomBgConfig } from '@game/client/handle/Game/roomPlay/roomBackgrounds';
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
import { gameState } from '@game/client/util/gameutil/gameState';
import { services } from '@game/client/util/services';
import { bind, Node, Prefab, scenes, Sprite } from '@game/engine';

/** The page that the hall will reopen, by the hall's mode. */
const HALL_PAGES = new Map([
  ['season', 'fish/Season/hall/seasonNode'],
  ['godWar', 'fish/GodWar/godWarHallRoomView'],
]);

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
    const tasks = [this.trueLoadingFunc?.(), releasesCache ? services.PropFrameNoolPoolUtil?.init() : undefined];
    const allDone = Promise.all(tasks.map(task => task ?? true)).then(results => results.every(Boolean));
    await ResourceLoadUtil.go2Scene(this.sceneName, this.p_welComeNode.getComponent(LoadingWelComeScript), allDone);
  }

  private async releaseOldSceneAssets(): Promise<void> {
    services.PropFrameNoolPoolUtil?.destroy();
    const ownScene = await scenes.preload(ConstantVals.LOADINGSCENENAME);
    if (ownScene) await ResManager.Instance.unloadAllBut(ownScene);
  }

  /** A failure here costs nothing: the target loads the same again. */
  private async warmUp(): Promise<unknown> {
    const { _gameRoomName, _gameRoomFullName, globalDataInfo } = gameState;
    const background = RoomPlayerBgConfig.get(_gameRoomName) ?? SeasonGameRoomBgConfig.get(_gameRoomFullName);
    if (background) return this.loadSpriteFrame(background);
    const page = HALL_PAGES.get(globalDataInfo.hallSelectModelName);
    return page && this.load(page, Prefab);
  }

  private async checklogo(): Promise<void> {
    const info = await readVersionInfo(MySdk.ins.getLogoType());
    if (info?.logo) this.p_logo.spriteFrame = await loadLogo(info.logo);
  }
}
