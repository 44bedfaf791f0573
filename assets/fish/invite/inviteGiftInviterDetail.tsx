/*
 * Shows who invited the player, as three captioned rows for nickname, ID and invitation code, in a
 * small panel that InviteGiftInviterDetail fills and closes.
 */
import { colors, LEFT, Panel, panelSizes, Paragraph, Row, Text } from '@game/assets/theme';
import { InviteGiftInviterDetail } from '@game/client/handle/layerScript/invite/InviteGiftInviterDetail';
import { call } from '@game/engine';

/**
 * Each key names the label that takes the value, and its text is the fixed caption. The order of
 * the keys is the order on screen, at y 68, -18 and -104.
 */
export default (
  <node name="inviteGiftInviterDetail">
    <InviteGiftInviterDetail />
    <Panel title="我的邀请人" size={panelSizes.small} onClose={call(InviteGiftInviterDetail, 'onClickClose')} />
    {Object.entries({ nameLab: '昵称', idLab: 'ID', codeLab: '邀请码' }).map(([name, text], index) => (
      <Row size={[480, 72]} at={[0, 68 - 86 * index]}>
        <Text text={text} fontSize={26} color={colors.faded} anchor={LEFT} at={[-210, 2]} />
        <Paragraph name={name} fontSize={26} anchor={LEFT} at={[-70, 2]} />
      </Row>
    ))}
  </node>
);
