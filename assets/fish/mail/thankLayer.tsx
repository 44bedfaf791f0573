/*
 * Builds the form for sending a gift to a friend by ID, amount and safe code, with an optional SMS
 * code. ThankLayerScript holds the logic and reaches the nodes by the names listed in its props,
 * so a rename has to be made in both places. Fields report to it when editing begins or ends, and
 * buttons when pressed. Alternatives are stacked in the same place and start inactive, leaving the
 * script to choose.
 */
import {
  Digits,
  LEFT,
  Outlined,
  Panel,
  RIGHT,
  Text,
  TextButton,
  TextField,
  colors,
  pictureFont,
} from '@game/assets/theme';
import { ThankLayerScript } from '@game/client/handle/layerScript/mail/ThankLayerScript';
import { call } from '@game/engine';

/**
 * Right-anchored at -160, so headings of different length end 20 before the fields, which begin at
 * -140.
 */
const Heading = ({ text, y = 0 }: { text: string; y?: number }) => (
  <Text text={text} fontSize={26} anchor={RIGHT} at={[-160, y]} />
);

/**
 * The x is computed so that the left edge stays at -140: a width of 420 is centred at 70, and 240
 * at -20. The narrow field ends at 100, leaving room for a 168 wide button that ends at 280, level
 * with the wide field. Props are spread last, so the code fields can lower maxLength from 9 to 6.
 */
const NumberField = ({
  width = 420,
  y = 0,
  ...props
}: Parameters<typeof TextField>[0] & { width?: number; y?: number }) => (
  <TextField inputMode="numeric" maxLength={9} size={[width, 52]} at={[width / 2 - 140, y]} {...props} />
);

/**
 * The buttons for binding a phone and setting a safe code lie over the safe code field, so showing
 * one calls for hiding the field. Inside getCode, "first", "seconds" and "again" are three faces
 * of one button, and "seconds" is bound twice, as timeLab and as getVerCode1. The allowance line
 * is a sibling of the form, so hiding the form leaves it alone.
 */
export default (
  <node name="thankLayer">
    <ThankLayerScript
      idEdit="friend"
      cntEdit="count"
      safeCodeEdit="safeCode"
      verificationEdit="code"
      nameLab="friendName"
      tipsLab="lack"
      safeCodeSp="heading"
      phoneBtn="bindPhone"
      safeCodeBtn="setSafeCode"
      thankBtn="thank"
      sendVerificationCodeBtn="getCode"
      verificationCodeNode="verification"
      timeLab="seconds"
      getVerCode="first"
      getVerCode1="seconds"
      getVerCode2="again"
      mainNode="form"
      giveCntNode="allowance"
      giveCntLab="used"
    />
    <Panel title="答谢好友" size={[760, 560]} onClose={call(ThankLayerScript, 'onClickCancleBtn')} />
    <node name="form">
      <Heading text="好友ID" y={170} />
      <NumberField
        name="friend"
        placeholder="请输入好友的ID"
        y={170}
        onBegin={call(ThankLayerScript, 'onClickIDEditBoxBegin')}
      />
      <Text name="friendName" color={colors.good} anchor={LEFT} at={[-130, 126]} active={false} />
      <Heading text="数量" y={82} />
      <NumberField
        name="count"
        placeholder="请输入数量"
        width={240}
        y={82}
        onEnd={call(ThankLayerScript, 'checkCount')}
      />
      <TextButton
        name="all"
        text="全部"
        tone="gold"
        size={[168, 52]}
        at={[196, 82]}
        onClick={call(ThankLayerScript, 'onClickAllBtn')}
      />
      <sprite name="heading" spriteFrame="fish/bag/bagRes/wz_aqm" anchor={RIGHT} at={[-156, 10]} />
      <NumberField
        name="safeCode"
        placeholder="请输入安全码"
        password
        maxLength={6}
        y={10}
        onEnd={call(ThankLayerScript, 'checkSafeCode')}
      />
      <TextButton
        name="bindPhone"
        text="绑定手机"
        tone="blue"
        size={[190, 52]}
        at={[-45, 10]}
        active={false}
        onClick={call(ThankLayerScript, 'onClickPhoneBtn')}
      />
      <TextButton
        name="setSafeCode"
        text="设置安全码"
        tone="blue"
        size={[190, 52]}
        at={[-45, 10]}
        active={false}
        onClick={call(ThankLayerScript, 'onClickSafeCodeBtn')}
      />
      <Text name="lack" color={colors.bad} anchor={LEFT} at={[-140, -46]} />
      <node name="verification" at={[0, -62]} active={false}>
        <Heading text="验证码" />
        <NumberField name="code" placeholder="短信验证码" maxLength={6} width={240} />
        <TextButton
          name="getCode"
          tone="blue"
          size={[168, 52]}
          at={[196, 0]}
          autoGrey
          onClick={call(ThankLayerScript, 'onClickVerificationCodeBtn')}
        >
          <Outlined name="first" text="获取验证码" fontSize={25} at={[0, 3]} />
          <Digits name="seconds" fontSize={26} at={[0, 3]} active={false} />
          <Outlined name="again" text="重新获取" fontSize={25} at={[0, 3]} active={false} />
        </TextButton>
      </node>
    </node>
    <node name="allowance" at={[0, -132]} active={false}>
      <Text text="今日已答谢" anchor={RIGHT} at={[-110, 0]} />
      <Digits name="used" font={pictureFont({ _: '/' }, 'gold')} fontSize={26} at={[-68, 0]} />
      <Text text="提升VIP可获得更多次数" color={colors.faded} anchor={LEFT} at={[-20, 0]} />
    </node>
    <TextButton name="thank" text="答谢" at={[0, -204]} autoGrey onClick={call(ThankLayerScript, 'onClickThankBtn')} />
  </node>
);
