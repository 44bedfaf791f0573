/*
 * Frames the event's ranking: the winner on top, the scrolling list below it and the player's own
 * row at the foot. Activity447Rank gets these nodes by name, while the list asks RankPage's
 * listCall for its rows.
 */
import { colors, Text, TextButton } from '@game/assets/theme';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { Activity447Rank } from '@game/client/handle/layerScript/Activity/447/Activity447Rank';
import { RankPage } from '@game/client/handle/layerScript/Activity/kit/RankPage';
import { call } from '@game/engine';
import { EventPanel, PAGE_SIZE } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Shared by the winner, the list's rows and the player's own row, so that their columns line up.
 * The list is 8 wider than a row.
 */
const ROW = { width: PAGE_SIZE[0] - 24, awards: 3, noble: true };

/**
 * The text "nothing" lies over the list and starts hidden, so the script has to switch it on.
 */
export default (
  <node name="447Rank">
    <Activity447Rank p_list="list" p_myItem="myRank" p_oneItem="winner" p_zwsb="nothing" />
    <EventPanel look={look} title="祥龙排行" onClose={call(Activity447Rank, 'onClose')}>
      <TextButton
        name="more"
        tone="gold"
        text="商城"
        size={[110, 46]}
        at={[280, 272]}
        onClick={call(Activity447Rank, 'onMore')}
      />
      <RankListRow name="winner" {...ROW} spriteFrame={`${look}/winner`} size={[ROW.width, 92]} at={[0, 189]} />
      <list
        name="list"
        size={[PAGE_SIZE[0] - 16, 292]}
        at={[0, -10]}
        gap={4}
        row={<RankListRow {...ROW} />}
        render={call(RankPage<unknown>, 'listCall')}
      />
      <Text name="nothing" text="虚位以待" fontSize={28} color={colors.faded} at={[0, -16]} active={false} />
      <RankListRow own name="myRank" {...ROW} at={[0, -200]} />
    </EventPanel>
  </node>
);
