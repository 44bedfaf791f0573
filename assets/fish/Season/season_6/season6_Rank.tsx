/*
 * Shows the merit ranking in a panel, with a tab for each of the four camps, a scrolling list and
 * the player's own row beneath it. The Rank component gets its node names partly from the shared
 * PLAY_RANK_NODES, and it fills the rows through listCall.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { colors, RIGHT, Text } from '@game/assets/theme';
import { LOW_ROW, RankRow } from '@game/assets/widgets/parts/rankRow';
import { Season6DataConfig } from '@game/client/handle/Season/season_6/season6Data';
import { season6Rank as Rank } from '@game/client/handle/Season/season_6/season6Rank';
import { range } from '@game/common/range';
import { call } from '@game/engine';
import { PLAY_RANK_NODES } from '../public/parts/PlayRank';
import { march } from './parts/look';
import { TAB_TITLES, TitledTabs } from './parts/TitledTabs';

/**
 * Shared by the list's rows and the player's own row, so that their columns line up.
 */
const ROW = { width: 730, awards: 3 };
/**
 * In the order of the camp ids, so the tab at index 0 belongs to camp 1.
 */
const camps = range(1, 4).map(camp => Season6DataConfig.getCampFlagInfo(camp).name);

/**
 * The tips text lies on the same spot as the own row and starts hidden, so showing it calls for
 * hiding that row. Two nodes are named nothing: one in the own row for no award, one over the list
 * for an empty ranking.
 */
export default (
  <node name="season6Rank">
    <Rank
      {...PLAY_RANK_NODES}
      campTagList="tagList"
      itemBgSps={['theme/row-chosen', 'theme/row', 'theme/row', 'theme/row']}
      tagSps={TAB_TITLES}
    />
    <EventPanel look={march} title="功劳排行" onClose={call(Rank, 'clickCloseCb')}>
      <TitledTabs texts={camps} size={[178, 48]} at={[0, 206]} />
      <list
        name="list"
        size={[744, 318]}
        at={[0, 16]}
        gap={4}
        row={<RankRow {...ROW} size={[ROW.width, LOW_ROW]} />}
        render={call(Rank, 'listCall')}
      />
      <node name="own" at={[0, -190]}>
        <RankRow own {...ROW}>
          <Text name="nothing" text="暂无奖励" fontSize={20} color={colors.faded} anchor={RIGHT} at={[346, 0]} />
        </RankRow>
      </node>
      <Text name="tips" text="只有该阵营的成员才能参与此排行" fontSize={22} at={[0, -190]} active={false} />
    </EventPanel>
    <Text name="nothing" text="暂无玩家上榜" fontSize={26} color={colors.faded} at={[0, 16]} active={false} />
  </node>
);
