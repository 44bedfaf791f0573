/*
 * Lays out a message dialog with one rich text, a confirm button and a close button, both answered
 * by the same script. The node name "text" is used by the script and by the panel's texts list, so
 * a rename must change all three places.
 */
import { BUTTON_Y, DialogPanel, dialogText } from '@game/assets/fish/common2/perfab/parts/dialog';
import { colors, Rich, TextButton, Well } from '@game/assets/theme';
import { MessageBlueBox } from '@game/client/util/tips/MessageBlueBox';
import { call } from '@game/engine';

export default (
  <node name="messageBlueBox">
    <MessageBlueBox p_richText="text" />
    <DialogPanel title="温馨提示" texts={['text']} paper={false} onClose={call(MessageBlueBox, 'closeClick')} />
    <Well size={[548, 208]} at={[0, 30]} />
    <Rich name="text" {...dialogText} at={[0, 30]} color={colors.white} />
    <TextButton name="ok" tone="gold" text="确定" at={[0, BUTTON_Y - 8]} onClick={call(MessageBlueBox, 'okClick')} />
  </node>
);
