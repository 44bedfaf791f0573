/*
 * Asks the player to confirm a gift to a friend by listing its details in five labelled rows above
 * a cancel and a confirm button.
 */
import { LEFT, Panel, Row, Text, TextButton, colors } from '@game/assets/theme';
import { ThankInfoScript } from '@game/client/handle/layerScript/mail/ThankInfoScript';
import { call } from '@game/engine';

/**
 * Keys double as the node names bound in ThankInfoScript's props, so renaming one means changing
 * both. Their order sets the rows from top to bottom: y runs 146, 88, 30, -28, -86.
 */
const LINES = { id: '好友ID', name: '好友昵称', prop: '答谢道具', count: '答谢数量', left: '剩余数量' };

export default (
  <node name="thankInfoLayer">
    <ThankInfoScript idLab="id" nameLab="name" propLab="prop" cntLab="count" leftCntLab="left" />
    <Panel title="确认答谢" size={[600, 500]} />
    {Object.entries(LINES).map(([name, heading], index) => (
      <Row size={[500, 54]} at={[0, 146 - index * 58]}>
        <Text text={heading} color={colors.faded} anchor={LEFT} at={[-220, 0]} />
        <Text name={name} fontSize={26} anchor={LEFT} size={[300, 36]} at={[-70, 0]} />
      </Row>
    ))}
    <TextButton
      name="cancel"
      text="取消"
      tone="blue"
      at={[-120, -172]}
      onClick={call(ThankInfoScript, 'onClickCancel')}
    />
    <TextButton name="sure" text="确定" at={[120, -172]} onClick={call(ThankInfoScript, 'onClickSure')} />
  </node>
);
