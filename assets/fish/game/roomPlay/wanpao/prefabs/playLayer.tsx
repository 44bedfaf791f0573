/*
 * Builds the plain form of the play's main panel: forge, tasks, daily rank, weekly rank and
 * treasury. WanPaoPlayLayer receives the five pages as prefabs together with the empty "pages"
 * node that is to hold them. Tabs, red dots and pages are matched by position only, so adding or
 * moving a tab means changing TABS, DOTS and `subContentPrefabs` alike. Each page has its own
 * script, which finds its nodes by name and renders list rows through `call`.
 */
import { BELOW_HEAD, EventPanel, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Glow, Icon, Outlined, Pill, RedDot, Row, SignButton, Text } from '@game/assets/theme';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { DailyTaskContent } from '@game/client/handle/Game/roomPlay/wanpao/subcontents/DailyTaskContent';
import { QiFangContent } from '@game/client/handle/Game/roomPlay/wanpao/subcontents/QiFangContent';
import { DailyRankContent, WeeklyRankContent } from '@game/client/handle/Game/roomPlay/wanpao/subcontents/rankContents';
import { TaskRedpointName } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoData';
import { WanPaoPlayLayer } from '@game/client/handle/Game/roomPlay/wanpao/WanPaoPlayLayer';
import { RedPointScript } from '@game/client/util/redpoint/RedPointScript';
import { Animation, call, type Clip, ease, type HandlerCall } from '@game/engine';
import { PlayTaskRow, RewardRow } from '../../parts/rewards';
import { look, RES, TABS } from '../parts/look';
import { Throne } from '../parts/pages';
import { BOW_PURSE, FIRE_PURSE, FORGE_NODES, Lit, Smithy } from '../parts/Smithy';
import { tianGongView } from '../parts/tianGongView';

const [WIDTH] = BELOW_HEAD.size;
/**
 * One name for each tab, in tab order. The second is the red point's own key, as that dot is run
 * by RedPointScript; the last three are repeated in the props of WanPaoPlayLayer.
 */
const DOTS = ['forgeDot', TaskRedpointName, 'dayDot', 'weekDot', 'treasureDot'];
/**
 * Grows a node from nothing to full size in 0.3 seconds, overshooting a little because of
 * `backOut`. The path is relative to the Animation's node, and "." means that node itself.
 */
const kindle = (path: string): Clip => ({
  name: 'kindle',
  seconds: 0.3,
  nodes: {
    [path]: {
      scale: [
        [0, 0],
        [0.3, 1, ease.backOut],
      ],
    },
  },
});

/**
 * "lit" starts at scale 0 and its clip does not play on load, so the fire stays invisible until
 * the clip is played. The extra node keeps that scaling apart from the layout inside Lit.
 */
const forge = (
  <node name="qiFang">
    <QiFangContent {...FORGE_NODES} fireLabel="fire/value" bowLabel="bows/value" />
    <Smithy
      inNode={
        <>
          <Animation clips={[kindle('lit')]} />
          <node name="lit" scale={0}>
            <Lit />
          </node>
        </>
      }
    >
      <Pill name="fire" icon={`${RES}fire`} width={160} at={FIRE_PURSE} />
      <Pill name="bows" icon={`${RES}bow`} width={160} at={BOW_PURSE} />
    </Smithy>
  </node>
);

/**
 * The row is built to the same width that BELOW_HEAD gives the list.
 */
const tasks = (
  <node name="dailyTask">
    <DailyTaskContent list="tasks" />
    <PageHead look={look} text="每日0点刷新" />
    <list
      name="tasks"
      {...BELOW_HEAD}
      gap={4}
      row={<PlayTaskRow width={WIDTH} />}
      render={call(DailyTaskContent, 'renderEvent')}
    />
  </node>
);

/**
 * Shared by both rank scripts. In the two arrays, slots 1 to 3 belong to the first three ranks,
 * and slot 0 is an extra entry in front of them, so dropping it would shift each medal and colour
 * by one.
 */
const RANK_NODES = {
  rankSf: ['theme/rank-1', 'theme/rank-1', 'theme/rank-2', 'theme/rank-3'],
  rankColor: [colors.ink, '#c8501c', '#3a5a9a', '#8a4a20'],
  myRankLabel: 'myRank',
  myRankIcon: 'unlisted',
  myNameLabel: 'myName',
  myScoreLabel: 'myScore',
  noAward: 'noAward',
  list: 'list',
};

/** The captions, the list and the own line of a rank that is that wide and ends at the page's right edge. */
function Ranking({ width, measure, render }: { width: number; measure: string; render: HandlerCall }) {
  // Column centres as shares of the width, measured from the middle. At 576 they are about -236,
  // -98, 75 and 219, so the columns close up when the ranking is narrower.
  const [rank, name, score, awards] = [-0.41, -0.17, 0.13, 0.38].map(share => share * width);
  // Moves the ranking right by half the unused width, which puts its right edge at WIDTH / 2. At
  // full width the shift is 0.
  const middle = (WIDTH - width) / 2;
  // Label and medal lie on the same spot, so a row should show one or the other.
  const row = (
    <Row name="rank" size={[width, 68]}>
      <Text name="rankLabel" fontSize={28} at={[rank, 0]} />
      <Icon name="rankIcon" side={56} at={[rank, 0]} />
      <Text name="name" font="font/body" size={[width * 0.3, 32]} at={[name, 0]} />
      <Text name="score" fontSize={24} at={[score, 0]} />
      <RewardRow cells={2} at={[awards, 0]} />
    </Row>
  );
  // The captions and the last RewardRow are not inside a shifted parent, so they add `middle`
  // themselves, while the texts in the own line inherit it from their Row. The caption table is
  // keyed by text: a `measure` equal to another caption would replace that column instead of
  // adding one.
  return (
    <>
      <sprite spriteFrame={`${look}/look/band`} size={[WIDTH, 62]} at={[0, 203]} />
      {Object.entries({ 排名: rank, 昵称: name, [measure]: score, 奖励: awards }).map(([text, x]) => (
        <Outlined text={text} fontSize={22} at={[middle + x, 205]} />
      ))}
      <list name="list" size={[width, 328]} at={[middle, 2]} gap={4} row={row} render={render} />
      <Row look="chosen" size={[width, 68]} at={[middle, -202]}>
        <Text name="myRank" at={[rank, 0]} />
        <Text name="unlisted" text="未上榜" color={colors.faded} at={[rank, 0]} />
        <Text name="myName" font="font/body" size={[width * 0.3, 32]} at={[name, 0]} />
        <Text name="myScore" fontSize={24} at={[score, 0]} />
        <Text name="noAward" text="无" color={colors.faded} at={[awards, 0]} />
      </Row>
      <RewardRow cells={2} at={[middle + awards, -202]} />
    </>
  );
}

/**
 * The backgrounds are rotated to fit the rank slots: slot 0 gets `row3`, and slots 1 to 3 get
 * `row0` to `row2`. The new skin's pages pass the same pictures unrotated, so the two arrays
 * cannot be swapped.
 */
const dailyRank = (
  <node name="dailyRank">
    <DailyRankContent {...RANK_NODES} rankBg={[3, 0, 1, 2].map(index => `${RES}row${index}`)} />
    <Ranking width={WIDTH} measure="赢得幸运豆" render={call(DailyRankContent, 'renderEvent')} />
  </node>
);

/**
 * At 576 the ranking leaves the left side to the winner's board. Face and name are direct children
 * of that board here, so the icon path is one step shorter than in the new skin.
 */
const weeklyRank = (
  <node name="weeklyRank">
    <WeeklyRankContent {...RANK_NODES} No1_Icon="No1_Node/face" />
    <Ranking width={576} measure="捕获玉帝条数" render={call(WeeklyRankContent, 'renderEvent')} />
    <Throne name="No1_Node">
      <Icon name="face" side={96} at={[0, 66]} />
      <Outlined name="name" font="font/body" fontSize={20} size={[140, 28]} at={[0, -8]} />
      <RewardRow name="No1_rankRewardLayout" cells={2} at={[0, -140]} />
    </Throne>
  </node>
);

/**
 * Only the task tab's dot starts active and carries RedPointScript. The day, week and treasure
 * dots start hidden, and WanPaoPlayLayer gets them by name.
 */
const inTab = (index: number) => (
  <>
    <Glow name="dl_open" size={[170, 80]} opacity={110} blend="add">
      <Animation clips={[kindle('.')]} />
    </Glow>
    <RedDot name={DOTS[index]} at={[-58, 22]} active={DOTS[index] === TaskRedpointName}>
      {DOTS[index] === TaskRedpointName && <RedPointScript />}
    </RedDot>
  </>
);

/**
 * The mask reaches from y = -320 to 220, so the centre of the help button, at 264, lies above it.
 */
export default (
  <node name="playLayer">
    <WanPaoPlayLayer
      subContentContainer="pages"
      subContentPrefabs={[forge, tasks, dailyRank, weeklyRank, tianGongView]}
      redPoint="treasureDot"
      dayRedPoint="dayDot"
      weekRedPoint="weekDot"
    />
    <TabList texts={TABS} tabSize={[140, 62]} at={[-408, 170]} extra={inTab} />
    <EventPanel look={look} title="后羿神弓" at={[60, 0]} onClose={call(WanPaoPlayLayer, 'clickClose')}>
      <node name="pages" />
    </EventPanel>
    <SignButton sign="help" at={[380, 264]} onClick={call(WanPaoPlayLayer, 'clickRule')} />
    <blocker name="mask" size={[1386, 540]} at={[0, -50]} />
  </node>
);
