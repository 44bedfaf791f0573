/*
 * A small panel for entering a new nickname of up to 20 characters. The script is given the field,
 * the cost line and the error line by name, and the confirm button calls it. The error line starts
 * hidden between the field and the cost.
 */
import { Panel, Rich, Text, TextButton, TextField, colors, panelSizes } from '@game/assets/theme';
import { ChangeNameLayerScript } from '@game/client/handle/layerScript/userCenter/ChangeNameLayerScript';
import { call } from '@game/engine';

export default (
  <node name="changeName">
    <ChangeNameLayerScript costScore="cost" errTip="error" nameEdit="newName" />
    <Panel title="修改昵称" size={panelSizes.small} onClose={call(ChangeNameLayerScript, 'onClickClose')} />
    <TextField name="newName" placeholder="请输入新的昵称" maxLength={20} size={[420, 58]} at={[0, 70]} />
    <Text name="error" color={colors.bad} fontSize={20} at={[0, 18]} active={false} />
    <Rich name="cost" at={[0, -26]} />
    <TextButton name="sure" text="确定" at={[0, -112]} onClick={call(ChangeNameLayerScript, 'onClickSure')} />
  </node>
);
