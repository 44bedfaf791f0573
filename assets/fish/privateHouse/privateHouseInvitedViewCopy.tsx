/*
 * Dialog with a room's facts and one button that copies its ID. It is wider than the default panel
 * because the fact rows reach x 311, just past the default edge at 310.
 */
import { TextButton } from '@game/assets/theme';
import { PrivateHousePopCopyIdView } from '@game/client/handle/layerScript/privateHouse/PrivateHousePopCopyIdView';
import { call } from '@game/engine';
import { HousePanel, Facts } from './parts/pieces';

export default (
  <node name="privateHouseInvitedViewCopy">
    <PrivateHousePopCopyIdView />
    <HousePanel title="邀请好友" size={[720, 440]} onClose={call(PrivateHousePopCopyIdView, 'closeClick')}>
      <Facts />
      <TextButton
        name="copy"
        text="复制房间ID"
        size={[240, 66]}
        at={[0, -122]}
        onClick={call(PrivateHousePopCopyIdView, 'copyClick')}
      />
    </HousePanel>
  </node>
);
