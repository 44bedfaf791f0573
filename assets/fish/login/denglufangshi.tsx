/*
 * Offers four other login services as a row of round buttons generated from one table, and all of
 * them report to the same click method.
 */
import { iconOf } from '@game/assets/fish/new_login/parts/frame';
import { Panel, RoundButton, Text, typeSizes } from '@game/assets/theme';
import { LoginOtherTypeView } from '@game/client/handle/login/forms/LoginOtherTypeView';
import { call } from '@game/engine';

/**
 * The tag serves as both node name and handler argument, so changing it affects both. Positions
 * are index * 140 - 210, giving -210, -70, 70 and 210; a fifth entry would need a new offset to
 * stay centred.
 */
const WAYS = [
  { tag: 'wechat', text: '微信', icon: 'chat', tone: 'go' },
  { tag: 'qq', text: 'QQ', icon: 'penguin', tone: 'blue' },
  { tag: 'wb', text: '微博', icon: 'notice', tone: 'gold' },
  { tag: 'bd', text: '百度', icon: 'paw', tone: 'silver' },
] as const;

export default (
  <node name="denglufangshi">
    <LoginOtherTypeView />
    <Panel title="其他登陆方式" size={[640, 300]} onClose={call(LoginOtherTypeView, 'close')} />
    {WAYS.map(({ tag, text, icon, tone }, index) => (
      <RoundButton
        name={tag}
        icon={iconOf(icon)}
        tone={tone}
        side={96}
        at={[index * 140 - 210, 0]}
        onClick={call(LoginOtherTypeView, 'click', tag)}
      >
        <Text text={text} fontSize={typeSizes.button} at={[0, -72]} />
      </RoundButton>
    ))}
  </node>
);
