/*
 * Provides the body of a consent dialog for views that supply their own panel and handlers.
 * Wording and positions are fixed here, while the caller decides what the links and answers do.
 */
import { BUTTON_Y, dialogText } from '@game/assets/fish/common2/perfab/parts/dialog';
import { type ButtonProps, Paragraph, Text, TextButton, tones, typeSizes } from '@game/assets/theme';
import type { HandlerCall } from '@game/engine';

/**
 * The whole object is spread onto a TextButton, so name becomes the node name that a component can
 * look up.
 */
interface Answer {
  name: string;
  text: string;
  onClick: HandlerCall;
}

interface ConsentProps {
  onPrivacy: HandlerCall;
  onTerms: HandlerCall;
  no: Answer;
  yes: Answer;
}

/**
 * Props come after the defaults, so they win over name and size.
 */
const Link = ({ text, ...props }: ButtonProps & { text: string }) => (
  <button name="link" size={[190, 56]} {...props}>
    <Text text={text} fontSize={typeSizes.heading} color={tones.blue.bottom} />
  </button>
);

/** The inside of a small dialog that asks for the agreement: the two documents, a no and a yes. */
export const Consent = ({ onPrivacy, onTerms, no, yes }: ConsentProps) => (
  <node name="consent">
    <Paragraph
      text={'开始游戏前，请阅读下面两份文件，\n了解游戏规则和我们如何使用您的信息。'}
      {...dialogText}
      size={[500, 90]}
      at={[0, 70]}
    />
    <Link text="《隐私政策》" at={[-110, -20]} onClick={onPrivacy} />
    <Link text="《用户协议》" at={[110, -20]} onClick={onTerms} />
    <TextButton tone="blue" at={[-120, BUTTON_Y]} {...no} />
    <TextButton at={[120, BUTTON_Y]} {...yes} />
  </node>
);
