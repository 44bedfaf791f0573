/*
 * Lays out the dialog that shows a player an account and password on a card, with three actions
 * below. The component finds the two value texts and the card by node name, so the strings given
 * to its p_ props must match the names used in the tree. Title, note and captions are fixed here,
 * while the two value texts start without any text.
 */
import { colors, LEFT, Panel, panelSizes, Paragraph, Row, Text } from '@game/assets/theme';
import { AccountSaveImg } from '@game/client/handle/login/account/AccountSaveImg';
import { call, type MethodName } from '@game/engine';
import { Answers } from './parts/Notice';

const NOTE =
  '*此临时账号和密码可在登陆界面或者官网渠道输入登陆，为了您的帐号安全，请及时绑定手机号！绑定之后也可使用手机号登陆！更多信息关注微信公众号：澜岳游戏助手';

/**
 * Typing the argument as MethodName makes a misspelt handler a compile error.
 */
const on = (method: MethodName<AccountSaveImg>) => call(AccountSaveImg, method);

/**
 * The name goes to the value text and not to the caption, since the value is what the component
 * looks up.
 */
const Secret = ({ name, caption, y }: { name: string; caption: string; y: number }) => (
  <>
    <Text text={caption} fontSize={26} anchor={LEFT} at={[-140, y]} />
    <Text name={name} font="font/body" fontSize={28} color={colors.good} anchor={LEFT} size={[320, 40]} at={[-10, y]} />
  </>
);

export default (
  <node name="accountSaveImgView">
    <AccountSaveImg p_currentAccount="account" p_currentPswd="password" p_captureCamera="card" />
    <Panel title="保存账号" size={panelSizes.medium} onClose={on('onClickClose')} />
    <Row name="card" size={[670, 290]} at={[0, 24]}>
      <sprite spriteFrame="fish/login/card" at={[-240, 52]} />
      <Secret name="account" caption="当前账号:" y={84} />
      <Secret name="password" caption="当前密码:" y={24} />
      <Paragraph text={NOTE} align="left" size={[610, 100]} at={[0, -80]} />
    </Row>
    <Answers
      y={-174}
      answers={[
        ['下载游戏', on('onDownLoad'), 'blue'],
        ['保存账号', on('onSaveAccountInfo')],
        ['绑定手机', on('onClickBindPhone'), 'gold'],
      ]}
    />
  </node>
);
