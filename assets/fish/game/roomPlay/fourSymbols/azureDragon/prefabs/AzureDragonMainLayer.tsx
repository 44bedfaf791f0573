/*
 * Builds the room's main window: a hub frame with three tabs, and a rule sheet over it. Each tab's
 * content is a separate prefab holding its own handler, and the main handler receives the three as
 * a list. Handlers reach their labels through node paths given as strings, and clicks and list
 * rows go back to them through call(). Renaming a node therefore means changing the matching path
 * too.
 */
import { markedBeans } from '@game/common/markedBeans';
import { HUB_NODES, HubFrame, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { Card, Digits, Dim, Glow, Icon, LEFT, Outlined, Pill, PriceButton, RIGHT, Toast } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { AzureDragonMainLayer } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonMainLayer';
import { AzureDragonMessenger } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonMessenger';
import { AzureDragonRank } from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonRank';
import {
  AzureDragonTreasure,
  BOX_NAMES,
} from '@game/client/handle/Game/roomPlay/fourSymbols/azureDragon/AzureDragonTreasure';
import { call } from '@game/engine';
import { PlayRule } from '../../../parts/frames';
import { PlayTaskRow } from '../../../parts/rewards';
import { ElixirLines, RULE_LABELS } from '../../parts/ElixirLines';
import { MEDAL } from '../../parts/look';
import { look } from '../parts/look';

const WIDTH = 744;
const BOX_TONES = ['teal', 'blue', 'purple'] as const;

/**
 * Display text only: changing a number here, such as the 30倍 threshold, changes no game behaviour.
 * The colour tags are markup inside the strings.
 */
const RULES = [
  '1. 捕获<color=#0a8a88>老虎、狮子、犀牛、野猪</c>可随机获得一个元素，集齐四个自动炼成丹药。元素在两个四圣房间通用，离开后保留。',
  '2. <color=#1c6ee0>东海龙王</c>定时降临，停留60秒。捕获他可转一次转盘，赢取青龙勋章。',
  '3. 勋章可开启青铜、白银、黄金宝箱，完成每日任务也可获得勋章。',
  `4. 捕获30倍以上的鱼可获得积分，每${markedBeans(1000)}幸运豆计1分。`,
  '5. 本周积分达到<color=#d9342b>一万</c>即可上榜，每周一0点结算，奖励通过邮件发放。',
];

/**
 * Gives one path per box, counted from 1: boxPaths('open') starts with "box1/open", then
 * "box2/open". The numbers must match the node names built in the treasure page.
 */
const boxPaths = (rest: string) => BOX_NAMES.map((_, index) => `box${index + 1}/${rest}`);

/**
 * Cards are 244 wide at a step of 250, so three of them span 2 * 250 + 244 = 744, which is WIDTH.
 * A box's click passes its number from 1 as a string, so the first sends "1".
 */
const treasure = (
  <node name="treasure">
    <AzureDragonTreasure
      boxBtns={boxPaths('open')}
      priceLabels={boxPaths('open/price')}
      xzLabel="medals/value"
      scoreLabel="score/value"
      jfLabel="points"
      list="tasks"
    />
    <PageHead look={look} text="积分">
      <Digits name="points" tone="go" fontSize={28} anchor={LEFT} size={[170, 36]} at={[-250, 2]} />
      <Pill name="medals" icon={MEDAL} width={170} at={[40, 2]} />
      <Pill name="score" width={220} at={[250, 2]} />
    </PageHead>
    {BOX_NAMES.map((name, index) => (
      <node name={`box${index + 1}`} at={[250 * (index - 1), 82]}>
        <Card tone={BOX_TONES[index]} size={[244, 166]} />
        <Glow size={[220, 170]} at={[-40, 26]} opacity={150} />
        <Icon picture={`${look}/res/box${index + 1}`} size={[126, 104]} at={[-44, 28]} />
        <Outlined text={name} fontSize={30} lineHeight={36} size={[68, 0]} at={[68, 28]} />
        <PriceButton
          name="open"
          icon={MEDAL}
          size={[160, 52]}
          at={[0, -48]}
          onClick={call(AzureDragonTreasure, 'onClickOpenBox', String(index + 1))}
        />
      </node>
    ))}
    <list
      name="tasks"
      size={[WIDTH, 230]}
      at={[0, -121]}
      gap={4}
      row={<PlayTaskRow width={WIDTH} />}
      render={call(AzureDragonTreasure, 'renderEvent')}
    />
  </node>
);

/**
 * RULE_LABELS and the lines of ElixirLines come from the same list of kinds, so each path given to
 * the handler has its label.
 */
const messenger = (
  <node name="messenger">
    <AzureDragonMessenger rules={RULE_LABELS} />
    <ElixirLines look={look} />
  </node>
);

/**
 * The player's own rank sits in a bar below the list, outside the scrolling rows, so it stays in
 * view.
 */
const rank = (
  <node name="rank">
    <AzureDragonRank rankLabel="myRank" scoreLabel="myPoints" />
    <PageHead look={look} text="本周积分排行，每周一0点结算" />
    <list
      name="itemScroll"
      size={[WIDTH, 342]}
      at={[0, -5]}
      gap={4}
      row={<RankListRow width={WIDTH} head />}
      render={call(AzureDragonRank, 'renderEvent')}
    />
    <Toast size={[WIDTH, 52]} at={[0, -208]}>
      <Outlined text="我的排名" fontSize={22} anchor={LEFT} at={[-346, 0]} />
      <Outlined name="myRank" fontSize={24} color="#ffe680" anchor={LEFT} at={[-246, 0]} />
      <Outlined text="我的积分" fontSize={22} anchor={LEFT} at={[-100, 0]} />
      <Outlined name="myPoints" fontSize={24} color="#7affe0" anchor={LEFT} at={[0, 0]} />
      <Outlined name="upTips" fontSize={20} anchor={RIGHT} at={[346, 0]} />
    </Toast>
  </node>
);

/**
 * The prefabs must stay in the order of the tab titles, as nothing but position ties them
 * together. ruleNode comes last so that its dimming lies over the whole hub.
 */
export default (
  <node name="azureDragonMain">
    <AzureDragonMainLayer {...HUB_NODES} subContentPrefabs={[treasure, messenger, rank]} />
    <HubFrame
      look={look}
      rises
      tabs={['青龙宝藏', '炼丹秘籍', '积分排行']}
      motto="炼仙丹，擒龙王，开宝箱"
      onRule={call(AzureDragonMainLayer, 'onClickOpenRule')}
    />
    <node name="ruleNode">
      <Dim />
      <PlayRule look={look} lines={RULES} onClose={call(AzureDragonMainLayer, 'onClickCloseRule')} />
    </node>
  </node>
);
