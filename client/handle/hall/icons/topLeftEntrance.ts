import { topLeftIconPath } from '@game/client/handle/layerScript/Activity/topLeftIconPath';
import { Preload } from '@game/client/Preload/Preload';
import type { TopLeftIcon } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';
import type { LoginServerSideIcon } from '@game/common/proto';
import { log, Node, Prefab } from '@game/engine';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';

const BASE_Y = 48;

/** Adds the large entrance of an activity. It outlives later lists, and takes itself away when its time is over. */
export async function addTopLeftEntrance(screen: HallPrefabNodes, record: LoginServerSideIcon, row: TopLeftIcon) {
  // The day's red point is opened with each list, since midnight brings a new one while the entrance stays.
  if (row.dailyRp) RedPointManager.setDailyOpen(row.dailyRp);
  const name = `activityAtLeftTop_${record.type}`;
  if (screen.p_specialActivityNode.child(name)) return;
  const wrapper = screen.p_specialActivityNode.addChild(new Node(name));
  const path = topLeftIconPath(record, row);
  const entrance = await screen.spawnScript(path, 'ActivityEntrance', {
    parent: wrapper,
    setup: script => Object.assign(script, { actType: record.type, viewName: row.name, hallLeftActIconInfo: null }),
  });
  if (!entrance) return wrapper.destroy();
  entrance.whenDestroyed(() => wrapper.destroy());
  wrapper.setPosition(row.hallPos.x, BASE_Y + row.hallPos.y);
  wrapper.setSize(entrance.node.width * row.scale, entrance.node.height * row.scale);
  wrapper.scale = row.scale;
  if (!GameUtil.isOpenRes()) preloadView((path !== row.icon && row.specialName) || row.name);
}

function preloadView(key: string): void {
  const path = viewForKey(key)?.path;
  if (path) Preload.putToPreloadQueue({ path, type: Prefab, callback: () => log.info(`${key} 活动界面预加载完毕!`) });
}
