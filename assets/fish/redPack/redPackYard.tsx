/*
 * Builds the window where a player types or pastes a red-pack code and claims it. The Yard script
 * gets the names of the code field, the paste button and the account label, and every button here
 * calls one of its methods. The account label has no text of its own in this tree.
 */
import { colors, LEFT, Panel, Row, Text, TextButton, TextField } from '@game/assets/theme';
import { RedPackYardLayerScript as Yard } from '@game/client/handle/layerScript/giftShop/codes/RedPackYardLayerScript';
import { NOTICES_IN_WORDS } from '@game/common/data/notices';
import { call } from '@game/engine';

/**
 * The paste button lies over the right end of the code field: the field reaches x = 215 and the
 * button, centred at 160 and 92 wide, ends at 206. It must stay after the field in the tree to lie
 * on top.
 */
export default (
  <node name="redPackYard">
    <Yard codeEdit="code" pasteBtn="paste" accountLab="account" />
    <Panel title="红包广场" size={[780, 440]} onClose={call(Yard, 'onClickClose')} />
    <sprite spriteFrame="fish/giftShop/res/redPacket" at={[-236, -10]} />
    <node at={[122, 0]}>
      <Row size={[430, 96]} at={[0, 84]}>
        <Text text="关注公众号，了解新活动" fontSize={20} color={colors.faded} anchor={LEFT} at={[-196, 20]} />
        <Text name="account" fontSize={30} color={colors.bad} anchor={LEFT} at={[-196, -16]} />
        <TextButton
          name="follow"
          text="复制关注"
          tone="gold"
          size={[140, 50]}
          at={[130, 0]}
          onClick={call(Yard, 'onClickAttention')}
        />
      </Row>
      <TextField
        name="code"
        placeholder={`红包码见${NOTICES_IN_WORDS}`}
        maxLength={32}
        fontSize={22}
        size={[430, 62]}
        at={[0, -22]}
      />
      <TextButton
        name="paste"
        text="粘贴"
        tone="blue"
        size={[92, 46]}
        at={[160, -22]}
        onClick={call(Yard, 'onClickPaste')}
      />
      <TextButton
        name="exchange"
        text="领取红包"
        size={[220, 64]}
        at={[0, -122]}
        onClick={call(Yard, 'onClickExchange')}
      />
    </node>
  </node>
);
