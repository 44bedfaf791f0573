/*
 * Builds the panel that shows what the pool holds: three large cells for the rare prizes above a
 * divider, and a grid of the rest below. The handler fills both parts, drawing the grid through
 * listCall, and closes the panel.
 */
import { Divider, Glow, Text } from '@game/assets/theme';
import { AwardCell, AwardRow } from '@game/assets/widgets/parts/awards';
import { Activity440AwardPool } from '@game/client/handle/layerScript/Activity/440/Activity440AwardPool';
import { call } from '@game/engine';
import { EventPanel } from '../kit/parts/frames';
import { look } from './parts/look';

/**
 * Four cells of 92, three gaps of 12 and padding of 6 on both sides come to 416, just within the
 * list's width of 420.
 */
export default (
  <node name="act440AwardPool">
    <Activity440AwardPool superLayout="awards" awardList="list" />
    <EventPanel look={look} title="投壶奖池" size={[600, 500]} onClose={call(Activity440AwardPool, 'clickCloseCb')}>
      <Glow size={[540, 190]} at={[0, 100]} />
      <Text text="稀有大奖" fontSize={26} at={[0, 180]} />
      <AwardRow count={3} side={112} gap={24} at={[0, 96]} />
      <Divider width={500} at={[0, 20]} />
      <list
        name="list"
        size={[420, 204]}
        at={[0, -96]}
        columns={4}
        gap={12}
        padding={6}
        row={<AwardCell side={92} />}
        render={call(Activity440AwardPool, 'listCall')}
      />
    </EventPanel>
  </node>
);
