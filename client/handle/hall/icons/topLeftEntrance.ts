import { Preload } from '@game/client/Preload/Preload';
import type { TopLeftIcon } from '@game/client/util/ConstantVals';
import { GameUtil } from '@game/client/util/GameUtil';
import { RedPointManager } from '@game/client/util/redpoint/RedPointManager';
import { viewForKey } from '@game/client/util/views/ViewConstantVals';
import { parseJson } from '@game/common/parseJson';
import type { LoginServerSideIcon } from '@game/common/proto';
import { log, Node, Prefab } from '@game/engine';
import type { HallPrefabNodes } from '../screen/HallPrefabNodes';

const DOUBLE_FESTIVAL = { type: 309, newIcon: '/fish/activity/buyuhuanleji/shuangjiekuanghuan' };
const BASE_Y = 48;

/** Adds the large entrance of an activity. It outlives later lists, and takes itself away when its time is over. */
export async function addTopLeftEntrance(screen: HallPrefabNodes, record: LoginServerSideIcon, row: TopLeftIcon) {
  const name = `activityAtLeftTop_${record.type}`;
  if (screen.p_specialActivityNode.child(name)) return;
  const wrapper = screen.p_specialActivityNode.addChild(new Node(name));
  const entrance = await screen.spawnScript(prefabOf(record, row), 'ActivityEntrance', {
    parent: wrapper,
    setup: script => Object.assign(script, { actType: record.type, viewName: row.name, hallLeftActIconInfo: null }),
  });
  if (!entrance) return wrapper.destroy();
  entrance.whenDestroyed(() => wrapper.destroy());
  wrapper.setPosition(row.hallPos.x, BASE_Y + row.hallPos.y);
  wrapper.setSize(entrance.node.width * row.scale, entrance.node.height * row.scale);
  wrapper.scale = row.scale;
  if (row.dailyRp) RedPointManager.setDailyOpen(row.dailyRp);
  if (!GameUtil.isOpenRes()) preloadView(row.name);
}

function prefabOf({ type, extroinfo }: LoginServerSideIcon, { icon }: TopLeftIcon): string {
  if (type !== DOUBLE_FESTIVAL.type || !extroinfo) return icon;
  const info = parseJson<{ isNew?: boolean }>(extroinfo);
  if (!info) log.warn('Malformed data of an activity icon:', type, extroinfo);
  return info?.isNew ? DOUBLE_FESTIVAL.newIcon : icon;
}

function preloadView(key: string): void {
  const path = viewForKey(key)?.path;
  if (path) Preload.putToPreloadQueue({ path, type: Prefab, callback: () => log.info(`${key} 活动界面预加载完毕!`) });
}
