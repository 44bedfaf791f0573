/*
 * Lays out the cave's rankings: a side panel, the week's champion page and the tower's ranking
 * page. The script components get node names as strings and fill those nodes at run time, so
 * renaming a node means changing the matching property too. Lists take a row element as their
 * template and a callback that renders it, while the player's own row stands apart below the list.
 */
import {
  colors,
  Icon,
  LEFT,
  Outlined,
  Rays,
  RIGHT,
  Row,
  type SpriteProps,
  Text,
  Title,
  Toast,
} from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { QianpaoItemScirpte } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoItemScirpte';
import { QianPaoNewRank } from '@game/client/handle/Game/roomPlay/qianpao/QianPaoNewRank';
import { QianpaoRankScirpt } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoRankScirpt';
import { QianpaoWeekScript } from '@game/client/handle/Game/roomPlay/qianpao/QianpaoWeekScript';
import { Button, call, type NodeProps } from '@game/engine';
import { Board } from '../../parts/frames';
import { RewardCell } from '../../parts/rewards';
import { look, texture } from './look';

/**
 * Indexes the three reward places; node names and click data are both built from it.
 */
const SLOTS = [0, 1, 2];
/**
 * Shared by the rows and their list, so a row fills the list exactly and leaves 14 on either side
 * of the 400 wide board.
 */
const ROW_WIDTH = 372;

/**
 * Medal, "unranked" and place number share one spot at x -150, so just one of them should be
 * active at a time. The same goes for the reward cells and "noAward" at the right end. A cell's
 * click passes its slot as a string, such as '2' for the third.
 */
const PanelRow = (props: SpriteProps & { look?: 'chosen' }) => (
  <Row size={[ROW_WIDTH, 68]} {...props}>
    <QianpaoItemScirpte
      p_rankIcon="medal"
      p_rankWsb="unranked"
      p_rankLb="place"
      p_nickName="nickname"
      p_scoreLb="value"
      p_award={SLOTS.map(slot => `slot${slot}/icon`)}
      p_awardCnt={SLOTS.map(slot => `slot${slot}/count`)}
      p_rankIconSpf={['theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      p_awardEmpty="noAward"
    />
    <Icon name="medal" side={52} at={[-150, 0]} />
    <Text name="unranked" text="未上榜" fontSize={20} color={colors.faded} at={[-150, 0]} active={false} />
    <Text name="place" fontSize={26} at={[-150, 0]} />
    <Text name="nickname" font="font/body" fontSize={20} anchor={LEFT} size={[130, 26]} at={[-116, 14]} />
    <Text name="value" color="#d2521b" anchor={LEFT} size={[130, 26]} at={[-116, -13]} />
    <layout gap={2} anchor={RIGHT} at={[178, 0]}>
      {SLOTS.map(slot => (
        <RewardCell name={`slot${slot}`} side={52} active={false}>
          <Button onClick={call(QianpaoItemScirpte, 'awardClick', String(slot))} />
        </RewardCell>
      ))}
    </layout>
    <Text
      name="noAward"
      text="暂无奖励"
      fontSize={20}
      color={colors.faded}
      anchor={RIGHT}
      at={[170, 0]}
      active={false}
    />
  </Row>
);

/**
 * The name comes after the spread props, so a caller can't replace "rightNode", by which the main
 * layer finds the panel. Rows take 68 plus a gap of 4, so the 338 high list shows four whole rows
 * and part of a fifth, a hint that it scrolls.
 */
export const RankPanel = (props: NodeProps) => (
  <Board {...props} name="rightNode" look={look} size={[400, 494]}>
    <QianpaoRankScirpt
      p_list="list"
      p_myRankNode="ownRow"
      p_daySprite="title"
      p_daySpriteFrameAry={[texture('day'), texture('week')]}
    />
    <sprite name="title" spriteFrame={texture('day')} at={[0, 214]} />
    <list
      name="list"
      size={[ROW_WIDTH, 338]}
      at={[0, 16]}
      gap={4}
      row={<PanelRow />}
      render={call(QianpaoRankScirpt, 'renderEvent')}
    />
    <PanelRow name="ownRow" look="chosen" at={[0, -196]} />
  </Board>
);

/** The cup, with the name "champion" below it. */
const Champion = ({ title, ...props }: NodeProps & { title: string }) => (
  <node {...props}>
    <Rays size={[400, 400]} opacity={150} />
    <sprite spriteFrame={`${look}/look/figure`} />
    <Title text={title} fontSize={36} at={[0, 144]} />
    <Toast size={[270, 50]} at={[0, -146]}>
      <Outlined name="champion" font="font/body" fontSize={26} color={colors.gold} size={[246, 38]} />
    </Toast>
  </node>
);

/**
 * The click data runs against the node order: prize0 sends '2', prize1 '1' and prize2 '0'. The
 * layout is reversed as well, so change the two together. The prizes start inactive.
 */
export const WeekPage = () => (
  <>
    <QianpaoWeekScript p_nickName="champion" p_awardNode={SLOTS.map(cell => `prize${cell}`)} />
    <Champion title="本周伏魔之王" at={[0, 44]} />
    <Outlined text="冠军奖励" at={[0, -152]} />
    <layout gap={16} reverse at={[0, -218]}>
      {SLOTS.map(cell => (
        <button
          name={`prize${cell}`}
          spriteFrame="theme/cell-dark"
          size={[92, 92]}
          active={false}
          onClick={call(QianpaoWeekScript, 'onAwardClick', String(SLOTS.length - 1 - cell))}
        >
          <Icon name="sp" side={70} at={[0, 5]} />
          <Outlined name="lb" anchor={RIGHT} at={[40, -30]} />
        </button>
      ))}
    </layout>
  </>
);

/**
 * The list and the own row both use RankRow at width 630 with three awards, which keeps their
 * columns aligned. The two tab texts stand in the order day, week.
 */
export const TowerRankPage = () => (
  <>
    <QianPaoNewRank rankList="list" myRank="ownRank" fistName="champion" />
    <Champion title="当前第一" scale={0.9} at={[-334, -20]} />
    <Board look={look} size={[660, 494]} at={[138, -22]}>
      <TabList name="rankTypes" kind="top" texts={['本日排行', '本周排行']} tabSize={[150, 50]} at={[-232, 208]} />
      <Outlined text="按造成的伤害排名" fontSize={20} anchor={RIGHT} at={[300, 208]} />
      <list
        name="list"
        size={[630, 324]}
        at={[0, 16]}
        gap={4}
        row={<RankRow width={630} awards={3} />}
        render={call(QianPaoNewRank, 'listCall')}
      />
      <RankRow name="ownRank" width={630} awards={3} own at={[0, -192]} />
    </Board>
  </>
);
