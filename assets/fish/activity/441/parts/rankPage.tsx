/*
 * Builds the cheering board with a tab for each of the three boats. The script is given node names
 * as strings, so "list" and "teams" must match nodes in the tree. A click on a tab goes to
 * TagList.
 */
import { Caption, colors, Text } from '@game/assets/theme';
import { Activity441Rank } from '@game/client/handle/layerScript/Activity/441/Activity441Rank';
import { TagList } from '@game/client/util/Components/tabs/TagList';
import { call } from '@game/engine';
import { PageHead } from '../../kit/parts/frames';
import { RANK_GROUNDS, RankBoard } from '../../kit/parts/rank';
import { look } from './look';

const TEAMS = [0, 1, 2];

const share = (
  <node name="awardLayout" at={[137, -21]}>
    <layout name="jiangchi" gap={3} anchor={[1, 0.5]}>
      <Text text="奖池" fontSize={18} />
      <Text name="num" fontSize={18} color={colors.good} />
    </layout>
  </node>
);

/**
 * The titles run in pairs, plain then chosen: team 1 has its plain caption at index 2 and its gold
 * one at index 3. Changing the order would mismatch captions and tabs.
 */
export const rankPage = (
  <node name="rank">
    <Activity441Rank
      p_list="list"
      bgSps={[RANK_GROUNDS[0], 'theme/row']}
      p_tagList="teams"
      titlesSpArray={TEAMS.flatMap(team => [`${look}/team${team}`, `${look}/team${team}-chosen`])}
    />
    <PageHead look={look} text="助威榜" />
    <layout name="teams" gap={8} at={[110, 204]}>
      <TagList />
      {TEAMS.map(team => (
        <button name={`team${team}`} autoGrey={false} size={[156, 48]} onClick={call(TagList, 'clickTag')}>
          <sprite name="title" spriteFrame={`${look}/team${team}`} />
        </button>
      ))}
    </layout>
    <RankBoard inRow={share} />
    <Caption name="tips" tone="paper" text="仅本船支持者可登上本船榜单" at={[0, -196]} />
  </node>
);
