/*
 * Builds the small dialog that asks for consent before play, with two document links above a
 * refusal and an acceptance button. Presses go to methods of AgreeChoiceTipView, which sits on the
 * root node. The panel gets no onClose, so this tree wires no way out besides the two answers.
 */
import { BUTTON_Y, dialogText } from '@game/assets/fish/common2/perfab/parts/dialog';
import { type ButtonProps, Panel, panelSizes, Paragraph, Text, TextButton, tones, typeSizes } from '@game/assets/theme';
import { AgreeChoiceTipView } from '@game/client/handle/login/gates/AgreeChoiceTipView';
import { call, type MethodName } from '@game/engine';

const on = (method: MethodName<AgreeChoiceTipView>) => call(AgreeChoiceTipView, method);

/**
 * The text is taken out of the props and drawn as a child. The rest is spread last, so a caller
 * can replace the default name or size.
 */
const Link = ({ text, ...props }: ButtonProps & { text: string }) => (
  <button name="link" size={[190, 56]} {...props}>
    <Text text={text} fontSize={typeSizes.heading} color={tones.blue.bottom} />
  </button>
);

export default (
  <node name="agreeChoiceTipView">
    <AgreeChoiceTipView />
    <Panel title="欢迎来到深海" size={panelSizes.small} />
    <Paragraph
      text={'开始游戏前，请阅读下面两份文件，\n了解游戏规则和我们如何使用您的信息。'}
      {...dialogText}
      size={[500, 90]}
      at={[0, 70]}
    />
    <Link text="《隐私政策》" at={[-110, -20]} onClick={on('showUserAgree')} />
    <Link text="《用户协议》" at={[110, -20]} onClick={on('hideUserAgree')} />
    <TextButton name="cancel" text="不同意" tone="blue" at={[-120, BUTTON_Y]} onClick={on('cancleBtn')} />
    <TextButton name="ok" text="同意" at={[120, BUTTON_Y]} onClick={on('sureBtn')} />
  </node>
);
