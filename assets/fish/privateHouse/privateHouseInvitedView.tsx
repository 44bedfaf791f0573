/*
 * Dialog for inviting a friend, either by typing an ID and sending the invitation or by sharing
 * the room. It joins the common panel and number field to two buttons, all bound to the view at
 * the root.
 */
import { TextButton } from '@game/assets/theme';
import { PrivateHousePopInvitedView } from '@game/client/handle/layerScript/privateHouse/PrivateHousePopInvitedView';
import { call } from '@game/engine';
import { HousePanel, IdField } from './parts/pieces';

/**
 * The handlers are named by side: share at x -130 calls leftClick and send at 130 calls
 * rightClick. Moving a button must not change which handler it has.
 */
export default (
  <node name="privateHouseInvitedView">
    <PrivateHousePopInvitedView />
    <HousePanel title="邀请好友" onClose={call(PrivateHousePopInvitedView, 'closeClick')}>
      <IdField caption="好友ID:" placeholder="请输入好友ID" onEnd={call(PrivateHousePopInvitedView, 'inputEndEvent')} />
      <TextButton
        name="share"
        tone="gold"
        text="分享房间"
        size={[200, 66]}
        at={[-130, -92]}
        onClick={call(PrivateHousePopInvitedView, 'leftClick')}
      />
      <TextButton
        name="send"
        text="发送邀请"
        size={[200, 66]}
        at={[130, -92]}
        onClick={call(PrivateHousePopInvitedView, 'rightClick')}
      />
    </HousePanel>
  </node>
);
