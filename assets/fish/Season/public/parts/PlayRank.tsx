import { EventPanel, type Looks } from '@game/assets/fish/activity/kit/parts/frames';
import { RankRow } from '@game/assets/widgets/parts/rankRow';
import type { HandlerCall } from '@game/engine';

const ROW = { width: 730, awards: 3 };

/** The bindings of a `SeasonPlayRank` beside it. */
export const PLAY_RANK_NODES = { rankList: 'list', myRank: 'own/rank' };

/** The rank of a season's play: its "list", and the player's "own/rank". */
export const PlayRank = ({
  look,
  title,
  onRow,
  onClose,
}: Looks & { title: string; onRow: HandlerCall; onClose: HandlerCall }) => (
  <EventPanel look={look} title={title} onClose={onClose}>
    <list name="list" size={[744, 370]} at={[0, 42]} gap={4} row={<RankRow {...ROW} />} render={onRow} />
    <node name="own" at={[0, -190]}>
      <RankRow own {...ROW} />
    </node>
  </EventPanel>
);
