/*
 * Lays out the ranking panel, with a tab for the day and one for the week beside a list of medal
 * rows. `BaiPaoRankLayer` holds the pictures that vary with rank and period, the list calls its
 * `renderEvent` for rows, and the player's own row stays below, outside the list.
 */
import { EventPanel } from '@game/assets/fish/activity/kit/parts/frames';
import { TabList } from '@game/assets/widgets/parts/tabs';
import { BaiPaoRankLayer } from '@game/client/handle/Game/roomPlay/baipao/BaiPaoRankLayer';
import { call } from '@game/engine';
import { MEDAL_ROW_SIZE, MedalHeads, MedalRow, OwnMedalRow } from '../../parts/medalRank';
import { look } from '../parts/look';

/**
 * `rankSf` and `rankBg` run in step: index 0 is the unranked look, and 1 to 3 are the first three
 * ranks.
 */
export default (
  <node name="rankLayer">
    <BaiPaoRankLayer
      rankSf={[`${look}/res/unranked`, 'theme/rank-1', 'theme/rank-2', 'theme/rank-3']}
      rankBg={[0, 1, 2, 3].map(rank => `${look}/res/row${rank}`)}
      rankItemList="list"
      daySf={`${look}/res/day`}
      weekSf={`${look}/res/week`}
    />
    <TabList texts={['日榜', '周榜']} tabSize={[130, 62]} at={[-404, 150]} />
    <EventPanel look={look} at={[56, 0]} onClose={call(BaiPaoRankLayer, 'clickClose')}>
      <sprite name="title" spriteFrame={`${look}/res/day`} at={[0, 270]} />
      <MedalHeads at={[0, 216]} />
      <list
        name="list"
        size={[MEDAL_ROW_SIZE[0], 350]}
        at={[0, 20]}
        gap={6}
        row={<MedalRow spriteFrame={`${look}/res/row0`} />}
        render={call(BaiPaoRankLayer, 'renderEvent')}
      />
      <OwnMedalRow at={[0, -198]} />
    </EventPanel>
  </node>
);
