/*
 * Dialog for asking to join a room by its ID. The field, the apply button and the close control
 * call methods by name on the view at the root, so these strings must match the view's methods.
 */
import { TextButton } from '@game/assets/theme';
import { PrivateHouseApplyJoinView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseApplyJoinView';
import { call } from '@game/engine';
import { HousePanel, IdField } from './parts/pieces';

export default (
  <node name="privateHouseApplyJoin">
    <PrivateHouseApplyJoinView />
    <HousePanel title="加入房间" onClose={call(PrivateHouseApplyJoinView, 'closeClick')}>
      <IdField caption="房间ID:" placeholder="请输入房间ID" onEnd={call(PrivateHouseApplyJoinView, 'intpuDidEvent')} />
      <TextButton
        name="apply"
        text="申请加入"
        size={[220, 68]}
        at={[0, -92]}
        onClick={call(PrivateHouseApplyJoinView, 'applyClick')}
      />
    </HousePanel>
  </node>
);
