/*
 * Shows the results after a fight as a list under headings. The view is given a single row as its
 * item, along with the names of the list's content and of the player's own line.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { BossWarEndItemView, BossWarEndView } from '@game/client/handle/Game/bossWar/BossWarEndView';
import { call } from '@game/engine';
import { look } from './parts/places';
import { END_PANEL, EndHeadings, EndLine, EndList, endRowNodes } from './parts/views';

/**
 * The line and the node names are made from the same `look`, and the item view sits inside the
 * line it works on.
 */
const row = (
  <EndLine look={look}>
    <BossWarEndItemView {...endRowNodes(look)} p_lbNone="none" />
  </EndLine>
);

export default (
  <node name="bossWarEndAward">
    <BossWarEndView p_scrollLayout="content" p_myNode="mine" p_item={row} />
    <EventPanel look={look} title="战斗结算" size={END_PANEL} onClose={call(BossWarEndView, 'closeClick')}>
      <EndHeadings y={218} />
      <EndList name="rows" own="mine" top={198} />
    </EventPanel>
  </node>
);
