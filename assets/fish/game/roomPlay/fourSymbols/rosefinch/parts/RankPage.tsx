/*
 * Builds the ranking tab: a header band, a scrolling list whose rows are filled by renderEvent,
 * and the player's own row below it.
 */
import { colors, LEFT, Outlined, Row, Text } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { RoseFinchRank } from '@game/client/handle/Game/roomPlay/fourSymbols/rosefinch/RoseFinchRank';
import { RankListItem } from '@game/client/util/GameLogicCommon/RankListItem';
import { call } from '@game/engine';
import { look } from './look';

/**
 * Maps a column's heading to its x on the band. The headings are centred by hand over the row's
 * columns, so a change to RankListRow's layout needs new numbers here.
 */
const HEADS = { 排名: -316, 玩家: -150, 积分: 160, 奖励: 292 };
const FIGURE = { fontSize: 26, color: '#d2321b', anchor: LEFT };

/**
 * The texts `place` and `unranked` share one spot at x = -180, so just one may be active at a
 * time; `unranked` starts hidden. The hidden `name` text is there because RankListItem is given a
 * path to it, though this row shows no name.
 */
export const RankPage = () => (
  <node name="rank">
    <RoseFinchRank p_scroll="list" p_myRankItem="own" p_myRankTips="tips" />
    <sprite spriteFrame={`${look}/look/band`} size={[744, 46]} at={[0, 211]}>
      {Object.entries(HEADS).map(([text, x]) => (
        <Outlined text={text} outline="#4a0810" at={[x, 2]} />
      ))}
    </sprite>
    <list
      name="list"
      size={[744, 324]}
      gap={4}
      at={[0, 22]}
      row={<RankListRow width={738} head />}
      render={call(RoseFinchRank, 'renderEvent')}
    />
    <Row name="own" look="chosen" size={[738, 58]} at={[0, -174]}>
      <RankListItem p_rankLb="place" p_wsbNode="unranked" p_score="score" p_name="name" />
      <Text text="我的当前排名:" anchor={LEFT} at={[-340, 0]} />
      <Text name="place" {...FIGURE} at={[-180, 0]} />
      <Text name="unranked" text="未上榜" {...FIGURE} at={[-180, 0]} active={false} />
      <Text text="我的单炸积分:" anchor={LEFT} at={[20, 0]} />
      <Text name="score" {...FIGURE} at={[180, 0]} />
      <Text name="name" active={false} />
    </Row>
    <Text name="tips" fontSize={20} color={colors.faded} at={[0, -222]} />
  </node>
);
