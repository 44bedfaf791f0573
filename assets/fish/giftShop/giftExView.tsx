/*
 * Lays out the phone check that precedes a gift exchange, with the gift on a card at the left and
 * the form at the right. The player enters a number, asks for a code, types it in and confirms;
 * the Phone script takes both clicks and reads the two fields by name. The card has an
 * AwardIconComponent of its own and starts with no picture and no count.
 */
import { tones } from '@game/assets/art';
import { Card, colors, Icon, Outlined, Panel, Rays, RIGHT, Text, TextButton } from '@game/assets/theme';
import { GiftExchangePhoneView as Phone } from '@game/client/handle/layerScript/giftShop/NewGiftExchange/GiftExchangePhoneView';
import { AwardIconComponent } from '@game/client/util/Components/awards/AwardIconComponent';
import { call } from '@game/engine';
import { CODE_FIELD, Field, PHONE_FIELD, sendButtonAt } from './parts/order';

/**
 * The code field and its send button are both given y -10, so they must move together to stay on
 * one line. The countdown is anchored at its right, which keeps that edge at x 280 while the text
 * changes length.
 */
export default (
  <node name="giftExView">
    <Phone phoneEdit="phone" codeEdit="code" verifyBtn="send" countTimeLab="countTime" propCell="good" />
    <Panel title="手机验证" size={[880, 460]} onClose={call(Phone, 'clickCloseCb')} />
    <Card name="good" tone="teal" size={[220, 320]} at={[-286, -18]}>
      <AwardIconComponent AwardBreak />
      <Rays size={[210, 210]} color={colors.white} opacity={150} at={[0, 24]} />
      <Icon side={170} at={[0, 24]} />
      <Outlined name="cnt" fontSize={30} outline={tones.teal.edge} size={[196, 40]} at={[0, -110]} />
    </Card>
    <node at={[116, 0]}>
      <Text text="奖励将发往该号码，请仔细核对" color={colors.faded} at={[20, 122]} />
      <Field name="phone" y={58} {...PHONE_FIELD} />
      <Field name="code" y={-10} {...CODE_FIELD} />
      <TextButton name="send" text="获取验证码" {...sendButtonAt(-10)} onClick={call(Phone, 'clickGetVerifyCode')} />
      <Text name="countTime" fontSize={20} color={colors.bad} anchor={RIGHT} at={[280, -58]} />
      <TextButton
        name="sure"
        text="确认兑换"
        size={[220, 64]}
        at={[20, -136]}
        onClick={call(Phone, 'sendPhoneExchange')}
      />
    </node>
  </node>
);
