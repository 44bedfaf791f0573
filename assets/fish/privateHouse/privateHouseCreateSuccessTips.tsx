/*
 * Dialog for a room the player already has: its facts above, and below them a row of buttons to
 * dissolve it, invite a friend or enter. The buttons and the close control call the view at the
 * root by method name.
 */
import { TextButton } from '@game/assets/theme';
import { PrivateHouseCreateSucessView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseCreateSucessView';
import { call } from '@game/engine';
import { HousePanel, Facts } from './parts/pieces';

/**
 * Three buttons of 190 and two gaps of 20 take 610 of the panel's 720.
 */
const SIZE = [190, 66] as const;

/**
 * The view's inviteBtn prop repeats the name of the invite button below, so the two must be
 * renamed together.
 */
export default (
  <node name="privateHouseCreateSuccessTips">
    <PrivateHouseCreateSucessView inviteBtn="invite" />
    <HousePanel title="我的房间" size={[720, 440]} onClose={call(PrivateHouseCreateSucessView, 'closeClick')}>
      <Facts />
      <layout type="row" gap={20} at={[0, -122]}>
        <TextButton
          name="dissolve"
          tone="red"
          text="解散房间"
          size={SIZE}
          onClick={call(PrivateHouseCreateSucessView, 'closeRoomClick')}
        />
        <TextButton
          name="invite"
          tone="gold"
          text="邀请好友"
          size={SIZE}
          onClick={call(PrivateHouseCreateSucessView, 'copyInfoClick')}
        />
        <TextButton
          name="enter"
          text="进入房间"
          size={SIZE}
          onClick={call(PrivateHouseCreateSucessView, 'startClick')}
        />
      </layout>
    </HousePanel>
  </node>
);
