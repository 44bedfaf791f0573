/*
 * Lays out the merit ranking in a large panel, with a tab for each camp, the list of ranks and the
 * player's own row below it. Season4GxRank finds the tabs and the list by the names in its props
 * and fills the rows through listCall.
 */
import { colors, Panel, panelSizes, Row, Text, typeSizes } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { Season4GxRank } from '@game/client/handle/Season/season_1/Season4GxRank';
import { call } from '@game/engine';

/**
 * Shared by the rows, the own rank and the tips, so their edges line up; the tabs are placed from
 * its left edge, at 75 - 430 = -355.
 */
const WIDTH = 860;

/**
 * "myRank" and "tips" lie at the same place, so only one of them should be active at a time;
 * "tips" starts hidden.
 */
export default (
  <node name="season4GxRank">
    <Season4GxRank campTagList="tagList" rankList="list" />
    <Panel title="功勋榜" size={panelSizes.large} onClose={call(Season4GxRank, 'clickCloseCb')} />
    <TabList kind="top" texts={['魏国', '蜀国', '吴国']} at={[75 - WIDTH / 2, 180]} />
    <list
      name="list"
      size={[WIDTH + 6, 300]}
      at={[0, -2]}
      gap={5}
      row={<RankRow width={WIDTH} awards={3} />}
      render={call(Season4GxRank, 'listCall')}
    />
    <RankRow name="myRank" own width={WIDTH} awards={3} at={[0, -200]}>
      <Text name="nothing" text="暂无奖励" color={colors.faded} at={[WIDTH / 2 - 80, 0]} active={false} />
    </RankRow>
    <Row name="tips" look="chosen" size={[WIDTH, 76]} at={[0, -200]} active={false}>
      <Text name="title" fontSize={typeSizes.button} />
    </Row>
  </node>
);
