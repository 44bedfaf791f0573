/*
 * Assembles the main window of activity 440 from seven pages, four written here from shared parts
 * and three imported. Each of the four pairs a handler with a heading and a ready-made body, so
 * the handler finds its list by the name in p_list. The main handler receives all the pages, and
 * HubFrame supplies tabs and rule button.
 */
import { Activity440Gift } from '@game/client/handle/layerScript/Activity/440/Activity440Gift';
import { Activity440MainView } from '@game/client/handle/layerScript/Activity/440/Activity440MainView';
import { Activity440Rank } from '@game/client/handle/layerScript/Activity/440/Activity440Rank';
import { Activity440Sign } from '@game/client/handle/layerScript/Activity/440/Activity440Sign';
import { Activity440Task } from '@game/client/handle/layerScript/Activity/440/Activity440Task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, HubMask, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { SignDays } from '../kit/parts/sign';
import { GoFishing, TaskList } from '../kit/parts/tasks';
import { catchPage } from './parts/catchPage';
import { look } from './parts/look';
import { passPage } from './parts/passPage';
import { pitchPage } from './parts/pitchPage';

const signPage = (
  <node name="sign">
    <Activity440Sign p_list="list" />
    <PageHead look={look} text="七日雅集，每日签到领好礼" />
    <sprite spriteFrame={`${look}/vignette`} at={[279, -135]} />
    <SignDays look={look} />
  </node>
);

/**
 * GoFishing sits inside the heading, so it moves along with it.
 */
const taskPage = (
  <node name="task">
    <Activity440Task p_list="list" />
    <PageHead look={look} text="完成每日任务，提升战令等级">
      <GoFishing />
    </PageHead>
    <TaskList exp={`${look}/exp`} />
  </node>
);

const giftPage = (
  <node name="gift">
    <Activity440Gift />
    <PageHead look={look} text="春日礼包，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余" />
  </node>
);

/**
 * Passes the shared grounds unchanged, to go with the board's standard form.
 */
const rankPage = (
  <node name="rank">
    <Activity440Rank p_list="list" bgSps={RANK_GROUNDS} />
    <PageHead look={look} text="雅趣榜：投壶、流觞均可获得雅趣值" />
    <RankBoard />
  </node>
);

/**
 * The order of the pages is that of the captions: pitchPage is fourth, and so is its tab. Change
 * both lists together. The mask comes last to lie over the frame, and maskNode refers to it by
 * name.
 */
export default (
  <node name="act440MainView">
    <Activity440MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, passPage, taskPage, pitchPage, catchPage, giftPage, rankPage]}
      selectSp={`${look}/blossom`}
      maskNode="mask"
    />
    <HubFrame
      look={look}
      tabs={['每日签到', '流觞战令', '每日任务', '雅趣投壶', '曲水流觞', '春日礼包', '雅趣排行']}
      inTab={<sprite name="bg" size={[34, 34]} at={[-68, -20]} />}
      onRule={call(Activity440MainView, 'clickRuleCb')}
    />
    <HubMask />
  </node>
);
