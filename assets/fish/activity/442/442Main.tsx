/*
 * Assembles the event's main window from five pages under one hub frame. The gift and task pages
 * are built here and the other three are imported. The main script receives all five as prefabs,
 * while the frame draws the tabs and sends the rule button back to the script.
 */
import { TextButton } from '@game/assets/theme';
import { Activity442Gift } from '@game/client/handle/layerScript/Activity/442/Activity442Gift';
import { Activity442MainView } from '@game/client/handle/layerScript/Activity/442/Activity442MainView';
import { Activity442Task } from '@game/client/handle/layerScript/Activity/442/Activity442Task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead, Purse } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { TaskList } from '../kit/parts/tasks';
import { challengePage } from './parts/challengePage';
import { exchangePage } from './parts/exchangePage';
import { look } from './parts/look';
import { passPage } from './parts/passPage';

/**
 * The order must match subContentPrefabs below: the third title, for gifts, belongs to the third
 * page. The count also sets the dot names, dot0 to dot4.
 */
const TABS = ['试炼战令', '挑战首领', '试炼礼包', '仙灵宝阁', '试炼任务'];

const giftPage = (
  <node name="gift">
    <Activity442Gift p_node={['gift0', 'gift1', 'gift2']} />
    <PageHead look={look} text="补充破阵令，再战凌霄" />
    <PackSlots look={look} marksSoldOut limitCaption="剩余次数:" />
  </node>
);

/**
 * The tortoise node is left empty here; the task script gets its name as p_fishNode. The button
 * opens through the same script's onOpen.
 */
const taskPage = (
  <node name="task">
    <Activity442Task p_list="list" p_useAwardComponent="purse" p_fishNode="tortoise" />
    <PageHead look={look} text="完成任务领取凌霄宝匣">
      <Purse width={110} at={[150, 2]} />
      <TextButton
        name="open"
        tone="gold"
        text="全部开启"
        size={[146, 46]}
        at={[288, 1]}
        onClick={call(Activity442Task, 'onOpen')}
      />
    </PageHead>
    <node name="tortoise" at={[296, -50]} scale={0.62} />
    <TaskList classic awards={2} width={596} at={[-72, -35]} />
  </node>
);

export default (
  <node name="442Main">
    <Activity442MainView
      {...HUB_NODES}
      subContentPrefabs={[passPage, challengePage, giftPage, exchangePage, taskPage]}
      rps={TABS.map((_, tab) => `dot${tab}`)}
    />
    <HubFrame look={look} rises tabs={TABS} onRule={call(Activity442MainView, 'clickRuleCb')} />
  </node>
);
