/*
 * Lays out the panel that previews a chest's rewards. A horizontal list draws its cells through
 * listCall, and a row of four cells lies beside it in the same panel. Both use cells of 104.
 */
import { paperOf } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity_408_preview } from '@game/client/handle/layerScript/Activity/408/Activity_408_preview';
import { call, type Pair } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

const SIZE: Pair = [660, 300];
/**
 * Taken from the paper inside the panel, so the list follows a change of SIZE.
 */
const [WIDTH] = paperOf(SIZE).size;

export default (
  <node name="awardPreview">
    <Activity_408_preview awardLayout="list" />
    <EventPanel look={look} title="宝箱奖励" size={SIZE} onClose={call(Activity_408_preview, 'clickCloseCb')}>
      <list
        name="list"
        direction="horizontal"
        size={[WIDTH - 20, 120]}
        gap={10}
        lackCenter
        row={<AwardCell side={104} />}
        render={call(Activity_408_preview, 'listCall')}
      />
      <AwardRow name="layout" count={4} side={104} />
    </EventPanel>
  </node>
);
