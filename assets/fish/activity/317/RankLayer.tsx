/*
 * Builds the ranking window of the boss activity: column heads, a scrolling column of rows, and
 * the player's own row beneath.
 */
import { MEDAL_ROW_SIZE, MedalHeads, MedalRow, OwnMedalRow } from '@game/assets/fish/game/roomPlay/parts/medalRank';
import { Activity317_RankLayer } from '@game/client/handle/layerScript/Activity/317/Activity317_RankLayer';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Serves as the row prefab's picture and as entry 0 of `rankBg`.
 */
const ROW = 'theme/row';
/**
 * Folder of the backgrounds for the first three places.
 */
const KIT = 'fish/activity/kit';

/**
 * Both arrays are ordered by place: entries 1 to 3 belong to the first three, and entry 0 is the
 * one without a medal. Keep them the same length and order.
 */
export default (
  <node name="rankLayer">
    <Activity317_RankLayer
      rankSf={[`${look}/unranked`, 'theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      rankBg={[ROW, `${KIT}/first`, `${KIT}/second`, `${KIT}/third`]}
      rankItemPrefab={<MedalRow spriteFrame={ROW} />}
      rankContent="content"
    />
    <EventPanel look={look} title="首领大战排行" onClose={call(Activity317_RankLayer, 'clickClose')}>
      <MedalHeads at={[0, 216]} />
      <scrollView name="ranks" size={[MEDAL_ROW_SIZE[0], 350]} at={[0, 20]}>
        <layout name="content" type="column" gap={6} />
      </scrollView>
      <OwnMedalRow at={[0, -198]} />
    </EventPanel>
  </node>
);
