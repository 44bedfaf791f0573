/*
 * Builds the main view of a winter activity as a hub with eight tabs, each with a page of its own.
 * The pages made here pair a component with shared layout parts, which it finds through node
 * names; the ladder and the two workshop pages are imported. Activity445MainView receives the
 * pages as prefabs, while HubFrame draws the tabs.
 */
import { Glow, Outlined, RedDot, Row, Text } from '@game/assets/theme';
import { Chest } from '@game/assets/widgets/parts/Chest';
import { Activity445Gift } from '@game/client/handle/layerScript/Activity/445/Activity445Gift';
import { Activity445MainView } from '@game/client/handle/layerScript/Activity/445/Activity445MainView';
import { Activity445PassCard } from '@game/client/handle/layerScript/Activity/445/Activity445PassCard';
import { Activity445Rank } from '@game/client/handle/layerScript/Activity/445/Activity445Rank';
import { Activity445Sign } from '@game/client/handle/layerScript/Activity/445/Activity445Sign';
import { Activity445Task } from '@game/client/handle/layerScript/Activity/445/Activity445Task';
import { call } from '@game/engine';
import { HUB_NODES, HubFrame, HubMask, PageHead } from '../kit/parts/frames';
import { PackSlots } from '../kit/parts/packs';
import { PassHead, PassTrack, TOKEN_PASS_NODES } from '../kit/parts/pass';
import { RANK_GROUNDS, RankBoard } from '../kit/parts/rank';
import { SignDays } from '../kit/parts/sign';
import { GoFishing, TaskList } from '../kit/parts/tasks';
import { UnlockFaces } from '../kit/parts/unlock';
import { ladderPage } from './parts/ladderPage';
import { look } from './parts/look';
import { exchangePage, makePage } from './parts/workshop';

/**
 * Only the name of the list is passed; SignDays gets no name here and must supply that node
 * itself.
 */
const signPage = (
  <node name="sign">
    <Activity445Sign dayList="list" />
    <PageHead look={look} text="冬日签到，天天有礼">
      <Outlined name="tips" fontSize={20} color="#ffe680" at={[210, 2]} />
    </PageHead>
    <sprite spriteFrame={`${look}/vignette`} at={[279, -135]} />
    <SignDays look={look} />
  </node>
);

/**
 * The name is the first part of a path: "mid" and "max" lead to the state nodes that passPage
 * hands to the component. Both lines call the same purchase handler.
 */
const PaidLine = ({ name, text, picture, y }: { name: string; text: string; picture: string; y: number }) => (
  <Row name={name} look="chosen" size={[150, 196]} at={[-297, y]}>
    <Text text={text} fontSize={24} at={[0, 74]} />
    <Glow color="#ffffff" size={[140, 120]} at={[0, 10]} />
    <Chest picture={picture} side={92} at={[0, 12]} />
    <UnlockFaces size={[132, 50]} at={[0, -64]} onBuy={call(Activity445PassCard, 'clickGiftBtnCb')} />
  </Row>
);

/**
 * The red dot in the head is named "due" and serves as getAwardBtnEff. The two paid lines are 196
 * high and stand at 66 and -136, which leaves 6 between them. In the track, the number beside each
 * caption is 2 for the highest pass and 1 for the others.
 */
const passPage = (
  <node name="pass">
    <Activity445PassCard {...TOKEN_PASS_NODES} getAwardBtnEff="due" packStates={['mid/state', 'max/state']} />
    <PassHead look={look}>
      <RedDot name="due" at={[356, 20]} />
    </PassHead>
    <PaidLine name="mid" text="进阶战令" picture={`${look}/look/chest0`} y={66} />
    <PaidLine name="max" text="至尊战令" picture={`${look}/look/chest1`} y={-136} />
    <PassTrack
      look={look}
      lines={[
        ['免费', 1],
        ['进阶', 1],
        ['至尊奖励', 2],
      ]}
      width={588}
      at={[78, -35]}
    />
  </node>
);

/**
 * GoFishing sits in the head as its child, and TaskList gets this activity's own picture for
 * experience.
 */
const taskPage = (
  <node name="task">
    <Activity445Task taskList="list" />
    <PageHead look={look} text="完成每日任务，领好运锤与战令经验">
      <GoFishing />
    </PageHead>
    <TaskList exp={`${look}/exp`} />
  </node>
);

/**
 * No node names are passed to the component, so it relies on those that PackSlots gives its nodes.
 */
const giftPage = (
  <node name="gift">
    <Activity445Gift />
    <PageHead look={look} text="暖冬好礼，每日限购" />
    <PackSlots look={look} limitCaption="今日剩余次数" />
  </node>
);

/**
 * RANK_GROUNDS comes from the same module as RankBoard, which keeps the backgrounds in step with
 * the board's rows.
 */
const rankPage = (
  <node name="rank">
    <Activity445Rank p_list="list" bgSps={RANK_GROUNDS} />
    <PageHead look={look} text="天梯榜：登得越高，奖励越丰厚" />
    <RankBoard />
  </node>
);

/**
 * Pages and tab captions are matched by position: index 3 is the ladder in both lists and index 7
 * the ranking. A page that is added, removed or moved needs the same change in the captions. The
 * sprite "bg" in a tab has no picture here; its size of 150 by 36 is that of the two caps in
 * bgSps.
 */
export default (
  <node name="act445MainView">
    <Activity445MainView
      {...HUB_NODES}
      subContentPrefabs={[signPage, passPage, taskPage, ladderPage, giftPage, exchangePage, makePage, rankPage]}
      bgSps={[`${look}/snowCap`, `${look}/hollyCap`]}
      maskNode="mask"
    />
    <HubFrame
      look={look}
      tabs={['冬日签到', '冰雪战令', '每日任务', '金蛋天梯', '暖冬礼包', '部件兑换', '炮台制作', '天梯排行']}
      inTab={<sprite name="bg" size={[150, 36]} at={[0, 24]} />}
      onRule={call(Activity445MainView, 'clickRuleCb')}
    />
    <HubMask coversPage />
  </node>
);
