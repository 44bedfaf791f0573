/*
 * Shows the temple's ranking in an event panel: a list whose rows are filled by `listCall`, and
 * below it a separate row for the player's own place.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { RankListRow } from '@game/assets/widgets/parts/rankListRow';
import { praysGiftRank as Rank } from '@game/client/handle/Season/praysGift/praysGiftRank';
import { call } from '@game/engine';
import { look } from '../parts/look';

/**
 * Shared by the list's rows and the player's own row, so their columns line up. The list is 744
 * wide and leaves 14 to spare.
 */
const ROW = { width: 730, awards: 3 };

/**
 * `own` stands outside the list, so it stays in place while the others scroll. The script reaches
 * it through the path `own/rank`.
 */
export default (
  <node name="templeRank">
    <Rank p_list="list" p_myItem="own/rank" />
    <EventPanel look={look} title="祈福排行" onClose={call(Rank, 'onClose')}>
      <list
        name="list"
        size={[744, 370]}
        at={[0, 42]}
        gap={4}
        row={<RankListRow {...ROW} />}
        render={call(Rank, 'listCall')}
      />
      <node name="own" at={[0, -190]}>
        <RankListRow own {...ROW} />
      </node>
    </EventPanel>
  </node>
);
