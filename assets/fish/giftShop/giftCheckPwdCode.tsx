/*
 * Lays out the dialog that asks for a phone code before a card's password is fetched. One button
 * sends the code and the other submits it, both through the Check script. That script finds the
 * fields, texts and buttons by the names given to it, and the hint and the code row form a group
 * of their own for it to hide.
 */
import { colors, Icon, LEFT, Panel, Text, TextButton } from '@game/assets/theme';
import { GiftShopCheckPWDScript as Check } from '@game/client/handle/layerScript/giftShop/records/GiftShopCheckPWDScript';
import { call } from '@game/engine';
import { CODE_FIELD, Field, sendButtonAt } from './parts/order';
import { ART } from './parts/stall';

/**
 * The send button has no text of its own but two stacked ones, idle and waiting, of which one
 * should be visible at a time. The hint and the code row are separate nodes so that hiding them
 * leaves the fetch button and the error line in place.
 */
export default (
  <node name="giftCheckPwdCode">
    <Check
      yzmEdit="code"
      sendCodeBtn="send"
      sendBtnStatusArr={['idle', 'waiting']}
      errTips="error"
      p_getCardBtn="fetch"
      p_hideNod={['hint', 'codeRow']}
    />
    <Panel title="查看卡密" size={[660, 400]} onClose={call(Check, 'onClickCloseEvent')} />
    <node name="hint" at={[0, 82]}>
      <Icon picture={`${ART}card`} side={80} at={[-220, 0]} />
      <Text text="为了卡密安全，请先验证绑定的手机" fontSize={24} anchor={LEFT} at={[-166, 0]} />
    </node>
    <node name="codeRow" at={[-16, 0]}>
      <Field name="code" y={0} {...CODE_FIELD} />
      <TextButton name="send" {...sendButtonAt(0)} onClick={call(Check, 'onClickSendCodeEvent')}>
        <Text name="idle" text="获取验证码" at={[0, 3]} />
        <Text name="waiting" at={[0, 3]} active={false} />
      </TextButton>
    </node>
    <Text name="error" color={colors.bad} fontSize={20} at={[0, -52]} active={false} />
    <TextButton
      name="fetch"
      text="查看卡密"
      size={[200, 60]}
      at={[0, -118]}
      onClick={call(Check, 'onClickCheckCodeEvent')}
    />
  </node>
);
