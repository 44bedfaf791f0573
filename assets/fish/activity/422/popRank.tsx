/*
 * Builds the cheering rank popup: team tabs on the left, a scrolling list beside them and the
 * player's own row under it. The script finds its nodes by the names passed to it, and the list
 * calls back into the same script to render its rows.
 */
import { Text } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { Activity422Rank } from '@game/client/handle/layerScript/Activity/422/Activity422Rank';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Shared by the list and its rows, so that the fixed own row lines up with the scrolling ones.
 */
const WIDTH = 600;

/**
 * One layout serves both kinds of row. The own flag changes the node's name to the one that
 * p_myItem looks for. The prize pool group is anchored at its right edge, so a longer number grows
 * to the left and stays inside the row.
 */
const Line = ({ own }: { own?: boolean }) => (
  <RankListRow name={own ? 'own' : 'rank'} width={WIDTH} awards={2} own={own}>
    <node name="ly" at={[136, -25]}>
      <layout name="jiangchi" gap={3} anchor={[1, 0.5]}>
        <Text text="奖池" fontSize={20} />
        <Text name="num" fontSize={20} color="#2b8a3e" />
      </layout>
    </node>
  </RankListRow>
);

export default (
  <node name="popRank">
    <Activity422Rank p_list="list" p_myItem="own" p_tagList="tagList" p_scrollView="list" />
    <EventPanel look={look} title="助威排行" size={[820, 484]} onClose={call(Activity422Rank, 'onClose')}>
      <TabList texts={['绿队', '红队', '蓝队']} tabSize={[128, 62]} at={[-312, 136]} />
      <list
        name="list"
        size={[WIDTH, 330]}
        anchor={[0.5, 1]}
        at={[72, 188]}
        gap={4}
        row={<Line />}
        render={call(Activity422Rank, 'listCall')}
      />
      <node at={[72, -148]}>
        <Line own />
      </node>
    </EventPanel>
  </node>
);
