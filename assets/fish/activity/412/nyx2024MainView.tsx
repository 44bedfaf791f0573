/*
 * Lays out the hub of a seven-tab activity. Activity412MainView is the controller and receives the
 * page prefabs and the names of the tab dots, while HubTabs gets the captions. The `home` scene is
 * what shows at first; the pages belong in `panel`, which starts inactive.
 */
import { BACKDROP_SIZE, Outlined, Toast } from '@game/assets/theme';
import { Activity412MainView } from '@game/client/handle/layerScript/Activity/412/Activity412MainView';
import { DestroyUnLockPopViewList } from '@game/client/util/views/DestroyUnLockPopViewList';
import { call } from '@game/engine';
import { Figure, HUB_NODES, HubHead, HubPages, HubTabs } from '../kit/parts/frames';
import { exchangePage } from './parts/exchangePage';
import { firePage } from './parts/firePage';
import { giftPage } from './parts/giftPage';
import { look } from './parts/look';
import { makePage } from './parts/makePage';
import { rankPage } from './parts/rankPage';
import { signPage } from './parts/signPage';
import { taskPage } from './parts/taskPage';

/**
 * The order is shared with `subContentPrefabs`: caption 1 is 制作元宵 and page 1 is makePage, so a tab
 * and its page must move together. The indexes also give the dot names, `dot0` to `dot6`.
 */
const TABS = ['每日签到', '制作元宵', '元宵兑换', '元宵任务', '自选礼包', '盛世烟花', '元宵排行'];

/**
 * `panel` repeats the hub's backdrop at full size, so an opened page lies over the home scene
 * instead of mixing with it.
 */
export default (
  <node name="nyx2024MainView">
    <Activity412MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, makePage, exchangePage, taskPage, giftPage, firePage, rankPage]}
      rps={TABS.map((_, index) => `dot${index}`)}
    />
    <DestroyUnLockPopViewList />
    <blocker name="hub" spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE}>
      <node name="home">
        <Figure look={look} scale={1.15} at={[0, -44]} />
        <sprite spriteFrame={`${look}/look/band`} size={[520, 56]} at={[0, -282]}>
          <Outlined text="做元宵、放烟花，团团圆圆赢好礼" fontSize={26} at={[0, 2]} />
        </sprite>
      </node>
      <node name="panel" active={false}>
        <blocker spriteFrame={`${look}/look/backdrop`} size={BACKDROP_SIZE} />
        <HubPages look={look} rises />
      </node>
      <HubTabs look={look} tabs={TABS} />
      <HubHead
        look={look}
        onRule={call(Activity412MainView, 'clickRuleCb')}
        onClose={call(Activity412MainView, 'clickClose')}
      />
      <Toast size={[340, 40]} at={[200, 240]}>
        <layout gap={2}>
          <Outlined text="活动时间:" fontSize={20} />
          <Outlined name="actTime" fontSize={20} />
        </layout>
      </Toast>
    </blocker>
  </node>
);
