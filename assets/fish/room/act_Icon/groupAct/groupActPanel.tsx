/*
 * Builds the hidden panel for a group's icons. The ground hangs from its top right corner, so it
 * grows downward as its grid, which sets its own height, gets more rows.
 */
import { HallRightActPanelGroupScript } from '@game/client/handle/hall/icons/HallRightActPanelGroupScript';
import { call, Layout } from '@game/engine';

export default (
  <node name="groupActPanel" active={false}>
    <HallRightActPanelGroupScript p_layout="ground" />
    <button
      name="ground"
      spriteFrame="theme/row-dark"
      size={[375, 116]}
      anchor={[1, 1]}
      at={[0, 25]}
      dips={false}
      onClick={call(HallRightActPanelGroupScript, 'onClick')}
    >
      <Layout type="grid" gap={12} padding={12} autoHeight />
    </button>
  </node>
);
