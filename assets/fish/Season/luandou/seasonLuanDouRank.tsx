/*
 * Lays out the training ranking: a tab for each camp, a scrolling list, and the player's own row
 * beneath. The SeasonLuanDouRank component finds the nodes by the names and paths in its props,
 * "own/myRank" among them, and fills the list through listCall.
 */
import { colors, panelSizes, Tab, Text } from '@game/assets/theme';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import { SeasonLuanDouRank } from '@game/client/handle/Season/season_1/luandou/SeasonLuanDouRank';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call } from '@game/engine';
import { EventPanel } from '../../activity/kit/parts/frames';
import { RANK_GROUNDS } from '../../activity/kit/parts/rank';
import { CAMP_NAMES } from '../season_1005/parts/look';
import { look, res } from './parts/look';

/**
 * Leaves out the first camp name. The rest become part of the title paths, so each needs its pair
 * of pictures in the melee's art.
 */
const CAMPS = CAMP_NAMES.slice(1);
/**
 * Shared by the list's rows and the player's own row, which keeps their columns in line.
 */
const WIDTH = 830;

/**
 * The titles come lit first and then unlit: among three camps, camp 1 has its lit title at 1 and
 * its unlit one at 4. The hidden tips lie where the own row lies, so the two are meant to take
 * turns.
 */
export default (
  <node name="seasonLuanDouRank">
    <SeasonLuanDouRank
      optionTagList="tagList"
      rankList="list"
      myRank="own/myRank"
      sps={RANK_GROUNDS}
      campTitles={[...CAMPS.map(camp => `${res}/title_${camp}`), ...CAMPS.map(camp => `${res}/title_${camp}_off`)]}
    />
    <EventPanel
      look={look}
      title="培养排行"
      size={panelSizes.large}
      onClose={call(SeasonLuanDouRank, 'clickCloseCb')}
    />
    <node name="tagList" at={[0, 182]}>
      <TagList />
      {CAMPS.map((camp, index) => (
        <Tab name={`tab${index}`} text="" kind="top" at={[index * 164 - 340, 0]} onClick={call(TagList, 'clickTag')}>
          <sprite name="title" spriteFrame={`${res}/title_${camp}_off`} />
        </Tab>
      ))}
    </node>
    <Text name="awardTips" text="奖励每日0点通过邮件发放" fontSize={20} color={colors.faded} at={[270, 182]} />
    <list
      name="list"
      size={[WIDTH + 10, 318]}
      at={[0, -14]}
      gap={4}
      row={<RankRow width={WIDTH} />}
      render={call(SeasonLuanDouRank, 'listCall')}
    />
    <node name="own" at={[0, -216]}>
      <RankRow name="myRank" width={WIDTH} own>
        <Text name="nothing" text="暂无奖励" color={colors.faded} at={[WIDTH / 2 - 80, 0]} active={false} />
      </RankRow>
    </node>
    <Text name="tips" text="加入该阵营的玩家才能参与此排行" fontSize={22} at={[0, -216]} active={false} />
  </node>
);
