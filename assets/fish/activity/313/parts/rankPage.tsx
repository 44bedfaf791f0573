/*
 * Lays out the ranking page: a scrolling list of entrants above a fixed line for the player's own
 * result. Both kinds of line carry `ShanHaiRankLayerItem` and share their figures and column
 * positions, which keeps them aligned under the headings. `ShanHaiRankLayer` on the root is given
 * the list and the own line by name, and its `renderEvent` serves the list's rows.
 */
import { Cell, colors, Icon, LEFT, Outlined, RIGHT, Row, Text } from '@game/assets/theme';
import { ShanHaiRankLayer } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/rank/ShanHaiRankLayer';
import { ShanHaiRankLayerItem } from '@game/client/handle/layerScript/ShanHaiChuMo/SubContents/rank/ShanHaiRankLayerItem';
import { call } from '@game/engine';
import { Board, Hunter, RuleButton, slotNames } from './pieces';

/**
 * Offsets from the board's middle. Rows are centred on it too, so one number fits both heading and
 * cell. `awards` moves only its heading, as the cells hang from x 370 in the row.
 */
const COLUMNS = { place: -330, nick: -196, score: 50, awards: 250 };
const NODES = { p_rankLb: 'place', p_name: 'nick', p_score: 'score' };

/**
 * Used in the list's row and in "myRank"; the names must match `NODES`.
 */
const figures = (
  <>
    <Text name="place" fontSize={30} at={[COLUMNS.place, 0]} />
    <Text name="score" fontSize={26} color="#d2521b" at={[COLUMNS.score, 0]} />
  </>
);

/**
 * The medal lies on the same spot as the place number. `slotNames(4)` feeds both the script and
 * the cells, so the two counts must change together.
 */
const row = (
  <Row name="rank" size={[770, 76]}>
    <ShanHaiRankLayerItem
      {...NODES}
      p_rankIconSpAry={['theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      p_rankIcon="medal"
      p_head="head"
      p_awardAry={slotNames(4)}
    />
    {figures}
    <Icon name="medal" side={62} at={[COLUMNS.place, 0]} />
    <Icon name="head" side={58} at={[COLUMNS.nick - 44, 0]} />
    <Text name="nick" font="font/body" anchor={LEFT} size={[190, 34]} at={[COLUMNS.nick, 0]} />
    <layout gap={6} anchor={RIGHT} at={[370, 0]}>
      {slotNames(4).map(name => (
        <Cell name={name} side={60} active={false} />
      ))}
    </layout>
  </Row>
);

/**
 * The own line has no medal, head or award cells, so its script gets just the shared names and
 * "unranked". That text shares its spot with "place", and the two would overlap if both were
 * shown.
 */
export const rankPage = (
  <node name="ranks">
    <ShanHaiRankLayer p_scroll="list" p_myRankItem="myRank" />
    <Hunter at={[-416, 0]} scale={0.86} />
    <Board size={[812, 464]} at={[136, 0]}>
      <Outlined text="名次" fontSize={24} at={[COLUMNS.place, 205]} />
      <Outlined text="除魔侠士" fontSize={24} at={[COLUMNS.nick + 20, 205]} />
      <Outlined text="试炼积分" fontSize={24} at={[COLUMNS.score, 205]} />
      <Outlined text="排行奖励" fontSize={24} at={[COLUMNS.awards + 24, 205]} />
      <list
        name="list"
        size={[780, 322]}
        at={[0, 10]}
        gap={4}
        row={row}
        render={call(ShanHaiRankLayer, 'renderEvent')}
      />
      <Row name="myRank" look="chosen" size={[770, 58]} at={[0, -184]}>
        <ShanHaiRankLayerItem {...NODES} p_wsbNode="unranked" />
        {figures}
        <Text name="nick" text="我的排名" fontSize={24} anchor={LEFT} at={[COLUMNS.nick - 70, 0]} />
        <Text name="unranked" text="未上榜" color={colors.faded} at={[COLUMNS.place, 0]} />
      </Row>
    </Board>
    <RuleButton onClick={call(ShanHaiRankLayer, 'ruleClick')} />
  </node>
);
