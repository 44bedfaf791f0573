import { WebSocketUtil } from '@game/client/net/WebSocketUtil';
import { ConstantVals } from '@game/client/util/ConstantVals';
import { services } from '@game/client/util/services';
import { events, log, type Progress, scenes, snapshots } from '@game/engine';

export interface ProgressDisplay {
  setProgress(ratio: number): unknown;
}

const SCENE_RETRIES = 10;
/** How long a room's sea and seats take to fall into place, behind the loading picture. */
const ROOM_SETTLING_SECONDS = 0.4;

export const sceneChange = {
  /** How often in a row a login scene that won't load may send the client back to the welcome scene. */
  welcomeMaxReloadNum: 3,
  /** The login scene sets it back to 0. */
  welcomeReLoadNum: 0,
  loadScene,
  reTryLoadScene,
  go2Scene,
};

/** Preloads the scene without launching it. */
async function loadScene(name: string, progress?: Progress): Promise<boolean> {
  const scene = await scenes.preload(name, progress);
  if (!scene) log.warn('预加载场景ERROR:', name);
  return scene !== null;
}

async function reTryLoadScene(name: string, progress?: Progress): Promise<boolean> {
  for (let retries = 0; retries <= SCENE_RETRIES; retries++) if (await loadScene(name, progress)) return true;
  return false;
}

/**
 * Goes from the loading scene into the next. `extra` is more work that must give true. A newer change of scene
 * overtakes this one. False if the way leads back instead.
 */
async function go2Scene(
  name: string,
  display?: ProgressDisplay | null,
  extra?: Promise<unknown> | null,
): Promise<boolean> {
  let isOvertaken = false;
  const noteNewerChange = () => (isOvertaken = true);
  events.on(ConstantVals.GOTOSCENENOTIFY, noteNewerChange);
  try {
    const isReady = await prepare(name, display, extra);
    if (isReady && !isOvertaken && name === ConstantVals.GAMESCENENAME) await prepareRoomBackground();
    if (isOvertaken) return true;
    const isLost = services.ConnectionManger.instance.getInLoadingReConnectStatus();
    if (!isReady) fallBack(name);
    else if (isLost) turnBack();
    else launch(name);
    return isReady && !isLost;
  } finally {
    events.off(ConstantVals.GOTOSCENENOTIFY, noteNewerChange);
  }
}

async function prepare(
  name: string,
  display?: ProgressDisplay | null,
  extra?: Promise<unknown> | null,
): Promise<boolean> {
  let furthest = 0;
  const report: Progress = (done, total) => {
    furthest = Math.max(furthest, done / total);
    display?.setProgress(furthest);
  };
  const results = await Promise.all([reTryLoadScene(name, report), extra ?? true]).catch(() => [false]);
  return results.every(Boolean);
}

async function prepareRoomBackground(): Promise<void> {
  services.GameUtil.randomBgIndex();
  await services.GameUtil.getScene();
}

function launch(name: string): void {
  if (name === ConstantVals.GAMESCENENAME) snapshots.leaveAfterimage(ROOM_SETTLING_SECONDS);
  scenes.load(name, () => {
    services.ConnectionManger.instance.curentSceneName = name;
    services.SimplePaoMaDengBase?.clear();
    log.info('loadScene ', name);
    events.emit(ConstantVals.SCENE_LOADED + name);
  });
}

/** Leads back to the login or the hall, since the connection was lost while the loading scene showed. */
function turnBack(): void {
  const connection = services.ConnectionManger.instance;
  const cameFromLogin = connection.lastCurrentSceneName === ConstantVals.LONGINSCENENAME;
  services.GameUtil.gotoScene(cameFromLogin ? ConstantVals.LONGINSCENENAME : ConstantVals.HALLSCENENAME);
  if (!cameFromLogin) WebSocketUtil.getWebSocketUil().closeConnection();
  connection.reSetInLoadingReConnectStatus();
}

function fallBack(failed: string): void {
  const { GAMESCENENAME, HALLSCENENAME, LONGINSCENENAME, WELCOMESCENE } = ConstantVals;
  if (failed !== LONGINSCENENAME) {
    services.GameUtil.gotoScene(failed === GAMESCENENAME ? HALLSCENENAME : LONGINSCENENAME);
  } else if (sceneChange.welcomeReLoadNum < sceneChange.welcomeMaxReloadNum) {
    sceneChange.welcomeReLoadNum++;
    services.GameUtil.gotoScene(WELCOMESCENE);
  }
}
