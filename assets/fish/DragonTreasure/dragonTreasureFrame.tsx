/*
 * Lays out the window with the rules, the odds, the rankings and the records of the treasure draw.
 * Six tabs in pairs send their own key to `Frame`, which is bound to one node per kind of page.
 * The rows for rankings and records are handed over as templates along with the scroll contents
 * they belong in. At first the rule page and its pair of tabs are showing.
 */
import { Column, PROBABILITY_TEMPLATES } from '@game/assets/fish/smallGames/parts/probabilities';
import {
  colors,
  Icon,
  LEFT,
  Panel,
  panelSizes,
  paperOf,
  Paragraph,
  Rich,
  RIGHT,
  Row,
  Tab,
  Text,
} from '@game/assets/theme';
import {
  DragonTreasureFrameLayer as Frame,
  type FrameTab,
} from '@game/client/handle/layerScript/DragonTreasure/DragonTreasureFrameLayer';
import { FISHNAMETYPE } from '@game/common/fish/kinds';
import { speciesOf } from '@game/common/fish/species';
import { call } from '@game/engine';

/**
 * Width of a row, 20 less than the ranking column's 850. The texts of the rule page subtract their
 * margins from it.
 */
const WIDTH = 830;

/**
 * The keys serve as node names, as click arguments and in the bindings of `Frame`. Their order
 * makes the pairs: tabs 0, 2 and 4 stand at x -320 and tabs 1, 3 and 5 at -130. Since the pairs
 * overlap, one pair should be active at a time.
 */
const TABS: Record<FrameTab, string> = {
  rule: '玩法规则',
  lottery: '概率公示',
  todayRank: '今日排行',
  yesterdayRank: '昨日排行',
  todayRecord: '我的记录',
  yesterdayRecord: '全服大奖',
};

/**
 * The last line ends in a colon because `rankPrizes` follows right below it, so a new rule belongs
 * above that line. The creature's name is read from its species and follows any renaming there.
 */
const RULE = [
  '1. 消耗夺宝卡抽奖，场次越高，奖励越丰厚；夺宝卡不足时可用幸运豆补足。',
  '2. 奖池每抽取一定次数后刷新，金色格子是稀有奖励。',
  `3. 在渔场捕获${speciesOf(FISHNAMETYPE.OCTOPUS).name}可进入龙宫免费夺宝；主动退出会清空剩余的免费次数。`,
  '4. 每消耗1张夺宝卡获得1点积分。每日0点按积分排名，奖励通过邮件发放：',
].join('\n');

/**
 * Serves both as the template of the list and as the player's own row, where `own` and the
 * 'chosen' look are passed in. The score ends at 340 and its unit starts at 348, so the gap stays
 * the same for any number of digits.
 */
const RankRow = (props: { name?: string; look?: 'chosen'; at?: [number, number] }) => (
  <Row size={[WIDTH, 56]} {...props}>
    <Icon name="No" side={44} at={[-340, 0]} />
    <Text name="rankNum" fontSize={26} at={[-340, 0]} />
    <Text name="name" font="font/body" size={[340, 34]} at={[-20, 0]} />
    <Text name="score" fontSize={26} color={colors.good} anchor={RIGHT} at={[340, 0]} />
    <Text text="积分" color={colors.faded} fontSize={20} anchor={LEFT} at={[348, -2]} />
  </Row>
);

/**
 * The time is anchored left and the award right, both 35 inside the row's edges, so each grows
 * towards the middle.
 */
const RecordRow = () => (
  <Row size={[WIDTH, 52]}>
    <Text name="time" color={colors.faded} anchor={LEFT} at={[-380, 0]} />
    <Text name="award" fontSize={24} anchor={RIGHT} at={[380, 0]} />
  </Row>
);

export default (
  <node name="dragonTreasureFrame">
    <Frame
      {...PROBABILITY_TEMPLATES}
      ruleBtn="rule"
      lotteryBtn="lottery"
      rankTodayBtn="todayRank"
      rankYesterdayBtn="yesterdayRank"
      recordTodayBtn="todayRecord"
      recordYesterdayBtn="yesterdayRecord"
      ruleNode="rulePage"
      lotteryNode="lotteryPage"
      rankNode="rankPage"
      recordNode="recordPage"
      dragonTreasureRuleScrollNode="treasureRule"
      newRule="rankPrizes"
      bulletGoRuleScorllNode="bulletRule"
      bulletGoRuleRich="bulletRuleText"
      lotteryLayNode="lotteryPage/view/content"
      myRank="own/rankNum"
      myName="own/name"
      myScore="own/score"
      rankLay="ranks/view/content"
      rankItemPre={<RankRow />}
      recordLay="recordPage/view/content"
      recordItemPre={<RecordRow />}
      noRecords="noRecords"
    />
    <Panel onClose={call(Frame, 'onClickClose')} />
    {Object.entries(TABS).map(([tab, text], index) => (
      <Tab
        name={tab}
        text={text}
        kind="top"
        size={[180, 52]}
        at={[-320 + (index % 2) * 190, 246]}
        active={index < 2}
        onClick={call(Frame, 'onClickTab', tab as FrameTab)}
      />
    ))}
    <node at={paperOf(panelSizes.large).at}>
      <node name="rulePage">
        <Column name="treasureRule">
          <Paragraph text={RULE} fontSize={22} lineHeight={48} size={[WIDTH - 30, 0]} align="left" />
          <Paragraph
            name="rankPrizes"
            fontSize={24}
            lineHeight={48}
            color={colors.bad}
            size={[WIDTH - 90, 0]}
            align="left"
          />
        </Column>
        <Column name="bulletRule" active={false}>
          <Rich name="bulletRuleText" fontSize={22} lineHeight={48} size={[WIDTH - 30, 0]} align="left" />
        </Column>
      </node>
      <Column name="lotteryPage" active={false} />
      <node name="rankPage" active={false}>
        <Column name="ranks" size={[850, 392]} at={[0, 34]} />
        <RankRow name="own" look="chosen" at={[0, -200]} />
      </node>
      <Column name="recordPage" active={false} />
      <Text name="noRecords" text="暂无记录" fontSize={26} color={colors.faded} active={false} />
    </node>
  </node>
);
