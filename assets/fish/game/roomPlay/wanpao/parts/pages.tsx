/*
 * Builds the forge, daily task, daily rank and weekly rank pages as node trees for a panel to
 * mount behind its tabs. Each page sets a newSkin script beside its visuals and tells it by name
 * or path which nodes to use, so renaming a node means changing the script's props too. Lists work
 * the other way round: they hold a row template and call the script's `listCall` to render. The
 * two rank pages share one ranking layout at different widths, and the winner's board is exported
 * for reuse.
 */
import { BELOW_HEAD, PageHead } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, Glow, Icon, Outlined, Text } from '@game/assets/theme';
import { AwardRow } from '@game/assets/widgets/parts/awards';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { NewTaskRow } from '@game/assets/widgets/parts/taskRows';
import { ChangeDayTask } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/ChangeDayTask';
import { ChangeSmithyRoom } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/ChangeSmithyRoom';
import { ChangeDayRank, ChangeWeekRank } from '@game/client/handle/Game/roomPlay/wanpao/newSkin/rankPages';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call, type HandlerCall, type NodeProps } from '@game/engine';
import { Board } from '../../parts/frames';
import { look, RES } from './look';
import { BOW_PURSE, FIRE_PURSE, FORGE_NODES, Lit, Smithy } from './Smithy';

/**
 * Only the width is taken from the area below the head, so rows and lists follow it if the frame
 * is resized.
 */
const [WIDTH] = BELOW_HEAD.size;
/**
 * The order counts: the rank scripts receive these pictures as an array, `row0` first.
 */
const GROUNDS = [0, 1, 2, 3].map(index => `${RES}row${index}`);

/** An award cell in the shape of a pill. Its count is drawn large and rests at half its size. */
const Holding = (props: NodeProps) => (
  <sprite spriteFrame="theme/pill" size={[160, 40]} {...props}>
    <AwardIconComponent AwardBreak />
    <Icon side={58} at={[-64, 2]} />
    <Outlined name="cnt" fontSize={52} outlineWidth={4} size={[190, 64]} scale={0.5} at={[12, 0]} />
  </sprite>
);

/**
 * The two holdings are placed inside the smithy at the shared purse positions, and their names
 * must stay equal to `fireLabel` and `bowLabel`. The lit look starts inactive here, unlike the
 * other forge page, which scales it up from zero.
 */
export const newQifang = (
  <node name="newQifang">
    <ChangeSmithyRoom {...FORGE_NODES} fireLabel="fireCell" bowLabel="bowCell" />
    <Smithy inNode={<Lit active={false} />}>
      <Holding name="fireCell" at={FIRE_PURSE} />
      <Holding name="bowCell" at={BOW_PURSE} />
    </Smithy>
  </node>
);

export const dayTask = (
  <node name="dayTask">
    <ChangeDayTask taskList="tasks" />
    <PageHead look={look} text="每日0点刷新，完成任务得精火与腰牌" />
    <list
      name="tasks"
      {...BELOW_HEAD}
      gap={4}
      row={<NewTaskRow width={WIDTH} />}
      render={call(ChangeDayTask, 'listCall')}
    />
  </node>
);

/**
 * Serves as both list row and own line. The hidden "无" keeps 76 from the right edge whatever the
 * width: at 576 it sits at x = 212. The remaining props are spread last, so the caller's name and
 * position reach the row.
 */
const Line = ({ width, own, ...props }: NodeProps & { width: number; own?: boolean }) => (
  <RankRow width={width} own={own} {...props}>
    <Text name="nothing" text="无" color={colors.faded} at={[width / 2 - 76, 0]} active={false} />
  </RankRow>
);

/** "list", the own line "mine", and "nothing" for an empty list. */
const Ranking = ({ width, render }: { width: number; render: HandlerCall }) => (
  <>
    <list name="list" size={[width, 322]} at={[0, 5]} gap={4} row={<Line width={width} />} render={render} />
    <Line name="mine" width={width} own at={[0, -198]} />
    <Text name="nothing" text="暂时无人上榜" fontSize={28} color={colors.faded} active={false} />
  </>
);

/**
 * The script gets "list" and "mine" by name, which are the names that Ranking gives its nodes.
 */
export const dayRank = (
  <node name="dayRank">
    <ChangeDayRank rankList="list" myRank="mine" sps={GROUNDS} />
    <PageHead look={look} text="按今日捕获玉皇大帝赢得的幸运豆排名" />
    <Ranking width={WIDTH} render={call(ChangeDayRank, 'listCall')} />
  </node>
);

/** The board on which the week's first is shown. */
export const Throne = ({ children, ...props }: NodeProps) => (
  <Board look={look} size={[160, 396]} at={[-292, -35]} {...props}>
    <Glow size={[190, 190]} at={[0, 60]} />
    <Outlined text="本周射神" fontSize={28} color={colors.gold} at={[0, 160]} />
    <Icon picture="theme/rank-1" side={56} at={[0, -62]} />
    {children}
  </Board>
);

/**
 * The board and the ranking share the width without touching: the board spans x from -372 to -212,
 * and the 576 wide list, shifted by 84, spans -204 to 372. The picture is found by the path
 * "No1/head/face", so the nesting matters as well as the names. "nobody" starts hidden in the same
 * spot as the head, to stand in when there is no first.
 */
export const weekRank = (
  <node name="weekRank">
    <ChangeWeekRank rankList="list" myRank="mine" sps={GROUNDS} No1_Icon="No1/head/face" />
    <PageHead look={look} text="按本周捕获玉皇大帝的次数排名" />
    <Throne name="No1">
      <node name="head" at={[0, 66]}>
        <Icon name="face" side={96} />
        <Outlined name="name" font="font/body" fontSize={20} size={[140, 28]} at={[0, -74]} />
      </node>
      <Outlined name="nobody" text="虚位以待" fontSize={26} at={[0, 66]} active={false} />
      <AwardRow count={2} side={62} at={[0, -140]} />
    </Throne>
    <node name="dayRank" at={[84, 0]}>
      <Ranking width={576} render={call(ChangeWeekRank, 'listCall')} />
    </node>
  </node>
);
