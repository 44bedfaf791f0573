/*
 * Shows a short reminder to read and tick the agreement, with a close button and an OK button that
 * call separate methods of AgreeTipView. The component also looks up a node named "close", which
 * has to come from the Panel.
 */
import { BUTTON_Y, dialogText } from '@game/assets/fish/common2/perfab/parts/dialog';
import { Panel, panelSizes, Paragraph, TextButton } from '@game/assets/theme';
import { AgreeTipView } from '@game/client/handle/login/gates/AgreeTipView';
import { call } from '@game/engine';

export default (
  <node name="agreeTipView">
    <AgreeTipView btn_close="close" />
    <Panel title="温馨提示" size={panelSizes.small} onClose={call(AgreeTipView, 'onClickBtnClose')} />
    <Paragraph text={'请先阅读用户协议和隐私政策，\n再勾选“我已详细阅读并同意”。'} {...dialogText} />
    <TextButton name="btn_ok" text="知道了" at={[0, BUTTON_Y]} onClick={call(AgreeTipView, 'onClickBtnOk')} />
  </node>
);
