/*
 * Overlay for play inside a private room, in three separate blocks: the room's number with its
 * clock, a prompt to invite a friend, and a renewal dialog. Each block carries its own script
 * beside the one at the root. Buttons call the script of their own block, so a button moved to
 * another block still needs the view named in its call.
 */
import { Caption, CloseButton, colors, Digits, Outlined, Rich, type SpriteProps, TextButton } from '@game/assets/theme';
import { PrivateHouseGameView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseGameView';
import { PrivateHouseIdInfoView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseIdInfoView';
import { PrivateHouseInvitedFriendView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseInvitedFriendView';
import { PrivateHouseTimeTipsView } from '@game/client/handle/layerScript/privateHouse/PrivateHouseTimeTipsView';
import { call } from '@game/engine';

/**
 * Has to stay the folder under which art.ts registers the plaque and the leave caption.
 */
const ART = 'fish/privateHouse/inside_game';

/**
 * The frame stands before the spread, so a caller can replace it. The size has no default: the two
 * uses give 236 by 42 and 310 by 70.
 */
const Plaque = (props: SpriteProps) => <sprite spriteFrame={`${ART}/plaque`} {...props} />;

/**
 * The props of the time view are paths to nodes below it. Both buttons have a child called
 * picture, so 'left/picture' and 'right/picture' need the button's name to tell them apart. Those
 * two sprites start without a frame, and '--:--' and '(10)' are only the texts shown until
 * something sets others. The renewal box is a child of the script's node and not the node itself,
 * so the two can be switched separately.
 */
export default (
  <node name="privateHouseGame">
    <PrivateHouseGameView />
    <Plaque name="idInfo" size={[236, 42]} at={[134, 604]}>
      <PrivateHouseIdInfoView />
      <Outlined text="房间" fontSize={18} at={[-90, 2]} />
      <Outlined name="roomId" color={colors.gold} at={[-26, 2]} />
      <sprite spriteFrame="theme/pill" size={[88, 30]} at={[66, 2]} />
      <Digits name="time" text="--:--" at={[66, 2]} />
    </Plaque>
    <Plaque name="prompt" size={[310, 70]} at={[568, 540]}>
      <PrivateHouseInvitedFriendView />
      <TextButton
        name="invite"
        tone="gold"
        text="邀请好友"
        size={[136, 48]}
        at={[-74, 0]}
        onClick={call(PrivateHouseInvitedFriendView, 'invitedClick')}
      />
      <TextButton
        name="dismiss"
        tone="blue"
        text="不再提示"
        size={[136, 48]}
        at={[74, 0]}
        onClick={call(PrivateHouseInvitedFriendView, 'dontTipsClik')}
      />
    </Plaque>
    <node name="timeTips" at={[568, 340]}>
      <PrivateHouseTimeTipsView
        layout="renewal"
        content="text"
        leftBtn="left"
        leftPicture="left/picture"
        rightPicture="right/picture"
        rightBtn="right"
        leavePicture="leave"
        leaveCountLabel="count"
      />
      <blocker name="renewal" spriteFrame={`${ART}/plaque`} size={[500, 210]}>
        <sprite spriteFrame="theme/well" size={[460, 80]} at={[0, 46]} />
        <Rich name="text" fontSize={26} lineHeight={34} size={[440, 70]} at={[0, 46]} />
        <layout type="row" gap={30} at={[0, -46]}>
          <TextButton name="left" size={[190, 62]} onClick={call(PrivateHouseTimeTipsView, 'leftBtnClick')}>
            <sprite name="picture" at={[0, 3]} />
            <sprite name="leave" spriteFrame={`${ART}/leave`} at={[-26, 3]} />
            <Caption name="count" tone="go" text="(10)" fontSize={26} at={[36, 3]} />
          </TextButton>
          <TextButton name="right" size={[190, 62]} onClick={call(PrivateHouseTimeTipsView, 'rightBtnClick')}>
            <sprite name="picture" at={[0, 3]} />
          </TextButton>
        </layout>
        <CloseButton at={[242, 98]} onClick={call(PrivateHouseTimeTipsView, 'closeClick')} />
      </blocker>
    </node>
  </node>
);
