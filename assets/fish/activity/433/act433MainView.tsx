/*
 * Assembles the main window of activity 433 from six pages: four are small enough to stand here or
 * are built from shared parts, and the larger ones are imported. Each page carries its own handler
 * beside the nodes it works on. The main handler receives the pages as a list, while HubFrame
 * draws the tabs and the rule button around them.
 */
import { Glow } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity433Gift } from '@game/client/handle/layerScript/Activity/433/Activity433Gift';
import { Activity433MainView } from '@game/client/handle/layerScript/Activity/433/Activity433MainView';
import { Activity433Rank } from '@game/client/handle/layerScript/Activity/433/Activity433Rank';
import { Activity433Sign } from '@game/client/handle/layerScript/Activity/433/Activity433Sign';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, PageHead, PageScene } from '../kit/parts/frames';
import { PricedPackSlots, pricedSlotNames } from '../kit/parts/packs';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { exchangePage } from './parts/exchangePage';
import { look } from './parts/look';
import { lotteryPage } from './parts/lotteryPage';
import { taskPage } from './parts/taskPage';

/**
 * The button's plate and caption are separate named sprites, so either picture can be changed
 * without the other.
 */
const signPage = (
  <node name="sign">
    <Activity433Sign />
    <PageScene picture={`${look}/kitchen`} />
    <sprite spriteFrame={`${look}/garland`} at={[0, 110]} />
    <PageHead look={look} text="今日特餐已出锅，签到即可领取" />
    <Glow color="#ffffff" size={[620, 360]} at={[0, 10]} />
    <AwardRow name="awards" count={3} side={118} gap={20} at={[0, 66]} />
    <sprite spriteFrame={`${look}/platter`} at={[0, -64]} scale={1.1} />
    <button name="signBtn" size={[220, 72]} at={[0, -176]} onClick={call(Activity433Sign, 'onClick')}>
      <sprite name="plate" spriteFrame="theme/button-go" size={[220, 72]} />
      <sprite name="caption" spriteFrame="widgets/claim" scale={1.2} at={[0, 4]} />
    </button>
  </node>
);

/**
 * Full picture paths; the three last parts must remain keys in the activity's art.
 */
const MEALS = ['dish', 'platter', 'box'].map(meal => `${look}/${meal}`);

/**
 * The slot names are made from the number of pictures, so a fourth meal would lengthen both lists
 * together.
 */
const giftPage = (
  <node name="gift">
    <Activity433Gift p_nodeAry={pricedSlotNames(MEALS.length)} />
    <PageHead look={look} text="超值套餐，每日限购" />
    <PricedPackSlots look={look} pictures={MEALS} />
  </node>
);

/**
 * Takes the first shared ground and puts the plain theme row second.
 */
const rankPage = (
  <node name="rank">
    <Activity433Rank p_list="list" bgSps={[RANK_GROUNDS[0], 'theme/row']} />
    <PageHead look={look} text="美食家榜：按点餐次数排名" />
    <RankBoard classic />
  </node>
);

/**
 * Pages and tab captions are matched by position: lotteryPage is second, as is its caption. Insert
 * or move an entry in both lists at once.
 */
export default (
  <node name="act433MainView">
    <Activity433MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, lotteryPage, taskPage, giftPage, exchangePage, rankPage]}
    />
    <HubFrame
      look={look}
      rises
      tabs={['今日特餐', '点餐抽奖', '任务兑换', '超值套餐', '积分兑换', '美食家榜']}
      onRule={call(Activity433MainView, 'clickRuleCb')}
    />
  </node>
);
