/*
 * Lays out the invitation screen and names the nodes that InviteGiftLayerScript is to work with.
 * The player's own code and totals are on the left, four gifts to exchange are on the right, and
 * the inviter's row is below them. Presses go back to the script by method name, and a gift also
 * sends its index. The gifts, the inviter's row and the share view start hidden.
 */
import {
  Card,
  CloseButton,
  colors,
  Dim,
  LEFT,
  Outlined,
  Panel,
  Rich,
  Row,
  SignButton,
  Text,
  TextButton,
  TextField,
} from '@game/assets/theme';
import { InviteGiftLayerScript } from '@game/client/handle/layerScript/invite/InviteGiftLayerScript';
import { SaveFileComponent } from '@game/client/util/Components/SaveFileComponent';
import { call, type MethodName } from '@game/engine';
import { PropFrame } from '../common3/propFrame/parts/PropFrame';

/**
 * This covers the handlers that need no argument. The gifts use call directly, because they pass
 * their index as text.
 */
const on = (method: MethodName<InviteGiftLayerScript>) => call(InviteGiftLayerScript, method);
/**
 * These indices make the names gift0 to gift3 twice, once for the script's list and once for the
 * rows, so the two cannot drift apart. They also place the rows: x is -50, 87, 224 and 361, which
 * leaves 5 between rows 132 wide.
 */
const GIFTS = [0, 1, 2, 3];
/**
 * Without "as const" this would be a number[] of unknown length and not a pair.
 */
const SMALL = [116, 50] as const;

/**
 * The caption is fixed and only the value has a name, so the script can change the number and
 * leave the words alone. Both are anchored at the left, so a longer number grows to the right and
 * its start stays put.
 */
const Figure = ({ name, text, y }: { name: string; text: string; y: number }) => (
  <node at={[-128, y]}>
    <Outlined text={text} anchor={LEFT} />
    <Outlined name={name} fontSize={28} color={colors.gold} anchor={LEFT} at={[124, 0]} />
  </node>
);

/**
 * The nodes inviteNode and bindInviterNode take up the same place in the row, with a button at x
 * 198 in each, so they are alternatives: entering a code, or looking at the inviter already bound.
 * In the share view the two buttons are siblings of the card's sprite and not its children, which
 * keeps them apart from the picture that SaveFileComponent is attached to.
 */
export default (
  <node name="inviteGift">
    <InviteGiftLayerScript awardNodeArr={GIFTS.map(index => `gift${index}`)} />
    <Panel title="邀请豪礼" onClose={on('onClickClose')} />
    <Card tone="teal" size={[300, 464]} at={[-280, -18]}>
      <Outlined text="我的邀请码" fontSize={26} at={[0, 192]} />
      <Outlined name="inviteCodeLab" fontSize={52} color={colors.gold} at={[0, 136]} />
      <Figure name="invitePlayerCntLab" text="已邀请" y={64} />
      <Figure name="inviteScore" text="我的积分" y={18} />
      <Figure name="inviteBean" text="可领幸运豆" y={-28} />
      <TextButton name="collect" text="领取" size={[126, 52]} at={[-68, -98]} onClick={on('onClickGetBean')} />
      <TextButton name="details" tone="blue" text="详情" size={[126, 52]} at={[68, -98]} onClick={on('onClickLook')} />
      <TextButton
        name="p_shareBtn"
        tone="gold"
        text="分享邀请"
        size={[220, 62]}
        at={[0, -176]}
        onClick={on('onClickShare')}
      />
    </Card>
    <Text text="今日礼品" fontSize={28} anchor={LEFT} at={[-110, 186]} />
    <Text text="点击即用积分兑换" color={colors.faded} anchor={LEFT} at={[16, 184]} />
    <SignButton name="rule" sign="help" side={48} at={[400, 186]} onClick={on('onClickRule')} />
    {GIFTS.map(index => (
      <Row name={`gift${index}`} size={[132, 204]} at={[-50 + 137 * index, 50]} active={false}>
        <PropFrame at={[0, 34]} />
        <Text name="iconName" size={[120, 28]} at={[0, -44]} />
        <Text name="iconScore" color={colors.bad} size={[120, 28]} at={[0, -74]} />
        <button name="exchange" size={[132, 204]} onClick={call(InviteGiftLayerScript, 'onClickAward', `${index}`)} />
      </Row>
    ))}
    <Rich name="tipRich" fontSize={20} size={[530, 0]} at={[156, -100]} />
    <Row name="inviteNodeTotal" look="chosen" size={[542, 88]} at={[156, -202]} active={false}>
      <Text text="邀请人" fontSize={24} anchor={LEFT} at={[-248, 2]} />
      <node name="inviteNode">
        <TextField
          name="inviterEdit"
          placeholder="请输入邀请码"
          inputMode="numeric"
          maxLength={9}
          size={[280, 52]}
          at={[-16, 0]}
        />
        <TextButton name="bind" text="绑定" size={SMALL} at={[198, 0]} onClick={on('onClickSure')} />
      </node>
      <node name="bindInviterNode">
        <Text name="inviterLab" fontSize={30} at={[-16, 2]} />
        <TextButton tone="blue" text="查看" size={SMALL} at={[198, 0]} onClick={on('onClickLookInviter')} />
      </node>
    </Row>
    <blocker name="shareNode" size={[1400, 700]} active={false}>
      <Dim />
      <sprite name="captureCamera" spriteFrame="fish/invite/res/card" at={[0, 30]}>
        <SaveFileComponent p_captureCamera="." />
        <sprite name="erweimaSp" size={[188, 188]} at={[218, 20]} />
        <Outlined text="我的邀请码" fontSize={26} at={[-40, 20]} />
        <Outlined name="shareInviteLab" fontSize={48} color={colors.gold} at={[-40, -28]} />
        <Outlined text="扫码获取邀请码" at={[218, -112]} />
      </sprite>
      <CloseButton at={[346, 190]} onClick={on('onClickCloseShare')} />
      <TextButton
        name="getShareAwardNode"
        text="保存并分享"
        size={[220, 64]}
        at={[0, -190]}
        onClick={on('onClickShareGetAward')}
      />
    </blocker>
  </node>
);
