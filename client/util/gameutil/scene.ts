import { ConnectionManger } from '@game/client/net/ConnectionManger';
import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { PlatformAPI } from '@game/client/PlatformAPI/PlatformAPI';
import { ResManager } from '@game/client/res/ResManager';
import { ResUtil } from '@game/client/res/ResUtil';
import { events, log, type Node, scenes, SpriteFrame } from '@game/engine';
import { ConstantVals } from '../ConstantVals';
import { rnd } from '../math/draws';
import { services } from '../services';
import { PopLayerManger } from '../views/PopLayerManger';
import { getFeatureShow } from './config';
import { gameState } from './gameState';

/** Work that the loading scene waits for besides the scene itself. */
export type LoadingAction = () => Promise<unknown>;

export function getCurrSceneName(): string {
  return ConnectionManger.instance.curentSceneName;
}

export function getIsLoginScene(): boolean {
  return getCurrSceneName() === ConstantVals.LONGINSCENENAME;
}

export function getIsRoomScene(): boolean {
  return getCurrSceneName() === ConstantVals.GAMESCENENAME;
}

/** Leaves the running scene for another, by way of the loading scene unless `direct`. */
export function gotoScene(name: string, direct = false, loadingAction?: LoadingAction): void {
  if (!scenes.exists(name)) return log.error(`There is no scene "${name}"`);
  leaveScene();
  if (direct) loadDirectly(name);
  else loadThroughLoadingScene(name, loadingAction);
}

export function gameBackHall(): void {
  WebSocketUtil.closeGameSocket();
  gotoScene(ConstantVals.HALLSCENENAME);
}

/** The hall runs these actions once it has loaded, the last one first. */
export function pushGameBackHallOperation(action: () => unknown): void {
  gameState.globalDataInfo.gameToHallOperation.push(action);
}

export function randomBgIndex(): void {
  gameState._bgIndex = rnd(0, gameState._bgSprites.length - 1);
}

/** Loads the background that the next room starts with. */
export function getScene(): Promise<SpriteFrame | null> {
  return ResUtil.load(null, gameState._bgSprites[gameState._bgIndex], SpriteFrame);
}

/** Whether unused assets are released. The login scene keeps what the version check has switched on. */
export function isOpenRes(): boolean {
  const manager = ResManager.Instance;
  manager.isOpenRelease = (manager.isOpenRelease && getIsLoginScene()) || getFeatureShow(ConstantVals.feature_relse);
  return manager.isOpenRelease;
}

function leaveScene(): void {
  events.emit(ConstantVals.GOTOSCENENOTIFY);
  if (!PlatformAPI.instance.isMt()) scenes.canvas?.destroy();
  PopLayerManger.clearLoadingMap();
  ConnectionManger.instance.lastCurrentSceneName = getCurrSceneName();
}

function arriveIn(name: string): void {
  services.SimplePaoMaDengBase?.clear();
  ConnectionManger.instance.curentSceneName = name;
}

function loadDirectly(name: string): void {
  if (!scenes.load(name)) return;
  arriveIn(name);
  events.emit(ConstantVals.SCENE_LOADED + name);
}

function loadThroughLoadingScene(sceneName: string, trueLoadingFunc?: LoadingAction): void {
  const handOver = (loadingScene: Node) => {
    arriveIn(ConstantVals.LOADINGSCENENAME);
    const loader = loadingScene.get('Canvas/LoadingLayout').getComponent('LoadingScript');
    if (loader) Object.assign(loader, { sceneName, trueLoadingFunc });
  };
  if (scenes.load(ConstantVals.LOADINGSCENENAME, handOver)) return;
  // Another scene is on its way. The later wish must not be lost, for it may be a forced logout.
  afterSceneLoad(() => gotoScene(sceneName, false, trueLoadingFunc));
}

function afterSceneLoad(action: () => void): void {
  const finish = () => {
    scenes.targetOff(action);
    action();
  };
  scenes.on('launched', finish, action);
  scenes.on('failed', finish, action);
}
